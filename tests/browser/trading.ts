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
