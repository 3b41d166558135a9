import { StyleSheet } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { StringConst } from '#/localization/texts';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

/** Marks a linked bank that money can't go through yet. */
export function PendingTag() {
  const { styles } = useTheme(pendingTagStyles);
  return (
    <CustomText variant="semiBoldS" style={styles.tag}>
      {StringConst.BankDetails.pendingApproval}
    </CustomText>
  );
}

const pendingTagStyles = (theme: ThemeMode) => {
  const { warning } = Colors[theme].toast;
  return StyleSheet.create({
    tag: {
      alignSelf: 'flex-start',
      paddingVertical: scale(4),
      paddingHorizontal: scale(8),
      borderRadius: scale(8),
      color: warning.primary,
      backgroundColor: warning.secondary,
    },
  });
};
