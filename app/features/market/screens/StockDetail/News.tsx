import { StyleSheet, View } from 'react-native';
import { Divider } from '#/components/Divider/Divider';
import { NewsRecord } from '#/features/news/components/NewsRecord';
import { newsList } from '#/features/news/state/newsList';
import { scale } from '#/shell/theme';

const SHOWN = 5;

/** The newest headlines, each the way to its article. */
export const News = () => (
  <View style={styles.section}>
    {newsList.slice(0, SHOWN).map((item, index) => (
      <View key={item.id}>
        {index > 0 && <Divider />}
        <NewsRecord item={item} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({ section: { padding: scale(20) } });
