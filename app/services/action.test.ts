import { store } from '#/root/store';
import { ToastHolder } from '#/shell/toast';
import { stubTransport } from '../../tests/transport';
import { createAsyncThunkWithCancelToken } from './action';
import { CommonErrorResponse, WatchListCreateErrorResponse } from './errors';
import { parseCommonErrorMessage, parseHarrowAnCreateErrorMessage, specificErrors } from './failureTexts';
import { HttpMethodConst, httpApiWithCancelToken } from './http';
import { model, text } from './model';

jest.mock('#/shell/navigation', () => ({ navigateWithReset: jest.fn() }));

class Answer extends model({ name: text('the_name') }) {}
const request = () => httpApiWithCancelToken(HttpMethodConst.get, 'call', { isUnauthorized: true });

const calls = {
  plain: createAsyncThunkWithCancelToken('plain', request, Answer, CommonErrorResponse),
  common: createAsyncThunkWithCancelToken('common', request, Answer, CommonErrorResponse, {
    parseFailureMessage: parseCommonErrorMessage,
  }),
  specific: createAsyncThunkWithCancelToken('specific', request, Answer, CommonErrorResponse, {
    parseFailureMessage: specificErrors,
  }),
  watchlist: createAsyncThunkWithCancelToken('watchlist', request, Answer, WatchListCreateErrorResponse, {
    parseFailureMessage: parseHarrowAnCreateErrorMessage,
  }),
  fixed: createAsyncThunkWithCancelToken('fixed', request, Answer, CommonErrorResponse, {
    customFailureMessage: 'It went wrong',
  }),
  silent: createAsyncThunkWithCancelToken('silent', request, Answer, CommonErrorResponse, {
    isShowFailureToast: false,
  }),
};

const errors = (...list: object[]) => ({ status: 400, body: { errors: list } });
const because = (code: number | string, description = 'x') => ({ code, description });

const shown: (string | undefined)[] = [];
ToastHolder.setToast({
  toastWithType: ({ message }) => shown.push(message),
  toastLifecycle: () => undefined,
  clearToast: () => undefined,
});
beforeEach(() => shown.splice(0));

test.each([
  ['plain', { status: 400, body: { message: 'Said by the server' } }, 'Said by the server'],
  ['plain', { status: 400 }, 'Client can not provided proper data.'],
  ['plain', { status: 500 }, 'Server side error.'],
  ['plain', { code: 'ECONNABORTED' }, "Server didn't respond in time."],
  ['plain', { code: 'ENOTFOUND' }, 'Server not available, bad dns.'],
  ['common', errors(because(1, 'One'), because(2, 'Two')), 'One\nTwo'],
  ['common', { status: 500 }, 'Something went wrong. Try again!'],
  ['common', { status: 401 }, 'Your session has expired. Please log in again.'],
  ['common', { status: 401, body: 'Unauthorized' }, 'Your session has expired. Please log in again.'],
  ['plain', { status: 502, body: '<h1>Bad gateway</h1>' }, 'Server side error.'],
  ['specific', errors(because('4028')), 'Incorrect login or password'],
  ['specific', errors(because(4128), because(4028)), 'The entered OTP code is invalid.'],
  ['specific', errors(because(1, 'Its own words')), 'Its own words'],
  ['watchlist', errors({ field: 'name', message: 'taken' }), 'name: taken'],
  ['watchlist', { status: 500 }, 'Unknown error occurred'],
  ['fixed', errors(because(1)), 'It went wrong'],
  ['silent', { status: 500 }, undefined],
] as const)('a call of the kind "%s" that is answered %j says: %s', async (kind, reply, message) => {
  stubTransport(() => reply);
  const outcome = await store.dispatch(calls[kind]() as ReturnType<typeof calls.plain>);
  expect(outcome.type).toBe(`${kind}/rejected`);
  expect(outcome.payload).toMatchObject({ error: expect.any(Object) });
  expect(shown).toEqual(message ? [message] : []);
});

test('an answer arrives as its model, and a cancelled call says nothing', async () => {
  stubTransport(() => ({ status: 200, body: { the_name: ' Asha ' } }));
  const { response } = await store.dispatch(calls.plain()).unwrap();
  expect(response.getName).toBe('Asha');

  const running = [calls.plain(), calls.common()].map((call) => store.dispatch(call));
  for (const call of running) call.abort();
  await Promise.all(running);
  await new Promise(setImmediate);
  expect(shown).toEqual([]);
});
