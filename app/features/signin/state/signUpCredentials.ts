import { readEntry, removeEntry, writeEntry } from '#/platform/keychain';
import { onSessionEnd } from '#/services/session';

/** Keeps what a newcomer typed at sign-up, so that they are signed in once their address is verified. */
const SERVICE = 'KSO_CREATE_ACCOUNT';

export const clearCredentials = () => removeEntry(SERVICE);

export async function saveCredentials(email: string, password: string): Promise<void> {
  try {
    await writeEntry(SERVICE, { username: email, secret: password });
  } catch {
    await clearCredentials();
  }
}

/** A keyboard writes the same address with a capital, or a blank behind it. */
export const isSameAddress = (one: string, other: string) =>
  one.trim().toLowerCase() === other.trim().toLowerCase();

export async function getCredentials() {
  try {
    const entry = await readEntry(SERVICE);
    return entry && { email: entry.username, password: entry.secret };
  } catch {
    return undefined;
  }
}

// Whoever signs up over somebody else's session still needs theirs.
onSessionEnd((isFollowed) => {
  if (!isFollowed) clearCredentials().catch(() => undefined);
});
