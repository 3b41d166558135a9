import {
  custom,
  digits,
  flag,
  list,
  model,
  number,
  one,
  raw,
  readModel,
  text,
  trimmed,
  trimmedOrZero,
  valueOr,
} from './model';
import { BaseResponse, ErrorResponse } from './responses';

class Lot extends model({ quantity: number('qty'), note: trimmed() }) {}
class Position extends model({
  symbol: text('sym'),
  lots: list(() => Lot).or([]),
  best: one(() => Lot, 'best_lot'),
  price: custom((value, json) => value ?? json.close, 'px', { readingOnly: true }),
  extra: raw<{ any: number }>(),
}) {
  get total() {
    return this.getLots.reduce((sum, lot) => sum + (lot.quantity ?? 0), 0);
  }
}

test('an answer is read by its wire names, converted, and rid of what it does not declare', () => {
  const position = Position.withInit({
    sym: ' AAPL ',
    lots: [
      { qty: '2', more: 1 },
      { qty: 3, note: ' x ' },
    ],
    best_lot: null,
    close: 7,
    extra: { any: 1, other: 2 },
    unknown: true,
  });
  expect({ ...position }).toEqual({
    symbol: 'AAPL',
    lots: [Lot.of({ quantity: 2, note: undefined }), Lot.of({ quantity: 3, note: 'x' })],
    best: null,
    price: 7,
    extra: { any: 1, other: 2 },
  });
  expect(position.lots?.[0]).toBeInstanceOf(Lot);
  expect(position.total).toBe(5);
});

test('missing answers give empty models and lists whose accessors have their defaults', () => {
  expect(Position.withInit(undefined).getLots).toEqual([]);
  expect(Position.withInit().getSymbol).toBe('');
  expect(Position.withInit().getBest).toBeUndefined();
  expect(Position.withInitList(null)).toEqual([]);
  expect(Position.withInitList([{ sym: 'A' }]).map((p) => p.getSymbol)).toEqual(['A']);
});

test('a request leaves out what is missing and converts on the way out', () => {
  class Form extends model({
    name: trimmed('full_name'),
    terms: trimmedOrZero(),
    phone: digits(),
    amount: raw<number | null>(),
    lot: one(() => Lot),
    showLoader: raw<boolean>(),
  }) {
    static getObject(name?: string, phone?: string) {
      return Form.of({ name, phone });
    }
    override get plainRequest() {
      const { showLoader, ...rest } = super.plainRequest;
      return rest;
    }
  }
  expect(Form.getObject().plainRequest).toEqual({ terms: '0' });
  const form = Form.getObject('  Asha R ', '+91 98-1');
  Object.assign(form, { amount: null, lot: Lot.of({ quantity: 1 }), showLoader: true });
  expect(form.plainRequest).toEqual({
    full_name: 'Asha R',
    terms: '0',
    phone: '9198' + '1',
    amount: null,
    lot: { qty: 1 },
  });
});

test('a model that was stored as plain data comes back with its nested models', () => {
  const position = Position.withInit({ sym: 'A', lots: [{ qty: 2 }], best_lot: { qty: 1 } });
  const revived = Position.revive(JSON.parse(JSON.stringify(position)));
  expect(revived.total).toBe(2);
  expect(revived.best).toBeInstanceOf(Lot);
});

test('the envelopes', () => {
  expect(BaseResponse.withInit({ status: ' success ', message: ' Done ' })).toMatchObject({
    isSuccess: true,
    getMessage: 'Done',
  });
  expect(
    [{ status: 'Success' }, { status: true }, { status: 200 }, {}, { status: null }].map((json) => {
      const { isSuccess, getStatus } = BaseResponse.withInit(json);
      return [isSuccess, getStatus];
    }),
  ).toEqual([
    [false, 'Success'],
    [false, 'true'],
    [false, '200'],
    [false, ''],
    [false, ''],
  ]);
  const error = ErrorResponse.withInit({ status: 'error', data: { a: 1 }, other: 2 });
  expect({ ...error }).toEqual({ status: 'error', message: '', data: { a: 1 } });
  class Place extends model({}) {}
  expect(readModel(Place, { code: 'US' })).toEqual(new Place());
  const file = new Blob(['%PDF']);
  expect(readModel(Blob, file)).toBe(file);
});

test('flags and defaults', () => {
  class Settings extends model({ on: flag(), size: valueOr(10) }) {}
  expect(['false', '', 0, null].map((on) => Settings.withInit({ on }).on)).toEqual([
    true,
    false,
    false,
    false,
  ]);
  expect(Settings.withInit({ size: 0 }).getSize).toBe(0);
  expect(Settings.withInit({}).getSize).toBe(10);
});
