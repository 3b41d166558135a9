import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { Backdrop } from '#/components/FloatingPopup/Backdrop';
import { PopupWindow } from '#/components/FloatingPopup/PopupWindow';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

interface GlobalTooltipProps {
  isVisible: boolean;
  /** Asked for by a tap anywhere and by the hardware back button. */
  onClose: () => void;
  content: ReactNode;
  /** What the bubble points at. */
  children: ReactNode;
  placement?: 'top' | 'bottom';
}

const WIDTH = scale(220);
const MARGIN = scale(8);
const ARROW = scale(12);
/** With less than this, the bubble opens at the other side. */
const LEAST_ROOM = scale(140);

/** A bubble that explains the small thing beside it. */
export function GlobalTooltip({
  isVisible,
  onClose,
  content,
  children,
  placement = 'top',
}: GlobalTooltipProps) {
  const { styles } = useTheme(tooltipStyles);
  const window = useWindowDimensions();
  const anchor = useRef<View>(null);
  const [place, setPlace] = useState<{ x: number; top: number; bottom: number }>();

  const measure = () =>
    anchor.current?.measureInWindow((x, y, width, height) =>
      setPlace({ x: x + width / 2, top: y, bottom: y + height }),
    );

  const { x, top, bottom } = place ?? { x: 0, top: 0, bottom: 0 };
  const room = placement === 'top' ? top : window.height - bottom;
  const isAbove = (placement === 'top') === room > LEAST_ROOM;
  const left = Math.max(MARGIN, Math.min(x - WIDTH / 2, window.width - WIDTH - MARGIN));
  return (
    <View ref={anchor} collapsable={false}>
      {children}
      <PopupWindow visible={isVisible} onShow={measure} onClose={onClose}>
        <Backdrop onPress={onClose} />
        {place && (
          <View
            pointerEvents="box-none"
            style={[
              styles.side,
              { left },
              isAbove ? { height: top, justifyContent: 'flex-end' } : { top: bottom },
            ]}
          >
            {!isAbove && <View style={[styles.arrow, styles.arrowUp, { left: x - left - ARROW / 2 }]} />}
            <View role="tooltip" style={styles.bubble}>
              {typeof content === 'string' ? <CustomText variant="regularM">{content}</CustomText> : content}
            </View>
            {isAbove && <View style={[styles.arrow, styles.arrowDown, { left: x - left - ARROW / 2 }]} />}
          </View>
        )}
      </PopupWindow>
    </View>
  );
}

const tooltipStyles = (theme: ThemeMode) => {
  const { background } = Colors[theme];
  return StyleSheet.create({
    side: { position: 'absolute', width: WIDTH, paddingVertical: MARGIN },
    bubble: {
      padding: 10,
      borderRadius: 8,
      borderWidth: 1,
      borderColor: background.border,
      backgroundColor: background.card,
      elevation: 3,
      shadowColor: background.bgBlack,
      shadowOffset: { width: 0, height: 2 },
      shadowOpacity: 0.17,
      shadowRadius: 2.54,
    },
    arrow: {
      width: ARROW,
      height: ARROW,
      transform: [{ rotate: '45deg' }],
      backgroundColor: background.card,
    },
    arrowUp: { zIndex: 1, marginBottom: -ARROW / 2 },
    arrowDown: { marginTop: -ARROW / 2 },
  });
};
