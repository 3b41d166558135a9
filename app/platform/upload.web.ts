/** A file that the page holds, as a part of a form that is sent. */
export async function filePart({
  uri,
  name,
  type,
}: {
  uri: string;
  name: string;
  type: string;
}): Promise<Blob> {
  const content = await (await fetch(uri)).blob();
  return new File([content], name, { type: type || content.type });
}
