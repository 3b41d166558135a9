import { ecb } from '@noble/ciphers/aes.js';
import { bytesToHex, utf8ToBytes } from '@noble/ciphers/utils.js';

/** The key as it was meant: build tools add quotes, escape its dollar signs and leave line breaks behind. */
export const cleanCipherKey = (text: string) =>
  text
    .replaceAll('"', '')
    .replaceAll('\\$', '$')
    .replace(/[\u200B-\u200D\uFEFF\r\n\t ]/g, '')
    .trim();

/** Deciphers the payment provider's page. It throws when key and page don't belong together. */
export function decryptAesEcbBase64(payload: string, key: string): string {
  if (key?.length !== 16) throw new Error('HTML encryption key must be 16 characters (128-bit).');
  const cipherText = Uint8Array.from(atob(payload), (character) => character.charCodeAt(0));
  const bytes = ecb(utf8ToBytes(key)).decrypt(cipherText);
  // Unlike a decoder, this takes no bytes that aren't UTF-8.
  const page = decodeURIComponent(bytesToHex(bytes).replace(/../g, '%$&'));
  if (!page) throw new Error('Failed to decrypt payload. Check key/mode.');
  return page;
}
