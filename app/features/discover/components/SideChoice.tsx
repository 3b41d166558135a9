import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { StringConst } from '#/localization/texts';
import { ApplicationStyles, Colors, scale, useTheme } from '#/shell/theme';

const { gainers, losers } = StringConst.DashboardV2;

interface SideChoiceProps {
  isGainers: boolean;
  onSelect?: (isGainers: boolean) => unknown;
  /** The colours of the chosen side: its text, and its ground on either side. */
  chosen: { text: string; gainers: string; losers: string };
  /** That of the ground under both. */
  backgroundColor?: string;
}

const room = { top: 6, bottom: 6 };

/** The choice between what has gained and what has lost. */
export function SideChoice({ isGainers, onSelect, chosen, backgroundColor }: SideChoiceProps) {
  const { theme } = useTheme();
  const side = (name: string, isGainersSide: boolean) => {
    const isChosen = isGainers === isGainersSide;
    const ground = isGainersSide ? chosen.gainers : chosen.losers;
    return (
      <PressableOpacity
        role="radio"
        aria-checked={isChosen}
        hitSlop={room}
        onPress={() => onSelect?.(isGainersSide)}
        style={[styles.side, isChosen && { backgroundColor: ground }]}
      >
        <CustomText variant="semiBoldM" color={isChosen ? chosen.text : Colors[theme].text.textSecondary}>
          {name}
        </CustomText>
      </PressableOpacity>
    );
  };
  return (
    <View role="radiogroup" style={[styles.sides, { backgroundColor }]}>
      {side(gainers, true)}
      {side(losers, false)}
    </View>
  );
}

const styles = StyleSheet.create({
  sides: { flexDirection: 'row', padding: scale(3), borderRadius: scale(18) },
  side: {
    ...ApplicationStyles.viewStyle.centerAlign,
    minHeight: scale(32),
    paddingHorizontal: scale(14),
    borderRadius: scale(16),
  },
});
