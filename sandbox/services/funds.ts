/*
 * Answers for the money side of the sandbox: a report with the person's tax number, rupee quotes,
 * deposits that pay a quote, and withdrawals with their listing. A deposit needs two calls in
 * order. The quote call puts its figures into `world.quotes`, and the deposit call takes them out
 * again and files them in `world.payments` under a new order id, together with the two return
 * addresses. Withdrawals are kept by the person's own `funding`, while a map private to each
 * `funds` call remembers the latest one for each request so that a repeat can be recognised.
 */
import { createCipheriv } from 'node:crypto';
import { Hono } from 'hono';
import { AppRegex } from '../../app/shell/patterns';
import { complain, keysOff, refuse, withPlatformSession } from '../answers';
import { indianDay, type Withdrawal } from '../funding';
import { cents } from '../market/market';
import type { World } from '../world';
import { accountOf } from './platform';

/** With this the checkout page is enciphered. */
export const CIPHER_KEY = 'Lumeno$Sandbox16';
export const PUBLIC_KEY = 'pk_test/lumeno+1';

const MINUTE = 60_000;
const MOST_DOLLARS_A_YEAR = 250_000;
/**
 * Rupees are divided by this rate, so 8785 rupees make 100 dollars; the quote also reports it
 * under `rates`.
 */
const RUPEES_FOR_A_DOLLAR = 87.85;
/** Dollars that a bank keeps of what it passes on. */
const CHARGES: Readonly<Record<string, number>> = { kotak: 12.5 };

/**
 * The keys are the values that the listing accepts as `statusMessage`, and the lists hold the
 * withdrawal statuses each one covers. `ALL` has no entry because it means no filter, so the
 * listing tests for it separately.
 */
const groups: Readonly<Record<string, readonly string[]>> = {
  INITIATED: ['CREATED', 'ACCEPTED', 'APPROVED', 'SENT_TO_BANK'],
  SUCCESS: ['SUCCESS'],
  REJECTED: ['REJECTED', 'FAILED'],
};

const encipher = (page: string) => {
  // AES-128 needs a key of exactly 16 bytes, which limits what `CIPHER_KEY` may be changed to. ECB
  // takes no initialisation vector, hence the null.
  const cipher = createCipheriv('aes-128-ecb', CIPHER_KEY, null);
  // Both calls have to name the same output encoding. Node holds back bytes that do not fill a
  // base64 group in `update` and gives them out in `final`, so the two strings join into one valid
  // text.
  return cipher.update(page, 'utf8', 'base64') + cipher.final('base64');
};

