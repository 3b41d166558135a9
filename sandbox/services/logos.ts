/*
 * Stands in for a service that names companies and draws their logos. The first route turns a
 * comma-separated list of symbols into names and picture addresses, and the second draws the
 * picture behind such an address from the symbol alone.
 */
import { Hono } from 'hono';
import { withoutCredential } from '../answers';
import type { World } from '../world';

const colours = ['#2D5A8F', '#B27A31', '#009476', '#6949FF', '#C2477F', '#1F7A8C', '#8F5A2D', '#424242'];

/** An outside service with the pictures of companies. It must never see a credential. */
export function logos(world: World) {
  const app = new Hono();

  app.get('/api/symbols/:symbols', withoutCredential, (context) => {
    const { origin } = new URL(context.req.url);
    // Symbols the market does not know are dropped, because `flatMap` flattens the empty list put
    // in their place. The answer can thus be shorter than the request.
    return context.json(
      context.req
        .param('symbols')
        .split(',')
        .flatMap((symbol) => world.market.find(symbol) ?? [])
        .map(({ symbol, name }) => {
          // A symbol is escaped to fit in one part of the path; the address expects this service
          // under `/logos`.
          const logo = `${origin}/logos/${encodeURIComponent(symbol)}.svg`;
          return { symbol, name, logo, logo_normal: logo, logo_square: logo };
        }),
    );
  });

  app.get('/:picture', (context) => {
    const symbol = context.req.param('picture').replace('.svg', '');
    // The first letter decides the colour, so a symbol keeps its colour: "A" has code 65, and 65 %
    // 8 picks the second one.
    const colour = colours[symbol.charCodeAt(0) % colours.length];
    const letters = symbol.slice(0, 2);
    return context.body(
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40"><rect width="40" height="40" rx="10" fill="${colour}"/><text x="20" y="26" text-anchor="middle" font-family="sans-serif" font-size="16" font-weight="bold" fill="#fff">${letters}</text></svg>`,
      200,
      { 'content-type': 'image/svg+xml', 'access-control-allow-origin': '*' },
    );
  });

  return app;
}
