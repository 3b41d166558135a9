/** Where there is no browser, as in a test, no language is preferred. */
export const deviceLanguage = (): string | undefined => globalThis.navigator?.language?.split('-')[0];

export const decimalSign = () => new Intl.NumberFormat(globalThis.navigator?.language).format(1.5).charAt(1);
