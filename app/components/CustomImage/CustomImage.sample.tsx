import { StyleSheet, View } from 'react-native';
import { CustomImage } from './CustomImage';

const dot =
  'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><circle cx="4.5" cy="4.5" r="4" fill="teal"/></svg>';

const samples = {
  Looks: () => (
    <View style={styles.screen}>
      <CustomImage url={dot} label="New" />
      <CustomImage url="/nothing.png" />
    </View>
  ),
};

const styles = StyleSheet.create({ screen: { gap: 24, padding: 24 } });

export default samples;
