/** In a browser all that pages know is the browser's own. */
export const forgetPages = () => undefined;
