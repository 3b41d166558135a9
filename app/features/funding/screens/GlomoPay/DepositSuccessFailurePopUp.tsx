import { ResultPopup } from '#/features/funding/components/ResultPopup/ResultPopup';
import { StringConst } from '#/localization/texts';
import { Images } from '#/shell/images';

const { paymentSuccess, paymentFailTitle, paymentFailDescription } = StringConst.DepositFunds;

interface Props {
  showPopup: boolean;
  type: string;
  onClose: () => void;
}

/** How the checkout ended. */
export const DepositSuccessFailurePopUp = ({ type, ...popup }: Props) =>
  type === 'success' ? (
    <ResultPopup {...popup} image={Images.success} title={paymentSuccess} />
  ) : (
    <ResultPopup {...popup} image={Images.failure} title={paymentFailTitle} text={paymentFailDescription} />
  );
