import type { InternalAxiosRequestConfig } from 'axios';
import { persistor, store } from '#/root/store';
import { client } from '#/services/client';
import { refreshToken } from '#/services/refresh';
import { checkTokenExpiry, clearAuthTokens } from '#/services/session';
import { getAuthTokens, isTokenExpired } from '#/services/tokens';
import { mayEnterHome, openHomePage } from '#/shell/homeGate';
import { navigateWithStack } from '#/shell/navigation';
import { setStorageString, storage } from '#/shell/storage';
import { stubTransport } from '../../../../tests/transport';
import { AuthActions } from './authSlice';
import { SignInFormModel } from './requests';
import { UserActions } from './userSlice';

jest.mock('#/shell/navigation', () => ({ navigateWithReset: jest.fn(), navigateWithStack: jest.fn() }));

const NOW = Date.UTC(2026, 0, 5);
const FIFTEEN_DAYS = 1_296_000_000;
const ACCESS_END = NOW / 1000 + 900;
const REFRESH_END = 1_800_604_800;

type Transport = typeof client;
const answer = (data: unknown, status = 200, transport: Transport = client) => {
  transport.defaults.validateStatus = () => true;
  transport.defaults.adapter = async (config: InternalAxiosRequestConfig) => ({
    data,
    status,
    statusText: '',
    headers: {},
    config,
  });
};

const signedIn = (id: string, now = NOW) => ({
  login_basic: {
    tokens: {
      access_token: `access-${id}`,
      refresh_token: `refresh-${id}`,
      access_expires_at: ACCESS_END,
      refresh_expires_at: REFRESH_END,
      expires_in: ACCESS_END - now / 1000,
    },
    user: { id },
  },
});
const form = SignInFormModel.getObject('a@b.c', 'Secret1!', 'device');

async function signIn(id: string) {
  answer(signedIn(id));
  await store.dispatch(AuthActions.signInRequest(form));
}

async function loadAccount(userId: number) {
  answer({ userId });
  await store.dispatch(UserActions.getUserInfoRequest());
}

interface Again {
  store: typeof store;
  client: Transport;
  actions: typeof AuthActions;
}
/** Closes the app and opens it again: the same storage, everything else anew. */
async function restart(then: (again: Again) => Promise<void>) {
  await persistor.flush();
  await jest.isolateModulesAsync(async () => {
    const again = require('#/root/store');
    await new Promise<void>((resolve) => {
      const check = () => again.persistor.getState().bootstrapped && resolve();
      again.persistor.subscribe(check);
      check();
    });
    await then({
      store: again.store,
      client: require('#/services/client').client,
      actions: require('./authSlice').AuthActions,
    });
  });
}

beforeEach(() => {
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
  clearAuthTokens();
});

test.each([
  ['nothing', undefined, NOW + FIFTEEN_DAYS],
  ['"0"', '0', NOW + FIFTEEN_DAYS],
  ['no number', 'soon', NOW + FIFTEEN_DAYS],
  ['a time', '1800000000000', 1_800_000_000_000],
])('a sign-in keeps the tokens and, where the deadline is %s, the right deadline', async (_, stored, end) => {
  if (stored) setStorageString('absoluteLogoutAt', stored);
  await signIn('1');
  expect(getAuthTokens()).toMatchObject({
    accessToken: 'access-1',
    refreshToken: 'refresh-1',
    accessExpiresAt: ACCESS_END,
    refreshExpiresAt: REFRESH_END,
  });
  expect(storage.getString('absoluteLogoutAt')).toBe(String(end));
  expect(storage.getString('tokenExpiry')).toBe(String(REFRESH_END * 1000));
});

test.each([null, 0, '', undefined])('a token that ends at %p tells nothing of the time', async (end) => {
  const given = signedIn('1');
  Object.assign(given.login_basic.tokens, { access_expires_at: end });
  answer(given);
  await store.dispatch(AuthActions.signInRequest(form));
  expect(storage.getString('absoluteLogoutAt')).toBe(String(NOW + FIFTEEN_DAYS));
});