/** The funding service: quotes and payments of deposits, withdrawals, and the person's tax number. */
export function funds(world: World) {
  const app = new Hono();
  const inSession = withPlatformSession(world);
  const { clock } = world;

  app.get(
    '/api/reports/pan',
    inSession((context, person) =>
      context.json({
        accountNumber: accountOf(person).accountNumber,
        panNumber: person.pan,
        nationalIdNumber: '',
      }),
    ),
  );

  app.post(
    '/fx/lrs',
    inSession(async (context, { id, funding }) => {
      const body = await context.req.json();
      const off = keysOff(body, ['entryId', 'currency', 'amount', 'bankName', 'panNumber']);
      if (off) return complain(context, off);
      const key = context.req.query('bank') ?? '';
      const bank = funding.approvedBank(body.entryId);
      if (key !== body.bankName || body.currency !== 'INR' || typeof body.amount !== 'string')
        return complain(context, 'a quote is for rupees, given as a text, and names its bank twice');
      // Only the bank's name is put in lower case, so the key must arrive in lower case to be
      // found in it. An unknown `entryId` gives no bank and ends in the same complaint.
      if (!bank?.name.toLowerCase().includes(key) || !AppRegex.validPanNumber.test(body.panNumber))
        return complain(context, 'the bank is not an approved one of this name, or the PAN is none');
      const rupees = Number(body.amount);
      const dollars = cents(rupees / RUPEES_FOR_A_DOLLAR);
      if (dollars > MOST_DOLLARS_A_YEAR)
        return refuse(context, 422, 4220, 'This is more than you may send abroad in a year');
      // A bank without an entry keeps nothing. The comparison below includes equality, so an
      // amount that the charges would use up entirely is refused, and so is zero where there are
      // no charges.
      const charges = CHARGES[key] ?? 0;
      if (dollars <= charges) return refuse(context, 422, 4221, 'The amount is too small');
      // The tax is 0.18 percent but at least 45 rupees, a floor that holds up to 25,000 rupees.
      // For 8785 rupees the share is about 15.81, so 45 is taken and the total is 8830; through
      // kotak, 100 dollars less 12.5 arrive as "87.50".
      const tax = Math.max(45, cents(rupees * 0.0018));
      const quoteId = world.unique('quote');
      const received = cents(dollars - charges);
      // The person's id is stored with the quote because the deposit accepts a quote only from the
      // one who asked for it. The dollars stored are those left after the charges.
      world.quotes.set(quoteId, { person: id, bank, key, rupees, dollars: received, madeAt: clock.now() });
      return context.json({
        message: 'ok',
        data: {
          quoteId,
          requestedAmount: rupees,
          requestedCurrency: 'INR',
          totalAmount: cents(rupees + tax),
          receivedAmount: received.toFixed(2),
          receivedCurrency: 'USD',
          rates: RUPEES_FOR_A_DOLLAR,
          tax,
          wireInCharges: charges,
          transactionAmount: charges ? dollars : 0,
        },
      });
    }),
  );

  app.post(
    '/deposit',
    inSession(async (context, person) => {
      const body = await context.req.json();
      const off = keysOff(body, [
        'entryId',
        'quoteId',
        'currency',
        'amount',
        'pan',
        'consent',
        'successUrl',
        'failureUrl',
      ]);
      if (off) return complain(context, off);
      const quote = world.quotes.get(body.quoteId);
      if (!quote || quote.person !== person.id)
        return refuse(context, 422, 4222, 'The quote is unknown or was used already');
      const { bank, key, rupees, madeAt } = quote;
      // The amount is compared strictly with the parsed rupees, so a quote asked for with the text
      // "8785" is paid with the number 8785. The `entryId` may be a text or a number, as it is
      // converted first.
      if (
        context.req.query('bank') !== key ||
        Number(body.entryId) !== bank.entryId ||
        body.amount !== rupees
      )
        return complain(context, 'the payment is not the quoted one');
      if (body.consent !== 'Y') return complain(context, 'the person has not consented');
      // The quote is removed before its age is tested, so an expired one is used up too and a
      // second try gets 4222. The complaints above leave it in place, and the call can be repeated
      // with corrected fields. A quote aged exactly 15 minutes still passes.
      world.quotes.delete(body.quoteId);
      if (clock.now() - madeAt > 15 * MINUTE) return refuse(context, 422, 4223, 'The quote has expired');
      const order = world.unique('order');
      const { successUrl, failureUrl } = body;
      world.payments.set(order, { ...quote, successUrl, failureUrl });
      const page = `<html><body><script>new Checkout({publicKey: '${PUBLIC_KEY}', orderId:'${order}'}).open();</script></body></html>`;
      return context.json({
        message: 'created',
        data: { payload: encipher(page), redirectTo: '', redirectType: '', transactionId: order },
      });
    }),
  );

  const taken = new Map<string, Withdrawal>();
  app.post(
    '/withdraw',
    inSession(async (context, { id, funding, account }) => {
      const body = await context.req.json();
      const off = keysOff(body, ['entryId', 'amount', 'currency']);
      if (off) return complain(context, off);
      if (typeof body.entryId !== 'number' || typeof body.amount !== 'string' || body.currency !== 'USD')
        return complain(context, 'a withdrawal is of dollars, its bank a number and its amount a text');
      const bank = funding.approvedBank(body.entryId);
      if (!bank) return complain(context, 'money goes to approved banks only');
      // Only plain digits with at most two decimals count: "12.50" becomes 12.5, while "1e3",
      // "-5", ".5" and "1.234" become 0. A written "0" ends there as well, so one test refuses
      // them all.
      const amount = /^\d+(\.\d{1,2})?$/.test(body.amount) ? Number(body.amount) : 0;
      if (!amount) return refuse(context, 422, 4224, 'Please enter a valid amount');

      // The person's id keeps equal requests of two people apart. The body is compared as JSON
      // text, so the same fields in another order count as a different request.
      const key = `${id} ${JSON.stringify(body)}`;
      const last = taken.get(key);
      const isSame = last && clock.now() - last.createdAt < world.sameWithin;
      // A repeat inside `world.sameWithin` gets the earlier withdrawal back, with its id, and
      // `funding.withdraw` is not called again. The age runs from the first request's `createdAt`,
      // so repeating does not prolong the span.
      const withdrawal = isSame ? last : funding.withdraw(bank, amount);
      if (!withdrawal)
        return refuse(context, 422, 4225, `You can withdraw at most $${account.buyingPower.toFixed(2)}`);
      taken.set(key, withdrawal);
      return context.json({
        createdAt: new Date(withdrawal.createdAt).toISOString(),
        amount: body.amount,
        transactionId: withdrawal.id,
        status: funding.statusOf(withdrawal),
      });
    }),
  );

  app.get(
    '/withdraw/listing',
    inSession((context, person) => {
      const { page = '', size = '', statusMessage = '', fromDate = '', toDate = '' } = context.req.query();
      const off = keysOff(context.req.query(), ['page', 'size', 'statusMessage', 'fromDate', 'toDate']);
      const group = groups[statusMessage];
      // The size is tested as "not above zero" so that a text that is no number, which becomes
      // NaN, is refused too. This also keeps the division for `totalPages` away from zero.
      if (off || !(Number(size) > 0) || (!group && statusMessage !== 'ALL'))
        return complain(context, off ?? 'the size of a page or the status is unknown');
      const { funding } = person;
      const found = funding.withdrawals.filter((withdrawal) => {
        const day = indianDay(withdrawal.createdAt);
        // Days are compared as texts with both ends included, so the query has to write its dates
        // in the form `indianDay` gives. A left-out `toDate` is the empty text, before which no
        // day falls, and the list comes back empty.
        return day >= fromDate && day <= toDate && (!group || group.includes(funding.statusOf(withdrawal)));
      });
      // Pages count from zero: page 2 of size 10 starts at entry 20, and 25 entries make 3 pages.
      // A left-out page is read as page 0.
      const start = Number(page) * Number(size);
      return context.json({
        pageNumber: Number(page),
        pageSize: Number(size),
        totalPages: Math.ceil(found.length / Number(size)),
        data: found.slice(start, start + Number(size)).map((withdrawal) => ({
          transactionId: withdrawal.id,
          userId: person.id,
          statusMessage: funding.statusOf(withdrawal),
          statusCode: 2,
          createdDate: new Date(withdrawal.createdAt).toISOString(),
          amount: withdrawal.amount,
          currency: 'USD',
          remittanceInformation: '',
          utrNo: '',
          reverse: false,
          settled: false,
        })),
      });
    }),
  );

  return app;
}
