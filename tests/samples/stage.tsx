import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { registerFonts } from '#/platform/fonts';

export type Samples = Record<string, ComponentType>;

const Stack = createNativeStackNavigator();

/** Shows one sample, the one that the page's address names after "#", the way the app would show it on a screen. */
export function showSamples(samples: Samples) {
  registerFonts();
  const name = decodeURIComponent(location.hash.slice(1)) || Object.keys(samples)[0];
  const Sample = samples[name ?? ''];
  if (!Sample) throw new Error(`No sample is called "${name}"`);
  Object.assign(globalThis, { sampleNames: Object.keys(samples) });

  const Stage = () => (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider>
        <NavigationContainer>
          <BottomSheetModalProvider>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Sample" component={Sample} />
            </Stack.Navigator>
          </BottomSheetModalProvider>
        </NavigationContainer>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
  AppRegistry.registerComponent('samples', () => Stage);
  AppRegistry.runApplication('samples', { rootTag: document.getElementById('root') });
}
