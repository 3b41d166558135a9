/*
 * Answers the app's requests to preview, place, replace, cancel and list orders for the person in
 * the platform session. The body of a new order goes through `wrong` for its form, `wishOf` turns
 * it into an `OrderWish`, and `forbidden` and `refusal` hold it against the permissions, the
 * market, the clock and the account. A fault of form is answered with `complain`, a refused order
 * with an ERR code from `refuseOrder`. Placing and replacing share the `taken` map, which catches
 * a body that is sent twice. The orders themselves live in the account, and `record` writes them
 * out for the lists.
 */
import { type Context, Hono } from 'hono';
import { getMarketCountdown } from '../../app/features/market/state/marketHours';
import { inNewYork } from '../../app/localization/newYork';
import type { Account, Order, OrderWish } from '../account';
import { complain, keysOff, refuse, withPlatformSession } from '../answers';
import { cents } from '../market/market';
import type { Person, World } from '../world';
import { permissionsOf } from './platform';

/** The figures that an order of each type comes with, and the permission that it needs. */
const types: Record<OrderWish['orderType'], [permission: string, ...figures: string[]]> = {
  MARKET: ['allowMarket', 'quantity'],
  LIMIT: ['allowLimit', 'quantity', 'limitPrice'],
  STOP: ['allowStop', 'quantity', 'stopPrice'],
  STOP_LIMIT: ['allowStopLimit', 'quantity', 'limitPrice', 'stopPrice'],
  Notional: ['allowFractionals', 'expectedValue'],
};

/**
 * Each figure may be undefined, since an order carries just those that `types` lists for it.
 * `wrong` makes sure that the listed ones are numbers before they are used.
 */
type Figures = Record<'quantity' | 'limitPrice' | 'stopPrice' | 'expectedValue', number | undefined>;
interface OrderBody {
  requireNbbo: boolean;
  account: { accountId: number };
  order: Omit<OrderWish, 'symbol' | 'isBuy' | 'validity' | keyof Figures> &
    Figures & {
      quote: { symbol: string; option: boolean };
      transaction: 'BUY' | 'SELL';
      validity: 'DAY' | 'GTC' | 'GTD';
      fillType: 'ANY';
    };
}

