import { type App, expect, test } from './app';

test.use({ build: 'samples' });

const show = (app: App, sample: string) => app.open(`/#${encodeURIComponent(sample)}`);

test.describe('with a mouse', () => {
  // Where the browser plays a phone, a long drag of the mouse doesn't reach the sheet whole.
  test.use({ isMobile: false });

  test('a sheet follows a drag, comes back from a short one and closes from a long one', async ({ app }) => {
    const { mouse } = app.page;
    await show(app, 'CustomBottomSheet/Open');
    const done = app.button('Done');
    await expect(done).toBeInViewport({ ratio: 1 });
    await app.page.waitForTimeout(600);
    const top = async () => (await done.boundingBox())?.y ?? 0;
    const start = await top();

    const drag = async (distance: number) => {
      await mouse.move(215, start - 62);
      await mouse.down();
      for (let step = 1; step <= 10; step += 1) {
        await mouse.move(215, start - 62 + (distance * step) / 10);
        await app.page.waitForTimeout(30);
      }
    };
    await drag(60);
    expect(await top()).toBeGreaterThan(start + 20);
    await app.page.waitForTimeout(200);
    await mouse.up();
    await expect.poll(top).toBeLessThan(start + 2);
    await app.sees(/^open/);

    await drag(300);
    await mouse.up();
    await app.sees(/^closed/);
    await expect(done).not.toBeInViewport();

    await app.press('Open');
    await expect(done).toBeInViewport({ ratio: 1 });
    await app.button('Close').click({ position: { x: 215, y: 300 } });
    await app.sees(/^closed/);
  });

  test('a message leaves every press to what it covers, and goes with a swipe', async ({ app, page }) => {
    await show(app, 'Toast/Normal');
    await app.press('Titled');
    await app.sees('The PIN you entered is wrong.');
    await app.press('Covered');
    await app.sees('Covered 1');

    await app.press('Brief');
    await app.sees('Saved');
    const covered = await app.button('Covered').boundingBox();
    const [x, y] = [(covered?.x ?? 0) + 100, (covered?.y ?? 0) + 40];
    await page.mouse.move(x, y);
    await page.mouse.down();
    await page.mouse.move(x, y - 12);
    await page.mouse.move(x, y - 80);
    await page.mouse.up();
    await expect(app.text('Saved')).toBeHidden({ timeout: 300 });
    await app.sees('Covered 1');
  });
});

test('a sheet never outlives its page, however soon after the tap that is left', async ({ app, page }) => {
  await show(app, 'CustomBottomSheet/On a page that is left');
  await expect(app.button('Leave')).toBeVisible();
  const openers = [
    page.getByRole('combobox', { name: 'Drop-down' }),
    app.button('Popup'),
    app.button('Media picker'),
  ];
  for (const opener of openers)
    for (const delay of [0, 30, 60, 90, 200]) {
      await opener.evaluate(async (element: HTMLElement, wait) => {
        const leave = [...document.querySelectorAll<HTMLElement>('[role=button]')].find(
          ({ textContent }) => textContent === 'Leave',
        );
        element.click();
        await new Promise((resolve) => setTimeout(resolve, wait));
        leave?.click();
      }, delay);
      // What is on its way by now gets the time to arrive.
      await page.waitForTimeout(400);
      await expect(page.getByRole('dialog'), `left after ${delay} ms`).toHaveCount(0);
      await app.press('Return');
    }
});

test('a price that moves leaves the name beside it where it is', async ({ app }) => {
  await show(app, 'StockRecord/Busy market');
  const name = app.text('Company Number 11');
  const widths = new Set<number | undefined>();
  for (let look = 0; look < 20; look += 1) {
    widths.add((await name.boundingBox())?.width);
    await app.page.waitForTimeout(50);
  }
  expect(widths.size).toBe(1);
});

