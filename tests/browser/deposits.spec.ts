/*
 * Walks through bringing money in: the form, the quote in its sheet, the payment provider's page
 * in an iframe, and the funding history. The helpers build on each other, from the tax number
 * through the quote to the checkout, and each returns only when its stage is on the screen. The
 * tests then disturb one stage, with fast taps, late or refused answers, a lost line, links or
 * another person's session. They judge by the screen, by the calls that the sandbox counted and by
 * the cash in the account.
 */
import { type App, expect, test } from './app';

/**
 * Reads the person from the sandbox and not from the screen, so that a test can check the account
 * itself. It throws early if she isn't there.
 */
const asha = ({ sandbox }: App) => {
  const person = sandbox.world.personBy('asha@trader.test');
  if (!person) throw new Error('Asha has left');
  return person;
};

/** The funding service knows Asha's tax number. */
async function seesPan(app: App) {
  const pan = app.page.getByRole('textbox', { name: 'PAN Number' });
  // Waiting for the value also waits for the service's answer, so that callers don't press Proceed
  // while the number is still on its way.
  await expect(pan).toHaveValue('ABCPR1234F');
  await expect(pan).toBeDisabled();
}

/** From the deposit screen to the quote for 50,000 rupees. */
async function askForQuote(app: App) {
  await seesPan(app);
  await app.type('Amount (INR)', '50000');
  // The second click must not ask for a second quote; the first test below counts the calls.
  await app.button('Proceed').dblclick();
  await app.heading('Receivable Amount');
}
/** The button of the sheet lies above that of the form. */
const proceed = (app: App) => app.button('Proceed').last();
/**
 * A click toggles the box, so it is ticked once per visit to the deposit screen. It stays ticked
 * for later quotes, and a second call would take the consent back.
 */
const consent = (app: App) => app.page.getByRole('checkbox', { name: /self-funded/ }).click();
const provider = (app: App) => app.page.frameLocator('iframe[title="Payment Gateway"]');

async function toCheckout(app: App) {
  await askForQuote(app);
  await consent(app);
  await proceed(app).click();
  await provider(app).getByRole('heading', { name: 'Secure payment' }).waitFor();
}

test('money comes in through the payment provider, once and without animations', async ({ app, sandbox }) => {
  const { account } = asha(app);
  await app.page.emulateMedia({ reducedMotion: 'reduce' });
  await app.enter();
  await app.goTo('DepositFunds');
  await app.sees('$10,250.75');
  await seesPan(app);
  // Nothing has been typed as an amount yet, so the form has to complain instead of asking for a
  // quote.
  await app.press('Proceed');
  await app.sees('Amount is required');
  await app.look('deposit-wrong');
  await askForQuote(app);
  await expect(proceed(app)).toBeDisabled();
  await app.look('deposit-quote');
  await consent(app);
  // For one second the payment is under way. The double click, the Escape key and the click near
  // the top of the page all fall into it, and none may order twice or lose the checkout.
  sandbox.line.break({ path: 'funds/deposit', delay: 1000, times: 1 });
  await proceed(app).dblclick();
  await app.page.keyboard.press('Escape');
  await app.page.mouse.click(200, 50);
  await provider(app).getByText('₹50,000 from HDFC BANK').waitFor();
  await app.look('checkout');
  await provider(app).getByRole('button', { name: 'Pay now' }).click();
  await app.sees('Payment Successfully Initiated');
  await app.look('checkout-paid');
  await app.heading('Funding History');
  await app.sees('569.15');
  await app.look('history-after-deposit');
  // One call each, though both buttons were clicked twice.
  expect(['fx/lrs', 'funds/deposit'].map((path) => sandbox.line.callsTo(path).length)).toEqual([1, 1]);
  // 10,250.75 and the 569.15 from the history make 10,819.90.
  expect(account.cash).toBe(10_819.9);
  await app.press('Back');
  await app.heading('Deposit Funds');
  await app.sees('$10,819.90');
});

test('a payment that the bank refuses, and one that the person closes', async ({ app, sandbox }) => {
  await app.enter();
  await app.goTo('DepositFunds');
  await toCheckout(app);
  await provider(app).getByRole('button', { name: 'Let the bank refuse it' }).click();
  await app.sees('Payment could not be completed');
  await app.look('checkout-refused');
  await app.heading('Deposit Funds');

  // It can be closed though its page doesn't come.
  sandbox.line.break({ path: 'checkout/pay', delay: 5000 });
  await askForQuote(app);
  // No consent here: the tick from `toCheckout` still holds.
  await proceed(app).click();
  // Looks for the frame itself and not for its content, which is five seconds away.
  await app.page.getByTitle('Payment Gateway').waitFor();
  await app.press('Close');
  await app.heading('Funding History');
  await app.press('Back');
  await app.heading('Deposit Funds');
  // Neither the refused payment nor the closed one has moved any money.
  expect(asha(app).account.cash).toBe(10_250.75);
});

