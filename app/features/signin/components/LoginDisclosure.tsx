import { AgreementFloatingPopUp } from '#/components/AgreementFloatingPopUp/AgreementFloatingPopUp';
import type { AgreementStep } from '#/features/signin/state/useSignInChain';
import { StringConst } from '#/localization/texts';
import { AppConst } from '#/shell/config';
import { DEFAULT_VALUE } from '#/shell/constants';

const pages: Readonly<Record<AgreementStep, string>> = {
  FIRST: AppConst.firstTimeLoginURL,
  SUBSEQUENT: AppConst.subSequentTimeLoginURL,
};
export const disclosureAddress = (step: AgreementStep) => DEFAULT_VALUE.agreementBaseURL + pages[step];

const { Common } = StringConst;

interface Props {
  step?: AgreementStep;
  labels?: Readonly<Record<AgreementStep, string>>;
  onAccept: (step: AgreementStep) => void;
}

const agree = { FIRST: Common.iAgree, SUBSEQUENT: Common.iAgree };

/** Stays until it is accepted. */
export const LoginDisclosure = ({ step, labels = agree, onAccept }: Props) => {
  const shown = step ?? 'SUBSEQUENT';
  return (
    <AgreementFloatingPopUp
      showPopup={step !== undefined}
      uri={DEFAULT_VALUE.agreementBaseURL}
      pdfLinkTitle={pages[shown]}
      headerTitle={shown === 'FIRST' ? Common.importantDisclosure : Common.disclosure}
      buttonTitle={labels[shown]}
      // While it fades away, a second tap agrees to nothing.
      onSuccess={() => step && onAccept(step)}
    />
  );
};
