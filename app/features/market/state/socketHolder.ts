import { AppState, type AppStateStatus } from 'react-native';
import { onReachability, type Reachability } from '#/platform/reachability';
import type { StreamSocket } from '#/platform/streamEvents';
import { openStreamSocket } from '#/platform/streamSocket';
import { onAccessToken, refreshAccessTokenIfNeeded } from '#/services/refresh';
import { onSessionEnd } from '#/services/session';
import { getAccessToken } from '#/services/tokens';
import { DEFAULT_VALUE } from '#/shell/constants';
import { GlobalEvents } from '#/shell/events';
import { customInspectorDisplay } from '#/shell/logger';
import { isPrice } from '#/shell/money';
import { WebSocketStockInfo } from './streamQuote';

const SYMBOLS_A_MESSAGE = 50;
const BETWEEN_MESSAGES = 200;
const RESTORE_AFTER = 400;
const HEARTBEAT = 50_000;
const LONGEST_WAIT = 30_000;
/** An open connection that has said nothing for so long may have died while the app or the network was away. */
const SILENCE = 30_000;
/** Whoever has heard a price so lately needn't ask for it. */
const LATELY = 5000;
const LONG_BACKGROUND = 180_000;
const REACHABILITY_SETTLES = 800;
const RECONNECT_ONLINE = 700;

/** What the stream says of a symbol, under its own names. */
interface Quote {
  Symbol: string;
  LastPx: number | string;
}

/** Some networks never tell whether they lead anywhere. */
type Network = 'none' | 'unsure' | 'good';

type Timer = 'reconnect' | 'heartbeat' | 'background' | 'reachability' | 'online';

const show = (what: string, value?: unknown) => customInspectorDisplay('WebSocket', what, value);

/**
 * The one connection to the market-data stream. Screens ask for symbols and let go of them; whatever happens to the
 * connection meanwhile, it carries just those, and publishes each price that has changed through `GlobalEvents`.
 */
class MarketDataStream {
  isConnectionOpen = false;
  /** Where the stream is to be held open; empty while nobody wants it. */
  connectionUrl = '';
  /** The last price of every symbol that was published. */
  readonly lastSymbolDetails = new Map<string, number>();

  private socket?: StreamSocket;
  private isConnecting = false;
  private isListening = false;
  private isAway = false;
  private network?: Network;
  /** Counts the openings, so that one which was given up can't go on. */
  private opening = 0;
  private failures = 0;
  private lastSeenAt = 0;
  private readonly timers = new Map<Timer, ReturnType<typeof setTimeout>>();
  /** What the screens hold at the moment, a list for each. */
  private readonly lists = new Set<readonly string[]>();
  /** Subscribed, but without a quote since: the first is published even if its price is an old one. */
  private readonly unheard = new Set<string>();

  get activeSymbols(): string[] {
    return [...new Set([...this.lists].flat())];
  }

  /** It has just spoken. An open connection may have died without a word. */
  get isLively() {
    return this.isConnectionOpen && Date.now() - this.lastSeenAt < LATELY;
  }

  /** Opens the stream and keeps it open from now on. */
  connect(address: string) {
    if (!address) return;
    this.connectionUrl = address;
    this.listen();
    this.open();
  }

  /** Closes the stream and leaves it closed until the next `connect`. */
  disconnectManually() {
    this.connectionUrl = '';
    this.close('client_close');
  }

  /** Asks for live prices of these symbols until the returned function is called. */
  fetchSymbolsInfo(symbols: readonly string[]): () => void {
    const active = this.activeSymbols;
    const list = [...symbols];
    this.lists.add(list);
    this.subscribe(list.filter((symbol) => !active.includes(symbol)));
    return () => {
      if (!this.lists.delete(list)) return;
      const still = this.activeSymbols;
      const free = list.filter((symbol) => !still.includes(symbol));
      if (free.length) this.send({ type: 'querypolygonfmv', symbol: free.join(), unsubscribe: true });
    };
  }

  private get isSilent() {
    return Date.now() - this.lastSeenAt > SILENCE;
  }

  private after(name: Timer, delay: number, run: () => void) {
    this.cancel(name);
    this.timers.set(
      name,
      setTimeout(() => {
        this.timers.delete(name);
        run();
      }, delay),
    );
  }

  private cancel(...names: Timer[]) {
    for (const name of names) {
      clearTimeout(this.timers.get(name));
      this.timers.delete(name);
    }
  }

  private async open() {
    if (this.isConnectionOpen || this.isConnecting || !this.connectionUrl || !getAccessToken()) return;
    if (this.network === 'none') return;
    this.isConnecting = true;
    this.opening += 1;
    const { opening } = this;
    const token = await refreshAccessTokenIfNeeded().catch(() => '');
    if (opening !== this.opening) return;
    show('connect', this.connectionUrl);
    try {
      if (!token) throw new Error('There is no usable access token');
      this.socket = openStreamSocket(
        this.connectionUrl,
        { [DEFAULT_VALUE.header]: DEFAULT_VALUE.headerPrefix + token },
        {
          onOpen: () => this.onOpen(),
          onMessage: (text) => this.onMessage(text),
          onError: () => this.onLost('onError'),
          onClose: (code, reason) => this.onLost('onClose', { code, reason }),
        },
      );
    } catch (error) {
      this.onLost('onError', error);
    }
  }

