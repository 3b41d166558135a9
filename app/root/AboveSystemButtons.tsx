import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors, globalMetrics, useTheme } from '#/shell/theme';

/** An Android phone draws its own buttons over the foot of the window: there, the screens end above them. */
export function AboveSystemButtons({ children }: PropsWithChildren) {
  const { theme } = useTheme();
  const insets = useSafeAreaInsets();
  if (!globalMetrics.isAndroid) return children;
  const { bgPrimary } = Colors[theme].background;
  return (
    <View style={{ flex: 1, paddingBottom: insets.bottom, backgroundColor: bgPrimary }}>
      <SafeAreaInsetsContext value={{ ...insets, bottom: 0 }}>{children}</SafeAreaInsetsContext>
    </View>
  );
}
