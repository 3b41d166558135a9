import { expect, test } from './app';

test('a PIN is made, opens the app, and is forgotten only by its owner', async ({ app }) => {
  const openPin = (params: object) => app.goTo('SecurityPinScreen', params, 'Auth');
  const enter = (label: string, digits: string) =>
    app.page.getByRole('textbox', { name: label }).pressSequentially(digits);
  await app.enter();

  await openPin({});
  await app.look('pin-new');
  await enter('Create MPIN', '1234');
  await enter('Re-enter MPIN', '1235');
  await expect(app.button('Confirm')).toBeDisabled();
  await app.page.getByRole('textbox', { name: 'Re-enter MPIN' }).press('Backspace');
  await app.page.keyboard.type('4');
  await app.look('pin-filled');
  await app.press('Confirm');
  await app.atHome();

  await openPin({ isLoginFlow: true });
  await enter('Enter your MPIN', '4321');
  await app.sees('Wrong MPIN');
  await expect(app.page.getByRole('textbox', { name: 'Enter your MPIN' })).toBeFocused();
  await app.look('pin-wrong');
  await app.device({ biometrics: { next: 'cancel' } });
  await app.follow('Forgot MPIN?');
  await app.heading('Enter your MPIN');
  await enter('Enter your MPIN', '1234');
  await app.atHome();
});
