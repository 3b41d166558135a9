import type { OrderWish } from '../../sandbox/account';
import { type App, expect } from './app';

/** Waits for a price that never comes. */
export const limit: OrderWish = {
  symbol: 'AAPL',
  isBuy: true,
  orderType: 'LIMIT',
  marketTime: 'CORE_MARKET',
  validity: 'GTC',
  quantity: 10,
  limitPrice: 150.25,
};

/** The account of the person whom a test signs in. */
export function accountOf(app: App) {
  const account = app.sandbox.world.personBy('asha@trader.test')?.account;
  if (!account) throw new Error('Asha has no account');
  return account;
}

const apple = { symbol: 'AAPL', companyName: 'APPLE INC', currency: 'USD', lastPrice: 1 };
export const openEntry = (app: App, params: object = {}) =>
  app.goTo('BuySell', { isBuy: true, data: apple, isModify: false, ...params });

export async function preview(app: App) {
  await app.press('Place Order');
  await app.sees('Est. Transaction Value');
}

export const atOrders = (app: App) => expect(app.page.getByPlaceholder('Search your orders')).toBeVisible();

/** Lets a press send what moves money, and keeps the service from hearing of it until the test lets it. */
async function held(app: App, path: string, button: string) {
  const sent = () => app.sandbox.line.callsTo(path).filter(({ method }) => method === 'POST').length;
  const before = sent();
  const release = app.sandbox.line.hold(path);
  await app.press(button);
  await expect.poll(sent).toBe(before + 1);
  return release;
}

export async function sendOrder(app: App) {
  await openEntry(app);
  await app.type('Quantity', '3');
  await preview(app);
  return held(app, 'place/equity', 'Confirm Order');
}

/** From the form in which an open order is changed. */
export const sendChange = (app: App) => held(app, 'v2/replace', 'Place Order');

export async function sendWithdrawal(app: App) {
  await app.goTo('WithdrawFunds');
  await app.type('Enter amount in USD', '100');
  return held(app, 'funds/withdraw', 'Continue');
}
