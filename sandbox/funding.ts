/*
 * Keeps one person's linked banks and the money sent through them. Deposits and withdrawals change
 * the account's balance first and then put an entry at the front of a list. Both lists live in a
 * history that is built on first access and then kept, so new entries join the made-up ones. A
 * bank's approval and a withdrawal's progress are not stored: they are worked out from the clock
 * at each question, so moving the clock moves them on.
 */
import { inIndia } from '../app/localization/india';
import type { Account } from './account';
import type { Clock } from './clock';
import { cents } from './market/market';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

export interface Bank {
  entryId: number;
  name: string;
  accountNumber: string;
  branch: string;
  /** A bank is approved a minute after it was linked. */
  linkedAt: number;
  isCancelled?: boolean;
}

export interface Transfer {
  id: string;
  bank: Bank;
  createdAt: number;
  amount: number;
  state: string;
  direction: 'INCOMING' | 'OUTGOING';
}

export interface Withdrawal {
  id: string;
  bank: Bank;
  createdAt: number;
  amount: number;
  /** What became of it, unless that follows from its age. */
  fate?: string;
}

/** The banks that can be linked, by the beginning of their branches' codes. */
export const BANK_NAMES: Readonly<Record<string, string>> = {
  HDFC: 'HDFC BANK',
  ICIC: 'ICICI BANK',
  KKBK: 'KOTAK MAHINDRA BANK',
  IDFB: 'IDFC FIRST BANK',
  UTIB: 'Axis Bank',
  SBIN: 'STATE BANK OF INDIA',
};

/** The banks of one person, and the money that went through them. */
export class Funding {
  readonly banks: Bank[];
  private readonly count: number;
  private past?: { transfers: Transfer[]; withdrawals: Withdrawal[] };

  constructor(
    private readonly account: Account,
    private readonly clock: Clock,
    { banks = [] as string[], pastTransfers = 0 } = {},
  ) {
    this.count = pastTransfers;
    // Each string is a four-letter bank code followed by the account number: "HDFC567890" becomes
    // HDFC BANK, branch HDFC0001234, account 567890. An unknown code leaves the name empty. Being
    // linked at time 0 makes these banks old enough to count as approved from the start.
    this.banks = banks.map((account, index) => ({
      entryId: this.number(index + 1),
      name: BANK_NAMES[account.slice(0, 4)] ?? '',
      branch: `${account.slice(0, 4)}0001234`,
      accountNumber: account.slice(4),
      linkedAt: 0,
    }));
  }

  /**
   * Joins account and position into one number: the first bank of account 12 gets 121. The ranges
   * of neighbouring accounts stay apart for up to ten banks each.
   */
  private number = (index: number) => this.account.id * 10 + index;

  /** The newest first. */
  get transfers() {
    return this.history.transfers;
  }
  get withdrawals() {
    return this.history.withdrawals;
  }

  isApproved = ({ linkedAt, isCancelled }: Bank) => !isCancelled && this.clock.now() - linkedAt >= MINUTE;
  approvedBank = (entryId: unknown) =>
    this.banks.find((bank) => bank.entryId === Number(entryId) && this.isApproved(bank));

  link(bank: Pick<Bank, 'name' | 'accountNumber' | 'branch'>): Bank {
    // The next number comes from the length of the list, so a cancelled bank has to stay in it,
    // marked by its flag; removing one would hand out a number twice.
    const linked = { ...bank, entryId: this.number(this.banks.length + 1), linkedAt: this.clock.now() };
    this.banks.push(linked);
    return linked;
  }

  deposit(bank: Bank, amount: number) {
    this.account.deposit(amount);
    // Reading the list here builds the history before anything is added. Made-up rows are numbered
    // down to 1 for the oldest, so after five of them the next id ends in 6.
    const id = `T-${this.account.id}-${this.transfers.length + 1}`;
    const createdAt = this.clock.now();
    this.transfers.unshift({ id, bank, createdAt, amount, state: 'FUNDS_POSTED', direction: 'INCOMING' });
  }

  /** Nothing when the money isn't there. */
  withdraw(bank: Bank, amount: number): Withdrawal | undefined {
    if (!this.account.withdraw(amount)) return undefined;
    const id = `W-${this.account.id}-${this.withdrawals.length + 1}`;
    const withdrawal = { id, bank, createdAt: this.clock.now(), amount };
    this.withdrawals.unshift(withdrawal);
    return withdrawal;
  }

  /**
   * A fate stays hidden until a full day has passed: after 30 seconds the answer is CREATED, after
   * two hours SENT_TO_BANK, and from 24 hours on the fate, or SUCCESS without one.
   */
  statusOf({ fate, createdAt }: Withdrawal): string {
    const age = this.clock.now() - createdAt;
    if (age < MINUTE) return 'CREATED';
    return age < DAY ? 'SENT_TO_BANK' : (fate ?? 'SUCCESS');
  }

  /** What happened before the sandbox was started, made up when somebody first asks. */
  private get history() {
    // Has to return the same arrays each time, because deposits and withdrawals are added to them
    // in place.
    if (this.past) return this.past;
    const [bank] = this.banks;
    const { startedAt } = this.clock;
    // Without a bank there is nothing to attach rows to. That empty result is kept as well, so a
    // bank linked after the first access gets no made-up past.
    const rows = bank ? Array.from({ length: this.count }, (_, index) => index) : [];
    const createdAt = (index: number) => startedAt - DAY - index * 0.3 * DAY;
    // Scatters the amounts between 250 and 9249.90, the same at each run: index 1 gives 250 + 7919
    // / 10 = 1041.90, and index 12 wraps round to 250 + 5028 / 10 = 752.80.
    const amount = (index: number) => cents(250 + ((index * 7919) % 90_000) / 10);
    this.past = {
      transfers: rows.map((index) => ({
        id: `T-${this.account.id}-${rows.length - index}`,
        bank: bank as Bank,
        createdAt: createdAt(index),
        amount: amount(index),
        state: index < 2 ? 'SENT' : index % 17 === 5 ? 'REJECTED' : 'FUNDS_POSTED',
        direction: index % 23 === 7 ? 'OUTGOING' : 'INCOMING',
      })),
      withdrawals: rows.map((index) => ({
        id: `W-${this.account.id}-${rows.length - index}`,
        bank: bank as Bank,
        createdAt: createdAt(index + 0.5),
        amount: amount(index + 3),
        fate: index % 13 === 4 ? 'FAILED' : index % 19 === 6 ? 'REJECTED' : undefined,
      })),
    };
    return this.past;
  }
}

/** "01/05/2026 15:07:00 IST" */
export const indianTime = (instant: number) => `${inIndia(instant).format('MM/DD/YYYY HH:mm:ss')} IST`;
export const indianDay = (instant: number) => inIndia(instant).format('YYYY-MM-DD');
