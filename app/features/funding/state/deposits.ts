import { asSent, model, one, raw, text, trimmed, valueOr } from '#/services/model';

/** Asks what a deposit of rupees brings in dollars; also the form in which the person enters it. */
export class FxRateModel extends model({
  entryId: raw<string | number>(),
  currency: trimmed(),
  amount: trimmed(),
  bankName: trimmed(),
  panNumber: trimmed(),
}) {
  static getObject(
    entryId?: string | number,
    currency?: string,
    amount?: string,
    bankName?: string,
    panNumber?: string,
  ) {
    return FxRateModel.of({ entryId, currency, amount, bankName, panNumber });
  }
}

type Amount = number | string;

/** What a bank makes of a deposit. Amounts are shown as they come. */
export class FxRateResponse extends model({
  quoteId: raw<string>().or(''),
  requestedAmount: raw<Amount>().or(0),
  requestedCurrency: raw<string>().or(''),
  totalAmount: raw<Amount>().or(0),
  receivedAmount: raw<Amount>().or(''),
  receivedCurrency: raw<string>().or(''),
  /** Rupees for a dollar. */
  rates: raw<Amount>().or(0),
  tax: raw<Amount>().or(0),
  wireInCharges: raw<Amount>().bare(),
  transactionAmount: raw<Amount>().bare(),
}) {
  get getWireIn() {
    return this.wireInCharges ?? null;
  }
  get getTransactionAmount() {
    return this.transactionAmount ?? null;
  }
}

export class CurrencyExchangeResponseModel extends model({
  message: raw<string>().or(''),
  data: one(() => FxRateResponse).bare(),
}) {
  get getData() {
    return this.data ?? new FxRateResponse();
  }
}

/** Orders the payment of a quoted deposit. The bank goes into the address, not into the body. */
export class DepositGlomoModel extends model({
  entryId: valueOr<string | number>(''),
  quoteId: valueOr(''),
  currency: valueOr(''),
  amount: valueOr<Amount>(0),
  pan: valueOr(''),
  consent: valueOr(''),
  successUrl: valueOr(''),
  failureUrl: valueOr(''),
  bankName: valueOr(''),
}) {
  static getObject(
    entryId?: string | number,
    quoteId?: string,
    currency?: string,
    amount?: Amount,
    pan?: string,
    consent?: string,
    successUrl?: string,
    failureUrl?: string,
    bankName?: string,
  ) {
    return DepositGlomoModel.of({
      entryId,
      quoteId,
      currency,
      amount,
      pan,
      consent,
      successUrl,
      failureUrl,
      bankName,
    });
  }
}

class PaymentDataModel extends model({
  /** The checkout page, enciphered. */
  payload: raw<string>().bare(),
  redirectTo: raw<string>().bare(),
  redirectType: raw<string>().bare(),
  transactionId: raw<string>().bare(),
}) {
  getPayload() {
    return this.payload ?? '';
  }
  getRedirectTo() {
    return this.redirectTo ?? '';
  }
  getRedirectType() {
    return this.redirectType ?? '';
  }
  getTransactionId() {
    return this.transactionId ?? '';
  }
}

export class PaymentResponseModel extends model({
  message: raw<string>().bare(),
  data: one(() => PaymentDataModel).bare(),
}) {
  getMessage() {
    return this.message ?? '';
  }
  getData() {
    return this.data ?? new PaymentDataModel();
  }
}

/** The person's identity numbers as the funding service knows them. */
export class PanReportResponse extends model({
  accountNumber: text(),
  panNumber: text(),
  nationalIdNumber: text(),
}) {
  get getResolvedPan() {
    return this.getPanNumber || this.getNationalIdNumber;
  }
}

/** A deposit straight from a bank account, without the payment provider. */
export class AxisDepositModel extends model({
  entryId: raw<string | number>(),
  customerPan: raw<string>(),
  amount: raw<Amount>(),
  email: raw<string>(),
  phone: raw<string>(),
}) {
  static getObject(
    entryId?: string | number,
    customerPan?: string,
    amount?: Amount,
    email?: string,
    phone?: string,
  ) {
    return AxisDepositModel.of({ entryId, customerPan, amount, email, phone });
  }
}

export class AxisDepositResponse extends model({
  redirectUrl: raw<string>(),
  ...asSent()(
    'requestedAmount',
    'amount',
    'fees',
    'state',
    'mechanism',
    'direction',
    'transferId',
    'transferTime',
  ),
}) {}
