import { StyleSheet } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { StringConst } from '#/localization/texts';
import type { CountryInfo } from '#/shell/countries';
import { Svgs } from '#/shell/icons';
import { ApplicationStyles, Colors, scale, useTheme } from '#/shell/theme';

interface Props {
  country: CountryInfo;
  /** Without it the country is settled. */
  onPress?: () => void;
}

/** The flag and calling code before a phone number. */
export function CountryBox({ country, onPress }: Props) {
  const { theme } = useTheme();
  return (
    <PressableOpacity
      aria-label={`${StringConst.Common.country}: ${country.name}`}
      disabled={!onPress}
      onPress={onPress}
      hitSlop={ApplicationStyles.viewStyle.hitSlot}
      style={styles.box}
    >
      <CustomText variant="regularL">{`${country.flag} ${country.callingCode}`}</CustomText>
      {onPress && (
        <Svgs.DropdownIcon width={scale(12)} height={scale(12)} color={Colors[theme].inputField.iconActive} />
      )}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({ box: { flexDirection: 'row', alignItems: 'center', gap: scale(6) } });
