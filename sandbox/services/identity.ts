/*
 * Plays the exchange in which a person lets the app read their identity documents. The app starts
 * it with the init call and receives the address of a consent page; the choice made there is
 * posted back, and the fetch call then reports the outcome. All of these steps share one state,
 * the `identity` object of the application, which init and the consent post write and fetch only
 * reads. The app's calls need an access token, while the page finds its application by the id in
 * its address.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { complain, keysOff, refuse, withAccessToken, withoutCredential } from '../answers';
import type { Person, World } from '../world';

/** The service of identity documents, and the page on which a person lets it read theirs. */
export function identity(world: World) {
  const app = new Hono();
  const signedIn = withAccessToken(world);
  const { opening: office } = world;
  // Searches only the person's own applications. The comparison is strict against a text, so an id
  // sent as a JSON number is not found.
  const own = (person: Person, id: unknown) => office.of(person).find((entry) => String(entry.id) === id);

  app.post(
    '/kso-kyc/digilocker/onboarding/init',
    signedIn(async (context, person) => {
      const given = await context.req.json();
      const keys = ['application_id', 'user_id', 'country_code', 'redirect_url', 'callback_url', 'consent'];
      const off = keysOff(given, keys);
      if (off) return complain(context, off);
      const { application_id, user_id, country_code, redirect_url, callback_url, consent } = given;
      // Both addresses have to be the same, and the consent has to be the boolean true, not a
      // text.
      if (user_id !== person.id || country_code !== 'IN' || consent !== true || redirect_url !== callback_url)
        return complain(context, 'the person, the country, the consent or the way back is wrong');
      const application = own(person, application_id);
      if (!application) return refuse(context, 404, 4040, 'This application is unknown');
      // A verified application keeps its status and gets an empty `url` below, as there is nothing
      // left to consent to. Any other goes back to PENDING, even after a refusal, while its
      // message and its count of failed tries stay.
      if (!application.isVerified) application.identity.status = 'PENDING';
      // Only the origin of the request survives, since the path is absolute. The page's route here
      // is `/consent`, so this relies on the service being mounted under `/users`.
      const consentPage = new URL('/users/consent', context.req.url);
      // URLSearchParams escapes the return address, so its own "://", "?" or "&" cannot break the
      // query apart.
      consentPage.search = new URLSearchParams({
        application: application_id,
        back: redirect_url,
      }).toString();
      return context.json({
        code: '200',
        message: '',
        data: {
          verification_status: application.identity.status,
          user_id,
          application_id,
          url: application.isVerified ? '' : consentPage.href,
          webhook_received: false,
        },
      });
    }),
  );

  app.post(
    '/kso-kyc/digilocker/onboarding/fetch',
    signedIn(async (context, person) => {
      const given = await context.req.json();
      const off = keysOff(given, ['application_id']);
      if (off) return complain(context, off);
      const application = own(person, given.application_id);
      if (!application) return refuse(context, 404, 4040, 'This application is unknown');
      // The documents are spread into the answer only for VERIFIED; otherwise false is spread,
      // which adds nothing. `documentsOf` is a constant declared further down, which works because
      // handlers run only after the module has loaded.
      const { status, message, unverified, isDown } = application.identity;
      return context.json({
        verification_status: status,
        message,
        data: {
          digilocker_status: isDown ? 'DOWN' : 'UP',
          unverified_count: unverified,
          ...(status === 'VERIFIED' && documentsOf(person)),
        },
      });
    }),
  );

  /** What a person can let the app read. */
  const choices = {
    both: 'Share PAN and Aadhaar',
    pan: 'Share PAN only',
    none: 'Share nothing',
  };

  app.get('/consent', withoutCredential, (context) => {
    if (!office.find(context.req.query('application') ?? ''))
      return refuse(context, 404, 4040, 'This application is unknown');
    // Hono's `html` escapes plain values but leaves nested `html` results, such as the buttons, as
    // they are. The script waits for its post to finish before it leaves, so the app finds the
    // choice recorded on return. Its path is relative to `/users/consent` and therefore reaches
    // `/users/consent/` plus the id. A broadcast reaches only pages of the same origin, hence the
    // test of the referrer; without a referrer the return address is opened directly.
    return context.html(html`<!doctype html>
<html lang="en"><head><title>Your documents</title>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body { margin: 0; padding: 72px 24px 24px; font: 16px sans-serif; color: #1d2939; }
  button { display: block; width: 100%; margin: 16px 0; padding: 14px; border: 1px solid #2d5a8f;
    border-radius: 12px; background: none; color: #2d5a8f; font: bold 16px sans-serif; }
</style></head><body>
<h1>Your documents</h1>
<p>Lumeno asks for your PAN and your Aadhaar.</p>
${Object.entries(choices).map(([name, label]) => html`<button onclick="share('${name}')">${label}</button>`)}
<script>
  const query = new URLSearchParams(location.search);
  async function share(choice) {
    await fetch('consent/' + query.get('application'), { method: 'POST', body: choice });
    const back = query.get('back');
    // In a browser the app has no links of its own: it is told, or opened where this page was asked for.
    const from = document.referrer;
    if (from.startsWith(location.origin)) {
      new BroadcastChannel('links').postMessage(back);
      close();
    } else location.href = from ? from + back.split('://')[1] : back;
  }
</script></body></html>`);
  });

  app.post('/consent/:application', async (context) => {
    const application = office.find(context.req.param('application'));
    if (!application) return refuse(context, 404, 4040, 'This application is unknown');
    // The body is plain text, one of the keys of `choices`.
    const choice = await context.req.text();
    const { identity: state } = application;
    if (choice === 'both') {
      state.status = 'VERIFIED';
      state.message = '';
    } else {
      // Sharing only one document counts as a failed try, just like sharing none, and only the
      // message differs. Text other than "both" or "pan" is treated as "none". The count is not
      // reset by a later success.
      state.status = 'UNVERIFIED';
      state.unverified += 1;
      state.message = choice === 'pan' ? 'Aadhaar was not shared [#4102]' : 'No document was shared [#4101]';
    }
    return context.body(null, 204);
  });

  return app;
}

/** What stands in a person's documents. */
const documentsOf = ({ firstName, lastName, pan }: Person) => ({
  pan_details: {
    first_name: firstName.toUpperCase(),
    middle_name: '',
    last_name: lastName.toUpperCase(),
    father_name: `MOHAN KUMAR ${lastName.toUpperCase()}`,
    date_of_birth: '07/03/1990',
    gender: 'FEMALE',
    number: pan || 'ABCDE1234F',
  },
  aadhar_detail: {
    uid: 'XXXXXXXX1234',
    split_address: {
      address_line: 'Flat 4, Rose Villa, MG Road',
      pincode: '560001',
      state: [['Karnataka']],
      city: ['Bengaluru'],
      country: ['IN', 'IND'],
    },
  },
});
