import { asSent, model, trimmed } from '#/services/model';

/** Where the pictures of a symbol's company are. */
export class TesmoFnLogoResponse extends model({
  symbol: trimmed(),
  ...asSent<string>()(
    'name',
    'logo',
    'logo_original',
    'logo_normal',
    'logo_thumbnail',
    'logo_square',
    'logo_square_strict',
  ),
}) {
  /** The logo service sends a single record without a list around it. */
  static fromResponse(body: object): TesmoFnLogoResponse[] {
    return TesmoFnLogoResponse.withInitList(Array.isArray(body) ? body : [body]);
  }
}

export class TesmoFnLogoRequestModel extends model({ symbols: trimmed() }) {
  static getObject(symbols: readonly string[]) {
    return TesmoFnLogoRequestModel.of({ symbols: symbols.join(',') });
  }
}
