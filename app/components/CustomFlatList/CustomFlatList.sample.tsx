import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomText } from '#/components/CustomText/CustomText';
import { CustomFlatList, type CustomFlatListHandle } from './CustomFlatList';

const all = Array.from({ length: 40 }, (_, index) => `Notification ${index + 1}`);
const nothing: string[] = [];
const selectAll = () => all;
const selectNothing = () => nothing;

function List({ selector }: { selector: () => string[] }) {
  const list = useRef<CustomFlatListHandle>(null);
  const [asked, setAsked] = useState<number[]>([]);
  return (
    <View style={styles.screen}>
      <CustomButton onPress={() => list.current?.resetLoadingState(10)}>Loaded</CustomButton>
      <CustomText>{`Asked for: ${asked.join()}`}</CustomText>
      <CustomFlatList
        ref={list}
        selector={selector}
        containerStyle={styles.list}
        skeletonProps={{ size: 4, height: 60, width: 380, children: <Rect width={380} height={40} rx={8} /> }}
        emptyStateScreenType="Notification"
        ListHeaderComponent={<CustomText variant="h5">Today</CustomText>}
        enableRefresh
        enableLoadMore
        onLoadMoreCallBack={(page) => setAsked((pages) => [...pages, page])}
        renderItem={({ item }) => <CustomText style={styles.item}>{item}</CustomText>}
      />
    </View>
  );
}

const samples = {
  Full: () => <List selector={selectAll} />,
  Empty: () => <List selector={selectNothing} />,
};

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 16, padding: 24 },
  list: { flex: 1 },
  item: { paddingVertical: 16 },
});

export default samples;