test('what has just risen under a finger, or is closing, takes no press', async ({ app, page }) => {
  await show(app, 'CustomPopup/Question');
  const confirm = app.button('Yes, Confirm');
  await confirm.click();
  await app.sees('positive');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // A double tap: the second one lands on what the first has just called.
  const box = await app.button('Open').boundingBox();
  const place = { x: (box?.x ?? 0) + 60, y: (box?.y ?? 0) + 20 };
  for (let tap = 0; tap < 2; tap += 1) {
    await page.touchscreen.tap(place.x, place.y);
    await page.waitForTimeout(60);
  }
  await expect(page.getByRole('dialog', { name: 'Logout' })).toBeVisible();
  await page.waitForTimeout(600);
  await expect(confirm).toBeInViewport({ ratio: 1 });
  await page.touchscreen.tap(place.x, place.y);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('what is typed in a sheet arrives whole', async ({ app }) => {
  await show(app, 'CustomBottomSheet/Field');
  await app.page
    .getByRole('textbox', { name: 'Note' })
    .pressSequentially('Every letter counts', { delay: 5 });
  await expect(app.page.getByText('Every letter counts', { exact: true })).toBeVisible();
});

test('toasts replace each other, wait for each other, and go when they are closed', async ({ app }) => {
  await show(app, 'Toast/Normal');
  await app.press('Titled');
  await app.sees('The PIN you entered is wrong.');
  await app.press('Failure');
  await app.sees('Something went wrong. Try again!');
  await expect(app.text('The PIN you entered is wrong.')).toBeHidden();
  await expect(app.text('Something went wrong. Try again!')).toBeHidden();

  await app.press('Three');
  for (const text of ['First', 'Second', 'Third']) await app.sees(text);
  await expect(app.text('Third')).toBeHidden();

  await app.press('Long');
  await app.sees('Your bank refused the transfer');
  await app.press('Close');
  await expect(app.text('Your bank refused the transfer')).toBeHidden();
});

test('a code may be typed from any box, or pasted with its blanks', async ({ app, page }) => {
  await show(app, 'OTPView/Code');
  const boxes = page.getByRole('textbox', { name: 'Code' });
  await boxes.click({ position: { x: 20, y: 20 } });
  await page.keyboard.type('12');
  await boxes.click({ position: { x: 20, y: 20 } });
  await page.keyboard.type('3');
  await app.sees('Entered: 123');
  await boxes.fill('');
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.evaluate(() => navigator.clipboard.writeText(' 98 76-54 '));
  await page.keyboard.press('Control+V');
  await app.sees('Entered: 987654');
  await page.evaluate(() => navigator.clipboard.writeText('123456'));
  await boxes.click();
  await page.keyboard.press('Control+V');
  await app.sees('Entered: 123456');
});

test('a quote row follows its symbol, and no other row changes', async ({ app, page }) => {
  await show(app, 'StockRecord/Normal');
  await app.sees('$402.12');
  const changed = await page.evaluate(async () => {
    const rows = new Set<string>();
    new MutationObserver((changes) => {
      for (const { target } of changes)
        rows.add(
          target.parentElement?.closest('[role=button]')?.textContent?.replace(/\$.*|-\$.*/, '') ?? '',
        );
    }).observe(document.body, { subtree: true, childList: true, characterData: true, attributes: true });
    const { GlobalEvents } = globalThis as unknown as { GlobalEvents: { setStockInfo(info: object): void } };
    GlobalEvents.setStockInfo({ symbol: 'MSFT', lastPx: 410, change: 6.65, changePercent: 1.648 });
    await new Promise((resolve) => setTimeout(resolve, 500));
    return [...rows];
  });
  await app.sees('$410.00');
  await app.sees('$6.65 1.64%');
  expect(changed).toEqual(['MMicrosoft CorporationMSFT']);
});

test('tabs stand under a header that makes room and comes back', async ({ app, page }) => {
  await show(app, 'PagerTabBar/Under a header');
  const header = app.text('Header');
  await expect(header).toBeInViewport();
  await page.mouse.move(215, 600);
  await page.mouse.wheel(0, 900);
  await expect(header).not.toBeInViewport();
  await expect(app.tab('Upcoming')).toBeInViewport();
  await page.mouse.wheel(0, -250);
  await expect(header).toBeInViewport();
  await page.mouse.wheel(0, 900);
  await app.tab('Closed').click();
  await expect(app.text('Closed 1')).toBeInViewport();
  await expect(header).toBeInViewport();
  await app.look('kit-tabs');
});

test('a list of the store asks for pages until a short one has come', async ({ app, page }) => {
  await show(app, 'CustomFlatList/Full');
  await app.press('Loaded');
  await app.sees('Today');
  await page.mouse.move(215, 600);
  for (let turn = 0; turn < 10; turn += 1) {
    await page.mouse.wheel(0, 1000);
    await page.waitForTimeout(100);
  }
  await app.sees('Asked for: 0');
  await show(app, 'CustomFlatList/Empty');
  await page.reload();
  await app.press('Loaded');
  await app.sees('No Notifications');
});

test('a date is what its wheels were pressed and turned to, however soon it is confirmed', async ({
  app,
  page,
}) => {
  await show(app, 'CustomDatePicker/Looks');
  const wheel = (name: string) => page.getByRole('slider', { name });
  const press = (name: string, row: string) =>
    wheel(name).getByText(row, { exact: true }).dispatchEvent('click');
  await app.press('Filled, 2025-02-03');
  await press('Year', '1931');
  await press('Month', 'December');
  await press('Day', '31');
  await press('Month', 'April');
  await press('Month', 'May');
  await app.button('Confirm').dispatchEvent('click');
  await expect(wheel('Day')).toHaveCount(0);

  await app.press('Filled, 1931-05-31');
  const turn = async (name: string, rows: number) => {
    const { x, y, width, height } = (await wheel(name).boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
    await page.mouse.move(x + width / 2, y + height / 2);
    await page.mouse.wheel(0, (rows * height) / 5);
  };
  await wheel('Year').getByText('1933', { exact: true }).click();
  await turn('Year', 3);
  await expect(wheel('Year')).toHaveAttribute('aria-valuetext', '1936');
  await turn('Month', -3);
  await expect(wheel('Month')).toHaveAttribute('aria-valuetext', 'February');
  await app.look('kit-date-wheels');
  await app.press('Confirm');
  await expect(app.button('Filled, 1936-02-29')).toBeVisible();
});

test('the section with the newest headlines shows five', async ({ app }) => {
  await show(app, 'News/Newest');
  await app.sees('February 04, 2025 10:39 AM');
  const headlines = await app.page.getByRole('button').allInnerTexts();
  expect(headlines.map((text) => text.split('\n')[0])).toEqual(['AAPL', 'MSFT', 'TSLA', 'AMZN', 'GOOG']);
});
