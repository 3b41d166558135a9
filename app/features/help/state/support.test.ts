import {
  type Notification,
  NotificationActions,
  NotificationFormModel,
  NotificationSelectors,
} from '#/features/notifications/state/notificationSlice';
import { store } from '#/root/store';
import { startNewSession } from '#/services/session';
import { blankTokens, setAuthTokens } from '#/services/tokens';
import { help } from '../../../../sandbox/services/help';
import { type Person, World } from '../../../../sandbox/world';
import { stubTransport } from '../../../../tests/transport';
import { HelpActions, HelpSelectors } from './helpSlice';

jest.mock('#/shell/navigation', () => ({ navigateWithReset: jest.fn() }));

test('questions and notifications come from the user service; a failure keeps what came before', async () => {
  const world = new World();
  const person = world.personBy('asha@trader.test') as Person;
  startNewSession();
  setAuthTokens({ ...blankTokens(), accessToken: world.tokens.issue(person.id, 'access').token });
  let isDown = false;
  const service = help(world);
  stubTransport(async ({ method, path, headers, body }) => {
    if (isDown) return { status: 500 };
    const answer = await service.request(`/${path}`, { method, headers, body: body as string });
    return { status: answer.status, body: await answer.json() };
  });
  const load = async () => {
    const running = [
      store.dispatch(HelpActions.getFAQListRequest()),
      store.dispatch(NotificationActions.getNotificationInfoRequest(NotificationFormModel.getObject(2))),
    ];
    expect(
      [HelpSelectors.getIsFaqLoading, NotificationSelectors.isLoading].map((is) => is(store.getState())),
    ).toEqual([true, true]);
    await Promise.all(running);
  };
  const held = () => ({
    question: HelpSelectors.getFaqList(store.getState())[0]?.getQuestion,
    notifications: store
      .getState()
      .notification.list?.map(({ getDescription, getIsRead }: Notification) => [getDescription, getIsRead]),
  });
  await load();
  const loaded = {
    question: 'What is a stock?',
    notifications: [
      ['For Asha', true],
      ['For Asha', true],
    ],
  };
  expect(held()).toEqual(loaded);
  isDown = true;
  await load();
  expect(held()).toEqual(loaded);
});
