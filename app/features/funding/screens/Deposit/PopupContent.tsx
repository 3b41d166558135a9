import { StyleSheet, View } from 'react-native';
import { CustomRadioButton } from '#/components/CustomRadioButton/CustomRadioButton';
import { CustomText } from '#/components/CustomText/CustomText';
import { Divider } from '#/components/Divider/Divider';
import { InfoWrapper } from '#/features/discover/components/InfoWrapper/InfoWrapper';
import type { FxRateResponse } from '#/features/funding/state/deposits';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { getCurrencySymbol } from '#/shell/money';
import { Colors, scale, useTheme } from '#/shell/theme';

const { DepositFunds } = StringConst;

interface PopupContentProps {
  quote: FxRateResponse;
  bankName: string;
  selfFunded: boolean;
  setSelfFunded: (isSelfFunded: boolean) => void;
}

/** What a deposit costs and brings, as the bank says it, and the person's word that the money is their own. */
export function PopupContent({ quote, bankName, selfFunded, setSelfFunded }: PopupContentProps) {
  const { theme } = useTheme();
  const sent = getCurrencySymbol(quote.getRequestedCurrency);
  const received = getCurrencySymbol(quote.getReceivedCurrency);
  return (
    <View style={styles.content}>
      <Row label={DepositFunds.amtSend} value={`${sent} ${quote.getRequestedAmount}`} />
      <Row label={DepositFunds.tax} value={`${sent} ${quote.getTax}`} />
      <Divider style={styles.line} />
      <Row label={DepositFunds.totalAmount} value={`${sent} ${quote.getTotalAmount}`} />
      {!!quote.getTransactionAmount && (
        <Row label={DepositFunds.transactionAmount} value={`${received} ${quote.getTransactionAmount}`} />
      )}
      {!!quote.getWireIn && (
        <Row label={DepositFunds.payingCharges} value={`- ${received} ${quote.getWireIn}`} />
      )}
      <Row label={DepositFunds.amtReceive} value={`${received} ${quote.getReceivedAmount}`} isTotal />
      <InfoWrapper
        Icon={
          <Svgs.DepositFixIcon
            width={scale(20)}
            height={scale(20)}
            color={Colors[theme].toast.warning.primary}
          />
        }
        title={`${DepositFunds.rates}: ${sent}${quote.getRates}`}
        label={DepositFunds.depositFixRate}
      />
      {bankName === 'kotak' && <CustomText variant="regularS">{DepositFunds.kotakCreditNote}</CustomText>}
      <CustomRadioButton
        isCheckBox
        size={scale(24)}
        isChecked={selfFunded}
        onChange={setSelfFunded}
        label={DepositFunds.confirmLRS}
      />
    </View>
  );
}

function Row({ label, value, isTotal = false }: { label: string; value: string; isTotal?: boolean }) {
  const variant = isTotal ? 'boldL' : 'mediumL';
  return (
    <View style={styles.row}>
      <CustomText variant={variant} style={styles.label}>
        {label}
      </CustomText>
      <CustomText variant={variant}>{value}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { width: '100%', gap: scale(12) },
  row: { flexDirection: 'row', gap: scale(12) },
  label: { flex: 1 },
  line: { marginVertical: 0 },
});
