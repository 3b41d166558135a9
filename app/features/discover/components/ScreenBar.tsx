import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomDropDown } from '#/components/CustomDropDown/CustomDropDown';
import type { OptionKey } from '#/components/CustomDropdownBottomSheet/optionReader';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { StringConst } from '#/localization/texts';
import { useBackArrow } from '#/shell/hooks/useBackArrow';
import { Svgs } from '#/shell/icons';
import { navigateBack } from '#/shell/navigation';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

interface ScreenBarProps<Option> {
  title: string;
  pickerItems: readonly Option[];
  labelKey: OptionKey<Option>;
  valueKey: OptionKey<Option>;
  selectedItem: string;
  /** Shown when none of the options is chosen. */
  labelProp?: string;
  onSelected: (option: Option) => void;
  disabled?: boolean;
  rightComponent?: ReactElement;
}

/** Stands under the head of the market: the way back, the title, and what the screen can show instead. */
export function ScreenBar<Option>({ title, rightComponent, ...choice }: ScreenBarProps<Option>) {
  const { theme, styles } = useTheme(screenBarStyles);
  const { textWhite } = Colors[theme].text;
  const onArrowPress = useBackArrow(navigateBack);
  return (
    <View style={styles.bar}>
      <PressableOpacity
        aria-label={StringConst.Label.back}
        hitSlop={scale(6)}
        onPress={onArrowPress}
        style={styles.back}
      >
        <Svgs.BackIcon width={scale(20)} height={scale(20)} color={textWhite} />
      </PressableOpacity>
      <CustomText role="heading" variant="h6" numberOfLines={2} style={styles.title}>
        {title}
      </CustomText>
      <View style={styles.choice}>
        <CustomDropDown
          {...choice}
          hideSearch
          showDropdownIconSmall
          dropdownColor={textWhite}
          titleColorProp={textWhite}
          selectedTextVariant="semiBoldM"
          containerStyle={styles.box}
        />
      </View>
      {rightComponent}
    </View>
  );
}

const screenBarStyles = (theme: ThemeMode) => {
  const { bgBrand } = Colors[theme].background;
  return StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(10),
      paddingHorizontal: scale(20),
      paddingVertical: scale(8),
    },
    back: {
      alignItems: 'center',
      justifyContent: 'center',
      width: scale(32),
      height: scale(32),
      borderRadius: scale(16),
      backgroundColor: bgBrand,
    },
    title: { flexShrink: 1 },
    choice: { flex: 1, minWidth: scale(130) },
    box: { height: scale(40), paddingHorizontal: scale(12), backgroundColor: bgBrand },
  });
};
