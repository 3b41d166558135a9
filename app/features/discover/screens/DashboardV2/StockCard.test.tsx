import { act, render, screen } from '@testing-library/react-native';
import { StockDetails } from '#/features/discover/state/screenerAnswers';
import { GlobalEvents } from '#/shell/events';
import { StockCard } from './StockCard';

const show = (figures: object, typeLabel = 'Market Cap:') => {
  const stock = StockDetails.withInit({ symbol: 'AAPL', company_name: 'APPLE INC', ...figures });
  render(<StockCard data={stock} typeLabel={typeLabel} onPress={() => {}} />);
};

test.each([
  [3.45e12, 'Market Cap: $3.45tn'],
  [999, 'Market Cap: $999.00'],
  [null, 'Market Cap: $0.00'],
])('a market capitalisation of %p reads "%s"', (market_cap, text) => {
  show({ market_cap });
  screen.getByText(text);
});

test('a price moves on its card, whose colour stays that of the day', () => {
  jest.useFakeTimers();
  show({ last_price: 1234.567, price_change: -0.456, price_change_percent: 0.5678 }, '1d Change:');
  screen.getByText('-$0.45 (0.56%)');
  screen.getByText('1d Change: 0.56%');
  const { color } = screen.getByText('$1.23k').props.style.at(-1);
  act(() => {
    GlobalEvents.setStockInfo({ symbol: 'AAPL', lastPx: 1300, change: 65.4, changePercent: 5.3 });
    jest.advanceTimersByTime(1000);
  });
  screen.getByText('$65.40 (5.30%)');
  expect(screen.getByText('$1.30k').props.style.at(-1).color).toBe(color);
  jest.useRealTimers();
});
