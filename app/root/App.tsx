import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { WalkThroughScreen } from '#/features/signin/screens/WalkThrough/WalkThroughScreen';
import { hasStoredPerson } from '#/features/signin/state/storedPerson';
import { hideSplash } from '#/platform/splash';
import { useTheme } from '#/shell/theme';
import { loadInside, useInside } from './loadInside';
import { NetworkCheckProvider } from './NetworkCheckProvider';
import { SystemRoom } from './SystemRoom';

/** Someone new sees the first screen before anything else is loaded. The same screen then stands in the navigator. */
export function App() {
  const { isDark } = useTheme();
  const inside = useInside();
  const [isNew] = useState(() => !hasStoredPerson());
  useEffect(() => {
    if (!isNew) return void loadInside();
    hideSplash();
    // What is drawn comes first.
    requestAnimationFrame(() => setTimeout(loadInside));
  }, [isNew]);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      {/* For screens without a header, which sets its own. Android's usual icons are white, as the screens are. */}
      <StatusBar animated barStyle={isDark ? 'light-content' : 'dark-content'} />
      <NetworkCheckProvider>
        {inside ? (
          <inside.Inside />
        ) : (
          isNew && (
            <SystemRoom>
              <WalkThroughScreen
                onOpen={async (screen) => {
                  const { openAuthScreen } = await loadInside();
                  openAuthScreen(screen);
                }}
              />
            </SystemRoom>
          )
        )}
      </NetworkCheckProvider>
    </SafeAreaProvider>
  );
}
