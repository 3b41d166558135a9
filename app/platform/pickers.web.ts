import type { PickedFile } from './pickers';
import { device } from './standIns.web';

async function pick(accept: string, most = 1, capture = false): Promise<PickedFile[]> {
  const { next } = device.pickers;
  if (next === 'cancel') return [];
  if (next === 'failure') throw new Error('others The picker could not be opened');
  const files = await new Promise<File[]>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    input.multiple = most > 1;
    if (capture) input.capture = 'environment';
    input.oncancel = () => resolve([]);
    input.onchange = () => resolve([...(input.files ?? [])].slice(0, most));
    input.click();
  });
  return files.map((file) => ({
    uri: URL.createObjectURL(file),
    name: file.name,
    type: file.type,
    size: file.size,
  }));
}

export const takePhoto = () => pick('image/*', 1, true);
export const pickPhotos = (most: number) => pick('image/*', most);
export const pickDocuments = (types: readonly string[] = ['*/*']) => pick(types.join(','));
