import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { FullScreenIndicator } from '#/components/FullScreenIndicator/FullScreenIndicator';
import { Toast } from '#/components/Toast/Toast';
import { AppNavigator } from './AppNavigator';
import { ErrorBoundary } from './ErrorBoundary';
import { AppFailure } from './FailureViews';
import { SessionKeeper } from './SessionKeeper';
import { SystemRoom } from './SystemRoom';
import { readStartAddress } from './startState';
import { persistor, store } from './store';

export { OfflineView } from './OfflineView';
export { onCall, startWithAuthScreen } from './startState';

/** The store holds again what it held when the app was closed. */
const restored = new Promise<void>((resolve) => {
  const check = () => {
    if (!persistor.getState().bootstrapped) return;
    resolve();
    unsubscribe();
  };
  const unsubscribe = persistor.subscribe(check);
  check();
});

/** Has to come before anything is drawn. */
export const ready = restored.then(readStartAddress);

/** The whole app, and what lies above every screen of it. */
export const Inside = () => (
  <GestureHandlerRootView style={styles.screen}>
    <ErrorBoundary Fallback={AppFailure}>
      <Provider store={store}>
        <SystemRoom>
          <Toast>
            <AppNavigator />
          </Toast>
        </SystemRoom>
        <SessionKeeper />
        <FullScreenIndicator isAppWide />
      </Provider>
    </ErrorBoundary>
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
