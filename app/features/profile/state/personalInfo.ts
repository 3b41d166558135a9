import { filePart } from '#/platform/upload';
import { each, flag, model, number, numberOrZero, text, untrimmed, valueOr, values } from '#/services/model';

const texts = each(untrimmed);
const flags = each(flag);

/** The brokerage platform's own record of the person who is signed in. */
export class PersonalInfo extends model({
  userId: numberOrZero(),
  ...texts(
    'username',
    'email',
    'status',
    'language',
    'currencyCode',
    'homeMarket',
    'branchName',
    'associatedName',
    'associatedPhone',
  ),
  exchanges: valueOr<unknown[]>([]),
  ...texts('quoteType', 'userType', 'createdOn', 'lastloginOn', 'loggedInOn', 'firstLogonOn'),
  ...flags(
    'professional',
    'optionTrading',
    'inetTrading',
    'locked',
    'allowTrailingStop',
    'allowSalesCredit',
    'allowSubRoutes',
    'allowNotHeld',
    'allowAlgos',
    'allowGtc',
    'allowMoo',
    'allowMoc',
    'allowLoc',
    'allowLoo',
    'allowOco',
    'allowGtd',
    'allowFok',
    'allowIoc',
    'allowTso',
    'allowFee1',
    'allowFee2',
    'allowFee3',
    'allowGtm',
    'allowSpreads',
    'allowBuywrites',
    'allowIronCondor',
    'allowOptionRolling',
    'allowCrypto',
    'allowBonds',
    'allowFractionalBonds',
    'allowFundCustody',
    'allowMarket',
    'allowLimit',
    'allowStop',
    'allowStopLimit',
    'allowAon',
    'allowTipranks',
    'shariaSafetyEnabled',
    'domestic',
    'droidEnabled',
    'allowFractionals',
    'allowFractionalLimits',
    'allowMutualFunds',
    'allowAllSessions',
    'allowPreCoreSession',
    'allowCorePostSession',
    'allowOvernightSession',
    'allowPrePost',
    'allAgreementsSigned',
    'allowTrading',
    'sessionExpired',
  ),
  branch: numberOrZero(),
  accountList: valueOr<unknown[]>([]),
}) {}

/** A picture that the person has picked. */
export interface PictureFile {
  uri: string;
  type: string;
  name: string;
}

/** A picture that is to become the person's. Only the first of the files is sent. */
export class ProfileImageModel extends model({ UserId: text(), data: values<readonly PictureFile[]>() }) {
  static getObject(userId?: number | string, data: readonly PictureFile[] = []) {
    return ProfileImageModel.of({ UserId: String(userId ?? ''), data });
  }

  async fileRequest(): Promise<FormData> {
    const form = new FormData();
    const [file] = this.data ?? [];
    if (file) form.append('image', await filePart(file));
    return form;
  }
}

/** Whose picture is asked for, and when: it may have changed since. */
export class ProfileImageGetModel extends model({ UserId: text(), timeStamp: number() }) {
  static getObject(userId?: number | string, timeStamp?: number) {
    return ProfileImageGetModel.of({ UserId: String(userId ?? ''), timeStamp });
  }
}
