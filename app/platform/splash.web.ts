/** A page has nothing before its first screen. */
export const hideSplash = () => undefined;
