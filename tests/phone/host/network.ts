import { request as open } from 'node:http';
import { WebSocket } from 'ws';
import type { Device } from './device';
import type { Fake, Loose } from './engine';
import { silent } from './system';

interface Call {
  method: string;
  url: string;
  headers?: Record<string, string>;
  body?: Buffer;
  timeout?: number;
}

export interface Reply {
  status: number;
  headers: Record<string, string>;
  content: Buffer;
}

/** Sends a call; what it gives back cancels it. */
export function send(
  { method, url, headers, body, timeout }: Call,
  done: (error?: Error, reply?: Reply) => void,
) {
  if (!URL.canParse(url)) {
    done(new Error(`No address: ${url}`));
    return () => undefined;
  }
  const length = body && { 'content-length': String(body.length) };
  const call = open(url, { method, headers: { ...headers, ...length } }, (answer) => {
    const parts: Buffer[] = [];
    answer.on('data', (part) => parts.push(part));
    answer.on('end', () => {
      const fields = Object.entries(answer.headers).map(([name, value]) => [name, String(value)]);
      done(undefined, {
        status: answer.statusCode ?? 0,
        headers: Object.fromEntries(fields),
        content: Buffer.concat(parts),
      });
    });
  });
  call.on('error', done);
  if (timeout) call.setTimeout(timeout, () => call.destroy(new Error('timeout')));
  call.end(body);
  return () => void call.destroy(new Error('cancelled'));
}

const BOUNDARY = 'part-of-a-form';

/** The modules behind the framework's own requests, sockets and blobs. */
export function networkModules(
  device: Device,
  emit: (event: string, value: unknown) => void,
  stopping: AbortSignal,
): Record<string, Fake> {
  const running = new Map<number, () => void>();
  const sockets = new Map<number, WebSocket>();
  const blobs = new Map<string, Buffer>();

  function form(parts: Loose[]) {
    const pieces = parts.flatMap(({ headers, string, uri }) => {
      const lines = (Array.isArray(headers) ? headers : Object.entries(headers)).map((pair) =>
        pair.join(': '),
      );
      const content = string ?? device.file(uri)?.content;
      if (content === undefined) throw new Error(`There is no file ${uri}`);
      return [`--${BOUNDARY}\r\n${lines.join('\r\n')}\r\n\r\n`, content, '\r\n'];
    });
    return Buffer.concat([...pieces, `--${BOUNDARY}--\r\n`].map((piece) => Buffer.from(piece)));
  }

  function bodyOf({ string, base64, blob, formData }: Loose = {}) {
    if (formData) return form(formData);
    if (blob) return blobs.get(blob.blobId);
    if (base64) return Buffer.from(base64, 'base64');
    return string ? Buffer.from(string) : undefined;
  }

  function start(id: number, { method, url, headers, data, responseType, timeout }: Loose) {
    const body = bodyOf(data);
    const type = data?.formData && { 'content-type': `multipart/form-data; boundary=${BOUNDARY}` };
    const plain = Object.entries(Array.isArray(headers) ? Object.fromEntries(headers) : headers).filter(
      ([name]) => !type || name.toLowerCase() !== 'content-type',
    );
    const cookie = device.cookies && { cookie: device.cookies };
    const call = {
      method,
      url,
      headers: { ...Object.fromEntries(plain), ...type, ...cookie },
      body,
      timeout,
    };
    const cancel = send(call, (error, reply) => {
      running.delete(id);
      if (reply) {
        emit('didReceiveNetworkResponse', [id, reply.status, reply.headers, url]);
        if (reply.content.length) emit('didReceiveNetworkData', [id, read(reply, responseType)]);
      }
      emit('didCompleteNetworkResponse', [id, error?.message ?? null, error?.message === 'timeout']);
    });
    running.set(id, cancel);
  }

  function read({ content, headers }: Reply, type: string) {
    if (type !== 'blob') return content.toString(type === 'base64' ? 'base64' : 'utf8');
    const blobId = `blob-${blobs.size}`;
    blobs.set(blobId, content);
    return { blobId, offset: 0, size: content.length, type: headers['content-type'] };
  }

  let lastRequest = 0;
  stopping.addEventListener('abort', () => {
    for (const cancel of running.values()) cancel();
    for (const socket of sockets.values()) socket.terminate();
  });
  const partOf = (type: string, data: Loose) =>
    type === 'string' ? Buffer.from(data) : (blobs.get(data.blobId) ?? Buffer.alloc(0));
  return {
    Networking: {
      sendRequest:
        device.os === 'ios'
          ? (query: Loose, tellId: (id: number) => void) => {
              lastRequest += 1;
              tellId(lastRequest);
              start(lastRequest, query);
            }
          : (
              ...[method, url, id, headers, data, responseType, , timeout]: [
                string,
                string,
                number,
                ...Loose[],
              ]
            ) => start(id, { method, url, headers, data, responseType, timeout }),
      abortRequest: (id: number) => running.get(id)?.(),
      clearCookies(tell: (hadSome: boolean) => void) {
        device.cookies = '';
        tell(true);
      },
    },
    WebSocketModule: {
      connect(url: string, protocols: string[] | null, options: Loose, id: number) {
        const socket = new WebSocket(url, protocols ?? [], { headers: options?.headers });
        sockets.set(id, socket);
        socket.on('open', () => emit('websocketOpen', { id, protocol: socket.protocol }));
        socket.on('message', (data) => emit('websocketMessage', { id, type: 'text', data: String(data) }));
        socket.on('error', ({ message }) => emit('websocketFailed', { id, message }));
        socket.on('close', (code, reason) =>
          emit('websocketClosed', { id, code, reason: String(reason), clean: code === 1000 }),
        );
      },
      send: (text: string, id: number) => sockets.get(id)?.send(text),
      close: (code: number, reason: string, id: number) => sockets.get(id)?.close(code, reason),
    },
    BlobModule: {
      ...silent('addNetworkingHandler'),
      getConstants: () => ({ BLOB_URI_SCHEME: 'blob', BLOB_URI_HOST: null }),
      createFromParts: (parts: Loose[], id: string) =>
        void blobs.set(id, Buffer.concat(parts.map(({ type, data }) => partOf(type, data)))),
      release: (id: string) => void blobs.delete(id),
    },
    FileReaderModule: {
      readAsText: async ({ blobId }: Loose) => blobs.get(blobId)?.toString('utf8'),
      readAsDataURL: async ({ blobId, type }: Loose) =>
        `data:${type};base64,${blobs.get(blobId)?.toString('base64')}`,
    },
  };
}
