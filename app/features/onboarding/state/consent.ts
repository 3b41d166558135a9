import { onSessionEnd } from '#/services/session';

/** The person was sent to the device's browser to share their documents, and hasn't come back from there. */
let isAsked = false;
const forget = () => {
  isAsked = false;
};

export function awaitConsent() {
  isAsked = true;
  onSessionEnd(forget);
}

/** Whether a link that comes now may be the one that brings them back. Only the first one can be. */
export function returnsFromConsent() {
  const wasAsked = isAsked;
  forget();
  return wasAsked;
}
