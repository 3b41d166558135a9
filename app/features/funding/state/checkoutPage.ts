import { AppConst } from '#/shell/config';
import { cleanCipherKey, decryptAesEcbBase64 } from './checkoutCipher';

export interface Checkout {
  publicKey: string;
  orderId: string;
}

/** What the payment provider needs to know, as its page holds it. */
export function readCheckout(page = ''): Checkout | undefined {
  const [, publicKey] = /publicKey:\s*'([^']+)'/.exec(page) ?? [];
  const [, orderId] = /orderId:\s*'([^']+)'/.exec(page) ?? [];
  return publicKey && orderId ? { publicKey, orderId } : undefined;
}

/** The payment provider's page out of what the funding service sends; nothing when no payment can be made with it. */
export function openCheckoutPage(payload: string): string | undefined {
  try {
    const page = decryptAesEcbBase64(payload, cleanCipherKey(AppConst.glomoCipherKey));
    return readCheckout(page) && page;
  } catch {
    return undefined;
  }
}
