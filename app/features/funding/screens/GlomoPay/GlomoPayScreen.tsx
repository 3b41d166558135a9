import { useEffect, useEffectEvent, useState } from 'react';
import { readCheckout } from '#/features/funding/state/checkoutPage';
import { settle } from '#/services/unsettled';
import type { PaymentReturn } from '#/shell/deepLinks';
import { navigateBack, navigateWithReplace, useRouteParams } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { DepositSuccessFailurePopUp } from './DepositSuccessFailurePopUp';
import { GlomoCheckout } from './GlomoCheckout';

const SHOWN_FOR = 1000;

/** The checkout of a deposit, and how it went. */
export function GlomoPayScreen() {
  const { html } = useRouteParams(AppRoute.GLOMO_SCREEN);
  const checkout = readCheckout(html);
  const [type, setType] = useState<'success' | 'failed'>('success');
  const [showPopup, setShowPopup] = useState(false);

  const finish = (outcome: typeof type) => {
    settle('payment');
    setType(outcome);
    setShowPopup(true);
  };
  const handleClosePopup = () => {
    if (!showPopup) return;
    setShowPopup(false);
    if (type === 'success') navigateWithReplace(AppRoute.FUNDING_HISTORY);
    else navigateBack();
  };
  const close = useEffectEvent(handleClosePopup);
  useEffect(() => {
    if (!showPopup) return;
    const timer = setTimeout(() => close(), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [showPopup]);

  return (
    <>
      {checkout && (
        <GlomoCheckout
          {...checkout}
          onSuccess={() => finish('success')}
          onFailure={() => finish('failed')}
          // They may have paid all the same, and are to see it before they pay again.
          onTermination={(success?: PaymentReturn) =>
            navigateWithReplace(AppRoute.FUNDING_HISTORY, { success })
          }
        />
      )}
      <DepositSuccessFailurePopUp showPopup={showPopup} type={type} onClose={handleClosePopup} />
    </>
  );
}
