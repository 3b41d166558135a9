import { configureStore } from '@reduxjs/toolkit';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { Images } from '#/shell/images';
import { AppFastImage } from './AppFastImage';

const symbol = {
  tesmofnLogo: [
    { symbol: 'AAPL', logo_square: Images.appIcon as unknown as string },
    { symbol: 'GONE', logo_square: '/no-such-logo.png' },
    { symbol: 'NONE', logo_square: '' },
  ],
};
const store = configureStore({ reducer: () => ({ symbol }), devTools: false });

const samples = {
  Looks: () => (
    <Provider store={store}>
      <View style={styles.screen}>
        <AppFastImage symbol="aapl" />
        <AppFastImage symbol="gone" />
        <AppFastImage symbol="NONE" />
        <AppFastImage symbol="MSFT" style={styles.large} />
        <AppFastImage symbol="AAPL" style={styles.large} />
        <AppFastImage />
      </View>
    </Provider>
  ),
};

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 12, padding: 24, backgroundColor: '#ffffff' },
  large: { width: 72, height: 72 },
});

export default samples;
