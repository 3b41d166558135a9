import { StyleSheet, View } from 'react-native';
import { AutoCompleteAddress } from './AutoCompleteAddress';

const samples = {
  Field: () => (
    <View style={styles.screen}>
      <AutoCompleteAddress label="Address" hintText="Start with the number of the house" />
    </View>
  ),
};

const styles = StyleSheet.create({ screen: { padding: 24 } });

export default samples;
