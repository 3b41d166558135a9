import { logger } from '#/shell/logger';

type Backoff = 'FIXED' | 'LINEAR' | 'EXPONENTIAL' | ((attempt: number, delay: number) => number);

export interface RetryConfig<Result = unknown> {
  /** How long to wait after an attempt, counted from 1. */
  backoff: Backoff;
  delay: number;
  /** No single wait is longer than this. */
  maxBackOff: number;
  /** Attempts after the first one. */
  retries: number | 'INFINITELY';
  /** For all attempts together, in milliseconds. */
  timeout: number | 'INFINITELY';
  /** Whether a result is good enough. */
  until: (result: Result) => boolean;
  /** Whether a failure is worth another attempt. */
  retryIf: (failure: unknown) => boolean;
}

export const defaultRetryConfig: RetryConfig = {
  backoff: 'FIXED',
  delay: 100,
  maxBackOff: 5 * 60 * 1000,
  retries: 10,
  timeout: 60 * 1000,
  until: () => true,
  retryIf: () => true,
};

/** All attempts were in vain. */
export class RetryError extends Error {
  constructor(
    message: string,
    readonly lastError?: unknown,
  ) {
    super(message);
  }
}

/** Thrown by an operation that must not be tried again. */
export class NotRetryableError extends Error {
  override name = 'NotRetryableError';
}

export const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** Runs an operation under a time limit; it is told when the time is up, not interrupted. */
export async function timeout<Result>(
  limit: number | 'INFINITELY',
  operation: (isTimeUp: () => boolean) => Promise<Result>,
): Promise<Result> {
  if (limit === 'INFINITELY') return operation(() => false);
  let isTimeUp = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const clock = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      isTimeUp = true;
      reject(new Error(`Timeout after ${limit}ms`));
    }, limit);
  });
  try {
    return await Promise.race([operation(() => isTimeUp), clock]);
  } finally {
    clearTimeout(timer);
  }
}

function waitAfter(
  attempt: number,
  { backoff, delay, maxBackOff }: Pick<RetryConfig, 'backoff' | 'delay' | 'maxBackOff'>,
) {
  const pause =
    typeof backoff === 'function'
      ? backoff(attempt, delay)
      : { FIXED: delay, LINEAR: attempt * delay, EXPONENTIAL: delay ** attempt }[backoff];
  return wait(Math.min(pause, maxBackOff));
}

/** Runs an operation until its result is good enough, its failure isn't worth another attempt, or patience ends. */
export function retry<Result>(
  operation: () => Promise<Result> | Result,
  settings: Partial<RetryConfig<Result>> = {},
): Promise<Result> {
  const config = { ...defaultRetryConfig, ...settings } as RetryConfig<Result>;
  const retries = config.retries === 'INFINITELY' ? Number.MAX_SAFE_INTEGER : config.retries;
  return timeout(config.timeout, async (isTimeUp) => {
    let lastError: unknown;
    for (let attempt = 1; attempt <= retries + 1 && !isTimeUp(); attempt++) {
      try {
        const result = await operation();
        if (config.until(result)) return result;
        logger.i('Until condition not met by', result);
      } catch (failure) {
        if (!config.retryIf(failure)) throw failure;
        if ((failure as Error | undefined)?.name === 'NotRetryableError')
          throw new RetryError(`Met not retirable error. Last error: ${failure}`, failure);
        lastError = failure;
        logger.e('Retry failed:', failure);
      }
      await waitAfter(attempt, config);
    }
    throw new RetryError(`All retries failed. Last error: ${lastError}`, lastError);
  });
}

/** A function that is tried again whenever it is called. */
export const retryDecorator =
  <Arguments extends unknown[], Result>(
    operation: (...args: Arguments) => Promise<Result>,
    settings?: Partial<RetryConfig<Result>>,
  ) =>
  (...args: Arguments) =>
    retry(() => operation(...args), settings);

export const customizeRetry =
  (preset: Partial<RetryConfig>): typeof retry =>
  (operation, settings) =>
    retry(operation, { ...preset, ...settings });

export const customizeDecorator =
  (preset: Partial<RetryConfig>): typeof retryDecorator =>
  (operation, settings) =>
    retryDecorator(operation, { ...preset, ...settings });
