import { test as base, expect } from '@playwright/test';
import { type Sandbox, startSandbox } from '../../sandbox/sandbox';
import { SEEDED_PASSWORD } from '../../sandbox/world';
import { Device, type Os } from './host/device';
import { RunningApp } from './host/runningApp';
import type { ViewNode } from './host/views';
import { WebPage } from './host/webPage';

interface Fixtures {
  os: Os;
  /** The time at which the journey takes place, for the phone and for the services; now, if not given. */
  time: string | undefined;
  sandbox: Sandbox;
  phone: Phone;
}

/** Every journey gets a sandbox and a phone of its own. */
export const test = base.extend<Fixtures>({
  os: ['android', { option: true }],
  time: [undefined, { option: true }],
  // biome-ignore lint/correctness/noEmptyPattern: the runner wants to read which parts are used.
  sandbox: async ({}, use) => {
    const sandbox = await startSandbox();
    await use(sandbox);
    expect(sandbox.line.complaints).toEqual([]);
    await sandbox.stop();
  },
  phone: async ({ os, sandbox, time }, use) => {
    if (time) sandbox.world.clock.set(time);
    const phone = new Phone(os, sandbox, time);
    await use(phone);
    phone.close();
  },
});

type Words = string | RegExp;

const PATIENCE = 15_000;

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));
const matches = (wanted: Words, text: string) =>
  typeof wanted === 'string' ? wanted === text : wanted.test(text);

const textOf = (view: ViewNode): string =>
  view.kind === 'RCTRawText' ? view.props.text : view.children.map(textOf).join('');

/** What a screen reader would call a view; nothing for one that it passes over. */
function nameOf(view: ViewNode): string {
  const { accessibilityLabel, accessible } = view.props;
  return accessibilityLabel ?? (accessible || view.kind === 'RCTText' ? textOf(view) : '');
}

const isField = ({ kind }: ViewNode) => /TextInput/.test(kind);
const isEnabled = ({ props }: ViewNode) => !props.accessibilityState?.disabled;

export class Phone {
  readonly device: Device;
  private running: RunningApp | undefined;

  constructor(
    readonly os: Os,
    readonly sandbox: Sandbox,
    private readonly time?: string,
  ) {
    this.device = new Device(os);
  }

  /** Starts the app, as its icon does, or a link. What it has kept on the phone is still there. */
  open(link?: string) {
    this.close();
    this.running = new RunningApp(this.device, { settings: this.sandbox.settings, time: this.time, link });
  }

  /** Closes the app and looks back: nothing has gone wrong in it. */
  close() {
    const { running } = this;
    this.running = undefined;
    running?.stop();
    if (!running) return;
    expect(running.errors).toEqual([]);
  }

  get app() {
    if (!this.running) throw new Error('The app is closed');
    return this.running;
  }

  private async wait(words: Words, isRight: (view: ViewNode) => boolean = () => true): Promise<ViewNode> {
    const end = Date.now() + PATIENCE;
    for (;;) {
      // What was drawn last lies on top.
      const view = this.app.views.shown().findLast((one) => matches(words, nameOf(one)) && isRight(one));
      if (view) return view;
      if (Date.now() > end) throw new Error(`"${words}" isn't there, but this is:\n${this.describe()}`);
      await pause(20);
    }
  }

  /** All that can be read on the screen, and what could be wrong with the app or with this host. */
  describe() {
    const { views, errors, missing } = this.app;
    const names = views.shown().map(nameOf);
    return [...new Set(names), ...errors, `Not faked: ${[...missing].join(', ')}`].filter(Boolean).join('\n');
  }

  /** Waits for something on the screen and gives all of its words. */
  sees = async (words: Words) => nameOf(await this.wait(words));

  press = (name: Words) => this.draw(name, [[5, 5]]);

  /** Moves a finger over something, from the first to the last of these points. */
  async draw(name: Words, points: readonly [x: number, y: number][]) {
    const view = await this.wait(name, (one) => isEnabled(one) && !isField(one));
    const { views } = this.app;
    const event = ([pageX, pageY]: [number, number], isDown: boolean) => {
      const place = { pageX, pageY, locationX: pageX, locationY: pageY, timestamp: performance.now() };
      const touch = { identifier: 0, target: view.tag, ...place };
      return { ...touch, changedTouches: [touch], touches: isDown ? [touch] : [] };
    };
    const [first = [0, 0], ...others] = points;
    views.fire(view, 'topTouchStart', event(first, true));
    for (const point of others) {
      await pause(20);
      views.fire(view, 'topTouchMove', event(point, true));
    }
    await pause(20);
    views.fire(view, 'topTouchEnd', event(points.at(-1) ?? first, false));
    await pause(20);
  }

  async type(label: Words, text: string) {
    this.app.views.type(await this.wait(label, isField), text);
    await pause(20);
  }

  /** Opens a field's options and picks one. */
  async choose(field: Words, option: Words) {
    await this.press(field);
    await this.press(option);
  }

  /** Android's back button, or an iPhone's swipe from the edge. */
  async pressBack() {
    this.app.goBack();
    await pause(20);
  }

  /** Follows a link while the app runs. */
  openLink = (url: string) => this.app.emit('url', { url });

  /** The web page of this title that the app shows. */
  page = async (title: Words) =>
    new WebPage(this.app, await this.wait(title, ({ kind }) => kind === 'RNCWebView'));

  /** From nothing to the home tabs. */
  async enter(email = 'asha@trader.test') {
    this.open();
    await this.sees('Sign In');
    await pause(2000);
    await this.press('Sign In');
    await this.type('Email', email);
    await this.type('Password', SEEDED_PASSWORD);
    await this.press('Continue');
    await this.press('I Agree');
    await this.press('Enable Now');
    await this.sees('WatchList');
  }
}

export { expect };
