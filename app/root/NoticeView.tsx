import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { type SvgIcon, Svgs } from '#/shell/icons';
import { ApplicationStyles, Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

interface NoticeViewProps {
  icon: SvgIcon;
  title: string;
  message?: string;
  action: string;
  onPress: () => void;
}

/** Stands in place of what can't be shown, and offers a way on. */
export function NoticeView({ icon: Icon, title, message, action, onPress }: NoticeViewProps) {
  const { theme, styles } = useTheme(noticeStyles);
  const { textPrimary, textWhite } = Colors[theme].text;
  return (
    <View style={styles.container}>
      <Icon width={scale(72)} height={scale(68)} color={textPrimary} />
      <CustomText variant="semiBoldL" textAlign="center">
        {title}
      </CustomText>
      {!!message && (
        <CustomText variant="regularL" textAlign="center">
          {message}
        </CustomText>
      )}
      <PressableOpacity activeOpacity={0.9} hitSlop={10} style={styles.action} onPress={onPress}>
        <Svgs.RetryIcon width={scale(14)} height={scale(14)} color={textWhite} />
        <CustomText variant="regularL" textAlign="center" color={textWhite}>
          {action}
        </CustomText>
      </PressableOpacity>
    </View>
  );
}

const noticeStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    container: {
      ...ApplicationStyles.viewStyle.screen,
      ...ApplicationStyles.viewStyle.centerAlign,
      gap: scale(24),
      backgroundColor: Colors[theme].background.bgPrimary,
    },
    action: {
      ...ApplicationStyles.viewStyle.flexRow,
      ...ApplicationStyles.viewStyle.centerAlign,
      gap: scale(6),
      paddingHorizontal: scale(12),
      paddingVertical: scale(6),
      borderRadius: scale(16),
      backgroundColor: Colors[theme].background.bgBrand,
    },
  });
