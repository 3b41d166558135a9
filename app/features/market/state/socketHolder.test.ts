import { AppState } from 'react-native';
import type { StreamEvents } from '#/platform/streamEvents';
import { clearAuthTokens } from '#/services/session';
import { blankTokens, setAuthTokens } from '#/services/tokens';
import { GlobalEvents } from '#/shell/events';
import { webToken } from '../../../../tests/transport';
import { SocketHolder } from './socketHolder';

jest.mock('#/shell/navigation', () => ({ navigateWithReset: jest.fn() }));

interface Connection {
  events: StreamEvents;
  sent: string[];
  closed?: string;
}
const mockConnections: Connection[] = [];
jest.mock('#/platform/streamSocket', () => ({
  openStreamSocket: (_address: string, _headers: object, events: StreamEvents) => {
    const connection: Connection = { events, sent: [] };
    mockConnections.push(connection);
    return {
      send: (text: string) => connection.sent.push(text),
      close: (_code: number, reason: string) => {
        connection.closed = reason;
      },
    };
  },
}));

let changeAppState: (state: string) => void;
jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
  changeAppState = listener as typeof changeAppState;
  return { remove: () => undefined };
});

const wait = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);
const current = () => mockConnections.at(-1) as Connection;
const symbols = (count: number, from = 0) => Array.from({ length: count }, (_, index) => `S${from + index}`);
const say = (...data: object[]) => current().events.onMessage(JSON.stringify({ data }));

/** What was sent since the last look, each message in short. */
function sent() {
  const messages = current()
    .sent.splice(0)
    .map((text) => JSON.parse(text));
  return messages.map(({ symbol, unsubscribe, unsubscribe_all: all, type }) =>
    all ? 'none' : symbol ? `${unsubscribe ? '-' : '+'}${symbol.split(',').length}` : type,
  );
}

async function open() {
  SocketHolder.connect('ws://stream');
  await wait(0);
  current().events.onOpen();
}

beforeEach(async () => {
  jest.useFakeTimers({ now: Date.now() });
  clearAuthTokens();
  mockConnections.length = 0;
  setAuthTokens({ ...blankTokens(), accessToken: webToken(90_000), refreshToken: 'r' });
  await open();
  await wait(500);
});
afterEach(() => jest.useRealTimers());

test('symbols leave in portions; one that two lists hold stays until both have let go', async () => {
  const releaseMany = SocketHolder.fetchSymbolsInfo(symbols(120));
  await wait(0);
  expect(sent()).toEqual(['+50']);
  await wait(400);
  expect(sent()).toEqual(['+50', '+20']);

  const releaseFew = SocketHolder.fetchSymbolsInfo(symbols(3));
  await wait(0);
  releaseMany();
  expect(sent()).toEqual(['-117']);
  expect(SocketHolder.activeSymbols).toEqual(symbols(3));
  releaseFew();
  releaseFew();
  expect(sent()).toEqual(['-3']);

  // Let go of before their turn.
  SocketHolder.fetchSymbolsInfo(symbols(60))();
  await wait(1000);
  expect(sent()).toEqual(['-60']);
});

test('a price is published when it changes, and once after each subscription', async () => {
  const heard: (number | null | undefined)[] = [];
  const hear = ({ lastPx }: { lastPx?: number | null }) => heard.push(lastPx);
  GlobalEvents.on('S0', hear);
  const release = SocketHolder.fetchSymbolsInfo(['S0']);
  await wait(0);
  say({ Symbol: 'S0', LastPx: 10 }, { Symbol: 'S1', LastPx: 5 });
  say({ Symbol: 'S0', LastPx: 10 });
  say({ Symbol: 'S0' });
  say({ Symbol: 'S0', LastPx: 11 });
  expect(heard).toEqual([10, 11]);
  expect(SocketHolder.lastSymbolDetails.get('S1')).toBe(5);

  release();
  SocketHolder.fetchSymbolsInfo(['S0']);
  await wait(0);
  say({ Symbol: 'S0', LastPx: 11 });
  expect(heard).toEqual([10, 11, 11]);

  // The quote service lags behind.
  GlobalEvents.setStockInfo({ symbol: 'S0', lastPx: 10.9 });
  say({ Symbol: 'S0', LastPx: 11 });
  expect(heard).toEqual([10, 11, 11, 10.9, 11]);
  current().events.onMessage('{broken');
  current().events.onMessage('{"data":[null,{"Symbol":"S0","LastPx":12}]}');
  expect(heard.at(-1)).toBe(12);
  GlobalEvents.off('S0', hear);
});

