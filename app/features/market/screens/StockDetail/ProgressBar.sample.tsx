import { StyleSheet, View } from 'react-native';
import { ProgressBar } from './ProgressBar';

const Shares = () => (
  <View style={styles.screen}>
    {[0, 12.5, 60, 100].map((progress) => (
      <ProgressBar key={progress} progress={progress} color="#009476" />
    ))}
  </View>
);

const styles = StyleSheet.create({ screen: { gap: 24, padding: 24, backgroundColor: '#ffffff' } });

export default { Shares };
