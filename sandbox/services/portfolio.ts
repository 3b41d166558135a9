/*
 * Answers with the positions of the signed-in person, each valued at the market's current quote,
 * and with totals over all of them. Nothing is stored: each request reads the account and the
 * quotes anew. The totals are added up from the finished entries, so they agree with the rows.
 */
import { Hono } from 'hono';
import { complain, withPlatformSession } from '../answers';
import type { Company } from '../market/companies';
import { cents } from '../market/market';
import type { World } from '../world';

/**
 * Rounds after adding, which removes remainders such as that of 0.1 + 0.2. An empty list gives 0.
 */
const sum = (amounts: number[]) => cents(amounts.reduce((total, amount) => total + amount, 0));

/** What a person holds, with the quotes of now. */
export function portfolio(world: World) {
  const app = new Hono();
  const { market } = world;

  app.get(
    '/user/portfolio/full',
    withPlatformSession(world)((context, { account }) => {
      const { accountId, ...flags } = context.req.query();
      if (Number(accountId) !== account.id) return complain(context, `there is no account ${accountId}`);
      if (['loadQuotes', 'loadCost', 'loadIndustries'].some((flag) => flags[flag] !== 'true'))
        return complain(context, 'quotes, cost and industries have to be asked for');

      const entries = account.positions.map(({ symbol, quantity, cost }) => {
        // The cast relies on the market knowing the symbol of every position.
        const company = market.find(symbol) as Company;
        const quote = market.quote(company);
        // Three shares that cost 300 and stand at 110.50 have a value of 331.50, a gain of 31.50
        // and a `precisePrice` of 100. That price per share isn't rounded, unlike the value and
        // the gains.
        const value = cents(quantity * quote.lastPrice);
        return {
          symbol,
          currency: 'USD',
          quantity,
          preciseQuantity: quantity,
          precisePrice: cost / quantity,
          preciseCostValue: cost,
          value,
          gain: cents(value - cost),
          daysValue: cents(quantity * quote.change),
          short: false,
          long: true,
          accountId: account.id,
          quote: {
            symbol,
            companyName: company.name,
            currency: 'USD',
            ...quote,
            preciseLastPrice: quote.lastPrice,
            preciseChange: quote.change,
          },
          costOrders: [],
        };
      });
      const total = sum(entries.map(({ value }) => value));
      const totalCost = sum(entries.map(({ preciseCostValue }) => preciseCostValue));
      return context.json({
        currency: 'USD',
        numberOfEntries: entries.length,
        total,
        totalCost,
        totalGain: cents(total - totalCost),
        totalDaysValue: sum(entries.map(({ daysValue }) => daysValue)),
        entries,
      });
    }),
  );
  return app;
}
