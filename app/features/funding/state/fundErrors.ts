import { COMMON_ERROR, StringConst } from '#/localization/texts';
import { asSent, model } from '#/services/model';
import { FundApiErrorIdentifiers } from './fundErrorCodes';

const texts = { ...StringConst.FundErrors, InvalidSWIFT: StringConst.YupError.validSWIFT };

export const fundsApiErrorMessages: ReadonlyMap<string, string> = new Map(
  Object.entries(FundApiErrorIdentifiers).map(([name, code]) => [code, texts[name as keyof typeof texts]]),
);

export const getFundErrorMessage = (code: string): string => fundsApiErrorMessages.get(code) ?? COMMON_ERROR;

/** The failure body of these calls: a code, which a text of the platform's own may follow after a semicolon. */
export class FundErrorResponse extends model(asSent()('id', 'error', 'lmid', 'timestamp')) {
  get parts() {
    const [code = '', message = ''] = String(this.error ?? '').split(';');
    return { code: code.trim(), message: message.trim() };
  }

  fundErrorMessage(): string {
    const { code, message } = this.parts;
    return message || getFundErrorMessage(code);
  }
}

export const parseFundsErrorMessage = ({ data }: { data?: FundErrorResponse }): string =>
  data?.fundErrorMessage() || COMMON_ERROR;
