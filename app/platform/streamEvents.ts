/** A socket as the market-data stream needs it. */
export interface StreamSocket {
  send(text: string): void;
  /** Ends the connection; no event of it comes any more. */
  close(code: number, reason: string): void;
}

export interface StreamEvents {
  onOpen(): void;
  onMessage(text: string): void;
  onError(): void;
  onClose(code: number, reason: string): void;
}

export function tie(socket: WebSocket, events: StreamEvents): StreamSocket {
  socket.onopen = () => events.onOpen();
  socket.onmessage = ({ data }) => events.onMessage(String(data));
  socket.onerror = () => events.onError();
  socket.onclose = ({ code, reason }) => events.onClose(code ?? 1006, reason ?? '');
  return {
    send: (text) => socket.send(text),
    close: (code, reason) => {
      socket.onopen = socket.onmessage = socket.onerror = socket.onclose = null;
      socket.close(code, reason);
    },
  };
}
