import type { Context, MiddlewareHandler } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { Person, World } from './world';

export const COMPLAINT = 'x-wrong-call';

export const ok = (data: object = {}) => ({ status: 'success', message: '', ...data });

/** The failure body of nearly every call. */
export const refuse = (context: Context, status: number, code: number, description: string) =>
  context.json(
    { status: 'error', message: description, errors: [{ code: String(code), description }] },
    status as ContentfulStatusCode,
  );

/** The app has built a call wrongly: said so that a developer finds it, and kept so that a test fails. */
export function complain(context: Context, what: string) {
  context.header(COMPLAINT, encodeURIComponent(what));
  return refuse(context, 400, 9000, `Wrong call: ${what}`);
}

/** For calls that prove nothing: a credential would only be given away. */
export const withoutCredential: MiddlewareHandler = async (context, next) =>
  context.req.header('authorization') ? complain(context, 'the call carries a credential') : next();

/** Whether something on the way may keep the answer. */
export const mayBeKept = (context: Context) => !context.req.header('cache-control')?.includes('no-store');

const credentialOf = (context: Context, prefix: string) => {
  const header = context.req.header('authorization') ?? '';
  return header.startsWith(prefix) ? header.slice(prefix.length) : '';
};

type Handler = (context: Context, person: Person) => Response | Promise<Response>;

const guard =
  (owner: (context: Context) => string | undefined, world: World) =>
  (handler: Handler) =>
  (context: Context) => {
    if (mayBeKept(context)) return complain(context, 'an answer for one person must not be cached');
    const person = world.people.get(owner(context) ?? '');
    return person
      ? handler(context, person)
      : refuse(context, 401, 4010, 'The credential is missing or has ended');
  };

/** Lets only calls pass that carry the user service's access token. */
export const withAccessToken = (world: World) =>
  guard((context) => world.tokens.owner(credentialOf(context, 'Bearer '), 'access'), world);

export const withPlatformSession = (world: World) =>
  guard((context) => world.platformSessions.get(credentialOf(context, 'SessionId ')), world);

export const withMiddlewareToken = (world: World, kind: 'api' | 'access' = 'api') =>
  guard((context) => {
    const token = credentialOf(context, 'Bearer ');
    return token.startsWith(`mw-${kind}`) ? world.middlewareTokens.get(token) : undefined;
  }, world);

/** What a body holds that it should not, or lacks. */
export function keysOff(body: object, expected: readonly string[]): string | undefined {
  const keys = Object.keys(body);
  const missing = expected.filter((key) => !keys.includes(key));
  const extra = keys.filter((key) => !expected.includes(key));
  if (!missing.length && !extra.length) return undefined;
  return `missing keys [${missing}], keys that don't belong there [${extra}]`;
}
