import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import type { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { FullScreenIndicator } from '#/components/FullScreenIndicator/FullScreenIndicator';
import { Toast } from '#/components/Toast/Toast';
import { LaunchGate as Gate } from '#/features/launch/screens/Welcome/LaunchGate';
import { ResetPasswordScreen } from '#/features/signin/screens/ResetPassword/ResetPasswordScreen';
import { SignInResultScreen } from '#/features/signin/screens/SignInResult/SignInResultScreen';
import { VerifyOTPScreen } from '#/features/signin/screens/VerifyOTP/VerifyOTPScreen';
import { WebViewScreen } from '#/features/webview/screens/WebView/WebViewScreen';
import { AppRoute } from '#/shell/routes';
import { AuthNavigator } from './AuthNavigator';
import { HomeNavigator } from './HomeNavigator';
import { SessionKeeper } from './SessionKeeper';
import { persistor, store } from './store';

export { OfflineView } from './OfflineView';

/** Settles when the store holds again what it held when the app was closed. */
export const restored = new Promise<void>((resolve) => {
  const check = () => {
    if (!persistor.getState().bootstrapped) return;
    resolve();
    unsubscribe();
  };
  const unsubscribe = persistor.subscribe(check);
  check();
});

/** What every screen but the first needs around it. Sheets open above the navigator that a screen belongs to. */
function Surroundings({ children }: PropsWithChildren) {
  return (
    <GestureHandlerRootView style={styles.screen}>
      <Provider store={store}>
        <BottomSheetModalProvider>{children}</BottomSheetModalProvider>
      </Provider>
    </GestureHandlerRootView>
  );
}

export const LaunchGate = () => (
  <Surroundings>
    <Gate />
  </Surroundings>
);

type RootStack = ReturnType<typeof createNativeStackNavigator>;

/** The screens that join the root navigator. */
export const rootScreens = (Stack: RootStack) => (
  <Stack.Group screenLayout={({ children }: PropsWithChildren) => <Surroundings>{children}</Surroundings>}>
    <Stack.Screen name={AppRoute.AUTH} component={AuthNavigator} />
    <Stack.Screen name={AppRoute.HOME} component={HomeNavigator} />
    <Stack.Screen name={AppRoute.SIGN_IN_RESULT} component={SignInResultScreen} />
    <Stack.Screen name={AppRoute.RESET_PASSWORD} component={ResetPasswordScreen} />
    <Stack.Screen name={AppRoute.VERIFY_OTP} component={VerifyOTPScreen} />
    <Stack.Screen name={AppRoute.WEBVIEW} component={WebViewScreen} />
  </Stack.Group>
);

/** What lies above every screen, and what looks after the session while any of them is shown. */
export const Overlays = () => (
  <Provider store={store}>
    <SessionKeeper />
    <Toast />
    <FullScreenIndicator isAppWide />
  </Provider>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
