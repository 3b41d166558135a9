import { type App, expect, TRADING_HOURS, test } from './app';

const openProfile = async (app: App) => {
  await app.press('More');
  await app.press('Profile');
  await app.heading('My Profile');
};

const signOut = async (app: App) => {
  await app.press('Logout');
  await app.press('Yes');
  await app.heading('Login');
};

/** Presses each of these, sees which screen it opens, and comes back. */
async function leads(app: App, rows: Record<string, string>) {
  for (const [row, screen] of Object.entries(rows)) {
    await app.press(row);
    await expect.poll(app.screen).toBe(screen);
    await app.press('Back');
  }
}

/** The pictures of the person that can be seen. */
const pictures = (app: App) => app.page.locator('img[src^="data:"]:visible');

test('the account’s menu leads everywhere', async ({ app, sandbox }) => {
  await app.enter();
  await app.press('More');
  await app.sees('My Account');
  await app.look('more');
  for (const [tile, page] of [
    ['T&C', 'terms'],
    ['Policies', 'privacy'],
    ['Disclaimer', 'disclaimer'],
    ['About', 'about'],
  ] as const) {
    const opened = app.page.waitForEvent('popup');
    await app.press(tile);
    expect((await opened).url()).toBe(`${sandbox.url}/files/${page}`);
  }
  await leads(app, { Reports: 'Reports', Videos: 'LearningCenter' });

  await app.press('Settings');
  await app.press('Language, English (US)');
  await app.heading('Settings');
  await app.look('settings');
  await app.press('Back');

  await app.press('Funds');
  await app.look('funds');
  await leads(app, {
    'Bank Details': 'BankList',
    'Deposit Funds': 'DepositFunds',
    'Withdraw Funds': 'WithdrawFunds',
    'Funding History': 'FundingHistory',
  });
  await app.press('Back');

  await app.press('Profile');
  await leads(app, {
    'Personal Info': 'PersonalInformationScreen',
    'Change Password': 'ChangePasswordScreen',
    'Close Your Account': 'CloseAccount',
  });
  await app.press('Account Transfer');
  await app.sees('Fill in the form');
  await app.look('transfer');
  const saved = app.page.waitForEvent('download');
  await app.press('Download Transfer Initiation Form');
  expect((await saved).suggestedFilename()).toBe('Transfer_Initiation_Form.pdf');
  await app.sees('File downloaded successfully');
});

test('a person sees their picture, or their initials where there is none', async ({ app, sandbox }) => {
  await app.enter();
  await openProfile(app);
  await expect(pictures(app)).toHaveCount(1);
  await expect(app.text('AR')).toBeHidden();
  await app.look('profile');
  await app.press('Edit');
  await expect(app.page.getByRole('textbox', { name: 'Email' })).toHaveValue('asha@trader.test');
  await expect(pictures(app)).toHaveCount(1);
  await app.look('personal-info');
  await app.press('Back');
  await app.press('Back');

  for (const answer of [{ status: 404 }, { status: 200 }, { status: 200, body: '<html>' }]) {
    sandbox.line.break({ path: 'avatars', answer, times: 1 });
    const asked = sandbox.line.callsTo('avatars').length;
    await app.press('Profile');
    await expect.poll(() => sandbox.line.callsTo('avatars').at(asked)?.status).toBe(answer.status);
    await app.sees('AR');
    await app.look(`profile-initials-${answer.status}`);
    await app.press('Back');
  }
});

test.describe('after a long pause', () => {
  test.use({ time: TRADING_HOURS });

  test('whoever opens their profile stays signed in', async ({ app, sandbox }) => {
    await app.enter();
    await app.press('More');
    const { world, line } = sandbox;
    world.clock.advance(16 * 60_000);
    world.platformSessions.clear();
    world.middlewareTokens.clear();
    await app.page.clock.setSystemTime(world.clock.now());
    await app.press('Profile');
    await expect(pictures(app)).toHaveCount(1);
    expect(line.callsTo('user/v3/info').map(({ status }) => status)).toEqual([200]);
  });
});

test.describe('the way out', () => {
  test('is told to each service', async ({ app, sandbox }) => {
    await app.enter();
    await app.open();
    await openProfile(app);
    await app.press('Logout');
    await app.look('logout');
    await app.press('No');
    await app.heading('My Profile');
    await signOut(app);
    const paths = ['invalidate', 'b2c/logout', 'v1/logout'];
    await expect
      .poll(() => paths.map((path) => sandbox.line.callsTo(path).map(({ status }) => status)))
      .toEqual([[200], [200], [200]]);
  });

  test('is open when a service fails, which the next person never hears of', async ({ app, sandbox }) => {
    await app.enter();
    await openProfile(app);
    const fail = (message: string, delay?: Promise<unknown>) => {
      for (const path of ['invalidate', 'b2c/logout', 'v1/logout'])
        sandbox.line.break({ path, delay, answer: { status: 401, body: { message } }, times: 1 });
    };
    fail('No way out');
    await signOut(app);
    await app.sees('No way out');
    await app.look('logout-failure');

    await app.signIn();
    await app.press('I Agree');
    await openProfile(app);
    let answer = () => {};
    fail(
      'Too late',
      new Promise<void>((resolve) => {
        answer = resolve;
      }),
    );
    await signOut(app);
    await app.signIn('meera@trader.test');
    await app.press('I Agree');
    await app.press('Enable Now');
    await app.atHome();
    answer();
    await expect.poll(() => sandbox.line.callsTo('v1/logout').at(-1)?.status).toBe(401);
    await openProfile(app);
    await app.sees('Meera Shah');
    await expect(app.text('Too late')).toBeHidden();
  });
});
