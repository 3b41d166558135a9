import { DEFAULT_VALUE } from '#/shell/constants';
import { downloadFileToDevice } from '#/shell/downloads';

/** Where the document of an agreement lies. Its label can hold anything, but names one file. */
export const agreementAddress = (label: string) =>
  `${DEFAULT_VALUE.agreementBaseURL}${encodeURIComponent(label)}.pdf`;

/** Saves the document of an agreement where the person finds it. */
export const downloadSingleAgreementPdf = (label: string) =>
  downloadFileToDevice({
    url: agreementAddress(label),
    fileName: `${label}.pdf`,
    mimeType: 'application/pdf',
    parentFolder: 'Agreement',
  });
