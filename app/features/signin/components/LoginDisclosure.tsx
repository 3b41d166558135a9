import { AgreementFloatingPopUp } from '#/components/AgreementFloatingPopUp/AgreementFloatingPopUp';
import { StringConst } from '#/localization/texts';
import { AppConst } from '#/shell/config';
import { DEFAULT_VALUE } from '#/shell/constants';

/** Which disclosure a person has to accept: the one of their first sign-in, then the one of every sign-in. */
export type AgreementStep = 'FIRST' | 'SUBSEQUENT';

export const disclosurePages: Readonly<Record<AgreementStep, string>> = {
  FIRST: DEFAULT_VALUE.agreementBaseURL + AppConst.firstTimeLoginURL,
  SUBSEQUENT: DEFAULT_VALUE.agreementBaseURL + AppConst.subSequentTimeLoginURL,
};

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
      visible={step !== undefined}
      url={disclosurePages[shown]}
      header={shown === 'FIRST' ? Common.importantDisclosure : Common.disclosure}
      buttonText={labels[shown]}
      onSuccess={() => onAccept(shown)}
      onClose={() => undefined}
    />
  );
};
