import { TRADING_HOURS } from '../browser/app';
import { expect, type Phone, test } from './phone';

/** The ways back that a phone has of its own: an iPhone's swipe and Android's button. */
test.use({ time: TRADING_HOURS });

/** The screens that lie on each other, the lowest first. */
function pile(phone: Phone) {
  const stacks = phone.app.views.all().filter(({ kind }) => kind === 'RNSScreenStack');
  return stacks.find(({ children }) => children.length > 1)?.children ?? [];
}

test('an iPhone goes back from the edge alone, not when a finger follows the price line', async ({
  phone,
  os,
}) => {
  test.skip(os !== 'ios');
  await phone.enter();
  await phone.press(/Progressive/);
  await phone.page('Price chart');
  // Left open, iOS 26 goes back from anywhere.
  expect(pile(phone).map(({ props }) => props.fullScreenSwipeEnabled)).toEqual(['false', 'false']);
});
