import { makePdf } from '#/platform/makePdf';
import { saveBase64ToDevice } from '#/shell/downloads';
import { ToastHolder } from '#/shell/toast';
import { agreementAddress, saveAgreements, saveAgreementText } from './agreementDocuments';
import { QuestionInfo } from './formRecord';

jest.mock('#/platform/makePdf', () => ({ makePdf: jest.fn() }));
jest.mock('#/shell/downloads', () => ({ saveBase64ToDevice: jest.fn() }));

const agreement = (data: string) =>
  QuestionInfo.withInit({ id: 1, translations: [{ data, language: 'en' }] });

test('an agreement is saved word for word, whatever signs it holds', async () => {
  jest.mocked(makePdf).mockResolvedValueOnce('JVBERi0=').mockResolvedValueOnce(undefined);
  const toast = jest.fn();
  ToastHolder.setToast({ toastWithType: toast, toastLifecycle: jest.fn(), clearToast: jest.fn() });
  await saveAgreements([agreement('Fees < 1% & taxes\nRisk/Terms'), agreement('Empty')], saveAgreementText);
  expect(jest.mocked(makePdf).mock.calls[0]?.[0]).toContain(
    '<h1>Fees &lt; 1% &amp; taxes\nRisk/Terms!</h1><p>Fees &lt; 1% &amp; taxes<br>Risk/Terms</p>',
  );
  expect(saveBase64ToDevice).toHaveBeenCalledTimes(1);
  expect(toast.mock.calls).toMatchObject([[{ type: 'success' }]]);

  jest.mocked(makePdf).mockRejectedValueOnce(new Error(' No room'));
  await saveAgreements([agreement('One'), agreement('Two')], saveAgreementText);
  expect(toast).toHaveBeenLastCalledWith(
    expect.objectContaining({ type: 'fail', message: 'PDFs Download failed, please try again! No room' }),
  );
  expect(makePdf).toHaveBeenCalledTimes(3);
});

test('a label names one file, never another place', () => {
  expect(agreementAddress('../a/b?c#d')).toMatch(/^(.*\/)?\.\.%2Fa%2Fb%3Fc%23d\.pdf$/);
});
