import { fireEvent, render, screen } from '@testing-library/react-native';
import { CustomDatePicker } from './CustomDatePicker';

const limits = { minDate: new Date(2020, 1, 10), maxDate: new Date(2025, 6, 15) };
const field = (name: RegExp) => screen.getByRole('button', { name });
const turn = (wheel: string, actionName: 'increment' | 'decrement') =>
  fireEvent(screen.getByLabelText(wheel), 'accessibilityAction', { nativeEvent: { actionName } });
const confirm = () => fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));

test('opens on its day, keeps to the days of a month, and writes the picked one in its own pattern', () => {
  const onChange = jest.fn();
  const from = (value: string) => (
    <CustomDatePicker
      placeholder="From"
      displayFormat="YYYY-MM-DD"
      value={value}
      onChange={onChange}
      {...limits}
    />
  );
  render(from('2024-01-31'));
  fireEvent.press(field(/From/));
  turn('Month', 'increment');
  confirm();
  expect(onChange.mock.calls).toEqual([['2024-02-29']]);
  // Its owner has the last word.
  expect(field(/2024-01-31/)).toBeTruthy();
  screen.rerender(from('2024-02-29'));
  expect(field(/2024-02-29/)).toBeTruthy();
});

test('never leaves its limits; a cancel changes nothing', () => {
  const onChange = jest.fn();
  render(<CustomDatePicker placeholder="To" displayFormat="DD/MM/YYYY" onChange={onChange} {...limits} />);
  expect(field(/^To \*$/)).toBeTruthy();
  fireEvent.press(field(/To/));
  turn('Month', 'decrement');
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  expect(onChange).not.toHaveBeenCalled();
  fireEvent.press(field(/To/));
  confirm();
  expect(onChange.mock.calls).toEqual([['10/02/2020']]);
});

test('without a last day, an early first one keeps nobody from today', () => {
  const onChange = jest.fn();
  render(
    <CustomDatePicker
      placeholder="Day"
      displayFormat="YYYY-MM-DD"
      value="2025-02-03"
      minDate={new Date(1900, 0, 1)}
      onChange={onChange}
    />,
  );
  fireEvent.press(field(/Day/));
  confirm();
  expect(onChange.mock.calls).toEqual([['2025-02-03']]);
});

type Turn = Parameters<typeof turn>;
const [yearOn, yearBack, monthOn, monthBack, dayOn, dayBack] = ['Year', 'Month', 'Day'].flatMap(
  (wheel): Turn[] => [
    [wheel, 'increment'],
    [wheel, 'decrement'],
  ],
) as [Turn, Turn, Turn, Turn, Turn, Turn];

test.each<[string, string, Turn[], string]>([
  ['in January the days before today can be reached', '2026-10-07', [yearOn, dayBack], '2027-01-04'],
  ['and stay reachable from there', '2026-10-07', [yearOn, dayBack, yearBack, monthOn], '2026-02-04'],
  ['a year that is only passed takes nothing away', '2026-10-07', [yearOn, yearBack], '2026-10-07'],
  ['today is the last day', '2027-01-05', [dayOn, monthOn, yearOn], '2027-01-05'],
  ['the first day is the first', '2007-01-05', [dayBack, monthBack, yearBack], '2007-01-05'],
  ['the months after the first day', '2008-01-02', [yearBack, monthOn], '2007-02-02'],
  ['a common year has no leap day', '2020-02-29', [yearOn], '2021-02-28'],
  ['the next leap year has', '2020-02-29', [yearOn, yearOn, yearOn, yearOn], '2024-02-29'],
  ['the 31st comes back after a short month', '2026-03-31', [monthOn, monthOn], '2026-05-31'],
])('%s', (_, value, turns, picked) => {
  const onChange = jest.fn();
  const days = { minDate: new Date(2007, 0, 5), maxDate: new Date(2027, 0, 5, 23, 59) };
  render(
    <CustomDatePicker
      placeholder="From"
      displayFormat="YYYY-MM-DD"
      value={value}
      onChange={onChange}
      {...days}
    />,
  );
  fireEvent.press(field(/From/));
  for (const [wheel, way] of turns) turn(wheel, way);
  confirm();
  expect(onChange.mock.calls).toEqual([[picked]]);
});

test('a disabled field stays closed', () => {
  render(<CustomDatePicker placeholder="Date" disabled />);
  fireEvent.press(field(/Date/));
  expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull();
});
