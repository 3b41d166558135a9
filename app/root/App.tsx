import { useEffect, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { WalkThroughScreen } from '#/features/signin/screens/WalkThrough/WalkThroughScreen';
import { hasStoredPerson } from '#/features/signin/state/storedPerson';
import { hideSplash } from '#/platform/splash';
import { loadInside, useInside } from './inside';
import { NetworkCheckProvider } from './NetworkCheckProvider';

/** Someone new sees the first screen before anything else is loaded. The same screen then stands in the navigator. */
export function App() {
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
      <NetworkCheckProvider>
        {inside ? (
          <inside.Inside />
        ) : (
          isNew && (
            <WalkThroughScreen
              onOpen={async (screen) => {
                const { openAuthScreen } = await loadInside();
                openAuthScreen(screen);
              }}
            />
          )
        )}
      </NetworkCheckProvider>
    </SafeAreaProvider>
  );
}
