import { list, model, text, valueOr } from '#/services/model';

/** A country that the account-opening service knows. */
export class Country extends model({
  id: text(),
  code: text(),
  name: text(),
  native_name: text(),
  alpha_2_code: text(),
  dial_code: text(),
  is_treaty: valueOr(0),
}) {
  /** What a question about a country is answered with. */
  get getShortName() {
    return this.getCode;
  }
  get countryName() {
    return this.getName;
  }
  get getCountryId() {
    return this.getId;
  }
  get getIsTreaty() {
    return this.getIs_treaty;
  }
}

export class CountryResponse extends model({
  data: list(() => Country, 'countries').or([]),
  status: valueOr<unknown>(false),
}) {
  get isSuccess() {
    return Boolean(this.status);
  }
}

export class State extends model({
  locationId: text('location_id'),
  locationName: text('location_name'),
  state: text(),
  shortName: text('short_name'),
}) {
  get getStateId() {
    return this.getLocationId;
  }
  get getName() {
    return this.state ?? this.locationName ?? this.getShortName;
  }
}

class TermData extends model({ value: text() }) {}

/** A suggestion for an address. */
export class PlaceData extends model({
  description: text(),
  place_id: text(),
  terms: list(() => TermData).or([]),
}) {
  get getPlaceId() {
    return this.getPlace_id;
  }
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
