import { model, trimmed } from '#/services/model';

/** Asks for the balance of an account in a currency. */
export class UserAccountModel extends model({
  accountId: trimmed(),
  account: trimmed(),
  currency: trimmed(),
}) {
  static getObject(accountId?: string, account?: string, currency?: string) {
    return UserAccountModel.of({ accountId, account, currency });
  }
}
