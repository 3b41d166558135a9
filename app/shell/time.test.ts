import { countdownFromHMS, getMinutesSecondsTextFromSeconds } from './time';

test('a countdown reports every second and ends by itself', () => {
  jest.useFakeTimers();
  const reported: string[] = [];
  countdownFromHMS('01:00:01', (left) => reported.push(left));
  jest.advanceTimersByTime(3000);
  expect(reported).toEqual(['01:00:01', '01:00:00', '00:59:59']);
  jest.advanceTimersByTime(3_700_000);
  expect(reported.at(-1)).toBe('00:00:00');
  expect(jest.getTimerCount()).toBe(0);
  expect([0, 59, 600].map(getMinutesSecondsTextFromSeconds)).toEqual(['', '00:59', '10:00']);
});
