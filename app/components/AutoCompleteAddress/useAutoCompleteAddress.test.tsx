import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { CountryResponse } from '#/features/onboarding/state/places';
import { useAutoCompleteAddress } from './useAutoCompleteAddress';

const state = {
  common: {
    isLoading: false,
    latestSymbolSearch: [],
    stateList: [{ location_id: 5, state: 'Ohio' }],
    placeList: [
      { description: '1 Main St, Akron, USA', terms: [{ value: '1 Main St' }, { value: 'Akron' }] },
    ],
    placeDetail: { city: 'Akron', zip_code: '44301', state: 'Ohio', country: 'United States' },
  },
  onboarding: {
    countryList: CountryResponse.withInit({ countries: [{ id: 226, code: 'USA', name: 'United States' }] })
      .getData,
  },
};
const store = configureStore({ reducer: () => state, middleware: () => [] as never });
const edges = { top: 0, right: 0, bottom: 0, left: 0 };
const wrapper = ({ children }: PropsWithChildren) => (
  <SafeAreaInsetsContext value={edges}>
    <Provider store={store}>{children}</Provider>
  </SafeAreaInsetsContext>
);

const names = {
  fieldName: 'address',
  address2fieldName: '',
  cityFieldName: 'city',
  zipFieldName: 'zip',
  stateFieldName: 'state',
  stateForeignFieldName: 'region',
  countryFieldName: 'country',
};
const address = { address: '1 Main St,Akron', city: 'Akron', zip: '44301' };

test.each([
  ['', { ...address, region: 'Ohio', country: '226' }],
  ['226', { ...address, state: '5' }],
  ['1001', { ...address, region: 'Ohio' }],
])('a place fills the form whose country is "%s"', (countryId, values) => {
  const setValues = jest.fn();
  const { result } = renderHook(
    () => useAutoCompleteAddress({ view: { current: null }, countryId, setValues, ...names }),
    { wrapper },
  );
  act(() => result.current.handleDropDownItemPress(0));
  expect(setValues).toHaveBeenLastCalledWith(values);
});
