import { StyleSheet, View } from 'react-native';
import { OnboardingView } from './OnboardingView';

const samples = {
  Normal: () => (
    <View style={styles.screen}>
      <OnboardingView />
    </View>
  ),
};

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: 48, paddingBottom: 180, backgroundColor: '#ffffff' },
});

export default samples;
