import { expect, test } from './app';

const QUESTION = 'What is a dividend?';

test('the help center answers questions and says whom to ask', async ({ app }) => {
  await app.enter();
  await app.goTo('HelpCenterScreen');
  await app.heading('Help Center');
  await app.look('help-center');
  const questions = app.page.getByRole('button', { name: /\?$/ });
  await expect(questions).toHaveCount(10);
  await expect(app.page.getByRole('radio', { name: 'General' })).toBeChecked();
  await app.page.getByRole('radio', { name: 'Stocks' }).click();
  await expect(app.page.getByRole('radio', { checked: true })).toHaveText(['Stocks']);

  await app.press('What is an ETF?');
  await app.press('Can I lose money?');
  await app.sees(/a basket of many stocks/);
  await app.sees(/Invest only what you can do without/);
  await app.look('help-center-open');
  await app.press('What is an ETF?');
  await expect(app.page.getByText(/a basket of many stocks/)).toBeHidden();
  await app.type('Search', ' DIVIDEND ');
  await expect(questions).toHaveText([QUESTION]);
  await app.look('help-center-search');

  await app.tab('Contact Us').click();
  await app.sees('help@lumeno.test');
  await app.look('help-center-contact');
});

test('a letter to the operator is checked when it is sent, and not lost by accident', async ({ app }) => {
  await app.open();
  await app.press('Sign In');
  await app.button('Continue').waitFor();
  await app.goTo('GetInTouchScreen', {}, 'Auth');
  await app.heading('Help Center');
  const country = app.page.getByRole('combobox', { name: 'Country' });
  await expect(country).toHaveText('United States');
  await app.look('get-in-touch');
  await app.press('Submit');
  await app.sees('Please enter name');
  await app.sees('Please enter comments');
  await app.look('get-in-touch-errors');
  await app.type('Name', 'Asha');
  await expect(app.page.getByText('Please enter name')).toBeHidden();
  await app.sees('Please enter phone number');
  await app.choose('Country', 'India');
  await expect(app.page.getByRole('textbox', { name: 'Phone Number' })).toBeFocused();
  await app.type('Phone Number', '98765');
  await app.type('Email', 'asha@trader.test');
  await app.type('Contact Us', 'Where is my money?');
  await app.press('Submit');
  await app.sees('Mobile number should be of 8-15 digit');
  await app.type('Phone Number', '9876543210');
  await app.press('Submit');
  await expect(app.page.getByText('Mobile number should be')).toBeHidden();
  await app.press('Back');
  await app.press('No');
  await expect(app.page.getByRole('textbox', { name: 'Name' })).toHaveValue('Asha');
  await app.press('Back');
  await app.press('Yes');
  await expect(app.button('Submit')).toBeHidden();
});

test('notifications, and the switches that are off again at the next visit', async ({ app }) => {
  await app.enter();
  const isOn = (name: string) => app.page.getByRole('switch', { name }).isChecked();
  await app.goTo('NotificationsScreen');
  await expect(app.page.getByRole('article')).toHaveCount(2);
  await app.look('notifications');
  await app.press('Settings');
  const switches = app.page.getByRole('switch');
  await expect(switches).toHaveCount(10);
  await app.page.getByRole('switch', { name: 'Announcements' }).click();
  await app.look('notification-settings');
  expect([await isOn('Announcements'), await isOn('App Updates')]).toEqual([true, false]);
  await app.press('Back');
  await app.press('Settings');
  expect(await isOn('Announcements')).toBe(false);

  await app.goTo('SecurityScreen');
  await app.page.getByRole('switch', { name: 'Biometric ID' }).click();
  await app.page.getByRole('switch', { name: 'Remember me' }).click();
  await app.page.getByRole('switch', { name: 'Biometric ID' }).click();
  await app.press('Change Pin');
  expect([await isOn('Remember me'), await isOn('Biometric ID'), await isOn('Face ID')]).toEqual([
    true,
    false,
    false,
  ]);
  await app.look('security');
});
