import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import type { Checkout } from '#/features/funding/state/checkoutPage';
import { StringConst } from '#/localization/texts';
import { onBackButton } from '#/platform/backButton';
import { PageView } from '#/platform/PageView';
import { AppConst } from '#/shell/config';
import {
  buildDeepLink,
  DeepLink,
  handleUrlLink,
  outcomeOfReturn,
  type PaymentReturn,
} from '#/shell/deepLinks';
import { Svgs } from '#/shell/icons';
import { takeLinks } from '#/shell/linkTakers';
import { ApplicationStyles, Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

interface GlomoCheckoutProps extends Checkout {
  /** Called once: exactly one of the three ends a checkout. */
  onSuccess: () => void;
  onFailure: () => void;
  /** The person has closed it, or a link has led them back to the app, whatever it says of the payment. */
  onTermination: (success?: PaymentReturn) => void;
}

const RETURN = buildDeepLink(DeepLink.DepositeFund);

/** What comes from outside stays one value of the address. */
const addressOf = ({ publicKey, orderId }: Checkout) => {
  const query = Object.entries({ publicKey, orderId, development: AppConst.isDevelopment });
  return `${AppConst.glomoCheckoutUrl}?${query.map(([key, value]) => `${key}=${encodeURIComponent(value)}`).join('&')}`;
};

/**
 * The payment provider's checkout. It ends at one of two addresses of the app. Where its own page leads there, they
 * tell how the payment went. When the person pays in the app of a bank, that app opens them: so can any other.
 */
export function GlomoCheckout({
  publicKey,
  orderId,
  onSuccess,
  onFailure,
  onTermination,
}: GlomoCheckoutProps) {
  const { theme, styles } = useTheme(checkoutStyles);
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  const isOver = useRef(false);
  const end = (report: () => void) => {
    if (isOver.current) return;
    isOver.current = true;
    report();
  };
  const onReturn = (address: string) => {
    const success = outcomeOfReturn(address);
    if (success) end(success === 'true' ? onSuccess : onFailure);
  };
  const close = useEffectEvent((success?: PaymentReturn) => end(() => onTermination(success)));
  useEffect(
    () =>
      takeLinks((address) => {
        // Over an open checkout the deposit form would invite another payment.
        const isMeant = handleUrlLink(address)?.startsWith(buildDeepLink('home/')) ?? false;
        if (isMeant) close(outcomeOfReturn(address));
        return isMeant;
      }),
    [],
  );
  // Before a finger can swipe it away: that would lead to the form for another payment.
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);
  useEffect(
    () =>
      onBackButton(() => {
        close();
        return true;
      }),
    [],
  );

  return (
    <View style={styles.page}>
      <View style={[styles.bar, { paddingTop: top }]}>
        <PressableOpacity
          aria-label={StringConst.Label.close}
          hitSlop={ApplicationStyles.viewStyle.hitSlot}
          onPress={() => end(() => onTermination())}
          style={styles.close}
        >
          <Svgs.CloseIcon width={scale(24)} height={scale(24)} color={Colors[theme].text.textPrimary} />
        </PressableOpacity>
      </View>
      <PageView
        url={addressOf({ publicKey, orderId })}
        title={StringConst.DepositFunds.paymentGateway}
        returns={{ prefix: RETURN, onReturn }}
      />
    </View>
  );
}

const checkoutStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    bar: { alignItems: 'flex-end' },
    close: { alignItems: 'center', justifyContent: 'center', width: scale(56), height: scale(48) },
  });
