import * as ImagePicker from 'expo-image-picker';
import * as Notifications from 'expo-notifications';

/** What an app has to ask for. */
export type Permission = 'camera' | 'photos' | 'notifications';

/** "limited" is a yes to a part; after "blocked" only the system settings help. */
export type PermissionAnswer = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

interface Response {
  granted: boolean;
  canAskAgain: boolean;
  accessPrivileges?: string;
  ios?: { status: number };
}

const services: Record<Permission, { check(): Promise<Response>; request(): Promise<Response> }> = {
  camera: {
    check: ImagePicker.getCameraPermissionsAsync,
    request: ImagePicker.requestCameraPermissionsAsync,
  },
  photos: {
    check: () => ImagePicker.getMediaLibraryPermissionsAsync(),
    request: () => ImagePicker.requestMediaLibraryPermissionsAsync(),
  },
  notifications: {
    check: Notifications.getPermissionsAsync,
    request: () => Notifications.requestPermissionsAsync(),
  },
};

function read({ granted, canAskAgain, accessPrivileges, ios }: Response): PermissionAnswer {
  const isPartly =
    accessPrivileges === 'limited' || ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL;
  if (isPartly) return 'limited';
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

/** What the person said before; asks nothing. */
export const checkPermission = async (permission: Permission) => read(await services[permission].check());
export const requestPermission = async (permission: Permission) => read(await services[permission].request());
