import { printToFileAsync } from 'expo-print';

/** Turns a page of HTML into a PDF document, as base64. */
export const makePdf = async (html: string): Promise<string | undefined> =>
  (await printToFileAsync({ html, base64: true })).base64;