/** The brokerage platform's order service. */
export function orders(world: World) {
  const app = new Hono();
  const inSession = withPlatformSession(world);
  const { market, clock } = world;
  // Maps a person's id plus the JSON of a body to the time at which it was carried out. It lives
  // as long as the app that `orders` returns.
  const taken = new Map<string, number>();

  const refuseOrder = (context: Context, code: string) =>
    context.json(
      { id: world.unique('refusal'), error: `Order refused: ${code};`, lmid: '', timestamp: clock.now() },
      400,
    );

  // An unknown symbol gives undefined, and JSON then leaves the `quote` key out. `tradeTime` is
  // taken out so that it doesn't reach the answer.
  const quoteOf = (symbol: string) => {
    const company = market.find(symbol);
    if (!company) return undefined;
    const { tradeTime, ...prices } = market.quote(company);
    return { symbol, companyName: company.name, currency: 'USD', ...prices, tradePrice: prices.lastPrice };
  };

  /** What is wrong with the way in which the app has built an order. */
  function wrong({ requireNbbo, account, order }: OrderBody, person: Person) {
    // A missing order or an unknown type ends up as an empty list of figures. The next line
    // returns on that, so the lines below can read `order.quote` and the rest of the order.
    const [, ...figures] = types[order?.orderType] ?? [];
    if (!figures.length) return 'the order type is unknown';
    const keys = ['quote', 'orderType', 'transaction', 'marketTime', 'validity', 'fillType', ...figures];
    const off = keysOff(order, keys);
    if (off) return off;
    // The keys are known to fit by now, but a figure could still be a string or null, which would
    // upset the arithmetic in `wishOf` and `refusal`.
    if (figures.some((name) => typeof order[name as keyof Figures] !== 'number'))
      return 'a figure is no number';
    if (requireNbbo !== true || order.quote.option !== false || order.fillType !== 'ANY')
      return '"requireNbbo", "option" or "fillType" has another value than always';
    // Limit orders skip this check, so `forbidden` and `refusal` decide about their session and
    // validity.
    if (order.orderType !== 'LIMIT' && (order.marketTime !== 'CORE_MARKET' || order.validity !== 'DAY'))
      return 'only a limit order has a validity and a session of its own';
    return account.accountId === person.account.id ? undefined : 'the account is not the person’s';
  }

  const wishOf = ({ order }: OrderBody, account: Account): OrderWish => {
    const { quote, transaction, orderType, marketTime, limitPrice, stopPrice, expectedValue: amount } = order;
    // A Notional order names an amount and no quantity, so the quantity is worked out and cut to
    // four decimals: 100 dollars at a price of 30 give 3.3333 shares. Rounding down keeps the
    // shares from costing more than the amount. With a price of zero the result is of no use, but
    // `refusal` then answers ERR_NO_QUOTE.
    const quantity =
      order.quantity ?? Math.floor(((amount ?? 0) / account.lastPrice(quote.symbol)) * 1e4) / 1e4;
    // GTD turns into DAY here, yet no such order is placed, because `forbidden` looks at the body
    // and refuses GTD.
    const validity = order.validity === 'GTC' ? 'GTC' : 'DAY';
    const isBuy = transaction === 'BUY';
    return {
      symbol: quote.symbol,
      isBuy,
      orderType,
      marketTime,
      validity,
      quantity,
      amount,
      limitPrice,
      stopPrice,
    };
  };

  /** Why an order can't be taken at this moment. What it replaces no longer needs its money and shares. */
  function refusal(wish: OrderWish, { account }: Person, replaced?: Order) {
    // The first reason found is the one that the app sees, so the order of these checks decides
    // the code when several apply.
    const { symbol, isBuy, orderType, marketTime, quantity, amount, limitPrice, stopPrice } = wish;
    const last = account.lastPrice(symbol);
    if (!last) return 'ERR_NO_QUOTE';
    const session = getMarketCountdown(clock.now()).typeofMarket;
    // A pre-market order is refused during and after the regular session, but it may be entered
    // while the market is closed.
    if (marketTime === 'PRE_MARKET' && (session === 'regular' || session === 'post-market'))
      return 'ERR_TOO_LATE_TO_ENTER';
    // A post-market order is taken during that session alone. Before it the answer is "too early",
    // and once the market is closed it is ERR_MARKET_CLOSED.
    if (marketTime === 'POST_MARKET' && session !== 'post-market')
      return session === 'closed' ? 'ERR_MARKET_CLOSED' : 'ERR_TOO_EARLY_TO_ENTER';
    // A figure passes if `cents` leaves it unchanged. Figures that the order type doesn't have are
    // undefined and skipped.
    if ([amount, limitPrice, stopPrice].some((price) => price !== undefined && price !== cents(price)))
      return 'ERR_TOO_MANY_DECIMAL_PLACES';
    // Whole shares are asked of buyers only: a sale may have a fractional quantity, and so may a
    // Notional purchase, whose quantity comes from a division.
    if (isBuy && orderType !== 'Notional' && !Number.isInteger(quantity))
      return 'ERR_FRACTIONAL_QUANTITY_NOT_SUPPORTED';
    // A stop has to lie beyond the last price, above it for a purchase and below it for a sale.
    // With a last price of 50, a buy stop of 50 is refused and one of 50.01 goes on.
    if (stopPrice !== undefined && (isBuy ? stopPrice <= last : stopPrice >= last))
      return isBuy ? 'ERR_STOP_LESS_LAST' : 'ERR_STOP_GREATER_LAST';
    // Once the stop is reached, the limit must still leave room: a purchase with a stop of 52
    // needs a limit of 52 or more, a sale with a stop of 48 one of 48 or less.
    if (
      stopPrice !== undefined &&
      limitPrice !== undefined &&
      (isBuy ? limitPrice < stopPrice : limitPrice > stopPrice)
    )
      return isBuy ? 'ERR_LIMIT_LESS_STOP' : 'ERR_LIMIT_GREATER_STOP';
    // With 200 dollars of buying power and a replaced order that needs 300, the new one may need
    // up to 500. Without the addition an order would compete with itself for the money.
    if (isBuy && account.need(wish) > cents(account.buyingPower + (replaced ? account.need(replaced) : 0)))
      return 'ERR_INSUFFICIENT_FUNDS';
    // The shares of the replaced order are added back in the same way. Both orders are on the same
    // side, because a replacement can't change `isBuy`.
    if (!isBuy && quantity > account.sharesToSell(symbol) + (replaced?.quantity ?? 0))
      return 'ERR_INSUFFICIENT_SHARES';
    return undefined;
  }

  // Must run after `wrong`, since an order type that `types` doesn't know would throw here.
  function forbidden({ order }: OrderBody, person: Person) {
    const permissions = permissionsOf(person);
    if (!permissions[types[order.orderType][0]]) return 'ERR_ORDER_TYPE_NOT_PERMITTED';
    if (order.marketTime !== 'CORE_MARKET' && !permissions.allowPrePost) return 'ERR_NON_CORE_DISALLOWED';
    return order.validity === 'GTD' ? 'ERR_NO_GTD_PERMITTED' : undefined;
  }

  /** Whether the same body came a moment ago and was carried out. If not, `take` remembers it. */
  const repeats = ({ id }: Person, body: object) => {
    // The key depends on the order of the fields too, so the same values written in another order
    // count as a new body.
    const key = id + JSON.stringify(body);
    // A body that isn't in the map counts as infinitely old, so it is never a repetition.
    const isSame = clock.now() - (taken.get(key) ?? Number.NEGATIVE_INFINITY) < world.sameWithin;
    return { isSame, take: () => taken.set(key, clock.now()) };
  };

  // A preview runs the same checks as placing but doesn't look for repetitions, and it neither
  // remembers the body nor places an order. The app can therefore preview an order and then place
  // it with the same body.
  app.post(
    '/orders/v2/preview/equity',
    inSession(async (context, person) => {
      const body: OrderBody = await context.req.json();
      const fault = wrong(body, person);
      if (fault) return complain(context, fault);
      const wish = wishOf(body, person.account);
      const code = forbidden(body, person) ?? refusal(wish, person);
      if (code) return refuseOrder(context, code);
      const need = person.account.need(wish);
      return context.json({
        expectedQty: wish.quantity,
        expectedPx: wish.limitPrice ?? person.account.lastPrice(wish.symbol),
        totalBuyingPowerRequirement: need,
        totalCashRequirement: need,
        orderFeesCharges: { commission: 0, sec: 0, taf: 0, orf: 0 },
        warnings: [],
        quote: quoteOf(wish.symbol),
        currency: 'USD',
        requireMargin: false,
        preciseExpectedQty: wish.quantity,
      });
    }),
  );

  app.post(
    '/orders/v2/place/equity',
    inSession(async (context, person) => {
      const body: OrderBody = await context.req.json();
      const fault = wrong(body, person);
      if (fault) return complain(context, fault);
      const { isSame, take } = repeats(person, body);
      const wish = wishOf(body, person.account);
      // A repetition is reported before any other reason, so the second of two equal requests gets
      // the duplicate code even if the first has used up the money.
      const code = isSame
        ? 'ERR_DUPLICATE_ORDER_SUBMISSION'
        : (forbidden(body, person) ?? refusal(wish, person));
      if (code) return refuseOrder(context, code);
      // Remembered only once the order has passed, so a refused one may be sent again at once. No
      // `await` stands between `repeats` and this line, so two equal requests can't both get
      // through.
      take();
      return context.json({ orderRef: person.account.place(wish).ref, market: 'XNAS' });
    }),
  );

  app.post(
    '/orders/v2/replace',
    inSession(async (context, person) => {
      const body = await context.req.json();
      const { orderRef, marketCode, quantity, limitPrice, stopPrice, value, ...peg } = body.order;
      // All four figures must be numbers whatever the order type. Those that the type doesn't use
      // are ignored further down.
      if ([quantity, limitPrice, stopPrice, value].some((figure) => typeof figure !== 'number'))
        return complain(context, 'a replacement names "value", "limitPrice", "stopPrice" and "quantity"');
      if (marketCode !== 'XNAS' || body.account.accountId !== person.account.id || peg.pegType !== 'NONE')
        return complain(context, 'the market, the account or the peg is not that of the order');
      const { isSame, take } = repeats(person, body);
      // Checked before the comparison with the order, as a repeated replacement would otherwise be
      // answered with ERR_NO_CHANGES.
      if (isSame) return refuseOrder(context, 'ERR_DUPLICATE_ORDER_SUBMISSION');
      const order = person.account.open.find(({ ref }) => ref === orderRef);
      if (!order) return refuseOrder(context, 'ERR_ORDER_NOT_FOUND');

      const [, ...figures] = types[order.orderType];
      // Only the figures of the order's own type are taken over; spreading `false` adds nothing. A
      // new amount brings a new quantity with it: 50 dollars at a price of 40 make 1.25 shares.
      const change: Partial<OrderWish> = {
        ...(figures.includes('quantity') && { quantity }),
        ...(figures.includes('limitPrice') && { limitPrice }),
        ...(figures.includes('stopPrice') && { stopPrice }),
        ...(figures.includes('expectedValue') && {
          amount: value,
          quantity: Math.floor((value / person.account.lastPrice(order.symbol)) * 1e4) / 1e4,
        }),
      };
      // This is a copy, so the order in the account stays as it was if the replacement is refused.
      const changed = { ...order, ...change };
      const isChanged = Object.entries(change).some(
        ([name, figure]) => order[name as keyof Order] !== figure,
      );
      const code = isChanged ? refusal(changed, person, order) : 'ERR_NO_CHANGES';
      if (code) return refuseOrder(context, code);
      take();
      person.account.modify(order, change);
      return context.json({ orderRef, market: 'XNAS' });
    }),
  );

  app.post(
    '/orders/v2/cancel',
    inSession(async (context, { account }) => {
      const body = await context.req.json();
      if (body.account.accountId !== account.id || keysOff(body.order, ['orderRef', 'marketCode']))
        return complain(context, 'a cancellation names the account, "orderRef" and "marketCode"');
      // Searches all orders and not just the open ones, so that an order that was filled or has
      // ended gets its own answer instead of "not found".
      const order = account.orders.find(({ ref }) => ref === body.order.orderRef);
      if (!order) return refuse(context, 400, 4000, 'Order not found');
      if (order.status === 'E') return refuse(context, 400, 4001, 'Order already filled');
      if (!account.open.includes(order)) return refuse(context, 400, 4002, 'Order already ended');
      account.cancel(order);
      return context.json({ orderRef: order.ref, market: 'XNAS' });
    }),
  );

  // An open order has its whole quantity remaining, any other has 0. Missing prices become null,
  // because JSON would drop an undefined field. The expected price is the price of execution, else
  // the limit, else the last price.
  const record = (order: Order, account: Account) => {
    const isOpen = order.status === 'W' || order.status === 'B';
    return {
      symbol: order.symbol,
      orderType: order.orderType,
      validity: order.validity,
      marketTime: order.marketTime,
      ourRef: order.ref,
      status: order.status,
      transType: order.isBuy ? 'B' : 'S',
      transaction: order.isBuy ? 'BUY' : 'SELL',
      market: 'XNAS',
      tradeCurrency: 'USD',
      pegType: 'NONE',
      pegDifference: 0,
      accountId: account.id,
      quantity: order.quantity,
      remainingQty: isOpen ? order.quantity : 0,
      limitPx: order.limitPrice ?? null,
      stopPx: order.stopPrice ?? null,
      execPx: order.price ?? null,
      expectedPx: order.price ?? order.limitPrice ?? account.lastPrice(order.symbol),
      expectedValue: order.amount ?? null,
      replaceable: isOpen,
      cancelable: isOpen,
      createDate: inNewYork(order.placedAt).format('YYYY-MM-DD HH:mm:ss'),
      quote: quoteOf(order.symbol),
    };
  };
  const listing = (choose: (account: Account) => readonly Order[]) =>
    inSession((context, { account }) => {
      // Query values are strings, hence the comparison with 'true' and the conversion. A missing
      // `accountId` becomes NaN, which equals no id and leads to the complaint.
      const { loadQuotes, accountId } = context.req.query();
      if (loadQuotes !== 'true' || Number(accountId) !== account.id)
        return complain(context, 'a list of orders names "loadQuotes" and the person’s account');
      // `map` makes a new array, so `reverse` turns round the answer and not the account's own
      // list.
      return context.json(
        choose(account)
          .map((order) => record(order, account))
          .reverse(),
      );
    });
  app.get(
    '/orders/open',
    listing(({ open }) => open),
  );
  app.get(
    '/orders/today',
    listing(({ today }) => today),
  );

  return app;
}
