import { EmptyStateScreenType, EmptyStateView } from './EmptyStateView';

const samples = {
  Watchlist: () => <EmptyStateView screenType={EmptyStateScreenType.WatchList} />,
  'With a button': () => (
    <EmptyStateView screenType={EmptyStateScreenType.IPO} buttonProps={{ children: 'Explore' }} />
  ),
  'Title only': () => <EmptyStateView screenType={EmptyStateScreenType.OpenTrade} />,
};

export default samples;
