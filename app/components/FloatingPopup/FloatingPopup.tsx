import type { ReactElement } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { ApplicationStyles, Colors, type ThemeMode, useTheme } from '#/shell/theme';
import { Backdrop } from './Backdrop';

interface FloatingPopupProps {
  visible: boolean;
  /** Asked for by a tap outside and by the hardware back button. */
  onClose: () => void;
  closeOutsideTouch?: boolean;
  children: ReactElement;
}

/** Content in the middle of a dimmed screen. */
export function FloatingPopup({ visible, onClose, closeOutsideTouch = true, children }: FloatingPopupProps) {
  const { styles } = useTheme(floatingPopupStyles);
  return (
    <Modal
      visible={visible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onClose}
    >
      <View style={styles.screen}>
        <Backdrop onPress={closeOutsideTouch ? onClose : undefined} style={styles.backdrop} />
        {children}
      </View>
    </Modal>
  );
}

const floatingPopupStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    screen: { ...ApplicationStyles.viewStyle.screen, ...ApplicationStyles.viewStyle.centerAlign },
    backdrop: { backgroundColor: Colors[theme].common.semiTransparent },
  });
