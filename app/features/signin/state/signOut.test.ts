import '#/root/store';
import { blankTokens, isLoggedIn, STORAGE_KEY, setAuthTokens } from '#/services/tokens';
import { storage } from '#/shell/storage';
import { ToastHolder } from '#/shell/toast';
import { stubTransport, webToken } from '../../../../tests/transport';
import { signOutOfTrading } from './signOut';

jest.mock('#/shell/navigation', () => ({ navigateWithReset: jest.fn() }));
const toast = jest.fn();
ToastHolder.setToast({ toastWithType: toast, toastLifecycle: jest.fn(), clearToast: jest.fn() });

beforeEach(() => toast.mockClear());

const settled = () => new Promise(setImmediate);
const session = {
  ...blankTokens(),
  accessToken: webToken(900),
  refreshToken: 'refresh',
  ssoPlatformToken: 'platform',
  middleWareAuthApiToken: 'api',
};
const all = ['v1/invalidate', 'qev/api/v1/auth/b2c/logout', 'auth/v1/logout'];

test.each([
  ['that every service knows', JSON.stringify(session), all],
  ['without the middleware', JSON.stringify({ ...session, middleWareAuthApiToken: '' }), all.slice(1)],
  ['without a session at the platform', JSON.stringify({ ...session, ssoPlatformToken: '' }), []],
  ['whose record can’t be read', '{"refreshToken": "re', []],
])('a session %s ends', async (_, record, told) => {
  const calls = stubTransport(() => ({ status: 200, body: {} }));
  storage.set(STORAGE_KEY, record);
  signOutOfTrading();
  expect(isLoggedIn()).toBe(false);
  await settled();
  expect(calls.map(({ path }) => path)).toEqual(told);
});

test('what fails is told until somebody signs in, and ends nobody’s session', async () => {
  let answer = () => {};
  const answered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  stubTransport(async ({ path }) => {
    if (path === all[2]) await answered;
    return path === all[0] ? { status: 200, body: {} } : { status: 401, body: { message: path } };
  });
  setAuthTokens(session);
  signOutOfTrading();
  await settled();
  expect(toast.mock.calls).toMatchObject([[{ message: all[1] }]]);

  setAuthTokens(session);
  answer();
  await settled();
  expect(toast).toHaveBeenCalledTimes(1);
  expect(isLoggedIn()).toBe(true);
});
