import { ScrollView, StyleSheet, View } from 'react-native';
import {
  DiscoveryShimmerEffect,
  IndustriesShimmer,
  NewsListShimmerEffect,
  SearchShimmerEffect,
  ShimmerList,
  StockListShimmerEffect,
  TradeShimmerEffect,
  WatchListShimmerEffect,
} from './Shimmers';

const samples = {
  Lists: () => (
    <ScrollView contentContainerStyle={styles.content}>
      <ShimmerList row={WatchListShimmerEffect} count={3} />
      <ShimmerList row={SearchShimmerEffect} count={3} />
      <StockListShimmerEffect count={2} />
      <ShimmerList row={NewsListShimmerEffect} count={2} />
    </ScrollView>
  ),
  Blocks: () => (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.cards}>
        <DiscoveryShimmerEffect />
        <DiscoveryShimmerEffect />
      </View>
      <ShimmerList row={TradeShimmerEffect} count={3} />
      <ShimmerList row={IndustriesShimmer} count={4} />
    </ScrollView>
  ),
};

const styles = StyleSheet.create({
  content: { gap: 24, padding: 24 },
  cards: { flexDirection: 'row', justifyContent: 'space-between' },
});

export default samples;
