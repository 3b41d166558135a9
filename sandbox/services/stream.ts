import type { WebSocket } from 'ws';
import type { Clock } from '../clock';
import type { Company } from '../market/companies';
import type { Market } from '../market/market';

interface Listener {
  socket: WebSocket;
  symbols: Set<string>;
  /** Counts the quotes that it has been sent. */
  turn: number;
}

interface Wish {
  type?: string;
  symbol?: string;
  unsubscribe?: boolean;
  unsubscribe_all?: boolean;
}

/** The market-data stream. Subscribing twice is the same as once. */
export class Stream {
  /** Price changes a second over all subscribed symbols; a test may change it. */
  rate = 4;
  /** Answers nothing and sends nothing, as a connection does that has died unseen. */
  isStalled = false;
  /** Turns new connections away. */
  isRefusing = false;
  /** Everything that any app has said, in order. */
  readonly said: Wish[] = [];
  private readonly listeners = new Set<Listener>();

  constructor(
    private readonly market: Market,
    private readonly clock: Clock,
  ) {}

  /** What is subscribed at this moment. */
  get subscribed() {
    return [...new Set([...this.listeners].flatMap(({ symbols }) => [...symbols]))].sort();
  }

  /** Cuts all connections. */
  drop() {
    for (const { socket } of this.listeners) socket.terminate();
  }

  /** Serves a socket that has shown a good access token. */
  join(socket: WebSocket) {
    const listener: Listener = { socket, symbols: new Set(), turn: 0 };
    this.listeners.add(listener);
    socket.on('message', (text) => {
      if (!this.isStalled) this.hear(listener, JSON.parse(String(text)));
    });

    let due = 0;
    const timer = setInterval(() => {
      if (!listener.symbols.size || this.isStalled || !this.market.isMoving) return;
      due += this.rate / TICKS;
      const symbols = [...listener.symbols];
      const count = Math.floor(due);
      due -= count;
      this.send(
        listener,
        Array.from({ length: count }, () => symbols[listener.turn++ % symbols.length] ?? ''),
      );
    }, 1000 / TICKS);
    socket.on('close', () => {
      clearInterval(timer);
      this.listeners.delete(listener);
    });
  }

  private hear(listener: Listener, wish: Wish) {
    this.said.push(wish);
    const symbols = (wish.symbol ?? '').split(',').filter((symbol) => this.market.find(symbol));
    if (wish.type === 'heartbeat') listener.socket.send(JSON.stringify({ type: 'heartbeat' }));
    else if (wish.unsubscribe_all) listener.symbols.clear();
    else if (wish.unsubscribe) for (const symbol of symbols) listener.symbols.delete(symbol);
    else {
      for (const symbol of symbols) listener.symbols.add(symbol);
      this.send(listener, symbols);
    }
  }

  private send({ socket, turn }: Listener, symbols: readonly string[]) {
    if (!symbols.length) return;
    const data = symbols.flatMap((symbol) => {
      const company = this.market.find(symbol);
      return company ? this.quote(company, turn) : [];
    });
    socket.send(JSON.stringify({ data }));
  }

  private quote(company: Company, turn: number) {
    const quote = this.market.quote(company);
    // Buyers and sellers take turns, so no two trades have the same price.
    const lastPrice = this.market.isMoving ? quote.lastPrice + (turn % 3) / 100 : quote.lastPrice;
    const change = lastPrice - quote.yesterdayClose;
    return {
      Symbol: company.symbol,
      LastPx: Math.round(lastPrice * 100) / 100,
      Change: Math.round(change * 100) / 100,
      ChangePercent: (change / quote.yesterdayClose) * 100,
      OpenPx: quote.openingPrice,
      HighPx: Math.max(quote.dayHigh, lastPrice),
      LowPx: quote.dayLow,
      YestClosePx: quote.yesterdayClose,
      Volume: quote.volume,
      TradePx: lastPrice,
      TradeSz: 100,
      TradeTime: new Date(this.clock.now()).toISOString(),
      MktCap: quote.marketCap,
    };
  }
}

const TICKS = 20;
