import { customizeRetry, NotRetryableError, type RetryConfig, RetryError, retry, timeout } from './retry';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Lets a run come to its end and tells when each attempt began. */
async function follow(attempt: (number: number) => unknown, settings: Partial<RetryConfig>) {
  const start = Date.now();
  const times: number[] = [];
  const run = retry(async () => {
    times.push(Date.now() - start);
    return attempt(times.length);
  }, settings);
  const outcome = run.then(
    (result) => ({ result }),
    (error) => ({ error }),
  );
  await jest.runAllTimersAsync();
  return { times, took: Date.now() - start, ...((await outcome) as { result?: unknown; error?: Error }) };
}

const fail = () => {
  throw new Error('down');
};

test.each<[string, Partial<RetryConfig>, number[]]>([
  ['the same wait', { retries: 3 }, [0, 100, 200, 300]],
  ['a growing wait', { retries: 3, backoff: 'LINEAR' }, [0, 100, 300, 600]],
  [
    'a wait to the power of the attempt, up to its limit',
    { retries: 3, backoff: 'EXPONENTIAL', maxBackOff: 15_000 },
    [0, 100, 10_100, 25_100],
  ],
  ['a wait of its own', { retries: 2, backoff: (attempt, delay) => delay / attempt }, [0, 100, 150]],
  ['one attempt', { retries: 0 }, [0]],
  ['no attempt after the time is up', { retries: 'INFINITELY', timeout: 250 }, [0, 100, 200]],
])('failures are tried again with %s', async (_, settings, expected) => {
  expect((await follow(fail, settings)).times).toEqual(expected);
});

test('a later success counts, and so does only a result that is good enough', async () => {
  const once = await follow((number) => (number < 3 ? fail() : 'up'), {});
  expect(once).toMatchObject({ result: 'up', times: [0, 100, 200] });
  const picky = await follow((number) => number, { until: (result) => result === 2 });
  expect(picky).toMatchObject({ result: 2, times: [0, 100] });
});

test('the end tells why', async () => {
  const spent = await follow(fail, { retries: 1 });
  expect(spent.error).toBeInstanceOf(RetryError);
  expect(spent.error).toMatchObject({
    message: 'All retries failed. Last error: Error: down',
    lastError: new Error('down'),
  });

  const hopeless = await follow(() => {
    throw new NotRetryableError('gone');
  }, {});
  expect(hopeless.times).toEqual([0]);
  expect(hopeless.error?.message).toBe('Met not retirable error. Last error: NotRetryableError: gone');

  const refused = await follow(fail, { retryIf: () => false });
  expect(refused).toMatchObject({ times: [0], error: new Error('down') });
  expect(refused.error).not.toBeInstanceOf(RetryError);

  const stuck = await follow(() => new Promise(() => undefined), { timeout: 120_000 });
  expect(stuck).toMatchObject({ took: 120_000, error: new Error('Timeout after 120000ms') });
});

test('a time limit leaves no timer behind, and a preset gives way to the settings of a call', async () => {
  await timeout(5000, async () => 'done');
  expect(jest.getTimerCount()).toBe(0);
  const impatient = customizeRetry({ retries: 0, delay: 5 });
  const attempt = jest.fn().mockRejectedValue(new Error('down'));
  const run = impatient(attempt, { retries: 1 }).catch(() => undefined);
  await jest.runAllTimersAsync();
  await run;
  expect(attempt).toHaveBeenCalledTimes(2);
});
