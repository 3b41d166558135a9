import type { PropsWithChildren } from 'react';
import { ImageBackground, StyleSheet } from 'react-native';
import { Images } from '#/shell/images';
import { Colors, type ThemeMode, useTheme } from '#/shell/theme';

/** Lies behind the screens that let somebody in. */
export function SignInBackground({ children }: PropsWithChildren) {
  const { styles } = useTheme(signInBackgroundStyles);
  return (
    <ImageBackground source={Images.authBg} style={styles.page} imageStyle={styles.image}>
      {children}
    </ImageBackground>
  );
}

const signInBackgroundStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    // In a browser the picture would take its own size, and the page with it.
    image: { width: '100%', height: '100%' },
  });
