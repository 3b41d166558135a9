import { useSyncExternalStore } from 'react';
import { getStorage } from '#/services/store';
import { getServiceTime } from '#/services/tokens';
import { openSecretStore } from '#/shell/storage';

/** What moves money, and must not be done again because nobody said that it was done. */
export type Errand = 'order' | 'withdrawal' | 'payment';

/** Apart from what belongs to a session: a person comes back to it, whoever was here in the meantime. */
const marks = openSecretStore('unsettled');

/** By then it stands on the person's statements. */
const LONGEST = 30 * 24 * 60 * 60 * 1000;

const keyOf = (errand: Errand) => `${errand} ${getStorage()?.auth.user?.id ?? ''}`;

/** When something of this kind left for the person who is signed in, if they don't know yet what became of it. */
function unsettledSince(errand: Errand): number | undefined {
  const time = Number(marks.getString(keyOf(errand)) ?? 0);
  return getServiceTime() - time < LONGEST ? time : undefined;
}

export const isUnsettled = (errand: Errand) => unsettledSince(errand) !== undefined;

export const useUnsettledSince = (errand: Errand) =>
  useSyncExternalStore(marks.subscribe, () => unsettledSince(errand));

/** The person has seen what became of it, or has read that nobody knows. */
export const settle = (errand: Errand) => marks.remove(keyOf(errand));

/** The screen that would tell of the outcome is gone: from now on no answer takes the note back, only `settle`. */
export function keepNoted(errand: Errand) {
  if (isUnsettled(errand)) marks.set(keyOf(errand), String(getServiceTime() + 0.5));
}

/** Notes that something leaves. What it gives takes the note back, but not one that was there before or came later. */
export function noteErrand(errand: Errand): () => void {
  if (isUnsettled(errand)) return () => undefined;
  const key = keyOf(errand);
  const time = String(getServiceTime());
  marks.set(key, time);
  return () => {
    if (marks.getString(key) === time) marks.remove(key);
  };
}
