/** On an iPhone each page forgets everything when it closes, and in a browser all are the browser's own. */
export const forgetPages = () => undefined;
