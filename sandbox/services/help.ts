/*
 * Serves the list of frequent questions without a credential, and a person's notifications page by
 * page with one. The notifications are made afresh for each call, so nothing is stored and none
 * can be marked as read.
 */
import { Hono } from 'hono';
import { faqList } from '../../app/features/help/state/faqList';
import { complain, keysOff, ok, withAccessToken, withoutCredential } from '../answers';
import type { World } from '../world';

const PAGE = 10;
/**
 * Being larger than `PAGE`, this gives a full first page and a short second one.
 */
const ALL = 12;

/** What people ask, and what they are told. */
export function help(world: World) {
  const app = new Hono();
  app.get('/v1/get-faqs', withoutCredential, (context) => context.json(ok({ data: faqList })));
  app.post(
    '/v1/notifications',
    withAccessToken(world)(async (context, person) => {
      if (context.req.header('content-type') !== 'application/x-www-form-urlencoded')
        return complain(context, 'the page is asked for by a form');
      const given = await context.req.parseBody();
      const off = keysOff(given, ['page_no']);
      if (off) return complain(context, off);
      // Pages count from 1 here: page 2 starts at index 10 and brings messages 11 and 12, and page
      // 3 is empty.
      const first = (Number(given.page_no) - 1) * PAGE;
      const notifications = Array.from({ length: ALL }, (_, index) => ({
        date: `${index + 1}h`,
        title: `Message ${index + 1}`,
        description: ` For ${person.firstName} `,
        category: '',
        isRead: index > 1,
      }));
      return context.json(ok({ data: notifications.slice(first, first + PAGE) }));
    }),
  );
  return app;
}
