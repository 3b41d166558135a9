import { type App, expect, test } from './app';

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
  await app.press('Settings');
  await app.press('Language, English (US)');
  await app.heading('Settings');
  await app.look('settings');
  await app.press('Back');
  await app.press('Funds');
  for (const row of ['Bank Details', 'Deposit Funds', 'Withdraw Funds', 'Funding History']) {
    await app.heading('Funds');
    await app.look('funds');
    await app.press(row);
    await expect(app.button(row)).toBeHidden();
    await app.press('Back');
  }
  await app.press('Back');

  await app.press('Profile');
  await app.press('Change Password');
  await app.heading('Change Password');
  await app.press('Back');
  await app.press('Close Your Account');
  await app.sees('Close Your Trading Account');
  await app.look('close-account');
  await app.press('Back');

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