/** The person pays in the app of their bank, without a word to this one. */
async function payElsewhere({ sandbox }: App) {
  // A map keeps the order of insertion, so this is the oldest payment. The tests that call this
  // have started just one.
  const [order] = [...sandbox.world.payments.keys()];
  // Sent by the test runner and not by the page, so it gets through even while the browser is
  // offline.
  const answer = await fetch(`${sandbox.url}/checkout/orders/${order}`, { method: 'POST', body: 'paid' });
  expect(answer.ok).toBe(true);
}
/**
 * Hands the running app a link without loading the page anew, so that an open checkout is still
 * there when it arrives. A channel object never hears its own messages, but others of that name in
 * the same page do.
 */
const link = (app: App, address: string) =>
  app.page.evaluate((text) => new BroadcastChannel('links').postMessage(text), `vivadozed://${address}`);
const PAID = 'Payment Successfully Initiated';

test('a payment that the line cuts off is shown to the person who made it, once', async ({ app, page }) => {
  await app.enter();
  await app.goTo('DepositFunds');
  await toCheckout(app);
  // Cut off before the payment is made, so the provider's page can't tell the app about it. The
  // app has to find out by itself once the line is back.
  await page.context().setOffline(true);
  await app.button('Retry').waitFor();
  await payElsewhere(app);
  await page.context().setOffline(false);
  await app.heading('Funding History');
  await app.sees(PAID);
  await app.sees('569.15');
  await app.look('history-after-gap');
  await app.press('Back');
  await app.atHome();
  await app.open();
  await app.atHome();
  // The payment was shown before this reload, so the app must not lead to it again.
  expect(await app.screen()).not.toBe('FundingHistory');
});

test('an app that was closed during a payment shows it behind the finger, to nobody else', async ({
  app,
}) => {
  await app.enter();
  await app.goTo('DepositFunds');
  await toCheckout(app);
  await payElsewhere(app);
  // With the finger refused, the app stops at Retry.
  await app.device({ biometrics: { next: 'cancel' } });
  await app.open('/depositeFund?success=true');
  await app.button('Retry').waitFor();
  // Counts hidden elements too, so the payment may not even lie unseen behind the lock.
  await expect(app.page.getByText(PAID)).toHaveCount(0);

  const endSession = async () => {
    await app.page.evaluate(() => {
      // Puts the stored end of the session far into the past; the reload that follows has to lead
      // to the sign-in screen.
      for (const key of Object.keys(localStorage))
        if (key.includes('absoluteLogoutAt')) localStorage.setItem(key, '1');
    });
    await app.open('/depositeFund?success=true');
    await app.heading('Login');
    await app.device({ biometrics: { next: 'success' } });
  };
  // Doesn't wait for the home tabs, because Asha is led to the funding history instead.
  const signIn = async (email: string) => {
    await app.signIn(email);
    await app.press('I Agree');
    await app.press('Enable Now');
  };
  await endSession();
  // Somebody else comes first, so that a payment kept on the device without its owner would show
  // up here.
  await signIn('meera@trader.test');
  await app.atHome();
  await app.goTo('FundingHistory');
  await app.sees('No transactions found');
  await expect(app.page.getByText(PAID)).toHaveCount(0);

  await endSession();
  await signIn('asha@trader.test');
  await app.heading('Funding History');
  await app.sees(PAID);
  await app.press('Back');
  await app.atHome();
});

test('a link says nothing of a payment that only the funding history can tell', async ({ app, page }) => {
  await app.enter();
  await app.goTo('DepositFunds');
  await toCheckout(app);
  // The link claims success though nobody has paid, so the app may only say that it can take a
  // while.
  await link(app, 'depositeFund?success=true');
  await app.heading('Funding History');
  await app.sees(/may take up to 7 working days/);
  await expect(page.getByText(PAID)).toHaveCount(0);
  await app.look('history-after-link');
  await app.press('Back');
  await app.heading('Deposit Funds');

  // What was once confirmed stays confirmed.
  await askForQuote(app);
  // The sheet's button works at once, since the consent was given in `toCheckout`.
  await proceed(app).click();
  await provider(app).getByRole('heading', { name: 'Secure payment' }).waitFor();
  // Now the link reports a failure, while the provider's page is open again.
  await link(app, 'depositeFund?success=false');
  await app.sees('Payment could not be completed');
  await app.look('history-after-refusal');
  await app.press('Back');
  await app.heading('Deposit Funds');

  // Whoever hasn't paid anything reads nothing of a payment.
  await link(app, 'depositeFund?success=true');
  // The same link as at first, but with no checkout open: it leads to the history and adds no
  // message about a payment.
  await app.heading('Funding History');
  await app.sees('Initiated');
  await expect(page.getByText(/payment|working days/i)).toHaveCount(0);
});

