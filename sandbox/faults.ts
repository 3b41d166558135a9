import type { IncomingMessage } from 'node:http';
import type { MiddlewareHandler } from 'hono';
import { COMPLAINT } from './answers';

export interface Fault {
  /** "POST", "GET"...; any, if left out. */
  method?: string;
  /** A piece of the path, after the sandbox's address. */
  path: string;
  /** How many calls it meets; all from now on, if left out. */
  times?: number;
  /** What happens to the call: an answer that isn't the service's, or none for a while. */
  answer?: { status: number; body?: unknown };
  /** Milliseconds, or whatever a test waits for. */
  delay?: number | Promise<unknown>;
  /** The line breaks, before the service has heard of the call or after it has done its work. */
  drop?: 'call' | 'answer';
}

export interface ReceivedCall {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  status: number;
}

/** Makes calls go wrong on request, and keeps a list of all that came in. */
export class Line {
  readonly calls: ReceivedCall[] = [];
  /** What was wrong with calls that the app should have built otherwise. */
  readonly complaints: string[] = [];
  private faults: Fault[] = [];

  break(fault: Fault) {
    this.faults.push({ ...fault });
  }
  /** Keeps the next call to this path waiting; what it gives lets the call go on. */
  hold(path: string) {
    let release = () => {};
    const delay = new Promise<void>((resolve) => {
      release = resolve;
    });
    this.break({ path, delay, times: 1 });
    return () => release();
  }
  mend() {
    this.faults = [];
  }
  /** The calls whose path holds this piece. */
  callsTo(path: string) {
    return this.calls.filter((call) => call.path.includes(path));
  }

  readonly watch: MiddlewareHandler = async (context, next) => {
    const { method, path } = context.req;
    if (method === 'OPTIONS') return next();
    const text = await context.req.raw.clone().text();
    const call: ReceivedCall = {
      method,
      path,
      query: context.req.query(),
      headers: context.req.header(),
      body: parse(text),
      status: 0,
    };
    this.calls.push(call);

    const fault = this.faults.find(
      (entry) => path.includes(entry.path) && (!entry.method || entry.method === method),
    );
    if (fault?.times !== undefined && --fault.times <= 0) this.faults.splice(this.faults.indexOf(fault), 1);
    const { delay } = fault ?? {};
    await (typeof delay === 'number' ? new Promise((resolve) => setTimeout(resolve, delay)) : delay);
    if (fault?.drop) {
      if (fault.drop === 'answer') await next();
      // The request alone would only end its own side: the caller would still read an answer.
      (context.env as { incoming?: IncomingMessage }).incoming?.socket.destroy();
      return context.body(null, 500);
    }
    if (fault?.answer) {
      const { status, body = '' } = fault.answer;
      context.res = new Response(typeof body === 'string' ? body : JSON.stringify(body), {
        status,
        headers: { 'content-type': typeof body === 'string' ? 'text/plain' : 'application/json' },
      });
    } else {
      await next();
    }
    call.status = context.res.status;
    const complaint = context.res.headers.get(COMPLAINT);
    if (complaint) this.complaints.push(`${method} ${path}: ${decodeURIComponent(complaint)}`);
  };
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
