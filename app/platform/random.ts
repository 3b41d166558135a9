/** A secret that nobody can guess. */
export const randomSecret = () => `${globalThis.expo.uuidv4()}-${globalThis.expo.uuidv4()}`;
