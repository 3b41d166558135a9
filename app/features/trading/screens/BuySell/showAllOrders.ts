import { navigateWithReset } from '#/shell/navigation';
import { AppRoute, TabRoute } from '#/shell/routes';

/** All of them: the order that was just sent may wait, or may have been filled. */
export const showAllOrders = () => navigateWithReset(AppRoute.TAB, TabRoute.TRADE, { section: '2' });
