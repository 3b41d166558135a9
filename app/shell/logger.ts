import { AppConst } from '#/shell/config';

type Log = (...messages: unknown[]) => void;

/** From the least to the most serious, each with its terminal colour. */
const colors = { v: 92, d: 96, i: 94, w: 93, e: 91, wtf: 95 } as const;
type Level = keyof typeof colors;
const levels = Object.keys(colors) as Level[];

interface LogEntry {
  level: Level;
  /** The part of the app that the entry comes from, if it logs under a name of its own. */
  extension?: string;
  msg: string;
  rawMsg: readonly unknown[];
}

let isEnabled = AppConst.isDevelopment;
let severity: Level = 'v';
let write: Log | undefined;
let originalConsole: Console | undefined;
const extensions = new Map<string, Record<Level, Log>>();
const disabledExtensions = new Set<string>();

function textOf(value: unknown): string {
  if (typeof value === 'string') return `${value} `;
  if (typeof value === 'function') return `[function ${value.name}()] `;
  if (value instanceof Error) return `${value.message} `;
  try {
    return `\n${JSON.stringify(value, undefined, 2)}\n`;
  } catch {
    return 'Undefined Message';
  }
}

/** Writes an entry to the console once `patchConsole` was called; until then nothing is even formatted. */
export function consoleTransport(entry?: LogEntry): boolean {
  if (entry) write?.(`\u001b[${colors[entry.level]}m${entry.msg}\u001b[0m`.trim());
  return Boolean(entry);
}

function log(level: Level, rawMsg: readonly unknown[], extension?: string) {
  const isOff = !isEnabled || disabledExtensions.has(extension ?? '');
  if (isOff || levels.indexOf(level) < levels.indexOf(severity)) return;
  const origin = [new Date().toLocaleTimeString(), extension, level.toUpperCase()]
    .filter(Boolean)
    .join(' | ');
  consoleTransport({ level, extension, msg: `${origin} : ${rawMsg.map(textOf).join('')}`, rawMsg });
}

/** One operation a level. What the person sees next comes first, so an entry waits for the frame. */
const operations = (extension?: string) =>
  Object.fromEntries(
    levels.map((level) => [
      level,
      (...messages: unknown[]) => {
        if (isEnabled && write) requestAnimationFrame(() => log(level, messages, extension));
      },
    ]),
  ) as Record<Level, Log>;

function switchTo(enabled: boolean, extension?: string) {
  if (extension === undefined) isEnabled = enabled;
  else if (!extensions.has(extension)) throw new Error(`There is no log extension "${extension}"`);
  else if (enabled) disabledExtensions.delete(extension);
  else disabledExtensions.add(extension);
  return true;
}

/** The one log: silent outside development builds. Secrets never go into it. */
export const logger = Object.freeze({
  ...operations(),
  /** The log of one part of the app, which can be switched off by itself. */
  extend(name: string): Record<Level, Log> {
    if (name === 'console') throw new Error('The console itself is taken over with patchConsole');
    const extended = extensions.get(name) ?? operations(name);
    extensions.set(name, extended);
    return extended;
  },
  enable: (extension?: string) => switchTo(true, extension),
  disable: (extension?: string) => switchTo(false, extension),
  getExtensions: () => [...extensions.keys()],
  /** Leaves out what is less serious. */
  setSeverity(level: Level) {
    if (!levels.includes(level)) throw new Error(`There is no log level "${level}"`);
    severity = level;
    return severity;
  },
  getSeverity: () => severity,
  /** Writes the log to the console, and silences whoever else writes there. */
  patchConsole() {
    originalConsole ??= { ...console };
    write ??= originalConsole.log;
    Object.assign(console, Object.fromEntries(['log', ...levels].map((name) => [name, () => undefined])));
  },
  getOriginalConsole: () => originalConsole,
});

/** What a developer can attach to watch the app from inside. */
interface Inspector {
  display?(entry: { name: string; preview: string; value: unknown }): void;
}

let inspector: Inspector | undefined;

export const attachInspector = (given: Inspector | undefined) => {
  inspector = given;
};

/** Shows a developer what passes between the app and its servers. Secrets never go into it. */
export function customInspectorDisplay(name: string, preview: string, value: unknown) {
  if (AppConst.isDevelopment) inspector?.display?.({ name, preview, value });
}
