import type { PickedFile } from './pickers';

function pick(accept: string, most = 1, capture = false): Promise<PickedFile[]> {
  return new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    input.multiple = most > 1;
    if (capture) input.capture = 'environment';
    input.oncancel = () => resolve([]);
    input.onchange = () =>
      resolve(
        [...(input.files ?? [])].slice(0, most).map((file) => ({
          uri: URL.createObjectURL(file),
          name: file.name,
          type: file.type,
          size: file.size,
        })),
      );
    input.click();
  });
}

export const takePhoto = () => pick('image/*', 1, true);
export const pickPhotos = (most: number) => pick('image/*', most);
export const pickDocuments = (types: readonly string[] = ['*/*']) => pick(types.join(','));
