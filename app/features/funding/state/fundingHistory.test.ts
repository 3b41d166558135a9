import { formattedDate } from '#/localization/dates';
import { updateAuthTokens } from '#/services/tokens';
import type { PaymentReturn } from '#/shell/deepLinks';
import { moveTo } from '../../../../tests/zone';
import { filterDeposits, historyDays, mapStatus, paymentOutcome, type StatusGroup } from './fundingHistory';
import { manualFileName, manualOf } from './manuals';
import type { StatusTransfer } from './transfers';

afterAll(() => moveTo('UTC'));

const day = (date: Date) => [date.getFullYear(), date.getMonth() + 1, date.getDate(), date.getHours()];

const transfer = (createdOn: string | undefined, more = {}) =>
  ({ createdOn, state: 'SENT', direction: 'INCOMING', mechanism: 'WIRE', ...more }) as StatusTransfer;

test('a phone whose clock is slow misses nothing of today', () => {
  jest.useFakeTimers({ now: Date.parse('2026-03-13T12:00:00Z') });
  updateAuthTokens({ clockDifference: 2 * 24 * 60 * 60_000 });
  expect(historyDays().toDate).toBe('2026-03-15');
  jest.useRealTimers();
});

describe.each([
  // An afternoon in New York is the next day in India.
  ['Asia/Kolkata', '2026-03-16', '2025-12-16', 'Jan 05, 2025, 3.07 PM'],
  ['America/New_York', '2026-03-16', '2025-12-15', 'Jan 05, 2025, 4.37 AM'],
])('in %s', (zone, toDate, fromDate, withdrawn) => {
  beforeEach(() => {
    moveTo(zone);
  });

  test('the history reaches the later of the two todays', () => {
    const days = historyDays(Date.parse('2026-03-15T19:00:00Z'));
    expect([days.fromDate, days.toDate]).toEqual([fromDate, toDate]);
    expect(day(days.fromMinDate)).toEqual([2006, 3, Number(zone === 'Asia/Kolkata') + 15, 0]);
  });

  test('deposits keep the time of India, withdrawals the instant', () => {
    expect(formattedDate('01/05/2025 15:07:00 IST')).toBe('Jan 05, 2025, 3.07 PM');
    expect(formattedDate('03/08/2026 02:30:00 IST')).toBe('Mar 08, 2026, 2.30 AM');
    expect(formattedDate('2025-01-05T09:37:00.000Z', 'YYYY-MM-DDTHH:mm:ss.sssZ')).toBe(withdrawn);
  });

  test.each([
    ['03/15/2026 00:00:00 IST', true],
    ['03/15/2026 23:59:59 IST', true],
    ['03/16/2026 00:00:00 IST', false],
    // At this time New York's clocks were put forward in 2026.
    ['03/08/2026 02:30:00 IST', true],
    ['03/07/2026 23:59:59 IST', false],
    ['', false],
    [undefined, false],
    ['soon', false],
  ])('a deposit of %s', (createdOn, isShown) => {
    expect(filterDeposits([transfer(createdOn)], 'All', '2026-03-08', '2026-03-15')).toHaveLength(
      Number(isShown),
    );
  });
});

test.each<[StatusGroup, string[]]>([
  ['All', ['SENT', 'PLACED', 'FUNDS_POSTED', 'REJECTED', 'ODD']],
  ['Initiated', ['SENT', 'PLACED']],
  ['Success', ['FUNDS_POSTED']],
  ['Rejected', ['REJECTED']],
])('%s deposits', (group, states) => {
  const all = ['SENT', 'PLACED', 'FUNDS_POSTED', 'REJECTED', 'ODD'].map((state) =>
    transfer('03/10/2026 10:00:00 IST', { state }),
  );
  const others = [{ direction: 'OUTGOING' }, { mechanism: 'ACH' }].map((more) =>
    transfer('03/10/2026 10:00:00 IST', more),
  );
  const shown = filterDeposits([...others, ...all], group, '2026-03-10', '2026-03-10');
  expect(shown.map(({ state }) => state)).toEqual(states);
  expect([mapStatus('SENT_TO_BANK'), mapStatus('FAILED'), mapStatus('ODD')]).toEqual([
    'Initiated',
    'Rejected',
    undefined,
  ]);
});

test.each([
  ['Kotak Mahindra Bank x1234', 'KOTAK'],
  ['Icici Bank x1234', 'ICICI'],
  ['HDFC BANK 1234', 'HDFC'],
  ['AXIS BANK x1234', 'BankUserManual'],
  ['HDFC BANK', 'BankUserManual'],
  [undefined, 'BankUserManual'],
])('the manual of %s is called %s', (nickname, name) => {
  const bank = { nickname } as Parameters<typeof manualOf>[0];
  expect(manualOf(bank).name).toBe(name);
  expect(manualFileName(bank)).toMatch(new RegExp(`^${name}_\\d{8}_\\d{6}\\.pdf$`));
});

test.each<[string, Partial<StatusTransfer>[], PaymentReturn | undefined, string]>([
  ['a deposit since then proves it', [{}], undefined, 'success'],
  ['whatever a link says', [{}], 'false', 'success'],
  ['one that was rejected', [{ state: 'REJECTED' }], 'true', 'failed'],
  ['a link proves no payment', [], 'true', 'open'],
  ['nobody pays twice for a refusal', [], 'false', 'failed'],
  ['an earlier deposit', [{ createdOn: '03/08/2026 02:29:59 IST' }], undefined, 'open'],
  ['a withdrawal', [{ direction: 'OUTGOING' }], undefined, 'open'],
  ['no time', [{ createdOn: undefined }], undefined, 'open'],
])('a payment: %s', (_, found, success, outcome) => {
  // When this was the time of India, New York's clocks had just left it out.
  moveTo('America/New_York');
  const transfers = found.map((more) => transfer('03/08/2026 02:30:00 IST', more));
  expect(paymentOutcome(transfers, Date.parse('2026-03-07T21:00:00.900Z'), success)).toBe(outcome);
});
