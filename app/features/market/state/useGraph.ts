import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '#/services/store';
import { DEFAULT_VALUE } from '#/shell/constants';
import { GlobalEvents } from '#/shell/events';
import { useAppState } from '#/shell/hooks/useAppState';
import { graphFilterDataSet } from './chartRanges';
import { SymbolHistoryModel } from './history';
import { isMarketOpenNow } from './marketHours';
import type { WebSocketStockInfo } from './streamQuote';
import { SymbolActions, SymbolSelector } from './symbolSlice';
import { useMarketClock } from './useMarketClock';

export type GraphRange = (typeof graphFilterDataSet)[number];
const WEEK = graphFilterDataSet[1] as GraphRange;

/** The price history of a symbol over the range that the person picks. A screen always starts with the last week. */
export function useGraph(symbol: string) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [selectedFilter, setSelectedFilter] = useState(WEEK);
  // The line of the day grows with the prices if the market was open when it was asked for.
  const [isLive, setLive] = useState(false);

  const fetchSymbolHistory = (range: GraphRange) => {
    setSelectedFilter(range);
    setLive(range.value === DEFAULT_VALUE.oneDay && isMarketOpenNow());
    if (!symbol) return;
    if (range.value === DEFAULT_VALUE.oneDay)
      dispatch(SymbolActions.fetchSymbolIntraday(SymbolHistoryModel.getObject(symbol)));
    else dispatch(SymbolActions.fetchSymbolHistory(SymbolHistoryModel.getObject(symbol, range.value)));
  };

  const start = useEffectEvent(() => fetchSymbolHistory(WEEK));
  useEffect(() => {
    if (isFocused && symbol) start();
  }, [isFocused, symbol]);

  // What was traded before the market was looked at again is missing from the line of the day.
  const catchUp = useEffectEvent(() => {
    if (isFocused && selectedFilter.value === DEFAULT_VALUE.oneDay) fetchSymbolHistory(selectedFilter);
  });
  const isOpen = useMarketClock(isMarketOpenNow);
  useEffect(() => {
    if (isOpen) catchUp();
  }, [isOpen]);
  useAppState({ onChange: (state) => state === 'active' && catchUp() });

  useEffect(() => {
    if (!isFocused || !isLive) return;
    const append = (quote: WebSocketStockInfo) =>
      void dispatch(SymbolActions.appendSymbolIntradayTick(quote));
    GlobalEvents.on(symbol, append);
    return () => GlobalEvents.off(symbol, append);
  }, [isFocused, isLive, symbol, dispatch]);

  return {
    dataSet: graphFilterDataSet,
    selectedFilter,
    fetchSymbolHistory,
    symbolHistory: useAppSelector(SymbolSelector.getSymbolHistory),
    isLoading: useAppSelector(SymbolSelector.getGraphLoading),
  };
}
