import { type App, expect, test } from './app';

test.use({ build: 'samples' });

const show = (app: App, page: string, set = 'Form ') => app.open(`/#${encodeURIComponent(set + page)}`);
const field = (app: App, name: string) => app.page.getByRole('textbox', { name, exact: true });

test('a question is explained beside its field, and a number belongs to the country that is chosen', async ({
  app,
  page,
}) => {
  await show(app, '209/Personal Information');
  await app.button('Information').first().click();
  await app.sees('With the code of the country, such as +91.');
  await app.look('hint-above');
  await app.button('Close').click({ position: { x: 10, y: 10 } });
  await expect(page.getByRole('tooltip')).toBeHidden();

  await field(app, 'Mobile Number').fill('501234567');
  await app.press('Country: India');
  await app.look('calling-codes');
  await page.getByRole('textbox').last().fill('Emirates');
  await page.getByRole('radio', { name: /Emirates/ }).click();
  await expect(app.button('Country: United Arab Emirates')).toBeVisible();
  await expect(field(app, 'Mobile Number')).toHaveValue('501234567');
});

test('every answer leads on to the next question that needs one', async ({ app, page }) => {
  await show(app, '209/Background Details');
  await field(app, 'Passport Number').fill('Z1234567');
  await page.keyboard.press('Enter');
  await expect(app.button('Upload Passport *')).toBeInViewport({ ratio: 1 });

  // A document brings its own questions, and takes away those of the other.
  await app.choose('Identity Document', 'Driving License');
  await expect(field(app, 'License Number')).toBeFocused();
  await expect(field(app, 'Passport Number')).toBeHidden();
  await app.choose('Identity Document', 'Passport');
  await expect(field(app, 'Passport Number')).toHaveValue('');

  await page.getByRole('combobox', { name: 'Country of Birth' }).click();
  await app.look('countries');
  await page.getByRole('radio', { name: 'India', exact: true }).click();
  await expect(field(app, 'City of Birth')).toBeFocused();
  await app.look('next-question');
});

test('a file says what it is, and the question takes no second one', async ({ app, page }) => {
  await show(app, '210/Background Details');
  await app.press('Upload PAN Card *');
  await expect(app.button('Files')).toBeHidden();
  await app.look('sources');
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), app.press('Gallery')]);
  await chooser.setFiles('app/assets/images/success.png');
  await app.sees('success.png');
  await expect(app.button('Upload PAN Card *')).toBeDisabled();
  await expect(field(app, 'Aadhaar Number')).toBeFocused();
});

test('a signature that is typed is there when its section opens again', async ({ app }) => {
  await show(app, 'Background Details', 'Field groups/');
  await field(app, 'Enter your name for signature').fill('Asha Rao');
  await app.look('group-signature');
  await app.press(/^KYC Verification/);
  await app.press('Background Details');
  await expect(field(app, 'Enter your name for signature')).toHaveValue('Asha Rao');
});

test('nominees are entered one after the other until they share the whole', async ({ app, page }) => {
  await show(app, 'Nomination Details', 'Field groups/');
  await page.getByRole('radio', { name: 'Yes' }).click();
  const enter = async (number: number, share: string) => {
    await field(app, `Name of Nominee ${number}`).fill(`Heir ${number}`);
    await app.choose(`Relationship of Nominee ${number}`, 'Child');
    await field(app, `Share of Nominee ${number} (%)`).fill(share);
    await app.press('Save');
  };
  await enter(1, '60');
  // Somebody has to receive the rest.
  await app.press('Continue');
  await app.press('Add More');
  await enter(2, '40');
  await app.look('group-nominees');
  await app.press('Continue');
  await app.heading('Agreement & Declaration');
});
