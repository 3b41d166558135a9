import { expect, test } from './phone';

/** What the systems do of themselves with an app's fields. */

test('the keyboard goes with the list that it searched', async ({ phone }) => {
  phone.open();
  await phone.press('Sign Up');
  await phone.type(/^First Name/, 'Tara');
  await phone.choose('Tax Residency', 'Non Resident Indian');
  await phone.press(/^Country: India/);
  await phone.type('Search', 'emir');
  await phone.press(/United Arab Emirates/);
  await phone.sees(/^Country: United Arab Emirates/);
  const { views } = phone.app;
  await expect.poll(() => views.all().some(({ props }) => props.accessibilityLabel === 'Search')).toBe(false);
  // The number that comes next would be typed into the name.
  await expect.poll(() => views.field?.props.accessibilityLabel).toBeUndefined();
});

test('a code that is typed in small letters ends in capitals, once nobody types it any more', async ({
  phone,
  os,
}) => {
  await phone.enter();
  phone.openLink('vivadozed://home/depositeFund');
  /** What the phone is told to write into the field. */
  const letters = () => {
    const { text, textTransform } =
      phone.app.views.shown().find(({ props }) => props.accessibilityLabel === 'PAN Number')?.props ?? {};
    return textTransform === 'uppercase' ? text.toUpperCase() : text;
  };
  await phone.type('PAN Number', 'abcpr1234');
  // An Android keyboard writes a word again whose letters are exchanged while it composes them.
  expect(letters()).toBe(os === 'android' ? 'abcpr1234' : 'ABCPR1234');
  await phone.type('PAN Number', 'abcpr1234f');
  await phone.type('Amount (INR)', '50000');
  expect(letters()).toBe('ABCPR1234F');
  await phone.press('Proceed');
  await phone.sees('Receivable Amount');
});
