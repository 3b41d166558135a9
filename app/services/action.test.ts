import { store } from '#/root/store';
import { ToastHolder } from '#/shell/toast';
import { stubTransport, webToken } from '../../tests/transport';
import { createAsyncThunkWithCancelToken } from './action';
import { CommonErrorResponse, CustodianErrorResponse, WatchListCreateErrorResponse } from './errors';
import { parseCommonErrorMessage, parseHarrowAnCreateErrorMessage, specificErrors } from './failureTexts';
import { HttpMethodConst, httpApiWithCancelToken, Service } from './http';
import { file, list, listOf, listOrObject, model, number, orNothing, plainText, text, values } from './model';
import { BaseResponse } from './responses';
import { blankTokens, getAuthTokens, setAuthTokens } from './tokens';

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
  taxForm: createAsyncThunkWithCancelToken('taxForm', request, Answer, CustodianErrorResponse, {
    parseFailureMessage: ({ data }) => data.custodianErrorMessage(),
  }),
  fixed: createAsyncThunkWithCancelToken('fixed', request, Answer, CommonErrorResponse, {
    customFailureMessage: 'It went wrong',
  }),
  silent: createAsyncThunkWithCancelToken('silent', request, Answer, CommonErrorResponse, {
    isShowFailureToast: false,
  }),
  enveloped: createAsyncThunkWithCancelToken(
    'enveloped',
    request,
    orNothing(BaseResponse),
    CommonErrorResponse,
    {
      parseFailureMessage: specificErrors,
    },
  ),
};

const errors = (...list: object[]) => ({ status: 400, body: { errors: list } });
const custodian = (...custodian_request_id: number[]) => ({
  status: 400,
  body: { error_codes: { custodian_request_id } },
});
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
  ['common', { status: 200, body: '<h1>Welcome to the café</h1>' }, 'Something went wrong. Try again!'],
  ['common', { status: 401, body: 'Unauthorized' }, 'Your session has expired. Please log in again.'],
  ['plain', { status: 502, body: '<h1>Bad gateway</h1>' }, 'Server side error.'],
  ['specific', errors(because('4028')), 'Incorrect login or password'],
  ['specific', errors(because(4128), because(4028)), 'The entered OTP code is invalid.'],
  ['specific', errors(because(1, 'Its own words')), 'Its own words'],
  ['watchlist', errors({ field: 'name', message: 'taken' }), 'name: taken'],
  ['watchlist', errors({ message: 'taken' }), 'taken'],
  ['watchlist', errors(because(1)), 'Unknown error occurred'],
  ['watchlist', { status: 500 }, 'Unknown error occurred'],
  ['taxForm', custodian(1204), 'W8 cannot be generated because its status is signed.'],
  ['taxForm', custodian(), 'An unknown error occurred while generating W8 form.'],
  ['fixed', errors(because(1)), 'It went wrong'],
  ['silent', { status: 500 }, undefined],
  [
    'enveloped',
    { status: 200, body: { status: 'error', errors: [because('4128')] } },
    'The entered OTP code is invalid.',
  ],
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

const PAGE = '<h1>Bad gateway</h1>';
const named = (name: string) => Answer.of({ name });
class Held extends model({ lots: list(() => Answer).needed(), tags: values<string[]>(), more: text() }) {}
class Counted extends model({ lots: list(() => Answer).needed('total'), total: number() }) {}
const shapes = {
  one: Answer,
  accepted: orNothing(Answer),
  held: Held,
  counted: Counted,
  list: listOf(Answer),
  silent: listOf(Answer, { mayBeNothing: true }),
  whole: listOf(Answer, { isWhole: true }),
  either: listOrObject((body) => Answer.withInitList([body].flat())),
  text: plainText,
  file,
};
test.each<[keyof typeof shapes, unknown, unknown]>([
  ['one', null, undefined],
  ['one', '', undefined],
  ['one', {}, undefined],
  ['one', { error: 'busy' }, undefined],
  ['one', { the_name: '' }, named('')],
  ['one', PAGE, undefined],
  ['one', '{"the_name": "As', undefined],
  ['one', [], undefined],
  ['accepted', '', new Answer()],
  ['accepted', {}, named('')],
  ['accepted', PAGE, undefined],
  ['held', { more: 'x' }, undefined],
  ['held', { lots: 'none' }, undefined],
  ['held', { lots: [] }, Held.of({ lots: [], tags: undefined, more: '' })],
  ['held', { lots: ['A'] }, undefined],
  ['held', { lots: [null], tags: 'AAPL' }, Held.of({ lots: [], tags: undefined, more: '' })],
  ['held', { lots: [], tags: ['AAPL'] }, Held.of({ lots: [], tags: ['AAPL'], more: '' })],
  ['counted', { total: 1 }, undefined],
  ['counted', { total: 0 }, Counted.of({ total: 0 })],
  ['counted', { total: '0' }, Counted.of({ total: 0 })],
  ['list', null, undefined],
  ['silent', null, []],
  ['silent', '', []],
  ['list', [{ the_name: 'A' }, null, { the_name: 'B' }], [named('A'), named('B')]],
  ['list', {}, undefined],
  ['list', ['A'], undefined],
  ['list', PAGE, undefined],
  ['whole', null, undefined],
  ['whole', [], []],
  ['whole', [null], undefined],
  ['either', { the_name: 'A' }, [named('A')]],
  ['either', [{ the_name: 'A' }], [named('A')]],
  ['either', null, undefined],
  ['text', PAGE, PAGE],
  ['text', {}, undefined],
  ['file', {}, undefined],
])('where "%s" is expected, %j is read as %j', async (shape, body, expected) => {
  stubTransport(() => ({ status: 200, body }));
  const load = createAsyncThunkWithCancelToken<unknown, CommonErrorResponse>(
    'shaped',
    request,
    shapes[shape],
    CommonErrorResponse,
  );
  const { payload } = await store.dispatch(load());
  if (expected === undefined) expect(payload).toMatchObject({ isRefused: false, error: expect.any(Object) });
  else expect(payload).toEqual({ response: expected, askedAt: expect.any(Number) });
});

