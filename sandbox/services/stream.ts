import type { WebSocket } from 'ws';
import type { World } from '../world';

/** The market-data stream, once a socket has shown a good access token. */
export function stream(_world: World, socket: WebSocket) {
  socket.on('message', (message) => {
    if (String(message).includes('heartbeat')) socket.send(JSON.stringify({ type: 'heartbeat' }));
  });
}
