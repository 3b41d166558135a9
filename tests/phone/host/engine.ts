import { createContext, runInContext, type Script } from 'node:vm';

// biome-ignore lint/suspicious/noExplicitAny: what the app hands over has no types on this side.
export type Loose = any;
export type Fake = Record<string, Loose>;

/** What this engine has and a phone's hasn't: an app that used it would fail on phones only. */
const withoutNovelties = `
for (const name of ['WebAssembly', 'Atomics', 'SharedArrayBuffer', 'Iterator']) delete globalThis[name];
for (const name of ['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'DisplayNames', 'Segmenter', 'Locale', 'DurationFormat'])
  delete Intl[name];
for (const name of ['union', 'intersection', 'difference', 'symmetricDifference', 'isSubsetOf', 'isSupersetOf', 'isDisjointFrom'])
  delete Set.prototype[name];
for (const [owner, name] of [[Object, 'groupBy'], [Map, 'groupBy'], [Array, 'fromAsync'], [Promise, 'withResolvers'], [Promise, 'try']])
  delete owner[name];`;

const withClock = `(ahead) => {
  const now = () => Real.now() + ahead;
  const Real = Date;
  globalThis.Date = new Proxy(Real, {
    construct: (_, parts, target) => Reflect.construct(Real, parts.length ? parts : [now()], target),
    get: (_, name) => (name === 'now' ? now : Real[name]),
  });
}`;

const levels = ['debug', 'log', 'info', 'warn', 'error', 'trace', 'assert', 'table', 'group', 'groupEnd'];

const describe = (value: Loose) =>
  typeof value === 'string'
    ? value
    : (value?.stack ?? value?.message ?? JSON.stringify(value) ?? String(value));

/** A bare JavaScript engine as an app finds it on a phone, and the border between that app and the outside. */
export class Engine {
  private readonly context = createContext({});
  readonly global: Loose = runInContext('globalThis', this.context);
  private readonly parse = runInContext('JSON.parse', this.context);
  /** What went wrong in the app, or was reported by it as wrong. */
  readonly errors: string[] = [];
  private readonly timers = new Map<number, NodeJS.Timeout>();
  private lastTimer = 0;
  private isRunning = true;

  constructor(time?: string) {
    runInContext(withoutNovelties, this.context);
    if (time) runInContext(withClock, this.context)(new Date(time).getTime() - Date.now());
    const timer =
      (start: typeof setTimeout | typeof setInterval) =>
      (task: (...values: unknown[]) => void, time?: number, ...values: unknown[]) => {
        this.lastTimer += 1;
        this.timers.set(
          this.lastTimer,
          start(() => this.enter(() => task(...values)), time) as NodeJS.Timeout,
        );
        return this.lastTimer;
      };
    const clear = (id: number) => {
      clearTimeout(this.timers.get(id));
      this.timers.delete(id);
    };
    const later = timer(setTimeout);
    Object.assign(this.global, {
      console: Object.fromEntries(levels.map((level) => [level, this.hear(level)])),
      setTimeout: later,
      setInterval: timer(setInterval),
      clearTimeout: clear,
      clearInterval: clear,
      requestAnimationFrame: (task: (now: number) => void) => later(() => task(performance.now()), 16),
      cancelAnimationFrame: clear,
      TextEncoder,
      atob,
      btoa,
      HermesInternal: { getRuntimeProperties: () => ({}), hasPromise: () => true },
    });
  }

  private hear(level: string) {
    return (...values: unknown[]) => {
      const text = values.map(describe).join(' ');
      if (level === 'error') this.errors.push(text);
      // LOUD=1 shows all that the app logs.
      if (process.env.LOUD) console.log(`[${level}] ${text.slice(0, 1500)}`);
    };
  }

  run(script: Script) {
    script.runInContext(this.context);
  }

  /** Ends the app as the system does: at once, and nothing reaches it any more. */
  stop() {
    this.isRunning = false;
    for (const timer of this.timers.values()) clearTimeout(timer);
  }

  fail(error: unknown) {
    this.hear('error')(error);
  }

  /** Everything that comes to the app from the outside comes through here. */
  enter(task: () => void) {
    if (!this.isRunning) return;
    try {
      task();
    } catch (error) {
      this.fail(error);
    }
  }

  /** Plain data cross the border as copies, as they do on a phone: the app finds its own kind of lists and objects. */
  copy(value: Loose): Loose {
    const isPlain = Array.isArray(value) || (value && Object.getPrototypeOf(value) === Object.prototype);
    return isPlain ? this.parse(JSON.stringify(value)) : value;
  }

  copyBytes = (bytes: Buffer): ArrayBuffer => new this.global.Uint8Array(bytes).buffer;

  /** What a function of the device gives back to the app. An answer that takes time arrives in a turn of its own. */
  give(value: Loose): Loose {
    if (!(value instanceof Promise)) return this.copy(value);
    const { Promise: AppPromise, Error: AppError } = this.global;
    return new AppPromise((resolve: (value: unknown) => void, reject: (error: unknown) => void) => {
      const arrive = (task: () => void) => setImmediate(() => this.enter(task));
      value.then(
        (result) => arrive(() => resolve(this.copy(result))),
        (error) => arrive(() => reject(Object.assign(new AppError(error.message), { code: error.code }))),
      );
    });
  }
}