  private drop(reason: string) {
    this.opening += 1;
    this.isConnectionOpen = false;
    this.isConnecting = false;
    this.cancel('heartbeat');
    this.socket?.close(1000, reason);
    this.socket = undefined;
  }

  private close(reason: string) {
    show('close', reason);
    this.drop(reason);
    this.cancel('reconnect', 'online');
  }

  private reopen(reason: string) {
    this.close(reason);
    this.open();
  }

  private onOpen() {
    show('open');
    this.isConnectionOpen = true;
    this.isConnecting = false;
    this.failures = 0;
    this.lastSeenAt = Date.now();
    this.cancel('reconnect');
    setTimeout(() => this.subscribe(this.activeSymbols), RESTORE_AFTER);
    GlobalEvents.emit('onOpen');
  }

  private onLost(event: 'onError' | 'onClose', detail?: unknown) {
    this.drop('');
    if (!this.timers.has('reconnect')) {
      const delay = Math.min(1000 * 2 ** this.failures, LONGEST_WAIT);
      this.failures += 1;
      show(`reconnect in ${delay} ms`, detail);
      this.after('reconnect', delay, () => this.open());
    }
    GlobalEvents.emit(event, detail);
  }

  private onMessage(text: string) {
    this.lastSeenAt = Date.now();
    this.beatLater();
    try {
      const message: { data?: unknown } | null = JSON.parse(text);
      if (Array.isArray(message?.data)) this.publish(message.data);
      else GlobalEvents.emit('onMessage', text);
    } catch (error) {
      show(`unusable message: ${error}`, text);
    }
  }

  /** A price that differs from the last one of the stream, or from a fetched one that has taken its place. */
  private isNews({ Symbol: symbol, LastPx }: Quote) {
    const price = Number(LastPx);
    if (!isPrice(price)) return false;
    return (
      this.unheard.has(symbol) ||
      this.lastSymbolDetails.get(symbol) !== price ||
      GlobalEvents.getStockInfo(symbol)?.lastPx !== price
    );
  }

  private publish(quotes: readonly (Quote | null)[]) {
    const news = quotes.filter((quote) => quote !== null && this.isNews(quote)) as Quote[];
    for (const quote of news) {
      this.unheard.delete(quote.Symbol);
      this.lastSymbolDetails.set(quote.Symbol, Number(quote.LastPx));
      GlobalEvents.setStockInfo(WebSocketStockInfo.withInit(quote));
    }
    if (GlobalEvents.isHeard('onRawDetails')) GlobalEvents.emit('onRawDetails', JSON.stringify(news));
  }

  private beatLater() {
    this.after('heartbeat', HEARTBEAT, () => {
      this.send({ type: 'heartbeat' });
      this.beatLater();
    });
  }

  /** In portions, each without what has been let go of by its turn. */
  private subscribe(symbols: readonly string[]) {
    for (let start = 0; start < symbols.length; start += SYMBOLS_A_MESSAGE) {
      const portion = symbols.slice(start, start + SYMBOLS_A_MESSAGE);
      const send = () => {
        const active = this.activeSymbols;
        const wanted = portion.filter((symbol) => active.includes(symbol));
        if (!wanted.length || this.isAway) return;
        for (const symbol of wanted) this.unheard.add(symbol);
        this.send({ type: 'querypolygonfmv', symbol: wanted.join() });
      };
      setTimeout(send, (start / SYMBOLS_A_MESSAGE) * BETWEEN_MESSAGES);
    }
  }

  private send(message: object) {
    if (!this.isConnectionOpen) return;
    show('send', message);
    this.socket?.send(JSON.stringify(message));
  }

  /** From its first connection on, the stream follows the app, the network and the session. */
  private listen() {
    if (this.isListening) return;
    this.isListening = true;
    AppState.addEventListener('change', (state) => this.onAppState(state));
    onReachability((report) => this.onReachability(report));
    onAccessToken(() => {
      if (this.isConnectionOpen) this.reopen('token_refreshed');
    });
    onSessionEnd(() => {
      this.lists.clear();
      this.disconnectManually();
    });
  }

  private onAppState(state: AppStateStatus) {
    show(state);
    if (state === 'active') {
      this.isAway = false;
      this.cancel('background');
      if (this.isConnectionOpen && !this.isSilent) this.subscribe(this.activeSymbols);
      else this.reopen('client_close');
    } else if (state === 'inactive' || state === 'background') {
      this.isAway = true;
      this.send({ unsubscribe_all: true });
      if (!this.timers.has('background'))
        this.after('background', LONG_BACKGROUND, () => this.close('long_background'));
    }
  }

  private onReachability({ isConnected, isInternetReachable }: Reachability) {
    this.after('reachability', REACHABILITY_SETTLES, () => {
      const network = isConnected === false ? 'none' : isInternetReachable ? 'good' : 'unsure';
      if (network === this.network) return;
      this.network = network;
      show(`network: ${network}`);
      if (network === 'none') return this.cancel('reconnect', 'online');
      this.after('online', RECONNECT_ONLINE, () => {
        if (this.isConnectionOpen && this.isSilent) this.reopen('client_close');
        else this.open();
      });
    });
  }
}

export const SocketHolder = new MarketDataStream();
