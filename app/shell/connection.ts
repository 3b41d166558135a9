import { useSyncExternalStore } from 'react';
import { fetchReachability, onReachability, type Reachability } from '#/platform/reachability';

/** Without any news the device counts as connected; whether the internet itself answers doesn't matter. */
const tellsConnection = (report?: Reachability) =>
  Boolean(report && (report.isConnected ?? report.isInternetReachable === null));

/** Every connection has a number of its own; 0 while there is none. */
let connection = 1;
let count = 1;
const listeners = new Set<() => void>();

export const isConnected = () => connection !== 0;

function hear(report?: Reachability) {
  if (tellsConnection(report) === isConnected()) return;
  connection = connection ? 0 : ++count;
  for (const listener of listeners) listener();
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** Follows what the device says of its connection, as long as the app is drawn. */
export const followConnection = () => onReachability(hear);

/** Asks the device now. */
export const checkConnection = () => fetchReachability().then(hear, () => hear());

export const useIsConnected = () => useSyncExternalStore(subscribe, isConnected);

/** How often questions that got lost are asked again. */
const PATIENCE = 15_000;

/** Asks once more, and tells whether there is an answer now. */
type Ask = () => Promise<boolean>;

/** What got no answer, by its address. */
const lost = new Map<string, Ask>();
const waiting = new Set<() => void>();
let clock: ReturnType<typeof setInterval> | undefined;

/** In a lift or a tunnel nothing else tells of the gap: the device goes on counting as connected. */
export const noteLostQuestion = (address: string, ask: Ask) => void lost.set(address, ask);

/** One answer ends the gap, or a service that is out of reach for good would make it last. */
function askAgain() {
  for (const [address, ask] of lost)
    ask().then((isAnswered) => {
      if (!isAnswered || lost.get(address) !== ask) return;
      lost.clear();
      for (const listener of waiting) listener();
    });
}

/** Tells when there are answers again after questions got lost. Nothing is asked while nobody listens. */
export function onAnswersAgain(listener: () => void) {
  if (!waiting.size) {
    // What got lost before was for others.
    lost.clear();
    clock = setInterval(askAgain, PATIENCE);
  }
  waiting.add(listener);
  return () => {
    waiting.delete(listener);
    if (!waiting.size) clearInterval(clock);
  };
}

const connected = () =>
  new Promise<void>((resolve) => {
    const check = () => {
      if (!isConnected()) return;
      stop();
      resolve();
    };
    const stop = subscribe(check);
    check();
  });

/**
 * For work that somebody's way depends on: what fails for want of a connection says nothing, so it is done anew when
 * there is one, however short the gap was. It has to be work that may be done twice.
 */
export async function acrossGaps<Result>(work: () => Promise<Result>): Promise<Result> {
  await connected();
  const before = connection;
  try {
    return await work();
  } catch (failure) {
    // A call may fail sooner than the device says why.
    await checkConnection();
    if (connection === before) throw failure;
    return acrossGaps(work);
  }
}