test.each([
  [{ status: 400, body: { error: 'ERR_MARKET_CLOSED' } }, true],
  [{ status: 404, body: PAGE }, false],
  [{ status: 504 }, false],
  [{ code: 'ECONNABORTED' }, false],
  [{ code: 'ERR_NETWORK' }, false],
  [{ status: 200, body: PAGE }, false],
])('whoever is answered %j knows whether nothing was done: %s', async (reply, isRefused) => {
  stubTransport(() => reply);
  expect((await store.dispatch(calls.silent())).payload).toMatchObject({ isRefused });
});

test.each<[string, { status: number; body?: unknown }[], string | undefined, number]>([
  ['lost once', [{ status: 503 }, { status: 200, body: { the_name: 'A' } }], 'A', 2],
  [
    'unreadable once',
    [
      { status: 200, body: PAGE },
      { status: 200, body: { the_name: 'A' } },
    ],
    'A',
    2,
  ],
  ['lost twice', [{ status: 503 }, { status: 503 }], undefined, 2],
  ['refused', [{ status: 400, body: {} }], undefined, 1],
])('a question on which something depends is asked once more: %s', async (_, replies, name, times) => {
  const waiting = [...replies];
  const sent = stubTransport(() => waiting.shift() ?? { status: 500 });
  const ask = createAsyncThunkWithCancelToken('asked again', request, Answer, CommonErrorResponse, {
    isAskedAgain: true,
  });
  const { payload } = await store.dispatch(ask());
  expect(payload && 'response' in payload ? payload.response.name : undefined).toBe(name);
  expect(sent).toHaveLength(times);
  expect(shown).toHaveLength(name ? 0 : 1);
});

const signIn = () => setAuthTokens({ ...blankTokens(), accessToken: webToken(900), refreshToken: 'r' });
const EXPIRED = 'Your session has expired. Please log in again.';

test('a refused credential ends the session with one message, whichever call met it', async () => {
  const load = createAsyncThunkWithCancelToken(
    'quiet',
    () => httpApiWithCancelToken(HttpMethodConst.get, 'call', { service: Service.platform }),
    Answer,
    CommonErrorResponse,
    { isShowFailureToast: false },
  );
  signIn();
  stubTransport(() => ({ status: 401 }));
  await Promise.all([store.dispatch(load()), store.dispatch(load())]);
  expect(getAuthTokens()).toBeUndefined();
  // A screen that is about to go asks once more.
  await store.dispatch(load());
  expect(shown).toEqual([EXPIRED]);
});

test('a call that never left is as good as a refused one', async () => {
  setAuthTokens({ ...blankTokens(), accessToken: webToken(-60), refreshToken: 'r' });
  stubTransport(() => ({ status: 400 }));
  const place = createAsyncThunkWithCancelToken(
    'place',
    () => httpApiWithCancelToken(HttpMethodConst.post, 'call', { service: Service.platform }),
    Answer,
    CommonErrorResponse,
  );
  expect((await store.dispatch(place())).payload).toMatchObject({ isRefused: true });
});

test('a service that learns nothing about the person can end nobody’s session', async () => {
  signIn();
  stubTransport(() => ({ status: 401 }));
  await httpApiWithCancelToken(HttpMethodConst.get, 'logo', { service: Service.logos })();
  await httpApiWithCancelToken(HttpMethodConst.get, 'config', { isUnauthorized: true })();
  expect(getAuthTokens()).toBeDefined();
});
