import { StyleSheet, View } from 'react-native';
import { ActionResultView } from './ActionResultView';

const samples = {
  Success: () => (
    <View style={styles.screen}>
      <ActionResultView message="Your bank account has been added." />
    </View>
  ),
  Failure: () => (
    <View style={styles.screen}>
      <ActionResultView isFail message="The bank could not be reached." />
    </View>
  ),
};

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: '#dddddd' },
});

export default samples;
