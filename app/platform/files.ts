import BlobUtil from 'react-native-blob-util';

/** Fetches an address into a file of its own, whatever the answer; the caller removes it. */
export async function download(address: string): Promise<{ path: string; status: number }> {
  const answer = await BlobUtil.config({ fileCache: true }).fetch('GET', address);
  return { path: answer.path(), status: answer.info().status };
}

export const readBase64 = (path: string): Promise<string> => BlobUtil.fs.readFile(path, 'base64');

/** Writes base64 data into a file of its own; the caller removes it. */
export async function writeTemporary(base64: string): Promise<string> {
  const path = `${BlobUtil.fs.dirs.CacheDir}/${globalThis.expo.uuidv4()}`;
  try {
    await BlobUtil.fs.writeFile(path, base64, 'base64');
  } catch (failure) {
    await remove(path);
    throw failure;
  }
  return path;
}

export async function remove(path: string): Promise<void> {
  if (await BlobUtil.fs.exists(path)) await BlobUtil.fs.unlink(path);
}
