/*
 * Exchanges a platform session for the middleware's own tokens and serves what those tokens open:
 * feature switches and profile pictures. Authentication comes first, as it fills
 * `world.middlewareTokens`, from which invalidation removes entries. Uploaded pictures stay in
 * memory for as long as this app object lives.
 */
import { Hono } from 'hono';
import { complain, ok, refuse, withMiddlewareToken } from '../answers';
import { FIRM } from '../firm';
import type { World } from '../world';

const picture =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><rect width="64" height="64" fill="#2D5A8F"/><circle cx="32" cy="24" r="12" fill="#fff"/><path d="M8 64a24 22 0 0 1 48 0z" fill="#fff"/></svg>';

/** Research, watchlists and pictures. */
export function middleware(world: World) {
  const app = new Hono();

  app.post('/v1/authenticate', (context) => {
    const header = (name: string) => context.req.header(name);
    if (header('application-name') !== 'Lumeno' || header('firm-id') !== FIRM)
      return complain(
        context,
        'the headers "application-name" and "firm-id" have to name the app and the firm',
      );
    const person = world.platformSessions.get(header('harrowen-token') ?? '');
    if (!person) return refuse(context, 403, 4015, 'The platform session is unknown');
    // Each token leads to the same person, and its kind appears only in the name handed to
    // `world.unique`. Four calls give four separate entries in the map.
    const issue = (kind: string) => {
      const token = world.unique(`mw-${kind}`);
      world.middlewareTokens.set(token, person);
      return token;
    };
    return context.json({
      apiToken: issue('api'),
      accessToken: issue('access'),
      refreshToken: issue('refresh'),
      assetsToken: issue('assets'),
    });
  });

  app.post(
    '/v1/invalidate',
    withMiddlewareToken(world)((context) => {
      // Only the token that this very call bears is removed; the others issued with it keep their
      // entries.
      world.middlewareTokens.delete((context.req.header('authorization') ?? '').replace('Bearer ', ''));
      return context.json(ok());
    }),
  );

  app.get(
    '/v1/attributes',
    withMiddlewareToken(world)((context) => context.json({ AllowNews: true, ShowBuyingPower: true })),
  );

  const pictures = new Map<string, File>();
  const withPicture = withMiddlewareToken(world, 'access');
  app.get(
    '/v1/avatars/users/:id',
    withPicture(async (context, { id }) => {
      if (context.req.param('id') !== id) return complain(context, 'this is the picture of somebody else');
      // Somebody who has not uploaded a picture gets the drawn silhouette, with the SVG type to
      // match. An uploaded one goes out with the type it was sent with.
      const own = pictures.get(id);
      const content = own ? await own.arrayBuffer() : picture;
      return context.body(content, 200, { 'content-type': own?.type ?? 'image/svg+xml' });
    }),
  );
  app.post(
    '/v1/avatars/users/:id',
    withPicture(async (context, { id }) => {
      // The rest pattern gathers every part besides "image", so one surplus part is enough for a
      // complaint. A part sent as plain text is parsed to a string and fails the `File` test.
      const { image, ...others } = await context.req.parseBody();
      if (context.req.param('id') !== id || !(image instanceof File) || Object.keys(others).length)
        return complain(context, 'a picture is one part, "image", and belongs to the person who sends it');
      // One picture is kept for a person, so a new upload replaces the one before.
      pictures.set(id, image);
      return context.text('saved');
    }),
  );

  return app;
}
