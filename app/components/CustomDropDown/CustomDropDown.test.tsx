import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { CustomDropDown } from './CustomDropDown';

const options = [
  { id: 1, name: 'One' },
  { id: 2, name: '' },
];
type Props = Partial<ComponentProps<typeof CustomDropDown<(typeof options)[number]>>>;

test.each<[string, Props, string]>([
  ['nothing asked for: the option "1"', {}, 'One'],
  ['nothing chosen', { selectedItem: '', isRequired: true }, 'Select *'],
  ['nothing chosen, with a text of its own', { selectedItem: '', labelProp: 'Custom' }, 'Custom'],
  ['an option without label', { selectedItem: '2', labelProp: 'Custom' }, 'Custom'],
])('shows %s', (_, props, text) => {
  render(<CustomDropDown pickerItems={options} onSelected={() => undefined} {...props} />);
  expect(screen.getByRole('combobox', { name: text })).toBeEnabled();
});

test('without somebody to tell it can’t be opened and asks for nothing', () => {
  render(<CustomDropDown pickerItems={options} label="Country" isRequired />);
  expect(screen.getByText('Country')).toBeTruthy();
  expect(screen.getByRole('combobox')).toBeDisabled();
});
