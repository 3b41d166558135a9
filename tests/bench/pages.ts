import type { Browser, BrowserContextOptions, Page } from '@playwright/test';

/** How much slower than this machine a phone is. */
const SLOWDOWN = 4;

/** A page in a browser of its own. */
export async function newPage(browser: Browser, options?: BrowserContextOptions): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 430, height: 932 }, ...options });
  return context.newPage();
}

export async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return session;
}
