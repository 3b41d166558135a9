import { act, renderHook } from '@testing-library/react-native';
import { stubTransport } from '../../../tests/transport';
import { __agreementCache, preloadAgreement } from './agreementPages';
import { useAgreement } from './useAgreement';

const address = 'https://docs.test/first.html';
const wait = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));
const show = (visible = true) =>
  renderHook((shown: boolean) => useAgreement(shown, address), { initialProps: visible });

beforeEach(() => {
  jest.useFakeTimers();
  __agreementCache.clear();
});

test('an error page is no agreement: the page is asked for again, and counts once it stands on the screen', async () => {
  const answers = [
    { status: 503, body: '<p>text</p>' },
    { status: 200, body: '<html><title>Host</title><script>start()</script><div></div></html>' },
    { status: 200, body: '<p>text</p>' },
  ];
  const calls = stubTransport(() => answers.shift() ?? { status: 500 });
  const { result } = show();
  expect(result.current.status).toBe('loading');
  await wait();
  expect(result.current.status).toBe('failed');
  await wait(5000);
  expect([result.current.status, __agreementCache.size]).toEqual(['failed', 0]);
  await wait(5000);
  expect(result.current).toMatchObject({ status: 'arrived', page: '<p>text</p>' });
  act(() => result.current.onPageLayout());
  await wait(99);
  expect(result.current.status).toBe('laidOut');
  await wait(1);
  expect(result.current.status).toBe('shown');

  await wait(60_000);
  expect(show().result.current.status).toBe('shown');
  expect(calls).toHaveLength(3);
  expect(calls[0]).toMatchObject({
    method: 'get',
    path: 'first.html',
    headers: { 'cache-control': 'no-cache' },
  });
});

test('what arrives after the popup has closed changes nothing, and nothing is asked for any more', async () => {
  let answer = (_: { status: number; body: string }) => {};
  const calls = stubTransport(
    () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  );
  const { result, rerender } = show();
  await wait();
  rerender(false);
  answer({ status: 200, body: 'late' });
  await wait(60_000);
  expect([result.current.status, __agreementCache.size, calls.length]).toEqual(['loading', 0, 1]);
});

test('a page that was read ahead is shown at once; a failure ahead is nobody’s trouble', async () => {
  const calls = stubTransport(() => ({ status: calls.length === 1 ? 500 : 200, body: 'page' }));
  await preloadAgreement(address);
  await preloadAgreement(address);
  await preloadAgreement(address);
  expect(calls).toHaveLength(2);
  expect(show().result.current).toMatchObject({ status: 'shown', page: 'page' });
});
