import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '#/services/store';
import { DEFAULT_VALUE } from '#/shell/constants';
import { GlobalEvents } from '#/shell/events';
import { graphFilterDataSet } from './chartRanges';
import { SymbolHistoryModel } from './history';
import { isMarketOpenNow } from './marketHours';
import type { WebSocketStockInfo } from './streamQuote';
import { SymbolActions, SymbolSelector } from './symbolSlice';

export type GraphRange = (typeof graphFilterDataSet)[number];
const WEEK = graphFilterDataSet[1] as GraphRange;

/** The price history of a symbol over the range that the person picks. A screen always starts with the last week. */
export function useGraph(symbol: string) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [selectedFilter, setSelectedFilter] = useState(WEEK);

  const fetchSymbolHistory = (range: GraphRange) => {
    setSelectedFilter(range);
    if (!symbol) return;
    if (range.value === DEFAULT_VALUE.oneDay)
      dispatch(SymbolActions.fetchSymbolIntraday(SymbolHistoryModel.getObject(symbol)));
    else dispatch(SymbolActions.fetchSymbolHistory(SymbolHistoryModel.getObject(symbol, range.value)));
  };

  const start = useEffectEvent(() => fetchSymbolHistory(WEEK));
  useEffect(() => {
    if (isFocused && symbol) start();
  }, [isFocused, symbol]);

  const isLive = isFocused && selectedFilter.value === DEFAULT_VALUE.oneDay;
  useEffect(() => {
    if (!isLive || !isMarketOpenNow()) return;
    const append = (quote: WebSocketStockInfo) =>
      void dispatch(SymbolActions.appendSymbolIntradayTick(quote));
    GlobalEvents.on(symbol, append);
    return () => GlobalEvents.off(symbol, append);
  }, [isLive, symbol, dispatch]);

  return {
    dataSet: graphFilterDataSet,
    selectedFilter,
    fetchSymbolHistory,
    symbolHistory: useAppSelector(SymbolSelector.getSymbolHistory),
    isLoading: useAppSelector(SymbolSelector.getGraphLoading),
  };
}
