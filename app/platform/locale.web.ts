/** Where there is no browser, as in a test, no language is preferred. */
export const deviceLanguage = (): string | undefined => globalThis.navigator?.language?.split('-')[0];
