import { type Context, Hono } from 'hono';
import { complain, keysOff, withMiddlewareToken } from '../answers';
import type { Person, Watchlist, World } from '../world';

const MOST_ENTRIES = 50;

/** Watchlists: part of the middleware. */
export function watchlists(world: World) {
  const app = new Hono();
  const signedIn = withMiddlewareToken(world);

  /** A change of one list, with the body that it takes. */
  const changing = (
    keys: readonly string[],
    change: (list: Watchlist, body: Watchlist) => string | undefined,
  ) =>
    signedIn(async (context: Context, person: Person) => {
      const list = person.watchlists.find(({ id }) => String(id) === context.req.param('id'));
      const body = await context.req.json().catch(() => ({}));
      const off = keysOff(body, keys);
      if (off) return complain(context, off);
      if (!list || body.id !== list.id)
        return complain(context, 'the list of the path and that of the body differ');
      const refusal = change(list, body);
      return refusal ? complain(context, refusal) : context.json(list);
    });

  app.get(
    '/v1/watchlists',
    signedIn((context, person) => context.json(person.watchlists)),
  );
  app.post(
    '/v1/watchlists',
    signedIn(async (context, person) => {
      const body = await context.req.json();
      const off = keysOff(body, ['order', 'color', 'description', 'name']);
      if (off) return complain(context, off);
      if (person.watchlists.some(({ order }) => order === body.order))
        return complain(context, `there is a list of order ${body.order} already`);
      const list = { id: world.number(), isDefault: false, entries: [], ...body };
      person.watchlists.push(list);
      return context.json(list);
    }),
  );
  app.post(
    '/v1/watchlists/:id/entries',
    changing(['id', 'entries'], (list, { entries }) => {
      if (list.entries.length + entries.length > MOST_ENTRIES) return 'the list is full';
      if (entries.some(({ type }) => type !== 'equity')) return 'an entry has no type';
      list.entries = [...list.entries, ...entries];
      return undefined;
    }),
  );
  app.delete(
    '/v1/watchlists/:id/entries',
    changing(['id', 'entries'], (list, { entries }) => {
      const gone = entries.map(({ symbol }) => symbol);
      list.entries = list.entries.filter(({ symbol }) => !gone.includes(symbol));
      return undefined;
    }),
  );
  app.put(
    '/v1/watchlists/:id',
    changing(['id', 'color', 'description', 'name'], (list, { color, description, name }) => {
      Object.assign(list, { color, description, name });
      return undefined;
    }),
  );
  return app;
}
