import { TRADING_HOURS } from '../browser/app';
import type { ViewNode } from './host/views';
import { expect, type Phone, test } from './phone';

/** The ways back that a phone has of its own: an iPhone's swipe and Android's button. */
test.use({ time: TRADING_HOURS });

const within = (view: ViewNode): ViewNode[] => [view, ...view.children.flatMap(within)];

/** The screens that lie on each other, the lowest first. */
function pile(phone: Phone) {
  const stacks = phone.app.views.all().filter(({ kind }) => kind === 'RNSScreenStack');
  return stacks.find(({ children }) => children.length > 1)?.children ?? [];
}

/**
 * Presses what a swipe uncovers: since iOS 26 that takes presses while the upper screen still slides away, and before
 * the app hears of it. If the app removed that screen now, it would stay as an empty view that no touch gets past.
 */
async function pressBeneathSwipe(phone: Phone, label: string) {
  const [upper, beneath] = pile(phone).toReversed();
  const isMeant = ({ props }: ViewNode) => props.onClick && props.accessibilityLabel === label;
  const view = beneath && within(beneath).find(isMeant);
  if (!view) throw new Error(`"${label}" isn't there`);
  phone.app.views.fire(view, 'topClick');
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(pile(phone).at(-1)?.tag).toBe(upper?.tag);
  await phone.pressBack();
}

test('an iPhone goes back from the edge alone, not when a finger follows the price line', {
  tag: '@ios',
}, async ({ phone }) => {
  await phone.enter();
  await phone.press('Progressive Corp');
  await phone.page('Price chart');
  // Left open, iOS 26 goes back from anywhere.
  expect(pile(phone).map(({ props }) => props.fullScreenSwipeEnabled)).toEqual(['false', 'false']);
});

test('what is pressed while a stock still slides away leaves the stock to the phone', {
  tag: '@ios',
}, async ({ phone }) => {
  await phone.enter();
  await phone.press('Progressive Corp');
  await phone.page('Price chart');
  await pressBeneathSwipe(phone, 'Portfolio');
  await phone.sees(/^Invested/);

  await phone.press('Search');
  await phone.type(/^Search/, 'progr');
  await phone.press('Progressive Corp');
  await phone.page('Price chart');
  await pressBeneathSwipe(phone, 'Back');
  await phone.press('Back');
  await phone.sees(/^Invested/);

  await phone.press('Explore');
  await phone.press('Screeners');
  await phone.press('Growth Stocks');
  await phone.press(/Palantir/);
  await phone.page('Price chart');
  await pressBeneathSwipe(phone, 'Back');
  await phone.sees(/^Palantir/);
});

test('who registers from the first screen stays until the answer', async ({ phone, sandbox }) => {
  phone.open();
  await phone.press('Sign Up');
  await phone.type(/^First Name/, 'Tara');
  await phone.type(/^Last Name/, 'Souza');
  await phone.choose('Tax Residency', 'Resident Indian');
  await phone.type(/^Phone Number/, '9123456780');
  await phone.type(/^Email/, 'tara@trader.test');
  await phone.type(/^Password/, 'Strong#2026');
  await phone.type(/^Retype Password/, 'Strong#2026');
  await phone.press(/agree/i);
  const answer = sandbox.line.hold('register');
  await phone.press('Create Now');
  await expect.poll(() => sandbox.line.callsTo('b2c/register')).toHaveLength(1);
  await phone.pressBack();
  await phone.sees('Create an Account');
  answer();
  await phone.sees(/^You can resend code/);
  await phone.pressBack();
  await phone.sees('Create an Account');
  await phone.pressBack();
  await phone.sees(/^Welcome to Lumeno/);
});
