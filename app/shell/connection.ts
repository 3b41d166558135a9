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

/** What got no answer while somebody listens, by its address. */
const lost = new Map<string, Ask>();
const waiting = new Set<() => void>();
let clock: ReturnType<typeof setInterval> | undefined;
let isAsking = false;

/** In a lift or a tunnel nothing else tells of the gap: the device goes on counting as connected. */
export function noteLostQuestion(address: string, ask: Ask) {
  if (waiting.size) lost.set(address, ask);
}

/**
 * One answer ends the gap, or a service that is out of reach for good would make it last. One question goes out at a
 * time: an Android phone has five calls to a service on their way at most, and an order would wait behind those that hang.
 */
async function askAgain() {
  if (isAsking) return;
  isAsking = true;
  for (const ask of lost.values()) {
    if (!(await ask()) || !lost.size) continue;
    lost.clear();
    for (const listener of waiting) listener();
  }
  isAsking = false;
}

/** Tells when there are answers again after questions got lost. Nothing is asked while nobody listens. */
export function onAnswersAgain(listener: () => void) {
  if (!waiting.size) clock = setInterval(askAgain, PATIENCE);
  waiting.add(listener);
  return () => {
    waiting.delete(listener);
    if (waiting.size) return;
    clearInterval(clock);
    lost.clear();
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
