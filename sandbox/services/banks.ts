import { type Context, Hono } from 'hono';
import { FundApiErrorIdentifiers as codes } from '../../app/features/funding/state/fundErrorCodes';
import { AppRegex } from '../../app/shell/patterns';
import { complain, keysOff, refuse, withPlatformSession } from '../answers';
import { BANK_NAMES, type Bank, indianTime, type Transfer } from '../funding';
import type { Person, World } from '../world';
import { accountOf } from './platform';

const MOST_BANKS = 3;
/** Branches of this bank whose SWIFT code nobody knows. */
const WITHOUT_SWIFT = 'SBIN';
/** Some codes come with words of the platform's own. */
const ASK_BANK = 'Your branch can tell you its SWIFT code.';
/** An account number that begins like this is refused with the code of the number that follows. */
const REFUSED = '9000000';

/** Linked banks and transfers: part of the brokerage platform. */
export function banks(world: World) {
  const app = new Hono();
  const inSession = withPlatformSession(world);

  const refuseBank = (context: Context, error: string) =>
    context.json({ id: world.unique('refusal'), error, lmid: '', timestamp: world.clock.now() }, 400);

  const record = ({ funding }: Person, bank: Bank) => ({
    entryId: bank.entryId,
    creationTime: indianTime(bank.linkedAt),
    status: bank.isCancelled ? 'CANCELED' : funding.isApproved(bank) ? 'APPROVED' : 'PendingApproval',
    advisorPolicy: null,
    account: `A-${bank.entryId}`,
    nickname: `${bank.name} x${bank.accountNumber.slice(-4)}`,
    note: null,
    externalId: `E-${bank.entryId}`,
    international: true,
    relationshipType: 'WIRE',
  });

  function refusal({ funding }: Person, bankAccount: string, bankBranch: string, bankSwift: string) {
    if (bankAccount.startsWith(REFUSED))
      return Object.values(codes)[Number(bankAccount.slice(REFUSED.length))] ?? codes.UnexpectedError;
    const linked = funding.banks.filter(({ isCancelled }) => !isCancelled);
    if (linked.some(({ accountNumber }) => accountNumber === bankAccount))
      return codes.BankRelationshipAlreadyExist;
    if (linked.length >= MOST_BANKS) return codes.BankRelationshipLimit;
    if (!BANK_NAMES[bankBranch.slice(0, 4)]) return codes.BankNotSupported;
    if (!bankSwift)
      return bankBranch.startsWith(WITHOUT_SWIFT) ? `${codes.SwiftCodeNotFound}; ${ASK_BANK}` : undefined;
    return AppRegex.swiftCode.test(bankSwift.trim()) ? undefined : codes.InvalidSWIFT;
  }

  const create = '/transfer/relationship/bank-ifsc/create';
  app.on(
    'POST',
    // A production build asks the second.
    [create, `${create}/v1`],
    inSession(async (context, person) => {
      const body = await context.req.json();
      const off = keysOff(body, [
        'userAccount',
        'bankAccount',
        'bankBranch',
        'beneficiaryName',
        'international',
        'bankSwift',
      ]);
      if (off) return complain(context, off);
      const { userAccount, bankAccount, bankBranch, beneficiaryName, international, bankSwift } = body;
      if (userAccount.accountNumber !== accountOf(person).accountNumber || international !== true)
        return complain(context, 'a bank is linked to the person’s own account, as an international one');
      const code = refusal(person, bankAccount, bankBranch, bankSwift);
      if (code) return refuseBank(context, code);
      const name = BANK_NAMES[bankBranch.slice(0, 4)] ?? '';
      const bank = person.funding.link({ name, accountNumber: bankAccount, branch: bankBranch });
      return context.json({
        ...record(person, bank),
        source: 'APP',
        bankName: name,
        bankCode: bankBranch.slice(0, 4),
        bankBranch,
        beneficiaryName,
        bankAccount,
        signzyNameMatchScore: '0.97',
      });
    }),
  );

  app.get(
    '/transfer/relationship/bank-ifsc/list',
    inSession((context, person) =>
      context.json({ linked: person.funding.banks.map((bank) => record(person, bank)) }),
    ),
  );

  app.post(
    '/transfer/relationship/bank-ifsc/cancel/:id',
    inSession(async (context, person) => {
      const { funding } = person;
      const body = await context.req.json();
      const bank = funding.banks.find(({ entryId }) => String(entryId) === context.req.param('id'));
      if (keysOff(body, ['reason', 'account']) || (bank && body.account !== `A-${bank.entryId}`))
        return complain(context, 'a cancellation names its reason and the account of the bank');
      if (!bank) return refuse(context, 400, 4040, codes.BankRelationshipNotFound);
      if (bank.isCancelled) return refuse(context, 400, 4041, codes.AlreadyCanceledFailed);
      if (funding.isApproved(bank) && funding.banks.filter(funding.isApproved).length === 1)
        return refuse(context, 400, 4042, codes.OneEntityRequired);
      bank.isCancelled = true;
      return context.json(record(person, bank));
    }),
  );

  const transfer = (person: Person, { id, bank, createdAt, amount, state, direction }: Transfer) => ({
    relationship: { ...record(person, bank), bankName: bank.name, bankBranch: bank.branch },
    createdOn: indianTime(createdAt),
    updatedOn: indianTime(createdAt),
    source: 'APP',
    mechanism: 'WIRE',
    direction,
    state,
    transferId: id,
    externalTransferId: '',
    rejectReason: state === 'REJECTED' ? 'The bank has sent the money back' : null,
    currency: 'USD',
    settleCurrency: 'USD',
    instantAmount: 0,
    requestedAmount: amount,
    amount,
    settleAmount: amount,
    fxRate: 1,
    fees: 0,
    accountId: person.account.id,
    containsRedirectUrl: false,
    cancelable: false,
  });

  app.get(
    '/transfer/status/:account',
    inSession((context, person) =>
      context.req.param('account') === accountOf(person).accountNumber
        ? context.json(person.funding.transfers.map((entry) => transfer(person, entry)))
        : complain(context, 'the account is not the person’s'),
    ),
  );

  return app;
}