test.each([
  ['a refused sign-in', 400, () => AuthActions.signInRequest(form)],
  ['a refused middleware', 400, () => AuthActions.middlewareAuthenticateToken('session')],
  ['a sign-out', 200, () => AuthActions.qevLogoutRequest('r')],
] as const)('%s ends the session', async (_, status, call) => {
  await signIn('1');
  answer({ errors: [{ code: '4028' }] }, status);
  await store.dispatch(call() as ReturnType<typeof AuthActions.signInRequest>);
  expect(getAuthTokens()).toBeUndefined();
  const { user, isLoading } = store.getState().auth;
  expect([user, isLoading]).toEqual([undefined, false]);
});

test.each([
  ['4032', true],
  ['4015', false],
])('a platform that refuses with %s keeps the session', async (code, mayOpenAccount) => {
  await signIn('1');
  answer({ errors: [{ code }] }, 403);
  await store.dispatch(AuthActions.harrowanAuthToken('access-1'));
  expect(getAuthTokens()).toBeDefined();
  expect(store.getState().auth).toMatchObject({
    isAuthorizedToOnboarding: mayOpenAccount,
    isLoading: mayOpenAccount,
  });
});

test.each([
  ['1', 'keeps', 1],
  ['2', 'takes away', undefined],
])('person %s, signing in over the session of person 1, %s what it holds', async (id, _, left) => {
  await signIn('1');
  await loadAccount(1);
  await signIn(id);
  expect(store.getState().user.userInfo?.userId).toBe(left);
});

test('a refresh that began before the same person signed in again can neither undo nor end that sign-in', async () => {
  await signIn('1');
  let refuse = () => {};
  stubTransport(
    () =>
      new Promise((resolve) => {
        refuse = () => resolve({ status: 401 });
      }),
  );
  mayEnterHome();
  const refresh = refreshToken().catch(() => undefined);
  await Promise.resolve();
  await signIn('1');
  refuse();
  await refresh;
  expect(getAuthTokens()?.accessToken).toBe('access-1');
  // The link that they followed still waits for them.
  openHomePage();
  expect(navigateWithStack).toHaveBeenCalledWith('Home', ['Tab', 'DepositFunds']);
});

test('an app that was closed in the middle of a sign-in shows the next person nothing of the last', async () => {
  await signIn('1');
  await loadAccount(1);
  setStorageString('absoluteLogoutAt', '1800000000000');
  client.defaults.adapter = () => new Promise(() => undefined);
  store.dispatch(AuthActions.signInRequest(form));

  await restart(async (again) => {
    answer(signedIn('2'), 200, again.client);
    await again.store.dispatch(again.actions.signInRequest(form));
    const { auth, user } = again.store.getState();
    expect([auth.user?.id, user.userInfo]).toEqual(['2', null]);
    expect(storage.getString('absoluteLogoutAt')).toBe(String(NOW + FIFTEEN_DAYS));
  });
});

test('a restart brings back the person and their account, with no flag raised and no password kept', async () => {
  await signIn('1');
  await loadAccount(42);
  await restart(async (again) => {
    const { auth, user } = again.store.getState();
    expect(auth).toMatchObject({ user: { id: '1' }, isLoading: false, deviceToken: '' });
    expect(user.userInfo?.getUserId).toBe('42');
  });
  expect(JSON.stringify({ ...localStorage })).not.toContain('Secret1!');
});

test.each([
  ['eight days ahead', 8 * 24 * 60],
  ['a day behind', -24 * 60],
])('a phone whose clock is %s keeps its session as long as any other', async (_, minutes) => {
  const phone = (past: number) =>
    jest.spyOn(Date, 'now').mockReturnValue(NOW + minutes * 60_000 + past * 60_000);
  phone(0);
  await signIn('1');
  const token = getAuthTokens()?.accessToken;
  phone(12);
  expect([isTokenExpired(token), checkTokenExpiry()]).toEqual([false, false]);
  phone(16);
  expect([isTokenExpired(token), checkTokenExpiry()]).toEqual([true, false]);
  phone(15 * 24 * 60 + 1);
  expect(checkTokenExpiry()).toBe(true);
});
