import { expect, test } from './app';

test('a forgotten password is replaced with a code from the e-mail', async ({ app, sandbox }) => {
  await app.open();
  await app.press('Sign In');
  // A sign-in that hangs holds nobody up.
  sandbox.line.break({ path: 'login/basic', delay: 60_000, times: 1 });
  await app.signIn('asha@trader.test', 'Wrong#2026');
  await app.follow('Forgot Password?');
  await expect(app.button('Back')).toBeVisible();
  await app.type('Email', 'asha@trader.test');
  await app.look('forgot-password');
  const release = sandbox.line.hold('send-reset-password-code');
  await app.press('Send Code');
  // What comes then must not open over another screen.
  await expect(app.button('Back')).toBeHidden();
  release();
  await app.heading('Reset Password');
  await app.look('reset-password-empty');
  await app.type('Code', '12345');
  await app.type('Password', 'New#Secret1');
  await app.type('Retype Password', 'New#Secret');
  await app.press('Reset Password');
  await app.sees('OTP must be exactly 6 digits.');
  await app.sees("Passwords don't match");
  await app.look('reset-password-wrong');
  await app.type('Code', app.lastCode());
  await app.type('Retype Password', 'New#Secret1');
  await app.press('Reset Password');
  await app.look('reset-password-done');
  await app.press('Login');
  await app.signIn('asha@trader.test', 'New#Secret1');
  await app.sees('Disclosure');
});

test('a changed password signs out', async ({ app, sandbox }) => {
  await app.enter();
  await app.goTo('ChangePasswordScreen');
  await app.type('Current Password', 'Wrong#2026');
  await app.type('New Password', 'Another#2026');
  await app.look('change-password');
  await app.press('Reset Password');
  await app.sees('Please check your password and try again.');
  await app.type('Current Password', 'Lumeno@2026');
  await app.press('Reset Password');
  await app.sees('Login');
  expect(sandbox.world.personBy('asha@trader.test')?.password).toBe('Another#2026');
});
