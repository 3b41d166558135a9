import { useEffect, useState } from 'react';
import { dispatch, getStorage } from '#/services/store';
import { TesmoFnLogoRequestModel } from './logos';
import { SymbolActions } from './symbolSlice';

const MOST_AT_ONCE = 20;

/** Asks for logos, a batch at a time and for none of them twice. */
function logoQueue() {
  const requested = new Set<string>();
  const waiting: string[] = [];
  let isBusy = false;

  const send = async () => {
    if (isBusy) return;
    isBusy = true;
    while (waiting.length)
      await dispatch(
        SymbolActions.fetchLogoTesmofn(TesmoFnLogoRequestModel.getObject(waiting.splice(0, MOST_AT_ONCE))),
      );
    isBusy = false;
  };

  return (symbols: readonly string[]) => {
    const known = new Set(getStorage()?.symbol.tesmofnLogo.map(({ symbol }) => symbol));
    for (const symbol of symbols) {
      if (!symbol || known.has(symbol) || requested.has(symbol)) continue;
      requested.add(symbol);
      waiting.push(symbol);
    }
    send();
  };
}

/** Brings the logos of the symbols that a screen lists into the store. */
export function useFetchTesmoLogos(symbols: readonly string[]) {
  const [fetchLogos] = useState(logoQueue);
  const list = symbols.join(',');
  useEffect(() => {
    if (list) fetchLogos(list.split(','));
  }, [list, fetchLogos]);
}
