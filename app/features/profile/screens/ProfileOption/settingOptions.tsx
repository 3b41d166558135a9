import { useState } from 'react';
import { SettingSwitch } from '#/features/profile/components/SettingList';
import { getLanguageTitle, type MenuRow } from '#/features/profile/state/menus';
import { i18n } from '#/localization/i18n';
import { setColorScheme } from '#/platform/colorScheme';
import { useTheme } from '#/shell/theme';
import { OptionRow } from './OptionRow';

/** Names the language that the app speaks, which is the device's. */
export const LanguageOption = (row: MenuRow) => (
  <OptionRow {...row} value={getLanguageTitle(i18n.language)} onPress={() => undefined} />
);

/** Switches the device's own controls to their dark look, or back. */
export function DarkModeOption(row: MenuRow) {
  const { isDark } = useTheme();
  const [isOn, setOn] = useState(isDark);
  const turn = (next: boolean) => {
    setColorScheme(next ? 'dark' : 'light');
    setOn(next);
  };
  return (
    <OptionRow {...row}>
      <SettingSwitch aria-label={row.buttonTitle} value={isOn} onValueChange={turn} />
    </OptionRow>
  );
}
