import { useState } from 'react';
import { readEntry, writeEntry } from '#/platform/keychain';
import { ToastHolder, ToastType } from '#/shell/toast';

/** Marks who enrolled on this device, with that person's secret. It outlives every session. */
const SERVICE = 'KSO_BIOMETRIC_USER';

/** Whose the entry is: somebody else's or nobody's, this person's, or not looked up yet. */
export const UserStatus = Object.freeze({ NEW: 'New', OLD: 'Old', NONE: 'None' } as const);
export type UserStatus = (typeof UserStatus)[keyof typeof UserStatus];

export const UserValidStatus = Object.freeze({ VALID: 'Valid', INVALID: 'Invalid', NONE: 'None' } as const);
export type UserValidStatus = (typeof UserValidStatus)[keyof typeof UserValidStatus];

/** An entry that can't be read any more, as on a phone that was moved, is nobody's: the person has to enrol again. */
async function readOwner() {
  try {
    return await readEntry(SERVICE);
  } catch (error) {
    ToastHolder.toastMessage({ type: ToastType.fail, message: error instanceof Error ? error.message : '' });
    return undefined;
  }
}

export function useKeychain() {
  const [userStatus, setUserStatus] = useState<UserStatus>(UserStatus.NONE);
  const [userValidStatus, setUserValidStatus] = useState<UserValidStatus>(UserValidStatus.NONE);
  return {
    userStatus,
    userValidStatus,
    savePin: (userId: string, secret: string) => writeEntry(SERVICE, { username: userId, secret }),
    /** Gives the answer and keeps it as `userStatus`. */
    checkForNewUser: async (userId: string): Promise<UserStatus> => {
      setUserStatus(UserStatus.NONE);
      const owner = await readOwner();
      const status = owner?.username === userId ? UserStatus.OLD : UserStatus.NEW;
      setUserStatus(status);
      return status;
    },
    validateUser: async (userId: string, pin: string): Promise<UserValidStatus> => {
      setUserValidStatus(UserValidStatus.NONE);
      const owner = await readOwner();
      if (owner?.username !== userId) return UserValidStatus.NONE;
      const status = owner.secret === pin ? UserValidStatus.VALID : UserValidStatus.INVALID;
      setUserValidStatus(status);
      return status;
    },
  };
}