test('one quote orders one payment, however fast the taps come', async ({ app, sandbox }) => {
  await app.enter();
  await app.goTo('DepositFunds');
  // Milliseconds between two clicks: none, then too few for the sheet to be surely gone, then some
  // more.
  for (const gap of [0, 25, 60]) {
    await askForQuote(app);
    // Only in the first round; in the next ones a click would take the tick away.
    if (!gap) await consent(app);
    // It stands still by then.
    await proceed(app).hover();
    const box = await proceed(app).boundingBox();
    // Clicks at bare coordinates, because a click on the button would first wait until it can be
    // pressed. This way the second one lands whatever lies there by then.
    const at = [(box?.x ?? 0) + 40, (box?.y ?? 0) + 20] as const;
    await app.page.mouse.click(...at);
    await app.page.waitForTimeout(gap);
    await app.page.mouse.click(...at);
    await provider(app).getByRole('heading', { name: 'Secure payment' }).waitFor();
    await app.press('Close');
    await app.press('Back');
    await app.heading('Deposit Funds');
  }
  // Three rounds with two clicks each, and one order per round.
  expect(sandbox.line.callsTo('funds/deposit')).toHaveLength(3);
});

test('somebody whose tax number nobody knows types it', async ({ app, sandbox }) => {
  const body = { accountNumber: 'LUM10010', panNumber: '', nationalIdNumber: '784-1990-1234567-1' };
  sandbox.line.break({ path: 'reports/pan', answer: { status: 200, body } });
  await app.enter();
  await app.goTo('DepositFunds');
  // While the number is asked for, the button takes no press.
  await expect.poll(() => sandbox.line.callsTo('reports/pan').length).toBe(1);
  await app.press('Proceed');
  await app.sees('PAN number is required');
  // One letter short of a full number.
  await app.type('PAN Number', 'abcpm1234');
  await app.type('Amount (INR)', '-5');
  await app.press('Proceed');
  await app.sees('Invalid PAN number');
  await app.sees('Amount must be greater than zero');
  // The spaces and small letters are meant to be forgiven: the service has to receive ABCPM1234K.
  await app.type('PAN Number', 'abcpm 1234k ');
  await app.type('Amount (INR)', '20000');
  await app.press('Proceed');
  await app.heading('Receivable Amount');
  // The lists must be equally long, so this also proves that the two wrong attempts never reached
  // the service.
  expect(sandbox.line.callsTo('fx/lrs').map(({ body }) => body)).toMatchObject([
    { bankName: 'hdfc', panNumber: 'ABCPM1234K', amount: '20000' },
  ]);
});

test('the payment is for the bank that was quoted, whatever is chosen by then', async ({ app, sandbox }) => {
  const { funding } = asha(app);
  funding.link({ name: 'ICICI BANK', accountNumber: '777788889999', branch: 'ICIC0001234' }).linkedAt = 0;
  await app.enter();
  await app.goTo('DepositFunds');
  await seesPan(app);
  await app.type('Amount (INR)', '9000');
  // Leaves a second in which the other bank can be chosen while the quote for HDFC is still on its
  // way.
  sandbox.line.break({ path: 'fx/lrs', delay: 1000, times: 1 });
  await app.press('Proceed');
  await app.page.getByRole('radio', { name: /ICICI/ }).click();
  await app.heading('Receivable Amount');
  await consent(app);
  await proceed(app).click();
  await provider(app).getByText('₹9,000 from HDFC BANK').waitFor();
});

test('a payment that is answered after the person has left opens no checkout', async ({ app, sandbox }) => {
  await app.enter();
  await app.goTo('DepositFunds');
  await askForQuote(app);
  await consent(app);
  sandbox.line.break({ path: 'funds/deposit', delay: 1500 });
  // Set up before the press, so that the answer can't come unnoticed. Without waiting for it, the
  // checks below would run before there was anything to open a checkout.
  const answer = app.page.waitForResponse((response) => response.url().includes('funds/deposit'));
  await proceed(app).click();
  await app.goTo('Tab');
  await answer;
  await expect(app.page.getByRole('heading', { name: 'Receivable Amount' })).toHaveCount(0);
  await app.atHome();
  expect(await app.screen()).not.toBe('GlomoPayScreen');
});

