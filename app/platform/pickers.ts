import * as DocumentPicker from 'expo-document-picker';
import * as ImagePicker from 'expo-image-picker';
import * as MediaLibrary from 'expo-media-library';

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

/** Takes a photo, which also goes to the device's library. Nothing when the person changes their mind. */
export async function takePhoto(): Promise<PickedFile[]> {
  const { granted } = await ImagePicker.requestCameraPermissionsAsync();
  if (!granted) throw new Error('permission The camera may not be used');
  const photos = read(await ImagePicker.launchCameraAsync(options));
  for (const { uri } of photos) MediaLibrary.saveToLibraryAsync(uri).catch(() => undefined);
  return photos;
}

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
    copyToCacheDirectory: true,
  });
  return (assets ?? []).map(({ uri, name, mimeType, size }) => ({
    uri,
    name,
    type: mimeType ?? 'application/octet-stream',
    size: size ?? 0,
  }));
}
