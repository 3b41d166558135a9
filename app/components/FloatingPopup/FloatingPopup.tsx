import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApplicationStyles, Colors, type ThemeMode, useTheme } from '#/shell/theme';
import { Backdrop } from './Backdrop';
import { PopupWindow } from './PopupWindow';

interface FloatingPopupProps {
  visible: boolean;
  /** What a screen reader calls it. */
  'aria-label': string;
  /** Asked for by a tap outside and by the hardware back button. */
  onClose: () => void;
  closeOutsideTouch?: boolean;
  children: ReactElement;
}

/** Content in the middle of a dimmed screen. */
export function FloatingPopup({ closeOutsideTouch = true, children, ...popup }: FloatingPopupProps) {
  const { styles } = useTheme(floatingPopupStyles);
  return (
    <PopupWindow {...popup}>
      <View style={styles.screen}>
        <Backdrop onPress={closeOutsideTouch ? popup.onClose : undefined} style={styles.backdrop} />
        {children}
      </View>
    </PopupWindow>
  );
}

const floatingPopupStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    screen: { ...ApplicationStyles.viewStyle.screen, ...ApplicationStyles.viewStyle.centerAlign },
    backdrop: { backgroundColor: Colors[theme].common.semiTransparent },
  });
