import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { StringConst } from '#/localization/texts';
import { Images } from '#/shell/images';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

interface ActionResultViewProps {
  isFail?: boolean;
  title?: string;
  /** A text, parts of which may look different. */
  message: ReactNode;
  /** Stands below the message. */
  children?: ReactNode;
}

/** Reports how something ended. */
export function ActionResultView({ isFail = false, title, message, children }: ActionResultViewProps) {
  const { styles } = useTheme(actionResultViewStyles);
  const { failure, success } = StringConst.Common;
  return (
    <View style={styles.card}>
      <Image source={isFail ? Images.failure : Images.success} resizeMode="contain" style={styles.picture} />
      <CustomText role="heading" variant="h4" lineHeight={scale(36)} textAlign="center" style={styles.title}>
        {title ?? (isFail ? failure : success)}
      </CustomText>
      <CustomText variant="regularL" textAlign="center">
        {message}
      </CustomText>
      {children}
    </View>
  );
}

const actionResultViewStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    card: {
      alignSelf: 'center',
      alignItems: 'center',
      gap: scale(16),
      width: scale(340),
      paddingTop: scale(40),
      paddingHorizontal: scale(32),
      paddingBottom: scale(32),
      borderRadius: scale(52),
      backgroundColor: Colors[theme].background.bgPrimary,
    },
    picture: { width: scale(180), height: scale(180) },
    title: { marginTop: scale(16) },
  });
