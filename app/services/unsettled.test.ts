import { AuthUser, UserResponse } from '#/features/signin/state/answers';
import { AuthActions } from '#/features/signin/state/authSlice';
import { store } from '#/root/store';
import { stubTransport } from '../../tests/transport';
import { createAsyncThunkWithCancelToken } from './action';
import { CommonErrorResponse } from './errors';
import { HttpMethodConst, httpApiWithCancelToken } from './http';
import { asSent, model } from './model';
import { isUnsettled, keepNoted, settle } from './unsettled';

jest.mock('#/shell/navigation', () => ({ navigateWithReset: jest.fn() }));

class Answer extends model(asSent()('id')) {}
const pay = createAsyncThunkWithCancelToken(
  'pay',
  () => httpApiWithCancelToken(HttpMethodConst.post, 'pay', { isUnauthorized: true }),
  Answer,
  CommonErrorResponse,
  { errand: 'order', isRepeated: (body) => (body as { message?: string }).message === 'Taken before' },
);

const enter = (id: string) => {
  const answer = UserResponse.withInit({ login_basic: { user: AuthUser.of({ userId: id }).plainRequest } });
  store.dispatch(AuthActions.setUserInfo(answer));
};

beforeEach(() => {
  enter('asha');
  settle('order');
});

test.each([
  ['an answer', { status: 200, body: { id: 1 } }, false],
  ['a refusal', { status: 422, body: { message: 'Too much' } }, false],
  ['word that the same was taken before', { status: 400, body: { message: 'Taken before' } }, true],
  ['a gateway’s page', { status: 502, body: '<html>' }, true],
  ['a broken line', { code: 'ECONNABORTED' }, true],
])('what left is noted before it leaves, and after %s', async (_, reply, isLeft) => {
  const noted: boolean[] = [];
  stubTransport(() => {
    noted.push(isUnsettled('order'));
    return reply;
  });
  await store.dispatch(pay());
  expect([...noted, isUnsettled('order'), isUnsettled('withdrawal')]).toEqual([true, isLeft, false]);
});

test('an answer that comes when its screen has gone tells nobody', async () => {
  stubTransport(() => {
    keepNoted('order');
    return { status: 200, body: { id: 1 } };
  });
  await store.dispatch(pay());
  expect(isUnsettled('order')).toBe(true);
  settle('order');
  keepNoted('order');
  expect(isUnsettled('order')).toBe(false);
});

test('nobody else hears of it, and what follows it takes nothing back', async () => {
  stubTransport(() => ({ code: 'ECONNABORTED' }));
  await store.dispatch(pay());
  stubTransport(() => ({ status: 200, body: {} }));
  enter('meera');
  expect(isUnsettled('order')).toBe(false);
  await store.dispatch(pay());
  enter('asha');
  await store.dispatch(pay());
  expect(isUnsettled('order')).toBe(true);

  const later = Date.now() + 31 * 24 * 60 * 60 * 1000;
  jest.spyOn(Date, 'now').mockReturnValue(later);
  expect(isUnsettled('order')).toBe(false);
});
