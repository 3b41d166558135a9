import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { complain, keysOff, refuse, withoutCredential } from '../answers';
import type { World } from '../world';
import { PUBLIC_KEY } from './funds';

const literal = (value: unknown) => raw(JSON.stringify(value).replace(/</g, '\\u003c'));

/** The payment provider, an outside service: its page takes the money and sends the person back to the app. */
export function checkout(world: World) {
  const app = new Hono();

  app.get('/pay', withoutCredential, (context) => {
    const { publicKey, orderId = '', development } = context.req.query();
    const off = keysOff(context.req.query(), ['publicKey', 'orderId', 'development']);
    const payment = world.payments.get(orderId);
    if (off || publicKey !== PUBLIC_KEY || development !== 'true')
      return complain(context, off ?? 'the public key or the mode is wrong');
    if (!payment) return refuse(context, 404, 4040, 'This payment is unknown or was made already');
    const { rupees, bank, successUrl, failureUrl } = payment;
    return context.html(html`<!doctype html>
<html lang="en"><head><title>Secure payment</title>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body { margin: 0; padding: 72px 24px 24px; font: 16px sans-serif; color: #1d2939; }
  button { display: block; width: 100%; margin: 16px 0; padding: 14px; border: 1px solid #2d5a8f;
    border-radius: 12px; background: none; color: #2d5a8f; font: bold 16px sans-serif; }
  .pay { background: #2d5a8f; color: white; }
</style></head><body>
<h1>Secure payment</h1>
<p>₹${rupees.toLocaleString('en-IN')} from ${bank.name}, account ****${bank.accountNumber.slice(-4)}</p>
<button class="pay" onclick="finish('paid')">Pay now</button>
<button onclick="finish('refused')">Let the bank refuse it</button>
<p role="status" id="status"></p>
<script>
  // A page inside another can't show where it goes, so it says so.
  function leave(address) {
    if (parent === window) location.href = address;
    else parent.postMessage(address, '*');
  }
  async function finish(outcome) {
    try {
      const answer = await fetch(${literal(`orders/${orderId}`)}, { method: 'POST', body: outcome });
      if (!answer.ok) throw new Error();
      leave(outcome === 'paid' ? ${literal(successUrl)} : ${literal(failureUrl)});
    } catch {
      document.getElementById('status').textContent = 'Your bank can’t be reached.';
    }
  }
</script></body></html>`);
  });

  app.post('/orders/:id', async (context) => {
    const id = context.req.param('id');
    const payment = world.payments.get(id);
    if (!payment) return refuse(context, 404, 4040, 'This payment is unknown or was made already');
    world.payments.delete(id);
    if ((await context.req.text()) === 'paid')
      world.people.get(payment.person)?.funding.deposit(payment.bank, payment.dollars);
    return context.body(null, 204);
  });

  return app;
}
