import { useRef, useState } from 'react';
import { fetchSymbolQuotes } from '#/features/discover/state/discoverLoads';
import type { SymbolCboeDetailsResponse } from '#/features/market/state/quotes';
import { useLookAgain } from '#/features/market/state/useLookAgain';
import { UserSelector } from '#/features/signin/state/userSlice';
import { getStorage, useAppSelector } from '#/services/store';
import { withChange } from '#/shell/values';
import { fetchPortfolio } from './fetchPortfolio';
import type { Entries } from './portfolioRecord';
import { PortfolioSelector } from './portfolioSlice';

type Quotes = ReadonlyMap<string, SymbolCboeDetailsResponse>;

/** The holding with what a fresh quote says; what that leaves out stays as it was. */
function withQuote(holding: Entries, quotes: Quotes): Entries {
  const fresh = holding.quote && quotes.get(holding.quote.symbol ?? '');
  if (!fresh || !holding.quote) return holding;
  const { lastPrice, yesterdayClose, change, changePercent } = fresh;
  const said = { lastPrice, preciseLastPrice: lastPrice, yesterdayClose, change, changePercent };
  const known = Object.fromEntries(Object.entries(said).filter(([, value]) => Number.isFinite(value)));
  return withChange(holding, { quote: withChange(holding.quote, known) });
}

/** The holdings with the prices of now, as far as they match the search. */
export function useSinglePortfolioList() {
  const entries = useAppSelector(PortfolioSelector.getFullPortfolioEntries);
  const accountId = useAppSelector(UserSelector.getAccount)?.accountId;
  const [fresh, setFresh] = useState<{ held: readonly Entries[]; quotes: Quotes }>();
  const [searchText, setSearchText] = useState('');
  const newest = useRef(0);

  const load = async (showLoader: boolean) => {
    if (!accountId) return;
    newest.current += 1;
    const mine = newest.current;
    await fetchPortfolio(accountId, showLoader);
    const state = getStorage();
    const held = state ? PortfolioSelector.getFullPortfolioEntries(state) : [];
    const answer = await fetchSymbolQuotes(held.flatMap(({ quote }) => quote?.symbol || []));
    if (answer && mine === newest.current)
      setFresh({ held, quotes: new Map(answer.map((quote) => [quote.getSymbol, quote])) });
  };
  useLookAgain(() => void load(false), { atFirst: true });

  // What a new portfolio says itself is newer than the quotes for the last one: there may be a night between them.
  const holdings =
    fresh?.held === entries ? entries.map((holding) => withQuote(holding, fresh.quotes)) : entries;
  const wanted = searchText.toLowerCase();
  return {
    holdings,
    filterRecords: holdings.filter(({ symbol, quote }) =>
      [symbol, quote?.companyName].some((name) => name?.toLowerCase().includes(wanted)),
    ),
    searchText,
    setSearchText,
    isLoading: useAppSelector(PortfolioSelector.isLoading),
    isMissing: useAppSelector(PortfolioSelector.isMissing),
    onRefresh: () => void load(true),
  };
}
