import * as DocumentPicker from 'expo-document-picker';
import * as ImagePicker from 'expo-image-picker';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { requestPermission } from './permissions';

export interface PickedFile {
  uri: string;
  name: string;
  type: string;
  size: number;
}

const options: ImagePicker.ImagePickerOptions = { mediaTypes: ['images'], quality: 1 };

const read = ({ assets }: ImagePicker.ImagePickerResult): PickedFile[] =>
  (assets ?? []).map(({ uri, fileName, mimeType, fileSize }) => ({
    uri,
    name: fileName ?? uri.slice(uri.lastIndexOf('/') + 1),
    type: mimeType ?? 'image/jpeg',
    size: fileSize ?? 0,
  }));

/** The photo is the person's too. It serves the app even if their library doesn't take it. */
async function keepInLibrary({ uri }: PickedFile) {
  const { granted } = await requestPermissionsAsync(true, ['photo']);
  if (granted) await Asset.create(uri);
}

/** Takes a photo. Nothing when the person changes their mind. */
export async function takePhoto(): Promise<PickedFile[]> {
  const answer = await requestPermission('camera');
  if (answer !== 'granted') throw new Error('permission The app may not use the camera');
  const photos = read(await ImagePicker.launchCameraAsync(options));
  for (const photo of photos) keepInLibrary(photo).catch(() => undefined);
  return photos;
}

/** Lets the person choose up to `most` photos. */
export const pickPhotos = async (most: number): Promise<PickedFile[]> =>
  read(
    await ImagePicker.launchImageLibraryAsync({
      ...options,
      allowsMultipleSelection: most > 1,
      selectionLimit: most,
    }),
  );

/** Picks documents of these media types; an entry may name several, with commas between. */
export async function pickDocuments(types: readonly string[] = ['*/*']): Promise<PickedFile[]> {
  const { assets } = await DocumentPicker.getDocumentAsync({
    type: types.flatMap((entry) => entry.split(',')),
  });
  return (assets ?? []).map(({ uri, name, mimeType, size }) => ({
    uri,
    name,
    type: mimeType ?? 'application/octet-stream',
    size: size ?? 0,
  }));
}
