import { type Context, Hono } from 'hono';
import { complain, keysOff, mayBeKept, ok, refuse, withAccessToken, withoutCredential } from '../answers';
import { BRANCHES, FIRM } from '../firm';
import { type Person, TRADER_DOMAIN, type World, WRONG_PASSWORDS_ALLOWED } from '../world';

const wireUser = (person: Person) => ({
  id: person.id,
  first_name: person.firstName,
  last_name: person.lastName,
  username: person.email,
  email: person.email,
  phone: person.phone,
  email_verified: person.isEmailVerified,
  phone_verified: false,
  mfa_enabled: false,
  should_reset_password: false,
  big_avatar_url: null,
  small_avatar_url: null,
  created_at: '2026-01-05T10:00:00Z',
  updated_at: '2026-01-05T10:00:00Z',
  harrowen_user_links: person.isLinked
    ? [
        {
          id: `7${person.id}`,
          harrowen_user_id: person.id,
          harrowen_instance_id: '1',
          branch_id: person.branch,
          created_at: '',
          updated_at: '',
          harrowen_instance: { id: '1', name: 'main', slur: 'main', url: '', created_at: '', updated_at: '' },
          branch: { id: person.branch, slur: 'branch', code: person.branch, name: 'Branch', firm_id: FIRM },
        },
      ]
    : [],
});