test('figures that are written as texts count as numbers', () => {
  say({ Symbol: 'S0', LastPx: '13.5', Change: '-0.5', ChangePercent: '-3.6' });
  expect(GlobalEvents.getStockInfo('S0')).toMatchObject({ lastPx: 13.5, change: -0.5, changePercent: -3.6 });
});

test('a lost connection comes back after ever longer waits, with what the screens hold', async () => {
  SocketHolder.fetchSymbolsInfo(symbols(2));
  await wait(0);
  for (const seconds of [1, 2, 4, 8, 16, 30, 30]) {
    const count = mockConnections.length;
    current().events.onError();
    await wait(seconds * 1000 - 1);
    expect(mockConnections).toHaveLength(count);
    await wait(1);
    expect(mockConnections).toHaveLength(count + 1);
  }
  current().events.onOpen();
  await wait(401);
  expect(sent()).toEqual(['+2']);
  current().events.onClose(1006, '');
  const count = mockConnections.length;
  await wait(1000);
  expect(mockConnections).toHaveLength(count + 1);
});

const setOnline = (isOnline: boolean) => {
  Object.assign(navigator, { onLine: isOnline });
  dispatchEvent(new Event(isOnline ? 'online' : 'offline'));
};

test('a connection that fell silent without a network is replaced once there is one', async () => {
  for (const [away, connections] of [
    [10_000, 1],
    [40_000, 2],
  ] as const) {
    say();
    setOnline(false);
    await wait(away);
    setOnline(true);
    await wait(1500);
    expect(mockConnections).toHaveLength(connections);
  }
});

test.each([
  ['before', 0],
  ['after', 900],
])(
  'without a network nothing is tried, and it comes back with the network: the line is lost %s the phone says so',
  async (_, delay) => {
    setOnline(false);
    await wait(delay);
    current().events.onClose(1006, '');
    await wait(900);
    changeAppState('background');
    changeAppState('active');
    const count = mockConnections.length;
    await wait(60_000);
    expect(mockConnections).toHaveLength(count);
    setOnline(true);
    await wait(1499);
    expect(mockConnections).toHaveLength(count);
    await wait(1);
    expect(mockConnections).toHaveLength(count + 1);
  },
);

test('silence is met with heartbeats, and soon says nothing for the prices', async () => {
  say();
  expect(SocketHolder.isLively).toBe(true);
  await wait(10_000);
  expect(SocketHolder.isLively).toBe(false);
  await wait(90_000);
  expect(sent()).toEqual(['heartbeat', 'heartbeat']);
});

test('in the background nothing is subscribed, and after three minutes nothing is connected', async () => {
  SocketHolder.fetchSymbolsInfo(symbols(2));
  await wait(0);
  sent();
  changeAppState('inactive');
  changeAppState('background');
  expect(sent()).toEqual(['none', 'none']);
  changeAppState('active');
  await wait(0);
  expect(sent()).toEqual(['+2']);

  changeAppState('background');
  await wait(100_000);
  setOnline(false);
  await wait(1000);
  setOnline(true);
  await wait(1500);
  current().events.onOpen();
  await wait(80_000);
  expect(current().closed).toBe('long_background');
  const count = mockConnections.length;
  changeAppState('active');
  await wait(0);
  expect(mockConnections).toHaveLength(count + 1);
});

test('the end of the session closes the stream, and nothing opens it again', async () => {
  SocketHolder.fetchSymbolsInfo(symbols(2));
  clearAuthTokens();
  expect(current().closed).toBe('client_close');
  expect(SocketHolder.activeSymbols).toEqual([]);
  const count = mockConnections.length;
  changeAppState('background');
  changeAppState('active');
  await wait(60_000);
  expect(mockConnections).toHaveLength(count);
});
