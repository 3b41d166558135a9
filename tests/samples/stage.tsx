import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { registerFonts } from '#/platform/fonts';
import { store } from '#/root/store';
import { GlobalEvents } from '#/shell/events';
import { navigationRef, resumeNavigation } from '#/shell/navigation';

export type Samples = Record<string, ComponentType>;

const Stack = createNativeStackNavigator();

/** The way the app would show it on a screen. */
const Stage = ({ sample }: { sample: ComponentType }) => (
  <GestureHandlerRootView style={{ flex: 1 }}>
    <SafeAreaProvider>
      <Provider store={store}>
        <NavigationContainer ref={navigationRef} onReady={resumeNavigation}>
          <BottomSheetModalProvider>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Sample" component={sample} />
            </Stack.Navigator>
          </BottomSheetModalProvider>
        </NavigationContainer>
      </Provider>
    </SafeAreaProvider>
  </GestureHandlerRootView>
);

/** Shows the sample that the page's address names after "#"; without a name there, nothing. */
export function showSamples(samples: Samples) {
  registerFonts();
  const name = decodeURIComponent(location.hash.slice(1));
  Object.assign(globalThis, { sampleNames: Object.keys(samples), GlobalEvents });
  if (!name) return;
  const sample = samples[name];
  if (!sample) throw new Error(`No sample is called "${name}"`);
  AppRegistry.registerComponent('samples', () => Stage);
  AppRegistry.runApplication('samples', {
    rootTag: document.getElementById('root'),
    initialProps: { sample },
  });
}
