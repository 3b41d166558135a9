import { getMarketCountdown, type MarketState } from '../app/features/market/state/marketHours';
import { fromNewYork, inNewYork } from '../app/localization/newYork';
import type { Clock } from './clock';
import { cents, type Market } from './market/market';

const SECOND = 1000;

/** The letters of the order service: waiting for the market to open, working, filled, cancelled, rejected. */
type Status = 'B' | 'W' | 'E' | 'C' | 'R';

export interface OrderWish {
  symbol: string;
  isBuy: boolean;
  orderType: 'MARKET' | 'LIMIT' | 'STOP' | 'STOP_LIMIT' | 'Notional';
  marketTime: 'PRE_MARKET' | 'CORE_MARKET' | 'POST_MARKET';
  validity: 'DAY' | 'GTC';
  /** Of an order by amount, what the amount buys at the last price. */
  quantity: number;
  /** The dollars of an order by amount. */
  amount?: number;
  limitPrice?: number;
  stopPrice?: number;
}

export interface Order extends OrderWish {
  ref: string;
  status: Status;
  placedAt: number;
  /** When it was filled or ended, or last modified. */
  changedAt: number;
  /** An order for the day ends with its session. */
  endsAt: number;
  /** What a share has cost. */
  price?: number;
  /** The market has touched the stop price. */
  isTriggered?: boolean;
}

export interface Position {
  symbol: string;
  quantity: number;
  /** What these shares have cost together. */
  cost: number;
}

const sessions: Record<OrderWish['marketTime'], MarketState> = {
  PRE_MARKET: 'pre-market',
  CORE_MARKET: 'regular',
  POST_MARKET: 'post-market',
};

/** Shares are counted to four places. */
export const shares = (quantity: number) => Math.round(quantity * 1e4) / 1e4;
const sum = (amounts: number[]) => cents(amounts.reduce((total, amount) => total + amount, 0));

/**
 * One person's money, shares and orders. Orders are filled by the price of the moment, also while nobody looks: all that
 * became due is booked whenever somebody asks.
 */
export class Account {
  private money: number;
  private readonly held: Position[];
  private readonly all: Order[] = [];
  private seen: number;
  private count = 0;

  constructor(
    readonly id: number,
    private readonly market: Market,
    private readonly clock: Clock,
    { cash = 0, positions = [] as Position[] } = {},
  ) {
    this.money = cash;
    this.held = positions;
    this.seen = clock.now();
  }

  /** Everything in dollars that is booked, also what open orders will need. */
  get cash() {
    this.catchUp();
    return this.money;
  }
  /** What can be spent or withdrawn. */
  get buyingPower() {
    const open = this.open.filter(({ isBuy }) => isBuy);
    return cents(this.money - sum(open.map((order) => this.need(order))));
  }
  get positions(): readonly Position[] {
    this.catchUp();
    return this.held;
  }
  /** All orders, the oldest first. */
  get orders(): readonly Order[] {
    this.catchUp();
    return this.all;
  }
  get open() {
    return this.orders.filter(({ status }) => status === 'W' || status === 'B');
  }
  /** What was placed, filled or ended on this day of New York. */
  get today() {
    const today = inNewYork(this.clock.now()).format('YYYY-MM-DD');
    return this.orders.filter((order) => inNewYork(order.changedAt).format('YYYY-MM-DD') === today);
  }

  deposit(amount: number) {
    this.money = cents(this.cash + amount);
  }
  /** Whether the money was there. */
  withdraw(amount: number): boolean {
    if (amount > this.buyingPower) return false;
    this.money = cents(this.money - amount);
    return true;
  }

  /** The shares that no open order sells already. */
  sharesToSell(symbol: string) {
    const owned = this.positions.find((position) => position.symbol === symbol)?.quantity ?? 0;
    const promised = this.open.filter((order) => !order.isBuy && order.symbol === symbol);
    return shares(promised.reduce((left, { quantity }) => left - quantity, owned));
  }

  lastPrice(symbol: string) {
    const company = this.market.find(symbol);
    return company ? this.market.quote(company).lastPrice : 0;
  }

