import type { AppUpdate } from './updates';

/** A page is as new as its last load. */
export const useAppUpdate = (): AppUpdate => ({ isRestartNeeded: false, isMandatory: false, note: '' });

export const restartApp = async () => location.reload();
