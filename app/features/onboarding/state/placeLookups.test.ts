import { GooglePlaceListFormModel, GooglePlaceListResponse, StateResponse } from './placeLookups';

test('suggestions are asked for, and read as the service of places answers', () => {
  expect(GooglePlaceListFormModel.getObject(' MG Road ').plainRequest).toEqual({ input: 'MG Road', key: '' });

  const terms = ['MG Road', 'Bengaluru', 'India'].map((value) => ({ value }));
  const found = GooglePlaceListResponse.withInit({ status: 'OK', predictions: [{ place_id: 7, terms }] });
  expect([found.isSuccess, found.isEmptyResult]).toEqual([true, false]);
  expect(found.getData.map(({ getPlaceId, getName }) => [getPlaceId, getName])).toEqual([
    ['7', 'MG Road,Bengaluru'],
  ]);
  const none = GooglePlaceListResponse.withInit({ status: 'ZERO_RESULTS' });
  expect([none.isSuccess, none.isEmptyResult]).toEqual([false, true]);

  const { getData } = StateResponse.withInit({ data: [{ location_id: 4, state: 'Goa' }] });
  expect(getData.map(({ getStateId, getName }) => [getStateId, getName])).toEqual([['4', 'Goa']]);
});
