/** A page has nothing before its first screen. */
export const holdSplash = () => undefined;
export const hideSplash = () => undefined;
