/*
 * Gives the app quotes by symbol, a search for companies, and daily and minute histories, each to
 * holders of an access token. The market supplies companies, prices and bars, and the code here
 * reshapes them into the field names of each answer. `quote` serves the look-ups and the search,
 * while `history` builds both history routes from a way to get bars and a way to write one.
 */
import { type Context, Hono } from 'hono';
import { inNewYork } from '../../app/localization/newYork';
import { complain, withAccessToken } from '../answers';
import type { Company } from '../market/companies';
import type { Bar } from '../market/market';
import type { World } from '../world';

/** Trading days in each range of the price history. */
const ranges: Record<string, number> = { '1w': 5, '1m': 21, '3m': 63, '1y': 252, '5y': 1260 };

/** "12/14/2026 16:00:00 EST": how the daily history writes an instant. */
function written(time: number) {
  // The value of `wall` is shifted by New York's offset, so its distance from `time` tells summer
  // from winter. An instant at 20:00 UTC in July is written as 16:00 EDT (four hours), one in
  // December as 15:00 EST (five).
  const wall = inNewYork(time);
  return `${wall.format('MM/DD/YYYY HH:mm:ss')} ${wall.valueOf() - time === -4 * 3_600_000 ? 'EDT' : 'EST'}`;
}

/** Prices, searches and histories: part of the user service. */
export function quotes(world: World) {
  const app = new Hono();
  const { market } = world;
  const signedIn = withAccessToken(world);

  const quote = (company: Company) => {
    const { tradeTime, ...prices } = market.quote(company);
    // Today's high and low are added to these prices for the 52-week figures, so a new extreme of
    // today counts at once. The calendar-year figures use the prices alone.
    const days = market.days(company, 52).map(({ price }) => price);
    return {
      symbol: company.symbol,
      companyName: company.name,
      currency: 'USD',
      ...prices,
      tradePrice: prices.lastPrice,
      averageVolume30: company.shares * 4000,
      high52week: Math.max(...days, prices.dayHigh),
      low52week: Math.min(...days, prices.dayLow),
      calendarYearHigh: Math.max(...days),
      calendarYearLow: Math.min(...days),
      priceEarningRatio: 24.6,
      beta: 1.1,
      openInterest: 0,
      dividendYield: 0.6,
      tradeRegion: { code: 'Q', description: 'Nasdaq' },
      tradeTime: new Date(tradeTime).toISOString(),
    };
  };
  // Symbols that the market doesn't know drop out without an error, so the answer can be shorter
  // than the request. It keeps the order of the request, and a symbol named twice is quoted twice.
  const named = (context: Context) =>
    (context.req.query('symbols') ?? '').split(',').flatMap((symbol) => market.find(symbol) ?? []);

  app.get(
    '/wex/api/quote/polygon/fmv',
    signedIn((context) => context.json(named(context).map(quote))),
  );
  app.get(
    '/wex/api/quotes/equity',
    signedIn((context) => context.json(named(context).map(quote))),
  );

  app.get(
    '/wex/api/quotes/search',
    signedIn((context) => {
      const { criteria = '', limit, loadQuotes, includeCountries } = context.req.query();
      if (includeCountries !== 'US' || loadQuotes !== 'true' || !limit)
        return complain(context, 'a search names "limit", "loadQuotes" and "includeCountries"');
      const text = criteria.toUpperCase();
      // The position of the first true is the rank: 0 for the exact symbol, 1 for a name that
      // starts with the text, 2 for such a symbol, 3 for the rest. The closing `true` makes sure
      // that one is found.
      const rank = ({ symbol, name }: Company) =>
        [symbol === text, name.startsWith(text), symbol.startsWith(text), true].indexOf(true);
      // `filter` makes a new array, so sorting it leaves `market.companies` alone. Equal ranks
      // keep the market's order.
      const hits = market.companies
        .filter(({ symbol, name }) => symbol.startsWith(text) || name.includes(text))
        .sort((a, b) => rank(a) - rank(b));
      return context.json(
        hits.slice(0, Number(limit)).map((company) => ({
          ...quote(company),
          country: 'US',
          mic: 'XNAS',
          exchange: 'NSDQ',
          precision: 2,
          symbolMarket: null,
          marketDescription: null,
        })),
      );
    }),
  );

  // `bars` returns undefined for a range it doesn't know, which becomes a complaint. An unknown
  // symbol is no error and gives an empty list.
  const history = (
    bars: (company: Company, range: string) => Bar[] | undefined,
    write: (bar: Bar) => object,
  ) =>
    signedIn((context) => {
      const company = market.find(context.req.query('symbol') ?? '');
      const found = company ? bars(company, context.req.query('range') ?? '') : [];
      return found ? context.json(found.map(write)) : complain(context, 'the range is unknown');
    });
  app.get(
    '/wex/api/quotes/equity/historical',
    history(
      (company, range) => (ranges[range] ? market.days(company, ranges[range]) : undefined),
      ({ time, ...bar }) => ({ date: written(time), ...bar }),
    ),
  );
  app.get(
    '/wex/api/quote/polygon/minute-chart',
    history(
      (company) => market.minutes(company),
      ({ time, price, opening, ...bar }) => ({ time: written(time), close: price, open: opening, ...bar }),
    ),
  );

  return app;
}
