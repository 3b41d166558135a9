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
