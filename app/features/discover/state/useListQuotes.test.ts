import { renderHook } from '@testing-library/react-native';
import { fetchSymbolQuotes } from './discoverLoads';
import { useListQuotes } from './useListQuotes';

jest.mock('#/features/market/state/useLookAgain', () => ({ useLookAgain: () => undefined }));
jest.mock('./discoverLoads', () => ({ fetchSymbolQuotes: jest.fn() }));

test('quotes that come after somebody has left end no loading: it would be that of their next visit', async () => {
  let answer = (_: unknown[]) => {};
  jest.mocked(fetchSymbolQuotes).mockReturnValue(
    new Promise((resolve) => {
      answer = resolve as typeof answer;
    }),
  );
  const onEnd = jest.fn();
  const symbols = ['AAPL'];
  const { unmount } = renderHook(() => useListQuotes(symbols, onEnd));
  expect(fetchSymbolQuotes).toHaveBeenCalledWith(symbols);
  unmount();
  answer([]);
  await new Promise(setImmediate);
  expect(onEnd).not.toHaveBeenCalled();
});
