import { list, model, raw, text } from '#/services/model';

/** A country that the account-opening service knows. */
export class Country extends model({
  id: text(),
  code: text(),
  name: text(),
  native_name: text(),
  alpha_2_code: text(),
  dial_code: text(),
  is_treaty: raw<number>().or(0),
}) {
  get getShortName() {
    return this.getCode;
  }
}

export class State extends model({
  locationId: text('location_id'),
  locationName: text('location_name'),
  state: text(),
  shortName: text('short_name'),
}) {}

class TermData extends model({ value: text() }) {}

/** A suggestion for an address. */
export class PlaceData extends model({
  description: text(),
  place_id: text(),
  terms: list(() => TermData).or([]),
}) {
  /** The first parts of the description, enough to find the place by. */
  get getName() {
    return this.getTerms
      .slice(0, 2)
      .map(({ getValue }) => getValue)
      .join(',');
  }
}

/** The parts of a chosen address. */
export class PlaceResultData extends model({
  city: text(),
  zipCode: text('zip_code'),
  state: text(),
  addressLine: text('address_line'),
  country: text(),
}) {}
