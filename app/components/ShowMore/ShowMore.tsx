import { StyleSheet } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { ApplicationStyles, Colors, scale, useTheme } from '#/shell/theme';

interface ShowMoreProps {
  onPress: () => void;
  label?: string;
}

/** Leads from a section's heading to its full list. */
export function ShowMore({ onPress, label = StringConst.Common.showMore }: ShowMoreProps) {
  const { textBrand } = Colors[useTheme().theme].text;
  return (
    <PressableOpacity
      hitSlop={ApplicationStyles.viewStyle.hitSlot}
      onPress={() => onPress()}
      style={styles.row}
    >
      <CustomText variant="semiBoldM" color={textBrand}>
        {label}
      </CustomText>
      <Svgs.ArrowRightIcon width={6} height={15} color={textBrand} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: scale(7) } });
