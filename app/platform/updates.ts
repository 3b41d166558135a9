import * as Updates from 'expo-updates';

/** What the over-the-air service has for this app. */
export interface AppUpdate {
  /** A new version is on the device and waits for a restart. */
  isRestartNeeded: boolean;
  /** A release says this, and its note, among the extras of its own configuration. */
  isMandatory: boolean;
  note: string;
}

export function useAppUpdate(): AppUpdate {
  const { availableUpdate, isUpdatePending } = Updates.useUpdates();
  const manifest = availableUpdate?.manifest;
  const extras = manifest && 'extra' in manifest ? manifest.extra?.expoClient?.extra : undefined;
  return {
    isRestartNeeded: isUpdatePending,
    isMandatory: extras?.isMandatory === true,
    note: String(extras?.note ?? ''),
  };
}

/** Starts the app again with the newest code on the device. */
export const restartApp = () => Updates.reloadAsync();
