import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { CustomIndicator } from '#/components/CustomIndicator/CustomIndicator';
import { Colors, type ThemeMode, useTheme } from '#/shell/theme';

const splash = require('#/assets/splash.png');
/** As wide as the system's own splash screen shows it. */
const LOGO = 200;

/** Takes over from the splash screen, with the same picture at the same place, for as long as a start takes. */
export function LaunchView({ isBusy = true }) {
  const { styles } = useTheme(launchStyles);
  // The screens may end above the system's buttons; the splash screen doesn't.
  const { height } = useSafeAreaFrame();
  return (
    <View style={styles.page}>
      <View style={[styles.window, { height }]}>
        <Image source={splash} style={styles.logo} />
        <View style={styles.indicator}>{isBusy && <CustomIndicator />}</View>
      </View>
    </View>
  );
}

const launchStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    page: { flex: 1, overflow: 'hidden', backgroundColor: Colors[theme].background.bgPrimary },
    window: { alignItems: 'center', justifyContent: 'center' },
    logo: { width: LOGO, height: LOGO },
    indicator: { position: 'absolute', top: '50%', marginTop: LOGO / 2 },
  });
