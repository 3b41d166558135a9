/** Banks with pages or manuals of their own, as a linked account names them in capitals. */
export const BANKS = Object.freeze({
  ICICI: 'ICICI BANK',
  HDFC: 'HDFC BANK',
  AXIS: 'AXIS',
  KOTAK: 'KOTAK MAHINDRA BANK',
} as const);
