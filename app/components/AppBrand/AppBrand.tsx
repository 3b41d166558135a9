import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { Colors, scale, useTheme } from '#/shell/theme';

/** Says who stands behind the app. */
export const AppBrand = () => (
  <View style={styles.row}>
    <Svgs.PellucorLogo width={scale(20)} height={scale(20)} />
    <CustomText variant="mediumXL" color={Colors[useTheme().theme].text.textSecondary}>
      {StringConst.Common.poweredBy}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: scale(10) },
});
