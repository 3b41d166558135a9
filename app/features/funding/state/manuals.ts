import { inIndia } from '#/localization/india';
import { DEFAULT_VALUE } from '#/shell/constants';
import { extractBankDetails } from '#/shell/text';
import { BANKS } from './banks';
import type { BankEntries } from './linkedBanks';

const { ICICIManual, HDFCManual, KOTAKManual, OtherBankManual } = DEFAULT_VALUE;

interface Manual {
  /** Where the document lies. */
  url: string;
  /** What it is called when it is saved. */
  name: string;
  /** The bank's own pages. */
  netBanking: string;
}

const manuals: Readonly<Record<string, Manual>> = {
  [BANKS.ICICI]: { url: ICICIManual, name: 'ICICI', netBanking: DEFAULT_VALUE.ICICINetBankingUrl },
  [BANKS.HDFC]: { url: HDFCManual, name: 'HDFC', netBanking: DEFAULT_VALUE.HDFCNetBankingUrl },
  [BANKS.KOTAK]: { url: KOTAKManual, name: 'KOTAK', netBanking: DEFAULT_VALUE.KOTAKBankingUrl },
};
const other: Manual = { url: OtherBankManual, name: 'BankUserManual', netBanking: OtherBankManual };

export const bankNameOf = (bank?: BankEntries) => extractBankDetails(bank?.nickname ?? '').bankName;

/** How money gets here from a bank without the payment provider. */
export const manualOf = (bank?: BankEntries): Manual => manuals[bankNameOf(bank).toUpperCase()] ?? other;

/** "HDFC_20250131_142530.pdf", by the clocks of India. */
export const manualFileName = (bank?: BankEntries) =>
  `${manualOf(bank).name}_${inIndia().format('YYYYMMDD_HHmmss')}.pdf`;
