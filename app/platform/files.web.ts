/** A "path" in the browser is the address of data that the page holds. */
export async function download(address: string): Promise<{ path: string; status: number }> {
  const answer = await fetch(address);
  return { path: URL.createObjectURL(await answer.blob()), status: answer.status };
}

export async function readBase64(path: string): Promise<string> {
  const reader = new FileReader();
  const isRead = new Promise((resolve, reject) => {
    reader.onload = resolve;
    reader.onerror = reject;
  });
  reader.readAsDataURL(await (await fetch(path)).blob());
  await isRead;
  return String(reader.result).split(',')[1] ?? '';
}

export async function writeTemporary(base64: string): Promise<string> {
  const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
  return URL.createObjectURL(new Blob([bytes]));
}

export async function remove(path: string): Promise<void> {
  // The browser reads the data only after the click that saves it.
  setTimeout(() => URL.revokeObjectURL(path), 10_000);
}
