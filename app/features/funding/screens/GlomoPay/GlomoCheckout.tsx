import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import type { Checkout } from '#/features/funding/state/checkoutPage';
import { StringConst } from '#/localization/texts';
import { PageView } from '#/platform/PageView';
import { AppConst } from '#/shell/config';
import { buildDeepLink, DeepLink } from '#/shell/deepLinks';
import { Svgs } from '#/shell/icons';
import { takeLinks } from '#/shell/linkConfiguration';
import { ApplicationStyles, Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

interface GlomoCheckoutProps extends Checkout {
  /** Called once: exactly one of the three ends a checkout. */
  onSuccess: () => void;
  onFailure: () => void;
  /** The person has closed it. */
  onTermination: () => void;
}

const RETURN = buildDeepLink(DeepLink.DepositeFund);

/** What comes from outside stays one value of the address. */
const addressOf = ({ publicKey, orderId }: Checkout) => {
  const query = Object.entries({ publicKey, orderId, development: AppConst.isDevelopment });
  return `${AppConst.glomoCheckoutUrl}?${query.map(([key, value]) => `${key}=${encodeURIComponent(value)}`).join('&')}`;
};

/**
 * The payment provider's checkout. It ends at one of two addresses of the app, to which its page leads, or, when the
 * person pays in the app of a bank, which that app opens.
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
  const isOver = useRef(false);
  const end = (report: () => void) => {
    if (isOver.current) return;
    isOver.current = true;
    report();
  };
  const onReturn = (address: string) => {
    const [, success] = /[?&]success=(true|false)\b/.exec(address) ?? [];
    if (!address.startsWith(RETURN) || !success) return false;
    end(success === 'true' ? onSuccess : onFailure);
    return true;
  };
  const onLink = useEffectEvent(onReturn);
  useEffect(() => takeLinks((address) => onLink(address)), []);

  return (
    <View style={styles.page}>
      <View style={[styles.bar, { paddingTop: top }]}>
        <PressableOpacity
          aria-label={StringConst.Label.close}
          hitSlop={ApplicationStyles.viewStyle.hitSlot}
          onPress={() => end(onTermination)}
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
