import dayjs from 'dayjs';
import { isListed, isOngoing, isUpcoming } from './offerings';

it('moves an offering on at the midnights that begin its first and its last day', () => {
  const offering = { startDate: '2030-01-05', endDate: '2030-01-10' };
  const tabsAt = (time: string) => {
    const now = dayjs(time).valueOf();
    return [isUpcoming, isOngoing, isListed].map((isIn) => Number(isIn(offering, now))).join('');
  };
  expect(tabsAt('2030-01-04T23:59:59.999')).toBe('100');
  expect(tabsAt('2030-01-05T00:00:00.000')).toBe('000');
  expect(tabsAt('2030-01-05T00:00:00.001')).toBe('010');
  expect(tabsAt('2030-01-09T23:59:59.999')).toBe('010');
  expect(tabsAt('2030-01-10T00:00:00.001')).toBe('001');
});
