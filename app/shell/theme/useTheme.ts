import { useSyncExternalStore } from 'react';
import { openKeyValueStore } from '#/platform/keyValueStore';
import { StorageKeyConst } from '#/shell/constants';

export const ThemeModeEnum = Object.freeze({ light: 'light', dark: 'dark', system: 'system' } as const);

/** The mode in force: the name of a colour table. */
export type ThemeMode = 'light' | 'dark';
type StyleFactory<Styles> = (theme: ThemeMode, isDark: boolean) => Styles;

const store = openKeyValueStore();

/** Every component asks for it at every drawing: the storage is read when it changes. */
let current: ThemeMode | undefined;
const listeners = new Set<() => void>();

function currentTheme(): ThemeMode {
  current ??= store.getString(StorageKeyConst.themeMode) === ThemeModeEnum.dark ? 'dark' : 'light';
  return current;
}

store.subscribe((key) => {
  if (key !== StorageKeyConst.themeMode) return;
  current = undefined;
  for (const listener of listeners) listener();
});

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

const changeTheme = (mode: keyof typeof ThemeModeEnum) => store.set(StorageKeyConst.themeMode, mode);

const sheets: Record<ThemeMode, WeakMap<StyleFactory<unknown>, unknown>> = {
  light: new WeakMap(),
  dark: new WeakMap(),
};

/** One sheet a factory and theme, shared by everything that is drawn with it. */
function sheetOf<Styles>(factory: StyleFactory<Styles>, theme: ThemeMode): Styles {
  const built = sheets[theme].get(factory) as Styles | undefined;
  if (built) return built;
  const sheet = factory(theme, theme === 'dark') ?? ({} as Styles);
  sheets[theme].set(factory, sheet);
  return sheet;
}

const noStyles = () => ({});

/** The theme in force and, given a style factory (one that lives outside the component), its styles. */
export function useTheme<Styles = Record<string, never>>(factory?: StyleFactory<Styles>) {
  const theme = useSyncExternalStore(subscribe, currentTheme, currentTheme);
  const styles = sheetOf<unknown>(factory ?? noStyles, theme) as Styles;
  return { theme, isDark: theme === 'dark', styles, changeTheme };
}
