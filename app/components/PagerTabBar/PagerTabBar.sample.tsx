import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { TabFlatList } from './collapsingHeader';
import { PagerTabBar } from './PagerTabBar';

const rows = Array.from({ length: 60 }, (_, index) => index + 1);
const Row = ({ children }: { children: string }) => <CustomText style={styles.row}>{children}</CustomText>;
const body = (name: string, count: number) => (
  <>
    {rows.slice(0, count).map((row) => (
      <Row key={row}>{`${name} ${row}`}</Row>
    ))}
  </>
);
const header = () => (
  <View style={styles.header}>
    <CustomText variant="h3">Header</CustomText>
  </View>
);
const list = (name: string) => (
  <TabFlatList data={rows} keyExtractor={String} renderItem={({ item }) => <Row>{`${name} ${item}`}</Row>} />
);

const samples = {
  'Under a header': () => (
    <PagerTabBar
      tabLabels={['Ongoing', 'Upcoming', 'Closed']}
      header={header}
      components={[body('Ongoing', 60), body('Upcoming', 40), body('Closed', 3)]}
    />
  ),
  'Long labels': () => (
    <PagerTabBar
      scrollEnabled
      tabLabels={['Frequently Asked Questions', 'Get In Touch', 'Something Else Altogether']}
      listComponent={[list('Question'), list('Touch'), list('Else')]}
    />
  ),
};

const styles = StyleSheet.create({
  header: { alignItems: 'center', justifyContent: 'center', height: 200, backgroundColor: '#DDF0F2' },
  row: { padding: 16 },
});

export default samples;
