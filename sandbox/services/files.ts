import { readFile } from 'node:fs/promises';
import { Hono } from 'hono';
import { documentOf } from '../manuals';
import { newsPicture } from './news';

/** A short clip that serves for every tutorial. */
const tutorial = 'sandbox/tutorial.mp4';

const page = (title: string, text: string) =>
  `<!doctype html><html><head><title>${title}</title></head><body><h1>${title}</h1>${text}</body></html>`;

const risks = `<p>Investing in US-listed stocks and ETFs involves risk, including the loss of what you invest.
Prices move with the market and with the exchange rate between the rupee and the US dollar.</p>
<ul><li>Past performance says nothing about future results.</li><li>Orders are carried out at the price of the
market, which may differ from the price that you saw.</li><li>Money that you send under the Liberalised
Remittance Scheme counts towards your yearly limit.</li></ul>`;

const pages: Record<string, string> = {
  'first-login-disclosure.html': page('Before you invest', risks.repeat(3)),
  'subsequent-login-disclosure.html': page('Disclosure', risks),
  'tif.html': page('Account transfer', '<p>Fill in the form to bring your shares to Lumeno.</p>'),
  terms: page('Terms &amp; Conditions', risks),
  privacy: page('Privacy Policy', '<p>We keep what we need to run your account, and nothing else.</p>'),
  help: page('Help', '<p>Write to us at any time.</p>'),
  about: page('About', '<p>Lumeno brings the US market to India.</p>'),
  disclaimer: page('Disclaimer', risks),
};

/** Agreements, legal pages and forms. */
export function files() {
  const app = new Hono();
  app.get('/news/:file', (context) =>
    context.body(newsPicture(Number.parseInt(context.req.param('file'), 10)), 200, {
      'content-type': 'image/svg+xml',
    }),
  );
  app.get('/assets/lumeno-app/:file', async (context) =>
    context.body(new Uint8Array(await readFile(tutorial)), 200, { 'content-type': 'video/mp4' }),
  );
  app.get('/assets/lumeno-app/thumbnails+new/:file', (context) =>
    context.body(newsPicture(context.req.param('file').length), 200, { 'content-type': 'image/svg+xml' }),
  );
  app.get('/:name', (context) => {
    const name = context.req.param('name');
    if (name.endsWith('.pdf'))
      return context.body(documentOf(name), 200, { 'content-type': 'application/pdf' });
    const html = pages[name];
    return html ? context.html(html) : context.html(page('Not found', ''), 404);
  });
  return app;
}
