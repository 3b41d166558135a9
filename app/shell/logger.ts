import { AppConst } from '#/shell/config';

const levels = ['v', 'd', 'i', 'w', 'e', 'wtf'] as const;
type Level = (typeof levels)[number];

/** What a developer can attach to watch the app from inside. */
interface Inspector {
  write?(line: string, level: Level): void;
  display?(entry: { name: string; preview: string; value: unknown }): void;
}

let inspector: Inspector | undefined;

/** Without an inspector, as the app is built, nothing is even formatted. */
export const attachInspector = (given: Inspector | undefined) => {
  inspector = given;
};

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

function log(level: Level, values: unknown[]) {
  if (!AppConst.isDevelopment || !inspector?.write) return;
  // What the person sees next comes first.
  requestAnimationFrame(() => {
    const time = new Date().toLocaleTimeString();
    inspector?.write?.(`${time} | ${level.toUpperCase()} : ${values.map(textOf).join('')}`.trim(), level);
  });
}

/** The one log: silent outside development builds. Secrets never go into it. */
export const logger = Object.fromEntries(
  levels.map((level) => [level, (...values: unknown[]) => log(level, values)]),
) as Record<Level, (...values: unknown[]) => void>;

/** Shows a developer what passes between the app and its servers. Secrets never go into it. */
export function customInspectorDisplay(name: string, preview: string, value: unknown) {
  if (AppConst.isDevelopment) inspector?.display?.({ name, preview, value });
}
