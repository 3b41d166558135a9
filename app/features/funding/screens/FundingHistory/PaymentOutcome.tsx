import { InfoWrapper } from '#/features/discover/components/InfoWrapper/InfoWrapper';
import type { paymentOutcome } from '#/features/funding/state/fundingHistory';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { Colors, scale, useTheme } from '#/shell/theme';

const { kotakCreditNote, paymentSuccess, paymentFailTitle, paymentFailDescription } =
  StringConst.DepositFunds;

const texts = {
  success: { label: paymentSuccess },
  failed: { title: paymentFailTitle, label: paymentFailDescription },
  open: { label: kotakCreditNote },
};

/** Tells above the deposits how a payment went whose end the checkout didn't see. */
export function PaymentOutcome({ outcome }: { outcome: ReturnType<typeof paymentOutcome> }) {
  const { theme } = useTheme();
  return (
    <InfoWrapper
      {...texts[outcome]}
      isSimple={outcome === 'success'}
      Icon={
        <Svgs.DepositFixIcon
          width={scale(20)}
          height={scale(20)}
          color={outcome === 'success' ? Colors[theme].common.success : Colors[theme].toast.warning.primary}
        />
      }
    />
  );
}
