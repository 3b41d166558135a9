import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '#/services/store';
import { DEFAULT_VALUE } from '#/shell/constants';
import { GlobalEvents } from '#/shell/events';
import { followPrices } from '#/shell/liveDrawing';
import { graphFilterDataSet } from './chartRanges';
import { SymbolHistoryModel } from './history';
import { isMarketOpenNow } from './marketNow';
import type { WebSocketStockInfo } from './streamQuote';
import { SymbolActions, SymbolSelector } from './symbolSlice';
import { useLookAgain } from './useLookAgain';

export type GraphRange = (typeof graphFilterDataSet)[number];
const WEEK = graphFilterDataSet[1] as GraphRange;

const isDay = ({ value }: GraphRange) => value === DEFAULT_VALUE.oneDay;

/** The price history of one symbol over the range that the person picks. */
export function useGraph(symbol: string) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [selectedFilter, setSelectedFilter] = useState(WEEK);
  // The line of the day grows with the prices if the market was open when it was asked for.
  const [isLive, setLive] = useState(false);

  const requestFor = (range: GraphRange) =>
    SymbolHistoryModel.getObject(symbol, isDay(range) ? undefined : range.value);
  const fetchSymbolHistory = (range: GraphRange) => {
    setSelectedFilter(range);
    setLive(isDay(range) && isMarketOpenNow());
    const { fetchSymbolIntraday, fetchSymbolHistory: fetchDays } = SymbolActions;
    if (symbol) return dispatch((isDay(range) ? fetchSymbolIntraday : fetchDays)(requestFor(range)));
  };
  useLookAgain(() => fetchSymbolHistory(selectedFilter), { atFirst: true });
  // A screen starts with the last week, also when it is uncovered.
  useEffect(() => {
    if (!isFocused) setSelectedFilter(WEEK);
  }, [isFocused]);

  useEffect(() => {
    if (!isFocused || !isLive) return;
    return followPrices([symbol], () => {
      const quote = GlobalEvents.getStockInfo(symbol) as WebSocketStockInfo;
      dispatch(SymbolActions.appendSymbolIntradayTick(quote));
    });
  }, [isFocused, isLive, symbol, dispatch]);

  const history = useAppSelector(SymbolSelector.getSymbolHistory);
  const isLoading = useAppSelector(SymbolSelector.getGraphLoading);
  // A screen above this one may have loaded a line of its own.
  const isOwn = useAppSelector(SymbolSelector.getHistoryKey) === requestFor(selectedFilter).key;
  const hasFailed = useAppSelector(SymbolSelector.getFailed)?.history;
  return {
    dataSet: graphFilterDataSet,
    selectedFilter,
    fetchSymbolHistory,
    symbolHistory: isOwn ? history : [],
    hasFailed,
    isLoading: isLoading || (Boolean(symbol) && !isOwn),
  };
}
