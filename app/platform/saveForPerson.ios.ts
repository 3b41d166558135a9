import BlobUtil from 'react-native-blob-util';

export interface SavedFile {
  name: string;
  mimeType: string;
  /** Where inside the shared Downloads of an Android phone; elsewhere there are no such folders. */
  folder: string;
}

/** Copies a file into the app's documents, which the person finds in Files, and gives its path there. */
export async function saveForPerson(path: string, { name }: SavedFile): Promise<string> {
  const { dirs, exists, unlink, cp } = BlobUtil.fs;
  const target = `${dirs.DocumentDir}/${name}`;
  if (await exists(target)) await unlink(target);
  await cp(path, target);
  return target;
}
