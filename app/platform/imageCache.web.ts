/** The browser looks after its own cache. */
export const clearImageCache = () => undefined;