test('a quote waits for whoever was led to another screen meanwhile', async ({ app, sandbox }) => {
  await app.enter();
  await app.goTo('DepositFunds');
  await seesPan(app);
  // Keeps the answer back until the returned function is called, by which time another screen is
  // open.
  const answerQuote = sandbox.line.hold('fx/lrs');
  await app.type('Amount (INR)', '50000');
  await app.press('Proceed');
  await app.goTo('NotificationsScreen');
  await app.heading('Notification');
  answerQuote();
  // Gives the app time to act on the quote; only then does a hidden dialog mean that it is
  // waiting.
  await app.rests();
  await expect(app.page.getByRole('dialog')).toBeHidden();
  await app.press('Back');
  await app.heading('Receivable Amount');
});

test('what the funding service refuses', async ({ app, sandbox }) => {
  await app.enter();
  await app.goTo('DepositFunds');
  await seesPan(app);
  await app.type('Amount (INR)', '999999999');
  await app.press('Proceed');
  await app.sees('This is more than you may send abroad in a year');
  await askForQuote(app);
  await consent(app);
  // The quote on the screen is now unknown to the service, as if it had been used already.
  sandbox.world.quotes.clear();
  await proceed(app).click();
  await app.sees('The quote is unknown or was used already');
  // A quote that can't be paid must not stay open for another try.
  await expect(app.page.getByRole('heading', { name: 'Receivable Amount' })).toHaveCount(0);
});

test.describe('with another key than the funding service', () => {
  // Set within this group, so that the other tests keep the usual key.
  test.use({ settings: { GLOMO_CIPHER_KEY: 'another key here' } });
  test('a payment whose page nobody can read opens no checkout', async ({ app }) => {
    await app.enter();
    await app.goTo('DepositFunds');
    await askForQuote(app);
    await consent(app);
    await proceed(app).click();
    await app.sees('Something went wrong. Try again!');
    // The message alone isn't enough: the person has to be still on the form and not on an empty
    // checkout.
    expect(await app.screen()).toBe('DepositFunds');
  });
});

test('the manual of another bank is drawn with all its pages, and can be kept', async ({ app, sandbox }) => {
  await app.enter();
  await app.goTo('DepositFunds');
  await app.page.getByRole('radio', { name: /KOTAK/ }).click();
  await app.look('deposit-manual');
  await app.press('View & Download Instructions');
  await app.heading('Instructions');
  // A locator searches anew at each use, so it also serves for the second opening of the
  // instructions below.
  const pages = app.page.frameLocator('iframe[title="Instructions"]').locator('canvas');
  // The script that draws them is large.
  await expect(pages).toHaveCount(5, { timeout: 30_000 });
  /** How many dots of each page are dark. */
  const ink = () =>
    pages.evaluateAll((canvases) =>
      (canvases as HTMLCanvasElement[]).map((canvas) => {
        const { data } = canvas.getContext('2d')?.getImageData(0, 0, canvas.width, canvas.height) ?? {};
        // Each pixel has four bytes with red first, so looking at every fourth byte counts a pixel
        // once. A canvas without a context counts as having no ink.
        return data?.filter((value, index) => index % 4 === 0 && value < 100).length ?? 0;
      }),
    );
  // The page with the least ink decides, so one blank white page fails the test. The five pages
  // must be there before this, as the minimum of an empty list is infinity and would pass.
  await expect.poll(async () => Math.min(...(await ink()))).toBeGreaterThan(1000);
  await app.look('instructions');
  // Listens before the press, or a quick download would be missed.
  const download = app.page.waitForEvent('download');
  await app.press('Download Instructions');
  expect((await download).suggestedFilename()).toMatch(/^KOTAK_\d{8}_\d{6}\.pdf$/);
  await app.sees(/^KOTAK_\d{8}_\d{6}\.pdf saved in Downloads$/);

  // A network that wants a login answers like this, with status 200 and a web page. The status
  // therefore proves nothing, and no page may be drawn from it.
  sandbox.line.break({ path: 'kotak-manual', answer: { status: 200, body: '<html>Log in to this network' } });
  await app.press('Back');
  await app.press('View & Download Instructions');
  await app.heading('Instructions');
  await expect(pages).toHaveCount(0);
  await app.look('instructions-missing');
});
