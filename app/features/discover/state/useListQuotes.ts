import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { SymbolCboeDetailsResponse } from '#/features/market/state/quotes';
import { useLookAgain } from '#/features/market/state/useLookAgain';
import { fetchSymbolQuotes } from './discoverLoads';

type Quotes = readonly SymbolCboeDetailsResponse[];

const none: Quotes = [];

/** There may be something to show, but the list or its prices didn't come. */
export const areMissing = (symbols: readonly string[], quotes: Quotes, hasFailed?: boolean) =>
  Boolean(hasFailed) || (symbols.length > 0 && !quotes.length);

/**
 * The quotes of a list of symbols, anew whenever the list is another or somebody looks again. Only those for the list as
 * it now is count. `onEnd` hears that they have come, or that they won't. Another `reason` loads them anew too.
 */
export function useListQuotes(symbols: readonly string[], onEnd?: () => void, reason?: unknown) {
  const [loaded, setLoaded] = useState<{ symbols: readonly string[]; quotes: Quotes }>();
  const newest = useRef<object>(undefined);

  const load = async () => {
    const request = {};
    newest.current = request;
    if (!symbols.length) return;
    const quotes = await fetchSymbolQuotes(symbols);
    if (newest.current !== request) return;
    setLoaded((before) => ({
      symbols,
      quotes: quotes ?? (before?.symbols === symbols ? before.quotes : none),
    }));
    onEnd?.();
  };
  const loadList = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another list is the reason to load.
  useEffect(() => {
    void loadList();
    // What comes after somebody has left would end the loading of their next visit.
    return () => {
      newest.current = undefined;
    };
  }, [symbols, reason]);
  useLookAgain(load);

  const known = loaded?.symbols === symbols ? loaded.quotes : undefined;
  return { quotes: known ?? none, isWaiting: symbols.length > 0 && !known, reload: load };
}
