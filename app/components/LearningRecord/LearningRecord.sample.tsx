import { StyleSheet, View } from 'react-native';
import { CustomChip } from '#/components/CustomChip/CustomChip';
import { ShowMore } from '#/components/ShowMore/ShowMore';
import { LearningRecord } from './LearningRecord';

const samples = {
  'Small pieces': () => (
    <View style={styles.screen}>
      <ShowMore onPress={() => {}} />
      <View style={styles.row}>
        <CustomChip label="Week" isChecked />
        <CustomChip label="Month" />
        <CustomChip label="Year" disabled />
      </View>
      <View style={styles.row}>
        <LearningRecord title="How to fund your account" videoUrl="" thumbnailIcon="" />
        <LearningRecord
          title="A tutorial whose title needs far more room than its two lines can ever give it"
          videoUrl=""
          thumbnailIcon=""
        />
      </View>
    </View>
  ),
};

const styles = StyleSheet.create({
  screen: { gap: 24, padding: 24, alignItems: 'flex-start' },
  row: { flexDirection: 'row', gap: 8 },
});

export default samples;
