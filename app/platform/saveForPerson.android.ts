import { PermissionsAndroid, Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import type { SavedFile } from './saveForPerson';

/** Copies a file into the shared Downloads and gives the address of its entry there. */
export async function saveForPerson(path: string, { name, mimeType, folder }: SavedFile): Promise<string> {
  // Before Android 10 the shared folders were closed to an app that hadn't asked.
  const isOld = Number(Platform.Version) < 29;
  if (isOld) await PermissionsAndroid.request('android.permission.WRITE_EXTERNAL_STORAGE');
  // There the library writes the names of both folders as one.
  const entry = { name, parentFolder: isOld && folder ? `/${folder}` : folder, mimeType };
  return BlobUtil.MediaCollection.copyToMediaStore(entry, 'Download', path);
}
