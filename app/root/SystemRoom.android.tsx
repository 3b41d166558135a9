import { type PropsWithChildren, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboard } from '#/shell/hooks/useKeyboard';
import { Colors, useTheme } from '#/shell/theme';

/**
 * The window reaches under the system's own buttons and under the keyboard, and nothing makes it smaller. So the screens
 * end above both.
 */
export function SystemRoom({ children }: PropsWithChildren) {
  const { theme } = useTheme();
  const insets = useSafeAreaInsets();
  const [height, setHeight] = useState(0);
  const covered = height - useKeyboard().top;
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={{ flex: 1, backgroundColor: Colors[theme].background.bgPrimary }}
    >
      {/* A margin, since sheets and messages are placed from the edge of their parent, whatever its padding. */}
      <View style={{ flex: 1, marginBottom: Math.max(insets.bottom, covered) }}>
        <SafeAreaInsetsContext value={{ ...insets, bottom: 0 }}>{children}</SafeAreaInsetsContext>
      </View>
    </View>
  );
}
