type Handler<Payload = never> = (payload: Payload) => void;

const handlers = new Map<string, Set<Handler>>();

/** Removes a handler; one that isn't there changes nothing. */
export function off(name: string, handler: Handler) {
  const registered = handlers.get(name);
  registered?.delete(handler);
  if (registered?.size === 0) handlers.delete(name);
}

/**
 * Carries live prices and the stream's state to every screen. The name of an event is a symbol, or one of
 * "onRawDetails", "onPortfolioDetails", "onMessage", "onOpen", "onError" and "onClose".
 */
export const GlobalEvents = Object.freeze({
  on<Payload>(name: string, handler: Handler<Payload>) {
    const registered = handlers.get(name) ?? new Set();
    registered.add(handler as Handler);
    handlers.set(name, registered);
  },
  off,
  emit(name: string, payload?: unknown) {
    for (const handler of [...(handlers.get(name) ?? [])]) handler(payload as never);
  },
  /** Publishes a quote under its symbol. */
  setStockInfo(info: { symbol?: string }) {
    if (info.symbol) GlobalEvents.emit(info.symbol, info);
  },
  clearAll: () => handlers.clear(),
});
