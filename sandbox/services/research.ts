/*
 * Gives the app a profile of a company and its financial statements, to holders of a middleware
 * token. Both start from a company of the market. The profile mixes its data with fixed values,
 * and the statements are computed from a single revenue figure, so the same company gets the same
 * figures as long as its price and shares stay the same.
 */
import { Hono } from 'hono';
import { inNewYork } from '../../app/localization/newYork';
import { complain, refuse, withMiddlewareToken } from '../answers';
import type { World } from '../world';

/**
 * Lowers everything first, then raises each letter at the start or after a space, dot, ampersand
 * or hyphen: "J&K FOODS INC." becomes "J&K Foods Inc.". A letter after an apostrophe stays small.
 */
export const titled = (name: string) =>
  name.toLowerCase().replace(/(^|[\s.&-])([a-z])/g, (_, before, letter) => before + letter.toUpperCase());

/** Profiles and statements of companies: part of the middleware. */
export function research(world: World) {
  const app = new Hono();
  const signedIn = withMiddlewareToken(world);
  const { market } = world;

  app.get(
    '/v1/insight/v1/quote-profile',
    signedIn((context) => {
      const company = market.find(context.req.query('symbol') ?? '');
      if (!company) return refuse(context, 404, 4040, 'The symbol is unknown');
      const { symbol, name, sector, industry } = company;
      const about = `${titled(name)} is a US-listed company in the ${industry.toLowerCase()} industry.`;
      return context.json({
        symbol,
        company_name: name,
        short_description: about,
        long_description: `${about} It serves customers in more than sixty countries and reports its results every quarter.`,
        website: `https://www.${symbol.toLowerCase().replace('.', '')}.example`,
        employees_number: company.shares * 12,
        market_cap: market.quote(company).marketCap,
        sector: { sector, industry, industry_group: industry, sub_industry: industry },
        logo: null,
        earning_release: { date: '2027-01-28', time: 'amc', quarter: 'Q4' },
        institutional_ownership_percent: 62.1,
        insider_ownership_percent: 0.1,
        fund_ownership_percent: 40.2,
        exchange: 'NASDAQ',
        exchange_name: 'Nasdaq',
        mic: 'XNAS',
      });
    }),
  );

  app.post(
    '/v1/insight/v1/fundamentals',
    signedIn(async (context) => {
      const { symbol, mode } = await context.req.json();
      const company = market.find(symbol);
      // The mode is checked before the company, so a request with both wrong gets the complaint
      // about the mode and not the 404.
      if (!['annual', 'quarterly'].includes(mode))
        return complain(context, 'the mode is neither annual nor quarterly');
      if (!company) return refuse(context, 404, 4040, 'The symbol is unknown');
      // The year is that of New York: at 02:00 UTC on the first of January it is still the old
      // one.
      const year = inNewYork(world.clock.now()).year();
      // Periods run from the oldest to the newest, because `statement` lets the figures grow with
      // the position. In 2026 the annual ones are 2022 to 2025 and the quarterly ones 2026Q1 to
      // 2026Q3.
      const periods =
        mode === 'annual'
          ? [4, 3, 2, 1].map((ago) => String(year - ago))
          : ['Q1', 'Q2', 'Q3'].map((quarter) => `${year}${quarter}`);
      // A price of 100 and 500 shares make a revenue of 6 billion. That is above the threshold
      // below, so such a company earns 24 percent; at 5 billion or less it loses 6 percent.
      const revenue = company.price * company.shares * 120_000;
      // Each item is a share of the revenue, and each later period adds 7 percent of the first one
      // without compounding: the factors are 1, 1.07, 1.14 and 1.21. With a revenue of 6 billion
      // and a share of 0.24, the first two periods show 1,440,000,000 and 1,540,800,000.
      const statement = (items: Record<string, number>) =>
        Object.fromEntries(
          periods.map((period, index) => [
            period,
            Object.fromEntries(
              Object.entries(items).map(([item, share]) => [
                item,
                Math.round(revenue * share * (1 + index * 0.07)),
              ]),
            ),
          ]),
        );
      // Young companies lose money, and nobody reports every line.
      const profit = revenue > 5e9 ? 0.24 : -0.06;
      // Items that hang on `profit` change sign with it. For a company at a loss, `total_expenses`
      // is 1.06 times the revenue and `ebit` is -0.075 times. The other shares are the same for
      // every company.
      return context.json({
        income_statement: statement({
          ebit: profit * 1.25,
          ebitda: profit * 1.4,
          gross_profit: 0.45,
          net_income: profit,
          operating_expense: 0.15,
          operating_income: profit * 1.2,
          total_expenses: 1 - profit,
          total_revenue: 1,
        }),
        cash_flow: statement({
          beginning_cash_position: 0.11,
          capital_expenditure: -0.07,
          cash_dividends_paid: -0.04,
          change_in_account_payable: 0.02,
          changes_in_cash: 0.01,
          end_cash_position: 0.12,
          free_cash_flow: 0.22,
          operating_cash_flow: 0.29,
        }),
        balance_sheet: statement({
          accounts_payable: 0.16,
          accounts_receivable: 0.08,
          cash_and_cash_equivalents: 0.12,
          current_assets: 0.4,
          current_debt: 0.05,
          long_term_debt: 0.2,
          net_tangible_assets: 0.17,
          total_assets: 0.95,
        }),
        currency: 'USD',
      });
    }),
  );

  return app;
}
