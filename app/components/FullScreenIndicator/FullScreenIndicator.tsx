import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomIndicator, type CustomIndicatorProps } from '#/components/CustomIndicator/CustomIndicator';
import { TopLayer } from '#/components/TopLayer/TopLayer';
import { FullScreenIndicatorHolder, type IndicatorView } from '#/shell/indicator';
import { ApplicationStyles, Colors, type ThemeMode, useTheme } from '#/shell/theme';

interface FullScreenIndicatorProps extends Omit<CustomIndicatorProps, 'ref'> {
  ref?: Ref<IndicatorView>;
  /** The one that covers everything. A screen registers one of its own with the holder, for as long as it is in front. */
  isAppWide?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Covers its surroundings with a spinner while the app works. Calls aren't counted: one `hide` is enough. */
export function FullScreenIndicator({
  ref,
  isAppWide = false,
  containerStyle,
  ...indicator
}: FullScreenIndicatorProps) {
  const { styles } = useTheme(fullScreenIndicatorStyles);
  const [isVisible, setVisible] = useState(false);
  const [view] = useState<IndicatorView>(() => ({
    show: () => setVisible(true),
    hide: () => setVisible(false),
  }));
  useImperativeHandle(ref, () => view, [view]);
  useEffect(() => {
    if (isAppWide) return FullScreenIndicatorHolder.setFullScreenIndicator(view);
  }, [isAppWide, view]);

  if (!isVisible) return null;
  const overlay = (
    <View style={[styles.overlay, containerStyle]}>
      <CustomIndicator size="large" {...indicator} />
    </View>
  );
  return isAppWide ? <TopLayer>{overlay}</TopLayer> : overlay;
}

const fullScreenIndicatorStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    overlay: {
      ...StyleSheet.absoluteFill,
      ...ApplicationStyles.viewStyle.centerAlign,
      backgroundColor: Colors[theme].common.semiTransparent,
    },
  });
