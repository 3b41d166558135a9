import { act, render, screen } from '@testing-library/react-native';
import { Profiler, useLayoutEffect } from 'react';
import { Provider } from 'react-redux';
import { store } from '#/root/store';
import { GlobalEvents } from '#/shell/events';
import { StockRecord } from './StockRecord';

const quote = (symbol: string) => ({
  symbol,
  companyName: symbol,
  lastPrice: 10,
  change: 0,
  changePercent: 0,
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a price redraws its own row only, and a row that comes later starts with it', () => {
  const drawn: string[] = [];
  const row = (symbol: string) => (
    <Profiler key={symbol} id={symbol} onRender={(id) => drawn.push(id)}>
      <StockRecord data={quote(symbol)} />
    </Profiler>
  );
  const list = (...symbols: string[]) => <Provider store={store}>{symbols.map(row)}</Provider>;
  const { rerender } = render(list('AAPL', 'MSFT'));
  drawn.length = 0;

  act(() => {
    GlobalEvents.setStockInfo({ symbol: 'MSFT', lastPx: 12.345, change: 2.345, changePercent: 23.45 });
    GlobalEvents.setStockInfo({ symbol: 'MSFT', lastPx: undefined });
    GlobalEvents.setStockInfo({ symbol: 'TSLA', lastPx: 99, change: -1, changePercent: -1 });
    jest.advanceTimersByTime(1000);
  });
  expect(drawn).toEqual(['MSFT']);
  screen.getByText('$12.34');
  screen.getByText('$2.34  23.45%');

  rerender(list('AAPL', 'TSLA'));
  screen.getByText('$99.00');
  screen.getByText('-$1.00  -1.00%');
});

function Mover() {
  useLayoutEffect(() => GlobalEvents.setStockInfo({ symbol: 'NFLX', lastPx: 11 }));
  return null;
}

test('a price that moves while the row is put on the screen is not lost', () => {
  render(
    <Provider store={store}>
      <StockRecord data={quote('NFLX')} />
      <Mover />
    </Provider>,
  );
  screen.getByText('$11.00');
});

test("a row that comes to show another company never shows the last one's price", () => {
  GlobalEvents.setStockInfo({ symbol: 'ORCL', lastPx: 77 });
  const row = (symbol: string) => (
    <Provider store={store}>
      <StockRecord data={quote(symbol)} />
    </Provider>
  );
  const { rerender } = render(row('ORCL'));
  screen.getByText('$77.00');
  rerender(row('SAP'));
  screen.getByText('$10.00');
  act(() => {
    GlobalEvents.setStockInfo({ symbol: 'ORCL', lastPx: 78 });
    jest.advanceTimersByTime(1000);
  });
  screen.getByText('$10.00');
});

test('a price of nothing is one that nobody knows, and so is its change', () => {
  const row = (lastPrice?: number | null) => (
    <Provider store={store}>
      <StockRecord data={{ symbol: 'NEW', lastPrice, change: -8, changePercent: -100 }} />
    </Provider>
  );
  const { rerender } = render(row());
  for (const price of [undefined, null, 0]) {
    rerender(row(price));
    expect(screen.getAllByText('-')).toHaveLength(2);
  }
  // Nor does one take the place of the last that was known.
  GlobalEvents.setStockInfo({ symbol: 'NEW', lastPx: 8, change: 0, changePercent: 0 });
  GlobalEvents.setStockInfo({ symbol: 'NEW', lastPx: 0, change: -8, changePercent: -100 });
  rerender(row(0));
  screen.getByText('$8.00');
  screen.getByText('$0.00  0.00%');
});
