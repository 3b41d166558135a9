import type { SavedFile } from './saveForPerson';

/** Hands the file to the browser, which knows or asks where downloads go. */
export async function saveForPerson(path: string, { name }: SavedFile): Promise<string> {
  const link = document.createElement('a');
  link.href = path;
  link.download = name;
  link.click();
  return name;
}
