import { StringConst } from '#/localization/texts';
import { download, remove, writeTemporary } from '#/platform/files';
import { saveForPerson } from '#/platform/saveForPerson';
import { in200s } from '#/shell/status';
import { ToastHolder, ToastType } from '#/shell/toast';

interface Target {
  fileName: string;
  mimeType?: string;
  /** A folder inside the shared Downloads of an Android phone. */
  parentFolder?: string;
}

/** A name can come from a server: it is never the name of a folder, and never leads out of the one it is saved in. */
const safeFileName = (name: string) => name.replace(/[/\\?%*:|"<>]/g, '_').replace(/^(?=\.|$)/, '_');

/** Saves a file that is already on the device where the person finds it, and gives its place there. */
export const saveLocalFileToDevice = ({
  localPath,
  fileName,
  mimeType = 'application/octet-stream',
  parentFolder = '',
}: Target & { localPath: string }): Promise<string> =>
  saveForPerson(localPath, { name: safeFileName(fileName), mimeType, folder: parentFolder });

/** Saves a file and removes the one it was made from, whatever becomes of it. */
async function saveTemporary(localPath: string, target: Target) {
  try {
    return await saveLocalFileToDevice({ localPath, ...target });
  } finally {
    await remove(localPath);
  }
}

/** Fetches a document and saves it. Anything but a good answer keeps nothing. */
export async function downloadFileToDevice({ url, ...target }: Target & { url: string }): Promise<string> {
  const { path, status } = await download(url);
  if (in200s(status)) return saveTemporary(path, target);
  await remove(path);
  throw new Error(`Download failed with status ${status}`);
}

export const saveBase64ToDevice = async ({ data, ...target }: Target & { data: string }): Promise<string> =>
  saveTemporary(await writeTemporary(data), target);

/** Downloads a document and says how it went. */
export async function downloadPDF(url: string, fileName: string): Promise<void> {
  try {
    await downloadFileToDevice({ url, fileName, mimeType: 'application/pdf' });
    ToastHolder.toastMessage({ type: ToastType.success, message: StringConst.Profile.downloadFileSuccess });
  } catch {
    ToastHolder.toastMessage({ type: ToastType.fail, message: StringConst.ApiError.somethingWentWrong });
  }
}
