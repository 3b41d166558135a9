import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { StringConst } from '#/localization/texts';
import { hideSplash } from '#/platform/splash';
import { Svgs } from '#/shell/icons';
import { ApplicationStyles, Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

const { Common } = StringConst;

/** Stands in place of the whole app while the device has no connection. */
export function OfflineView({ onRetry }: { onRetry: () => void }) {
  const { theme, styles } = useTheme(networkCheckProviderStyles);
  const { textPrimary, textWhite } = Colors[theme].text;
  // The app may have started without a connection.
  useEffect(hideSplash, []);
  return (
    <View style={styles.container}>
      <Svgs.NoInternetIcon width={scale(72)} height={scale(68)} color={textPrimary} />
      <CustomText variant="semiBoldL" textAlign="center">
        {Common.youOffline}
      </CustomText>
      <CustomText variant="regularL" textAlign="center">
        {Common.offlineMessage}
      </CustomText>
      <PressableOpacity activeOpacity={0.9} style={styles.retryContainer} onPress={onRetry}>
        <Svgs.RetryIcon width={scale(14)} height={scale(14)} color={textWhite} />
        <CustomText variant="regularL" textAlign="center" color={textWhite}>
          {Common.retry}
        </CustomText>
      </PressableOpacity>
    </View>
  );
}

const networkCheckProviderStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    container: {
      ...ApplicationStyles.viewStyle.screen,
      ...ApplicationStyles.viewStyle.centerAlign,
      gap: scale(24),
      backgroundColor: Colors[theme].background.bgPrimary,
    },
    retryContainer: {
      ...ApplicationStyles.viewStyle.flexRow,
      ...ApplicationStyles.viewStyle.centerAlign,
      gap: scale(6),
      paddingHorizontal: scale(12),
      paddingVertical: scale(6),
      borderRadius: scale(16),
      backgroundColor: Colors[theme].background.bgBrand,
    },
  });