  /** What a purchase takes from the buying power. */
  need({ symbol, quantity, amount, limitPrice, stopPrice }: OrderWish) {
    return amount ?? cents(quantity * (limitPrice ?? stopPrice ?? this.lastPrice(symbol)));
  }

  place(wish: OrderWish): Order {
    const now = this.clock.now();
    this.catchUp();
    this.count += 1;
    const ref = `R-${this.id}-${this.count}`;
    const endsAt = wish.validity === 'GTC' ? Number.POSITIVE_INFINITY : this.endOfSession(wish.marketTime);
    const order: Order = { ...wish, ref, status: 'B', placedAt: now, changedAt: now, endsAt };
    this.all.push(order);
    this.catchUp();
    return order;
  }

  modify(order: Order, change: Partial<OrderWish>) {
    Object.assign(order, change, { changedAt: this.clock.now(), isTriggered: false });
    this.catchUp();
  }

  cancel(order: Order, time = this.clock.now()) {
    order.status = 'C';
    order.changedAt = time;
  }

  /** When the session of this kind ends that runs or comes next. */
  private endOfSession(marketTime: OrderWish['marketTime']) {
    const now = this.clock.now();
    if (marketTime === 'POST_MARKET') return fromNewYork(inNewYork(now).startOf('day').add(20, 'hour'));
    const { isMarketOpen, eventTime } = getMarketCountdown(now);
    if (marketTime === 'PRE_MARKET' || isMarketOpen) return eventTime.getTime();
    return getMarketCountdown(eventTime.getTime()).eventTime.getTime();
  }

  private catchUp() {
    const now = this.clock.now();
    const since = Math.min(this.seen, now);
    this.seen = now;
    const open = () => this.all.filter(({ status }) => status === 'W' || status === 'B');
    // A night is looked through in longer steps than a minute.
    const step = Math.max(5 * SECOND, (now - since) / 200);
    for (let time = since; open().length; time = Math.min(time + step, now)) {
      const session = getMarketCountdown(time).typeofMarket;
      for (const order of open()) if (order.placedAt <= time) this.carryOut(order, time, session);
      if (time >= now) break;
    }
  }

  private carryOut(order: Order, time: number, session: MarketState) {
    if (time >= order.endsAt) return this.cancel(order, order.endsAt);
    order.status = session === sessions[order.marketTime] ? 'W' : 'B';
    const company = this.market.find(order.symbol);
    if (order.status === 'B' || !company) return;

    const price = this.market.priceAt(company, time);
    const { isBuy, limitPrice, stopPrice } = order;
    const reaches = (limit: number, isAbove: boolean) => (isAbove ? price >= limit : price <= limit);
    order.isTriggered ||= stopPrice === undefined || reaches(stopPrice, isBuy);
    if (order.isTriggered && (limitPrice === undefined || reaches(limitPrice, !isBuy)))
      this.fill(order, price, time);
  }

  private fill(order: Order, price: number, time: number) {
    const quantity = order.amount === undefined ? order.quantity : shares(order.amount / price);
    const amount = order.amount ?? cents(quantity * price);
    const position = this.held.find(({ symbol }) => symbol === order.symbol);
    const isCovered = order.isBuy ? amount <= this.money : quantity <= (position?.quantity ?? 0);
    Object.assign(order, { changedAt: time, status: isCovered ? 'E' : 'R' });
    if (!isCovered) return;

    Object.assign(order, { price, quantity });
    this.money = cents(this.money + (order.isBuy ? -amount : amount));
    if (!position) {
      this.held.push({ symbol: order.symbol, quantity, cost: amount });
    } else if (order.isBuy) {
      position.quantity = shares(position.quantity + quantity);
      position.cost = cents(position.cost + amount);
    } else {
      const left = shares(position.quantity - quantity);
      position.cost = cents((position.cost * left) / position.quantity);
      position.quantity = left;
      if (!left) this.held.splice(this.held.indexOf(position), 1);
    }
  }
}
