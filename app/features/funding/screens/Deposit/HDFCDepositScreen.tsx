import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomInput } from '#/components/CustomInput/CustomInput';
import { CustomPopup } from '#/components/CustomPopup/CustomPopup';
import { CustomText } from '#/components/CustomText/CustomText';
import { StringConst } from '#/localization/texts';
import { scale } from '#/shell/theme';
import { PopupContent } from './PopupContent';
import { useHdfcDeposit } from './useHdfcDeposit';

const { Common, DepositFunds } = StringConst;

const SNAP_POINTS = ['75%'];

/** The deposit form of all banks that work with the payment provider. */
export function HDFCDepositScreen(props: Parameters<typeof useHdfcDeposit>[0]) {
  const form = useHdfcDeposit(props);
  return (
    <View style={styles.form}>
      <CustomText role="heading" variant="h6">
        {DepositFunds.toProceedPanAmount}
      </CustomText>
      <CustomInput
        placeholder={Common.panNumber}
        autoCapitalize="characters"
        autoCorrect={false}
        disabled={form.isPanDisabled || form.panLoading}
        {...form.field('panNumber')}
      />
      <CustomInput
        placeholder={DepositFunds.hdfcDeposite}
        keyboardType="decimal-pad"
        {...form.field('amount')}
      />
      <CustomButton disabled={form.isSubmitting || form.panLoading} onPress={form.handleSubmit}>
        {Common.proceed}
      </CustomButton>
      <CustomPopup
        visible={form.showFxRatesPopup}
        onClose={form.onCloseFxRatesPopup}
        // Once the payment is ordered there is no way back before its answer.
        closeOutsideTouch={!form.depositeLoader}
        enablePanDownToClose={!form.depositeLoader}
        disableBackPress={form.depositeLoader}
        snapPoints={SNAP_POINTS}
        title={DepositFunds.popupTitle}
        message={
          form.quoted && (
            <PopupContent
              quote={form.quoted.quote}
              bankName={form.quoted.bankName}
              selfFunded={form.selfFunded}
              setSelfFunded={form.setSelfFunded}
            />
          )
        }
        positiveLabel={Common.proceed}
        isLoading={form.depositeLoader}
        disabled={!form.selfFunded || form.depositeLoader}
        onPositivePress={form.initiateDepositRequest}
      />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: scale(16) } });
