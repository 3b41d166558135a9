import { Hono } from 'hono';
import type { World } from '../world';

/** The public app stores, as far as the app asks them for the newest version. */
export function stores(world: World) {
  const app = new Hono();
  app.get('/lookup', (context) =>
    context.json({
      results: [{ version: world.release.version, trackViewUrl: '', releaseNotes: world.release.notes }],
    }),
  );
  app.get('/store/apps/details', (context) =>
    context.html(
      `<script>[[["${world.release.version}"]],"145":[null,[null,"${world.release.notes}"]]</script>`,
    ),
  );
  return app;
}
