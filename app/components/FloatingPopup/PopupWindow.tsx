import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { TouchShield } from '#/components/TouchShield/TouchShield';

interface PopupWindowProps {
  visible: boolean;
  /** What a screen reader calls it. */
  'aria-label'?: string;
  /** Asked for by the hardware back button. */
  onClose?: () => void;
  onShow?: () => void;
  children: ReactNode;
}

/** The window of everything that floats over the screens and is no sheet. */
export const PopupWindow = ({ visible, onClose, children, ...props }: PopupWindowProps) => (
  <Modal
    {...props}
    visible={visible}
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    animationType="fade"
    onRequestClose={onClose}
  >
    {children}
    <TouchShield isOpen={visible} />
  </Modal>
);
