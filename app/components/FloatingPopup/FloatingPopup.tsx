import type { ReactElement } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { StringConst } from '#/localization/texts';
import { ApplicationStyles, Colors, type ThemeMode, useTheme } from '#/shell/theme';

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
        <Pressable
          role={closeOutsideTouch ? 'button' : 'none'}
          aria-label={closeOutsideTouch ? StringConst.Label.close : undefined}
          onPress={closeOutsideTouch ? onClose : undefined}
          style={styles.backdrop}
        />
        {children}
      </View>
    </Modal>
  );
}

const floatingPopupStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    screen: { ...ApplicationStyles.viewStyle.screen, ...ApplicationStyles.viewStyle.centerAlign },
    backdrop: {
      ...StyleSheet.absoluteFill,
      outlineStyle: 'solid',
      outlineWidth: 0,
      backgroundColor: Colors[theme].common.semiTransparent,
    },
  });
