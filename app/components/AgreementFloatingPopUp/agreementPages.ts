import { readHtml } from '#/components/HtmlText/readHtml';
import { type ClientRequest, send } from '#/services/client';

/** The legal pages that were read since the app started, by address. */
export const __agreementCache = new Map<string, string>();

/** Reads a page and keeps it. An error page of the server is no page, and neither is one without a text. */
export async function fetchAgreement(
  address: string,
  request: Pick<ClientRequest, 'headers' | 'signal'> = {},
): Promise<string> {
  const { data } = await send({ ...request, url: address, responseType: 'text' });
  if (typeof data !== 'string' || !readHtml(data).length) throw new Error(`${address} is empty`);
  __agreementCache.set(address, data);
  return data;
}

/** Reads a page ahead of its popup. Nobody is told of a failure: the popup asks again. */
export async function preloadAgreement(address: string): Promise<void> {
  if (!__agreementCache.has(address)) await fetchAgreement(address).catch(() => undefined);
}