/** Sign-in, accounts, codes and the app's configuration. */
export function users(world: World) {
  const app = new Hono();
  const signedIn = withAccessToken(world);
  const body = (context: Context) => context.req.json().catch(() => ({}));

  const login = (person: Person) => {
    const access = world.tokens.issue(person.id, 'access');
    const refresh = world.tokens.issue(person.id, 'refresh');
    return ok({
      login_basic: {
        tokens: {
          access_token: access.token,
          refresh_token: refresh.token,
          access_expires_at: access.exp,
          refresh_expires_at: refresh.exp,
          expires_in: world.tokens.lifetimes.access,
        },
        user: wireUser(person),
      },
      redirect_to: null,
      email_verification_needed: !person.isEmailVerified,
      phone_verification_needed: false,
      should_enable_mfa: false,
    });
  };

  app.use('/qev/api/v1/auth/*', async (context, next) =>
    mayBeKept(context) ? complain(context, 'a call about sign-in must not be cached') : next(),
  );
  for (const path of ['login/basic', 'register', 'refresh', 'send-reset-password-code', 'reset-password'])
    app.use(`/qev/api/v1/auth/b2c/${path}`, withoutCredential);
  const needsFirm = (context: Context) =>
    context.req.header('firm') === FIRM
      ? undefined
      : complain(context, 'the header "firm" is missing or wrong');

  app.post('/qev/api/v1/auth/b2c/login/basic', async (context) => {
    const given = await body(context);
    const off = keysOff(given, ['login', 'password', 'device_id']);
    const wrong = needsFirm(context) ?? (off && complain(context, off));
    if (wrong) return wrong;
    if (!given.device_id) return complain(context, 'the device id is empty');
    const person = world.personBy(given.login);
    if (!person) return refuse(context, 400, 4028, 'Wrong login');
    if (person.wrongPasswords >= WRONG_PASSWORDS_ALLOWED)
      return refuse(context, 403, 4291, 'Too many attempts');
    if (person.password !== given.password) {
      person.wrongPasswords += 1;
      return refuse(context, 400, 4028, 'Wrong login');
    }
    person.wrongPasswords = 0;
    return context.json(login(person));
  });

  app.post('/qev/api/v1/auth/b2c/register', async (context) => {
    const given = await body(context);
    const off = keysOff(given, [
      'first_name',
      'last_name',
      'email',
      'phone',
      'password',
      'confirmPassword',
      'isTncAccepted',
      'taxResidency',
      'selectCountryCode',
    ]);
    if (off) return complain(context, off);
    const branch = context.req.header('branch') ?? '';
    if (!Object.values(BRANCHES).includes(branch) || branch !== given.taxResidency)
      return complain(context, 'the header "branch" is not the branch of the tax residency');
    if (given.isTncAccepted !== '1') return complain(context, 'the terms are not accepted');
    if (world.personBy(given.email))
      return refuse(context, 422, 4090, 'User with such username or email already exists');
    if ([...world.people.values()].some(({ phone }) => phone === given.phone))
      return refuse(context, 422, 4091, 'User with such phone number already exists');
    const person = world.addPerson({
      email: String(given.email).toLowerCase(),
      password: given.password,
      firstName: given.first_name,
      lastName: given.last_name,
      phone: given.phone,
      branch,
      isEmailVerified: false,
      isLinked: false,
      isFirstLogin: true,
    });
    return context.json(ok({ register: { user: wireUser(person) } }));
  });

  app.post('/qev/api/v1/auth/b2c/refresh', async (context) => {
    const { refresh_token: token = '' } = await body(context);
    if (!context.req.header('branch')) return complain(context, 'the header "branch" is missing');
    const person = world.people.get(world.tokens.owner(token, 'refresh') ?? '');
    if (!person) return context.json({ message: 'Token is expired' }, 401);
    world.tokens.revoke(token);
    return context.json(login(person));
  });

  app.delete(
    '/qev/api/v1/auth/b2c/logout',
    signedIn(async (context) => {
      world.tokens.revoke((await body(context)).refresh_token ?? '');
      return context.json(ok());
    }),
  );

  app.get(
    '/qev/api/v1/auth/b2c/current',
    signedIn((context, person) => context.json(ok({ user: wireUser(person) }))),
  );

  app.post(
    '/qev/api/v1/auth/harrowen/authentication-tokens',
    signedIn((context, person) => {
      if (!person.isLinked) return refuse(context, 403, 4032, 'User is not linked');
      const token = world.unique('platform-token');
      world.platformTokens.set(token, person.id);
      return context.json(ok({ data: { token, expires_at: world.clock.seconds() + 900 } }));
    }),
  );

  const settings = (person: Person) => ({ email: person.email, mfa_enabled: false, email_verified: true });

  app.put('/qev/api/v1/auth/b2c/send-reset-password-code', async (context) => {
    const given = await body(context);
    const off = keysOff(given, ['auth_form_slug', 'reset_type', 'code_type', 'contact']);
    const wrong = needsFirm(context) ?? (off && complain(context, off));
    if (wrong) return wrong;
    const person = world.personBy(given.contact);
    if (!person) return refuse(context, 422, 4040, 'No account uses this email address');
    world.sendCode(person.email, 'reset');
    return context.json(ok({ settings: settings(person) }));
  });

  app.put('/qev/api/v1/auth/b2c/reset-password', async (context) => {
    const given = await body(context);
    const off = keysOff(given, [
      'new_password',
      'confirm_new_password',
      'code',
      'contact',
      'auth_form_slug',
      'reset_type',
      'code_type',
    ]);
    const wrong = needsFirm(context) ?? (off && complain(context, off));
    if (wrong) return wrong;
    const person = world.personBy(given.contact);
    if (!person || !world.acceptCode(person.email, 'reset', given.code))
      return refuse(context, 422, 4128, 'The code is wrong or has been used');
    person.password = given.new_password;
    person.wrongPasswords = 0;
    return context.json(ok({ settings: settings(person) }));
  });

  app.post(
    '/qev/api/v1/b2c/settings/codes',
    signedIn(async (context, person) => {
      const given = await body(context);
      if (given.firm !== Number(FIRM) || given.contact !== person.email || given.type !== 'email')
        return complain(context, `a code was asked for ${JSON.stringify(given)}`);
      world.sendCode(person.email, 'verify');
      return context.json(ok());
    }),
  );

  app.put(
    '/qev/api/v1/b2c/settings',
    signedIn(async (context, person) => {
      const given = await body(context);
      if (given.email !== person.email) return complain(context, 'these settings belong to somebody else');
      if ('email_change_code' in given) {
        const off = keysOff(given, [
          'email',
          'phone',
          'email_change_code',
          'branch',
          'mfa_enabled',
          'first_name',
          'last_name',
        ]);
        if (off) return complain(context, off);
        if (given.branch !== FIRM) return complain(context, '"branch" has to name the firm');
        if (!world.acceptCode(person.email, 'verify', given.email_change_code))
          return refuse(context, 422, 4128, 'Invalid code');
        person.isEmailVerified = true;
        person.isLinked ||= person.email.endsWith(TRADER_DOMAIN);
        return context.json(ok());
      }
      const off = keysOff(given, ['email', 'phone', 'old_password', 'new_password']);
      if (off) return complain(context, off);
      if (given.old_password !== person.password) return refuse(context, 422, 4293, 'Wrong password');
      person.password = given.new_password;
      return context.json(ok());
    }),
  );

  app.get(
    '/kso-config/user/firstLogin/fetch',
    signedIn((context, person) =>
      context.json(ok({ data: { userId: person.id, firstlogin: person.isFirstLogin } })),
    ),
  );
  app.post(
    '/kso-config/user/firstLogin/update',
    signedIn((context, person) => {
      person.isFirstLogin = false;
      return context.json(ok({ data: {} }));
    }),
  );
  app.get(
    '/kso-config/configuration/v1/fetch',
    signedIn((context) => {
      if (!context.req.header('branch')) return complain(context, 'the header "branch" is missing');
      const { isForced, version, notes } = world.release;
      return (
        needsFirm(context) ??
        context.json(
          ok({
            data: {
              force_update: isForced,
              version_android: version,
              version_ios: version,
              release_description: notes,
            },
          }),
        )
      );
    }),
  );

  return app;
}
