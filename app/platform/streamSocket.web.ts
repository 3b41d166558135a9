import { type StreamEvents, type StreamSocket, tie } from './streamEvents';

/** A browser sends no headers when it opens a socket: the token travels among the protocols, never in the address. */
export function openStreamSocket(
  address: string,
  headers: Record<string, string>,
  events: StreamEvents,
): StreamSocket {
  const token = headers.Authorization?.replace('Bearer ', '') ?? '';
  return tie(new WebSocket(address, ['market-data', `bearer.${token}`]), events);
}
