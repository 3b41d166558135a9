/** A browser prints for the person, not for the page. */
export const makePdf = async (_html: string): Promise<string | undefined> => undefined;
