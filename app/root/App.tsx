import { useEffect } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { AppNavigator } from './AppNavigator';
import { loadInside, useInside } from './inside';
import { NetworkCheckProvider } from './NetworkCheckProvider';

/** The first screen stands on as little as possible; the rest of the app joins it when it has been loaded. */
export function App() {
  const inside = useInside();
  useEffect(() => void loadInside(), []);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <NetworkCheckProvider>
        <AppNavigator />
        {inside && <inside.Overlays />}
      </NetworkCheckProvider>
    </SafeAreaProvider>
  );
}
