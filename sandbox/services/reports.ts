/*
 * Lists the platform's documents, hands out links to tax and profit reports, and produces the
 * files behind those links. Both services name files under `/reports/files/` on the host of the
 * request, and the `/files/:name` route of `reports` makes their content when it is fetched. No
 * document is stored: the list is worked out from fixed ages in days and the clock.
 */
import { Hono } from 'hono';
import { complain, keysOff, withAccessToken, withPlatformSession } from '../answers';
import { makePdf } from '../pdf';
import type { World } from '../world';
import { accountOf } from './platform';

const DAY = 86_400_000;
/** Trades are confirmed this many days ago, statements come once a month. */
const confirmed = [2, 9, 40, 200];
const stated = [15, 45, 75, 105];

const isDay = (text = '') => !Number.isNaN(Date.parse(text));

/** The brokerage platform's documents. */
export function documents(world: World) {
  const app = new Hono();
  app.get(
    '/documents/list',
    withPlatformSession(world)((context, person) => {
      const { accountNumber } = accountOf(person);
      const query = context.req.query();
      const off = keysOff(query, ['account', 'documentType', 'fromMonth', 'toMonth']);
      if (off) return complain(context, off);
      if (query.account !== accountNumber) return complain(context, `there is no account ${query.account}`);
      const first = Date.parse(query.fromMonth ?? '');
      // A day is added because the end is exclusive below: a `toMonth` of 2026-03-31 includes
      // documents from all of that day in UTC. A date that can't be read becomes NaN, and the list
      // is then empty.
      const last = Date.parse(query.toMonth ?? '') + DAY;
      // Takes the type first and the age second, so that `map` can run it over the ages. Ids such
      // as CONFIRM-9 hold the age and stay the same while the date moves along with the clock.
      const entry = (documentType: string) => (days: number) => {
        const time = world.clock.now() - days * DAY;
        const [year, month, day] = new Date(time).toISOString().slice(0, 10).split('-');
        const docID = `${documentType}-${days}`;
        const url = new URL(`/reports/files/${docID}.pdf`, context.req.url).href;
        const documentDate = `${month}/${day}/${year}`;
        return { time, docID, documentDate, documentType, accountNumber, url };
      };
      const all = [...confirmed.map(entry('CONFIRM')), ...stated.map(entry('AccountStatement'))];
      return context.json({ documentList: all.filter(({ time }) => time >= first && time < last) });
    }),
  );
  return app;
}

/** Tax reports, profits and losses, and the files of all reports. */
export function reports(world: World) {
  const app = new Hono();
  const fileOf = (address: string, name: string) => new URL(`/reports/files/${name}`, address).href;

  // Both report routes share these checks and differ in the keys they accept and the links they
  // return. `docType` is an empty string where the route doesn't take it.
  const report = (keys: readonly string[], answer: (kind: string, address: string) => object) =>
    withAccessToken(world)((context, person) => {
      const { accountNumber } = accountOf(person);
      const query = context.req.query();
      const off = keysOff(query, keys);
      if (off) return complain(context, off);
      const { acctNo, fromDate = '', toDate = '', docType = '' } = query;
      // The account number carries the ending "-C" here, unlike in the list of documents. The days
      // are compared as text, which gives the right order for dates written as 2026-02-01.
      if (acctNo !== `${accountNumber}-C` || !isDay(fromDate) || !isDay(toDate) || toDate < fromDate)
        return complain(context, 'the account or the days of a report are wrong');
      return context.json(answer(docType, context.req.url));
    });

  app.get(
    '/api/v2/tax-report/pdf',
    report(['acctNo', 'fromDate', 'toDate', 'docType'], (kind, address) => {
      // The kind becomes camel case and names both the fields and the files: `tax_summary` leads
      // to `taxSummaryUrl` and `taxSummaryCsvUrl`. Holdings have one PDF under plain `Url`.
      const name = kind.replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase());
      if (kind === 'holdings') return { Url: fileOf(address, 'holdings.pdf') };
      return {
        [`${name}Url`]: fileOf(address, `${name}.pdf`),
        [`${name}CsvUrl`]: fileOf(address, `${name}.csv`),
      };
    }),
  );
  app.get(
    '/api/v2/pnl/report',
    report(['acctNo', 'fromDate', 'toDate'], (_, address) => ({
      data: { realisedUrl: fileOf(address, 'realised.pdf'), realisedCsvUrl: fileOf(address, 'realised.csv') },
    })),
  );

  // The ending alone decides the content: any name with .csv gets the same small table, and any
  // other name a PDF that contains it.
  app.get('/files/:name', (context) => {
    const name = context.req.param('name');
    if (name.endsWith('.csv'))
      return context.body('symbol,gain\nAAPL,12.50\n', 200, { 'content-type': 'text/csv' });
    return context.body(makePdf([[name, 'A report of the sandbox.']]), 200, {
      'content-type': 'application/pdf',
    });
  });
  return app;
}
