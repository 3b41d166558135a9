import { type StreamEvents, type StreamSocket, tie } from './streamEvents';

/** The framework's socket takes headers as a third argument, which the standard's types don't know. */
type SocketWithHeaders = new (
  address: string,
  protocols: string[] | undefined,
  options: { headers: Record<string, string> },
) => WebSocket;

/** Opens the connection of the market-data stream. How that went comes as an event. */
export function openStreamSocket(
  address: string,
  headers: Record<string, string>,
  events: StreamEvents,
): StreamSocket {
  return tie(new (WebSocket as unknown as SocketWithHeaders)(address, undefined, { headers }), events);
}
