import { test as base, expect, type Page } from '@playwright/test';
import { type Sandbox, startSandbox } from '../../sandbox/sandbox';
import { SEEDED_PASSWORD } from '../../sandbox/world';

/**
 * Every test gets a sandbox and a phone of its own. With LOOK=<folder> the pictures taken by `look` land there.
 */
export const test = base.extend<{ sandbox: Sandbox; app: App }>({
  // biome-ignore lint/correctness/noEmptyPattern: the test runner reads the names of what a fixture needs
  sandbox: async ({}, use) => {
    const sandbox = await startSandbox({ app: 'dist/web' });
    await use(sandbox);
    await sandbox.stop();
  },
  app: async ({ page, sandbox }, use) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    await use(new App(page, sandbox));
    expect(errors).toEqual([]);
  },
});

export class App {
  constructor(
    readonly page: Page,
    readonly sandbox: Sandbox,
  ) {}

  open = (path = '/') => this.page.goto(this.sandbox.url + path);
  press = (name: string | RegExp) => this.page.getByRole('button', { name, exact: true }).click();
  follow = (name: string) => this.page.getByRole('link', { name, exact: true }).click();
  type = (label: string, text: string) => this.page.getByLabel(label, { exact: true }).fill(text);
  sees = (text: string | RegExp) => expect(this.page.getByText(text).filter({ visible: true }).first()).toBeVisible();

  /** Lets the device answer differently from now on. */
  device = (parts: object) =>
    this.page.evaluate((change) => Object.assign(globalThis, { device: change }), parts);

  /** From the sign-in screen to its first question or answer. */
  async signIn(email = 'asha@trader.test', password = SEEDED_PASSWORD) {
    await this.type('Email', email);
    await this.type('Password', password);
    await this.press('Continue');
  }

  /** A picture for a person to look at. */
  async look(name: string) {
    const folder = process.env.LOOK;
    if (!folder) return;
    await this.page.waitForTimeout(600);
    await this.page.screenshot({ path: `${folder}/${name}.png` });
  }
}

export { expect };
