/** How far the check of a person's documents has come. */
export const DIGILOCKER_STATUS = Object.freeze({
  PENDING: 'PENDING',
  VERIFIED: 'VERIFIED',
  UNVERIFIED: 'UNVERIFIED',
  INPROCESS: 'INPROCESS',
  RETRY: 'RETRY',
} as const);

export const totalDigilockerAttempts = 4;
