import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

interface InfoWrapperProps {
  Icon: ReactElement;
  title?: string;
  label: string;
  /** A neutral box, not one that cautions. */
  isSimple?: boolean;
}

/** Tells something that the person should know. */
export function InfoWrapper({ Icon, title, label, isSimple = false }: InfoWrapperProps) {
  const { styles } = useTheme(InfoWrapperStyles);
  return (
    <View style={[styles.box, isSimple && styles.simpleBox, !title && styles.centred]}>
      {Icon}
      <View style={styles.texts}>
        {!!title && (
          <CustomText variant="semiBoldM" style={styles.text}>
            {title}
          </CustomText>
        )}
        <CustomText variant="regularS" lineHeight={scale(16)} style={styles.text}>
          {label}
        </CustomText>
      </View>
    </View>
  );
}

export const InfoWrapperStyles = (theme: ThemeMode) => {
  const { common, toast } = Colors[theme];
  return StyleSheet.create({
    box: {
      flexDirection: 'row',
      gap: scale(8),
      width: '100%',
      padding: scale(12),
      borderWidth: 1,
      borderRadius: scale(12),
      borderColor: toast.warning.primary,
      backgroundColor: toast.warning.secondary,
    },
    simpleBox: { borderColor: common.semiDisabled, backgroundColor: common.gray100 },
    centred: { alignItems: 'center' },
    texts: { flex: 1, gap: scale(4) },
    text: { color: common.black },
  });
};
