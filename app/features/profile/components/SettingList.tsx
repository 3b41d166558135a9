import { useState } from 'react';
import { StyleSheet, Switch, type SwitchProps, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { Colors, scale, useTheme } from '#/shell/theme';

interface SettingListProps {
  options: readonly { id: string; value: string }[];
}

/** Switches that are off whenever their screen opens: nothing keeps yet what is chosen. */
export function SettingList({ options }: SettingListProps) {
  const [chosen, setChosen] = useState<readonly string[]>([]);
  const toggle = (id: string) =>
    setChosen((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));
  return options.map(({ id, value }) => (
    <SettingCard key={id} text={value} isOn={chosen.includes(id)} onChange={() => toggle(id)} />
  ));
}

interface SettingCardProps {
  text: string;
  isOn: boolean;
  onChange: () => void;
}

/** The whole row flips its switch. */
function SettingCard({ text, isOn, onChange }: SettingCardProps) {
  return (
    <PressableOpacity
      role="switch"
      aria-label={text}
      aria-checked={isOn}
      onPress={onChange}
      style={settingStyles.row}
    >
      <CustomText variant="semiBoldXL" style={settingStyles.text}>
        {text}
      </CustomText>
      <View aria-hidden pointerEvents="none">
        <SettingSwitch value={isOn} />
      </View>
    </PressableOpacity>
  );
}

/** A switch in the app's colours. */
export function SettingSwitch(props: SwitchProps) {
  const { theme } = useTheme();
  const { background, common } = Colors[theme];
  return (
    <Switch
      trackColor={{ true: background.bgBrand, false: background.tabIndicator }}
      thumbColor={common.white}
      {...props}
    />
  );
}

export const settingStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(16), minHeight: scale(56) },
  text: { flex: 1 },
});
