/** A file of the device as a part of a form that is sent; the network layer reads it by its address. */
export const filePart = async ({ uri, name, type }: { uri: string; name: string; type: string }) =>
  ({ uri, name, type }) as unknown as Blob;
