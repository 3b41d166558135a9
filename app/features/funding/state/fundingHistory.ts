import dayjs from 'dayjs';
import { inIndia, readIndianTime } from '#/localization/india';
import { StringConst } from '#/localization/texts';
import { getServiceTime } from '#/services/tokens';
import type { PaymentReturn } from '#/shell/deepLinks';
import type { StatusTransfer } from './transfers';

const { Profile } = StringConst;

export const FundsSection = Object.freeze({ deposits: '0', withdrawals: '1' } as const);
export type FundsSection = (typeof FundsSection)[keyof typeof FundsSection];

export const FUNDS_OPTIONS: readonly { id: FundsSection; name: string }[] = [
  { id: FundsSection.deposits, name: Profile.depositHistory },
  { id: FundsSection.withdrawals, name: Profile.withdrawHistory },
];

/** What the person sees of a transfer's state. */
export const FundingRecordStatusUI = Object.freeze({
  All: 'All',
  Initiated: 'Initiated',
  Success: 'Success',
  Rejected: 'Rejected',
} as const);
export type StatusGroup = keyof typeof FundingRecordStatusUI;

export const statusDropdownList = Object.values(FundingRecordStatusUI).map((group) => ({
  label: group,
  value: group,
}));

const { Initiated, Success, Rejected } = FundingRecordStatusUI;

/** The states of deposits, then those of withdrawals. Both can be rejected. */
const statusMap: ReadonlyMap<string, StatusGroup> = new Map([
  ['SENT', Initiated],
  ['PLACED', Initiated],
  ['FUNDS_POSTED', Success],
  ['REJECTED', Rejected],
  ['CREATED', Initiated],
  ['ACCEPTED', Initiated],
  ['APPROVED', Initiated],
  ['SUCCESS', Success],
  ['FAILED', Rejected],
  ['SENT_TO_BANK', Initiated],
]);

export const mapStatus = (status = '') => statusMap.get(status);

const DAY = 'YYYY-MM-DD';
const DAYS_SHOWN = 90;
const YEARS_BACK = 20;

/**
 * The days that the history can show, by the services' clock: with a slow phone the newest would be missing. Deposits
 * carry the time of India, where the next day may have begun: the last day is the later of the phone's zone and India's.
 */
export function historyDays(now = getServiceTime()) {
  const today = dayjs(now);
  const [toDate = ''] = [today.format(DAY), inIndia(now).format(DAY)].sort().reverse();
  return {
    fromDate: today.subtract(DAYS_SHOWN, 'day').format(DAY),
    toDate,
    fromMinDate: today.subtract(YEARS_BACK, 'year').startOf('day').toDate(),
  };
}

export const startOfDay = (day: string) => dayjs(day).startOf('day').toDate();

const isDeposit = ({ direction, mechanism }: StatusTransfer) =>
  direction === 'INCOMING' && mechanism === 'WIRE';

/** The deposits of a group that were made on these days of India, in their order. */
export const filterDeposits = (
  transfers: readonly StatusTransfer[],
  group: StatusGroup,
  fromDate: string,
  toDate: string,
) =>
  transfers.filter((transfer) => {
    const date = readIndianTime(transfer.createdOn);
    const day = date.isValid() ? date.format(DAY) : '';
    return (
      (group === FundingRecordStatusUI.All || mapStatus(transfer.state) === group) &&
      isDeposit(transfer) &&
      day >= fromDate &&
      day <= toDate
    );
  });

export function depositsSince(transfers: readonly StatusTransfer[], since: number) {
  const begun = +inIndia(since).startOf('second');
  return transfers.filter((transfer) => isDeposit(transfer) && +readIndianTime(transfer.createdOn) >= begun);
}

/**
 * What became of a payment that was begun at an instant. Only a deposit proves that it was made; a return address, which
 * anybody can write, is believed when it speaks of a failure and there is none.
 */
export function paymentOutcome(
  transfers: readonly StatusTransfer[],
  since: number,
  success?: PaymentReturn,
): 'success' | 'failed' | 'open' {
  const [deposit] = depositsSince(transfers, since);
  if (deposit) return mapStatus(deposit.state) === Rejected ? 'failed' : 'success';
  return success === 'false' ? 'failed' : 'open';
}
