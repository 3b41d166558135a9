import { test as base, expect, type Page } from '@playwright/test';
import { type Sandbox, startSandbox } from '../../sandbox/sandbox';
import { SEEDED_PASSWORD } from '../../sandbox/world';

/** An ordinary Tuesday, ten in the morning in New York. */
export const TRADING_HOURS = '2026-12-22T15:00:00Z';

interface Fixtures {
  /** The page that the browser gets: the app, or the samples of its components. */
  build: 'web' | 'samples';
  /** The time at which the test takes place, for the phone and for the services; now, if not given. */
  time: string | undefined;
  /** Build settings that differ from the usual ones. */
  settings: Record<string, string>;
  sandbox: Sandbox;
  app: App;
}

/** Every test gets a sandbox and a phone of its own. */
export const test = base.extend<Fixtures>({
  build: ['web', { option: true }],
  settings: [{}, { option: true }],
  time: [undefined, { option: true }],
  sandbox: async ({ build, settings, time }, use) => {
    const sandbox = await startSandbox({ app: `dist/${build}`, settings });
    if (time) sandbox.world.clock.set(time);
    await use(sandbox);
    expect(sandbox.line.complaints).toEqual([]);
    await sandbox.stop();
  },
  app: async ({ page, sandbox, time }, use) => {
    if (time) await page.clock.install({ time });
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
  button = (name: string | RegExp) => this.page.getByRole('button', { name, exact: true });
  press = (name: string | RegExp) => this.button(name).click();
  follow = (name: string) => this.page.getByRole('link', { name, exact: true }).click();
  type = (label: string, text: string) =>
    this.page.getByRole('textbox', { name: label, exact: true }).last().fill(text);

  /** Opens a field's options and picks one. */
  async choose(field: string, option: string) {
    await this.page.getByRole('combobox', { name: field }).click();
    await this.page.getByRole('radio', { name: option, exact: true }).click();
  }

  /** A text on the screen; those of screens beneath don't count. */
  text = (text: string | RegExp) => this.page.getByText(text).filter({ visible: true }).first();
  /** Looks twice as often as `expect`, which misses short messages on a slow machine. */
  sees = (text: string | RegExp) => this.text(text).waitFor();
  heading = (name: string) => expect(this.page.getByRole('heading', { name, exact: true })).toBeVisible();

  /** Lets the device answer differently from now on. */
  device = (parts: object) =>
    this.page.evaluate((change) => Object.assign(globalThis, { device: change }), parts);

  /** Sends the app to the background, or brings it back. */
  setVisible = (isVisible: boolean) =>
    this.page.evaluate(
      (state) => {
        Object.defineProperty(document, 'visibilityState', { configurable: true, value: state });
        document.dispatchEvent(new Event('visibilitychange'));
      },
      isVisible ? 'visible' : 'hidden',
    );

  /** So much time goes by, for the services and for the phone, whose timers run once. */
  async pass(minutes: number) {
    this.sandbox.world.clock.advance(minutes * 60_000);
    await this.page.clock.fastForward(minutes * 60_000);
  }

  /** Opens a screen that no menu leads to yet. */
  goTo = (route: string, params = {}, stack = 'Home') =>
    this.page.evaluate(
      ([outer, name, values]) => {
        const { navigation } = globalThis as unknown as {
          navigation: { navigateStackWithParam(stack: string, name: string, params: object): void };
        };
        navigation.navigateStackWithParam(outer, name, values);
      },
      [stack, route, params] as const,
    );

  /** The route of the screen that is shown, for one that has nothing on it yet. */
  screen = () =>
    this.page.evaluate(() => {
      const { navigation } = globalThis as unknown as {
        navigation: { navigationRef?: { getCurrentRoute(): { name: string } | undefined } };
      };
      return navigation.navigationRef?.getCurrentRoute()?.name;
    });

  /** Types the person's login and password, and sends them. */
  async signIn(email = 'asha@trader.test', password = SEEDED_PASSWORD) {
    await this.type('Email', email);
    await this.type('Password', password);
    await this.press('Continue');
  }

  /** From nothing to the home tabs. */
  async enter(email?: string) {
    await this.open();
    await this.press('Sign In');
    await this.signIn(email);
    await this.press('I Agree');
    await this.press('Enable Now');
    await this.atHome();
  }

  tab = (name: string) => this.page.getByRole('tab', { name });
  atHome = () => expect(this.tab('WatchList')).toBeVisible();

  /** Waits until nothing has been asked of the services for a while: some things are loaded a second after entering. */
  async rests() {
    const { calls } = this.sandbox.line;
    for (let seen = -1; seen !== calls.length; await this.page.waitForTimeout(1500)) seen = calls.length;
  }

  lastCode = () => this.sandbox.world.mail.at(-1)?.code ?? '';

  /** With LOOK=<folder>, a picture of what the person sees now. */
  async look(name: string) {
    const folder = process.env.LOOK;
    if (!folder) return;
    await this.page.waitForTimeout(700);
    await this.page.screenshot({ path: `${folder}/${name}.png` });
  }
}

export { expect };
