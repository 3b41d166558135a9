import { useState } from 'react';
import { AgreementFloatingPopUp } from '#/components/AgreementFloatingPopUp/AgreementFloatingPopUp';
import type { MenuRow } from '#/features/profile/state/menus';
import { StringConst } from '#/localization/texts';
import { DEFAULT_VALUE } from '#/shell/constants';
import { downloadPDF } from '#/shell/downloads';
import { OptionRow } from './OptionRow';

const TRANSFER_FORM = 'Transfer_Initiation_Form.pdf';

/** Tells how an account is transferred, and hands out the form for it. */
export function TransferAccountOption(row: MenuRow) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <OptionRow {...row} onPress={() => setOpen(true)} />
      <AgreementFloatingPopUp
        showPopup={isOpen}
        uri={DEFAULT_VALUE.agreementBaseURL}
        pdfLinkTitle="tif.html"
        buttonTitle={StringConst.Profile.downloadTIF}
        onSuccess={() => downloadPDF(DEFAULT_VALUE.TIFDownloadFormUrl, TRANSFER_FORM)}
        onClose={() => setOpen(false)}
        disableBlur
      />
    </>
  );
}
