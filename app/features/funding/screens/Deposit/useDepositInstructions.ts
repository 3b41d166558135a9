import { useDocument } from '#/components/PdfView/useDocument';
import { FundSelector } from '#/features/funding/state/fundSlice';
import { manualFileName, manualOf } from '#/features/funding/state/manuals';
import { StringConst } from '#/localization/texts';
import { useAppSelector } from '#/services/store';
import { downloadFileToDevice } from '#/shell/downloads';
import { useRouteParams } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { ToastHolder, ToastType } from '#/shell/toast';

/** The manual that the screen was opened with. */
export function useDepositInstructions() {
  const { url, id } = useRouteParams(AppRoute.DEPOSIT_INSTRUCTIONS);
  const bank = useAppSelector(FundSelector.getBankList).find(({ entryId }) => entryId === Number(id));
  return {
    ...useDocument(url),
    downloadUserManual: async () => {
      if (!bank) return;
      const fileName = manualFileName(bank);
      try {
        await downloadFileToDevice({ url: manualOf(bank).url, fileName, mimeType: 'application/pdf' });
        const message = `${fileName} ${StringConst.DepositFunds.userManualDownload}`;
        ToastHolder.toastMessage({ type: ToastType.success, message });
      } catch {
        // The button can be pressed again.
      }
    },
  };
}
