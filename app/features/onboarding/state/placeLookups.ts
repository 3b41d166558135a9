import { list, model, trimmed } from '#/services/model';
import { BaseResponse } from '#/services/responses';
import { AppConst } from '#/shell/config';
import { PlaceData, State } from './places';

// How places are looked up while somebody types an address, for a service that is still to be chosen.

/** Asks for suggestions. */
export class GooglePlaceListFormModel extends model({
  input: trimmed(),
  components: trimmed(),
  key: trimmed(),
}) {
  static getObject(input?: string, components?: string) {
    return GooglePlaceListFormModel.of({ input, components, key: AppConst.googlePlaceApiKey });
  }
}

/** Asks for the parts of the address that was chosen. */
export class GooglePlaceDetailFormModel extends model({
  placeId: trimmed('place_id'),
  fields: trimmed(),
  key: trimmed(),
}) {
  static getObject(placeId?: string) {
    const key = AppConst.googlePlaceApiKey;
    return GooglePlaceDetailFormModel.of({ placeId, fields: 'address_components', key });
  }
}

export class GooglePlaceListResponse extends model(
  { predictions: list(() => PlaceData).or([]) },
  BaseResponse,
) {
  get getData() {
    return this.getPredictions;
  }
  override get isSuccess() {
    return this.getStatus === 'OK';
  }
  get isEmptyResult() {
    return this.getStatus === 'ZERO_RESULTS' && !this.getPredictions.length;
  }
}

export class StateResponse extends model({ data: list(() => State).or([]) }, BaseResponse) {}
