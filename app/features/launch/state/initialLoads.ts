import { fetchMarketNews } from '#/features/discover/state/discoverLoads';
import { loadWatchlists } from '#/features/market/state/initialLoads';
import { signW8BEN } from '#/features/onboarding/state/applications';

/** What a person who trades will want to see first, loaded while they are still being let in. */
export function fetchInitialApis() {
  fetchMarketNews();
  signW8BEN();
  loadWatchlists();
}
