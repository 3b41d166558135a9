/*
 * Signs a person in to the brokerage platform and tells the app who they are, what they may do and
 * how much money they have. A platform token is exchanged for a session id, which is kept in
 * `world.platformSessions` until logout; the other routes run inside `withPlatformSession`.
 * `accountOf` and `permissionsOf` also serve the orders and reports, so a change to them shows
 * there too.
 */
import { Hono } from 'hono';
import { complain, ok, refuse, withoutCredential, withPlatformSession } from '../answers';
import type { Person, World } from '../world';

/** Their account as the platform names it. */
export const accountOf = (person: Person) => ({
  accountId: person.account.id,
  accountNumber: `LUM${person.id}`,
  fullName: `${person.firstName} ${person.lastName}`,
  firstName: person.firstName,
  lastName: person.lastName,
  lastNames: [person.lastName],
  accountType: 1,
  accountClassification: 'CASH',
  status: 'ACTIVE',
  liquidationOnly: false,
  optionLevel: 0,
  preferred: true,
  firm: { maxOrders: 100, bankAccountTypes: ['SAVINGS'] },
});

/** What somebody may do with their account. */
export const permissionsOf = (person: Person): Record<string, boolean> => ({
  allowTrading: true,
  allowMarket: true,
  allowLimit: true,
  allowStop: true,
  allowStopLimit: true,
  allowFractionals: true,
  allowGtc: true,
  allowGtd: false,
  allowPrePost: false,
  ...person.permissions,
});

/**
 * The permissions lie flat among the user's own fields. In `permissionsOf` a person's own entries
 * come last and win over the defaults: `allowPrePost: true` on the person lifts the general false.
 */
const userOf = (person: Person) => ({
  userId: Number(person.id),
  username: person.email,
  email: person.email,
  status: 'ACTIVE',
  language: 'en',
  currencyCode: 'USD',
  homeMarket: 'US',
  associatedPhone: person.phone,
  exchanges: ['NYSE', 'NASDAQ'],
  ...permissionsOf(person),
  accountList: [accountOf(person)],
});

/** The brokerage platform: who the person is there, and their money. */
export function platform(world: World) {
  const app = new Hono();
  const inSession = withPlatformSession(world);

  app.post('/auth/v1/sso/platform', withoutCredential, async (context) => {
    const given = await context.req.json();
    if (given.platform !== 'qev') return complain(context, '"platform" is not "qev"');
    const person = world.platformTokens.get(given.token);
    if (!person) return refuse(context, 403, 4015, 'The platform token is unknown');
    // A token works once. It is deleted as soon as its person is known, so a second sign-in with
    // it gets the 403, while a request that fails on "platform" leaves it usable.
    world.platformTokens.delete(given.token);
    const sessionId = world.unique('session');
    world.platformSessions.set(sessionId, person);
    return context.json({ sessionId, stage: 'AUTHENTICATED' });
  });

  app.get(
    '/auth/v1/logout',
    inSession((context) => {
      // Sessions are stored under the bare id, so the prefix has to go or nothing would be
      // deleted.
      world.platformSessions.delete((context.req.header('authorization') ?? '').replace('SessionId ', ''));
      return context.json(ok());
    }),
  );

  app.get(
    '/user/info',
    inSession((context, person) => context.json({ ...userOf(person), preferredAccount: accountOf(person) })),
  );
  app.get(
    '/user/v3/info',
    inSession((context, person) => context.json(userOf(person))),
  );

  app.get(
    '/user/rtb',
    inSession((context, { account }) =>
      context.json({ accountId: account.id, balance: account.cash, cashOnAccount: account.buyingPower }),
    ),
  );
  // Three of the figures are the buying power, and only `settledCash` is the account's cash, so
  // the two differ whenever those values do.
  app.get(
    '/user/balance',
    inSession((context, { account }) =>
      context.json({
        currency: 'USD',
        buyingPower: account.buyingPower,
        availableCash: account.buyingPower,
        cashOnAccount: account.buyingPower,
        settledCash: account.cash,
      }),
    ),
  );
  app.get(
    '/user/preferences',
    inSession((context) => context.json({ 'vexa.web.global.useDarkTheme': false })),
  );

  return app;
}
