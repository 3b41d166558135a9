import { navigateWithPush } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';

/** Opens the page of a symbol; the record that a list holds of it goes along. */
export const clearNavigateToStockDetails = (record: object) =>
  navigateWithPush(AppRoute.STOCK_DETAIL, record);
