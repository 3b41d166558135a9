import { EmptyStateScreenType, EmptyStateView } from './EmptyStateView';

const samples = {
  Watchlist: () => <EmptyStateView screenType={EmptyStateScreenType.WatchList} />,
  'With a button': () => (
    <EmptyStateView screenType={EmptyStateScreenType.IPO} buttonProps={{ children: 'Explore' }} />
  ),
  Failed: () => (
    <EmptyStateView screenType={EmptyStateScreenType.Portfolio} hasFailed onRetry={() => undefined} />
  ),
  'Title only': () => <EmptyStateView screenType={EmptyStateScreenType.OpenTrade} />,
};

export default samples;
