import { expect, test } from './phone';

test('the form that transfers an account is saved, and the way out leads to the next person’s sign-in', async ({
  phone,
  sandbox,
}) => {
  await phone.enter();
  await phone.press('More');
  await phone.press('Profile');
  await phone.sees('Asha Rao');
  await phone.press('Account Transfer');
  await phone.press('Download Transfer Initiation Form');
  await phone.sees('File downloaded successfully');
  expect(phone.device.downloads).toEqual(['Transfer_Initiation_Form.pdf']);
  await phone.press('Close');

  await phone.press('Logout');
  await phone.press('Yes');
  await phone.sees('Login');
  await expect.poll(() => sandbox.line.callsTo('v1/logout').map(({ status }) => status)).toEqual([200]);
  await phone.signIn('meera@trader.test');
  await phone.press('More');
  await phone.press('Profile');
  await phone.sees('Meera Shah');
});
