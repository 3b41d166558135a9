import type { Account } from '#/features/signin/state/userRecord';
import { asSent, custom, model, one, raw, trimmed } from '#/services/model';

/** The states of a linked bank that the app shows. */
export const BANK_STATUS = Object.freeze({
  APPROVED: 'APPROVED',
  PENDING_APPROVAL: 'PendingApproval',
} as const);

/** A bank account that is linked to the brokerage account. */
export class BankEntries extends model({
  entryId: raw<number>(),
  /** The account as the platform wants it named when the link is cancelled. */
  account: raw<string>(),
  status: raw<string>(),
  /** The bank and the last digits of the account: "HDFC BANK x1234". */
  nickname: raw<string>(),
  ...asSent()('creationTime', 'advisorPolicy', 'note', 'externalId', 'international', 'relationshipType'),
}) {}

export const isApproved = ({ status }: BankEntries) => status === BANK_STATUS.APPROVED;
export const isPending = ({ status }: BankEntries) => status === BANK_STATUS.PENDING_APPROVAL;

class Address extends model(
  asSent<string>()('streetAddress', 'country', 'city', 'postalCode', 'stateProvince'),
) {}

/** What the platform answers when a bank was linked. */
export class BankBeneficiaryEntry extends model({
  beneficiaryAddress: one(() => Address),
  bankAddress: one(() => Address),
  signzyNameMatchScore: custom((score) => Number.parseFloat(String(score))),
  ...asSent()(
    'entryId',
    'source',
    'status',
    'advisorPolicy',
    'nickname',
    'note',
    'externalId',
    'bankName',
    'bankCode',
    'bankBranch',
    'beneficiaryName',
    'bankAccount',
    'international',
    'relationshipType',
  ),
}) {}

class UserAccount extends model({ accountNumber: trimmed() }) {}

/** Links a bank; the branch is its IFSC code. */
export class CreateBankAccount extends model({
  userAccount: one(() => UserAccount),
  bankAccount: trimmed(),
  bankBranch: trimmed(),
  beneficiaryName: trimmed(),
  international: raw<boolean>(),
  bankSwift: raw<string>(),
}) {
  static getObject(
    accountNumber?: string,
    bankAccount?: string,
    bankBranch?: string,
    beneficiaryName?: string,
    international?: boolean,
    bankSwift?: string,
  ) {
    const userAccount = UserAccount.of({ accountNumber });
    return CreateBankAccount.of({
      userAccount,
      bankAccount,
      bankBranch,
      beneficiaryName,
      international,
      bankSwift,
    });
  }
}

/** Takes the link of a bank away. */
export class DeleteBankAccount extends model({ reason: trimmed(), account: trimmed() }) {
  static getObject(reason?: string, account?: string) {
    return DeleteBankAccount.of({ reason, account });
  }
}

/** The form for a new bank. */
export class AddBankFormModel extends model({
  accountName: trimmed('account_name'),
  accountNo: trimmed('account_no'),
  ifscCode: trimmed('ifsc_code'),
  swiftCode: trimmed('swift_code'),
}) {
  static getObject(accountName?: string, accountNo?: string, ifscCode?: string, swiftCode?: string) {
    return AddBankFormModel.of({ accountName, accountNo, ifscCode, swiftCode });
  }
}

const joined = (...names: (string | undefined)[]) => names.filter(Boolean).join(' ');

/** The holder's name as the list of banks shows it. */
export const cardName = (account?: Account) =>
  joined(account?.firstName, account?.middleName, account?.lastName);

/** The holder's name as a new bank is linked with it: several last names take the place of a missing one. */
export const holderName = (account?: Account) =>
  joined(account?.firstName, account?.middleName, account?.lastName || account?.lastNames?.join(' '));
