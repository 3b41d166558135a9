/** A browser doesn't tell. */
export const watchScreenReader = (_tell: (isOn: boolean) => void) => () => undefined;
