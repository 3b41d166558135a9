import type { TextInput } from 'react-native';
import { choice, refsInOrder } from './fieldOrder';

test('"Next" leads to the next open field, never past a choice that is still to be made', () => {
  const values: Record<string, string> = {};
  const refs = refsInOrder(['name', choice('country'), 'phone', 'email'], (field) => !values[field]);
  const open = (field: 'name' | 'phone' | 'email') => {
    const input = { name: field } as unknown as TextInput;
    const entry = refs.get(field);
    if (entry) entry.ref.current = input;
    return input;
  };
  const next = (field: 'name' | 'phone') => refs.get(field)?.nextRef?.current;
  open('name');
  const email = open('email');
  expect(next('name')).toBeNull();
  values.country = 'IN';
  expect(next('name')).toBe(email);
  const phone = open('phone');
  expect(next('name')).toBe(phone);
  expect(refs.get('email')?.nextRef).toBeUndefined();
});
