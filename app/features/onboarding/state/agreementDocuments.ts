import { StringConst } from '#/localization/texts';
import { makePdf } from '#/platform/makePdf';
import { DEFAULT_VALUE } from '#/shell/constants';
import { downloadFileToDevice, saveBase64ToDevice } from '#/shell/downloads';
import { escapeHtml } from '#/shell/text';
import { ToastHolder, ToastType } from '#/shell/toast';
import type { QuestionInfo } from './formRecord';

/** Where the document of an agreement lies. Its label can hold anything, but names one file. */
export const agreementAddress = (label: string) =>
  `${DEFAULT_VALUE.agreementBaseURL}${encodeURIComponent(label)}.pdf`;

const place = (label: string) => ({
  fileName: `${label}.pdf`,
  mimeType: 'application/pdf',
  parentFolder: 'Agreement',
});

/** Saves the document of an agreement where the person finds it. */
export const downloadSingleAgreementPdf = (label: string) =>
  downloadFileToDevice({ url: agreementAddress(label), ...place(label) });

/** Makes a document of what an agreement says in the form, and saves it there too. */
export async function saveAgreementText({ label, apiLabel }: QuestionInfo) {
  const text = escapeHtml(apiLabel).replace(/\n/g, '<br>');
  const data = await makePdf(
    `<!doctype html><meta charset="utf-8"><h1>${escapeHtml(label)}!</h1><p>${text}</p>`,
  );
  if (data) await saveBase64ToDevice({ data, ...place(label) });
}

/** Saves one agreement after the other, and says how it went. */
export async function saveAgreements(
  questions: readonly QuestionInfo[],
  save: (question: QuestionInfo) => Promise<unknown>,
) {
  try {
    for (const question of questions) await save(question);
    ToastHolder.toastMessage({ type: ToastType.success, message: StringConst.Common.agreementDownload });
  } catch (failure) {
    const reason = failure instanceof Error ? failure.message : '';
    const message = `PDFs Download failed, please try again!${reason}`;
    ToastHolder.toastMessage({ type: ToastType.fail, message });
  }
}
