import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { UserSelector } from '#/features/signin/state/userSlice';
import { useAppSelector } from '#/services/store';
import { AppConst } from '#/shell/config';
import { getMarketStateNow } from './marketNow';
import { SocketHolder } from './socketHolder';
import { useMarketClock } from './useMarketClock';

/** After a screen has gained focus; the one before has let go of its symbols by then. */
const SUBSCRIBE_AFTER = 250;

/** Whether prices move for this person: some may trade before and after the regular session too. */
function useIsInSession() {
  const allowPrePost = useAppSelector(UserSelector.getUserInfo)?.allowPrePost;
  return useMarketClock(() => {
    const state = getMarketStateNow();
    return allowPrePost ? state !== 'closed' : state === 'regular';
  });
}

/** Streams the prices of these symbols while the screen has focus and the market is in session. */
export function useWebSocketSymbols(symbols: string | readonly string[]) {
  const isFocused = useIsFocused();
  const isInSession = useIsInSession();
  const list = typeof symbols === 'string' ? symbols : symbols.join();

  useEffect(() => {
    if (isInSession) SocketHolder.connect(AppConst.marketDataWebSocketUrl);
    else SocketHolder.disconnectManually();
  }, [isInSession]);

  useEffect(() => {
    if (!list || !isFocused || !isInSession) return;
    let release = () => {};
    const timer = setTimeout(() => {
      release = SocketHolder.fetchSymbolsInfo(list.split(','));
    }, SUBSCRIBE_AFTER);
    return () => {
      clearTimeout(timer);
      release();
    };
  }, [list, isFocused, isInSession]);
}
