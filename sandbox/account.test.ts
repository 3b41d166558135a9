import { Account, type OrderWish } from './account';
import { Clock } from './clock';
import { Funding } from './funding';
import { Market } from './market/market';

const MINUTE = 60_000;
const TEN = '2026-12-22T15:00:00Z';
const AFTER_CLOSE = '2026-12-22T22:00:00Z';

function open(time = TEN) {
  const clock = new Clock();
  clock.set(time);
  const account = new Account(1, new Market(clock), clock, {
    cash: 5000,
    positions: [{ symbol: 'AAPL', quantity: 2.5, cost: 500 }],
  });
  const last = account.lastPrice('AAPL');
  const wish: OrderWish = {
    symbol: 'AAPL',
    isBuy: true,
    orderType: 'MARKET',
    marketTime: 'CORE_MARKET',
    validity: 'DAY',
    quantity: 2,
  };
  /** Lets minutes pass until the order is no longer open. */
  const wait = (order: { status: string }, most = 300) => {
    for (let i = 0; i < most && /[WB]/.test(order.status); i++) {
      clock.advance(MINUTE);
      account.orders.length;
    }
    return order.status;
  };
  return { clock, account, last, wish, wait };
}

test('a purchase and a sale move money and shares by the same price', () => {
  const { account, wish, last } = open();
  const bought = account.place(wish);
  expect(bought.status).toBe('E');
  expect(bought.price).toBeCloseTo(last, 0);
  expect(account.cash).toBeCloseTo(5000 - 2 * Number(bought.price), 2);
  expect(account.positions).toMatchObject([{ symbol: 'AAPL', quantity: 4.5 }]);
  const sold = account.place({ ...wish, isBuy: false, quantity: 4.5 });
  expect(account.positions).toEqual([]);
  expect(account.cash).toBeCloseTo(5000 - 2 * Number(bought.price) + 4.5 * Number(sold.price), 1);
  expect(account.place({ ...wish, orderType: 'Notional', amount: 100 }).quantity).toBeCloseTo(100 / last, 2);
});

test('limit and stop orders wait for their price, and hold their money until then', () => {
  const { account, wish, wait, last } = open();
  const limitPrice = Math.round(last * 99.8) / 100;
  const low = account.place({ ...wish, orderType: 'LIMIT', limitPrice });
  expect([low.status, account.buyingPower]).toEqual(['W', 5000 - 2 * limitPrice]);
  const stop = account.place({ ...wish, isBuy: false, orderType: 'STOP', stopPrice: limitPrice });
  expect([stop.status, account.sharesToSell('AAPL')]).toEqual(['W', 0.5]);
  expect(wait(low)).toBe('E');
  expect(low.price).toBeLessThanOrEqual(limitPrice);
  expect(wait(stop)).toBe('E');
  expect(stop.price).toBeLessThanOrEqual(limitPrice);
});

test('an order for the day ends with its session, another goes on; before the opening both wait', () => {
  const { account, wish, clock } = open();
  const far = { ...wish, orderType: 'LIMIT', limitPrice: 10 } as const;
  const [day, lasting] = [account.place(far), account.place({ ...far, validity: 'GTC' })];
  clock.set(AFTER_CLOSE);
  expect(account.open).toEqual([lasting]);
  expect(day.status).toBe('C');
  expect(lasting.status).toBe('B');
  const early = account.place(wish);
  expect(early.status).toBe('B');
  clock.set('2026-12-23T15:00:00Z');
  expect(account.today).toEqual([early]);
  expect(early.status).toBe('E');
});

test('what went through a person’s banks before is older than all that happens, whenever it is looked at', () => {
  const { account, clock } = open();
  const funding = new Funding(account, clock, { banks: ['HDFC50100212341234'], pastTransfers: 3 });
  clock.advance(3 * 24 * 60 * MINUTE);
  expect(funding.transfers.every(({ createdAt }) => createdAt < Date.parse(TEN))).toBe(true);
});
