import {
  DIGILOCKER_STATUS,
  type FetchDigiLockerDocumentsResponse,
} from '#/features/onboarding/state/digilocker';
import { StringConst } from '#/localization/texts';
import { removeErrorCode } from '#/shell/text';

const { Onboarding } = StringConst;
const { UNVERIFIED, RETRY, PENDING } = DIGILOCKER_STATUS;

/** Whether the person may ask for their documents once more. */
export const isRetryable = ({ getVerificationStatus: status }: FetchDigiLockerDocumentsResponse) =>
  status === RETRY || status === PENDING;

/** Why there are no documents, as far as the service says. */
export function failureMessage(answer: FetchDigiLockerDocumentsResponse): string {
  const { getDigilocker_status, getUnverified_count } = answer.getData;
  if (getDigilocker_status === 'DOWN') return Onboarding.digiLockerDown;
  if (answer.getVerificationStatus === UNVERIFIED) return Onboarding.retryMsgThree;
  const texts = [undefined, Onboarding.retryMsgOne, Onboarding.retryMsgTwo];
  const text = texts[getUnverified_count];
  if (!text || !isRetryable(answer)) return '';
  const reason = removeErrorCode(answer.getMessage);
  return `${text} ${reason ? `${Onboarding.maybeBecause} ${reason}` : Onboarding.panAadharMissing}`;
}
