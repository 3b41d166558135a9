import { StyleSheet, View } from 'react-native';
import { CustomInput } from '#/components/CustomInput/CustomInput';
import { CustomPopup } from '#/components/CustomPopup/CustomPopup';
import { StringConst } from '#/localization/texts';
import { scale } from '#/shell/theme';
import type { useAddBank } from './useAddBank';

const { BankDetails, Common } = StringConst;

type Form = ReturnType<typeof useAddBank>;

const SNAP_POINTS = ['65%'];

/** Asks for the account at another bank. */
export const AddBankSheet = ({ form }: { form: Form }) => (
  <CustomPopup
    visible={form.showAddPopup}
    onClose={form.onClose}
    snapPoints={SNAP_POINTS}
    title={BankDetails.addNewBank}
    message={<AddFields form={form} />}
    positiveLabel={Common.add}
    negativeLabel={Common.cancel}
    onPositivePress={form.handleSubmit}
    // What the person sees next follows from the answer.
    closeOutsideTouch={!form.isSubmitting}
    enablePanDownToClose={!form.isSubmitting}
    disableBackPress={form.isSubmitting}
    isLoading={form.isSubmitting}
    disabled={form.isSubmitting}
  />
);

const AddFields = ({ form }: { form: Form }) => (
  <View style={styles.fields}>
    <CustomInput
      placeholder={BankDetails.accountName}
      disabled
      autoCapitalize="characters"
      autoCorrect={false}
      {...form.field('accountName')}
    />
    <CustomInput
      placeholder={BankDetails.accountNumber}
      isNumber
      autoCorrect={false}
      {...form.field('accountNo')}
    />
    <CustomInput
      placeholder={BankDetails.ifscCode}
      autoCapitalize="characters"
      autoCorrect={false}
      {...form.field('ifscCode')}
    />
    <CustomInput
      placeholder={BankDetails.swiftCode}
      isRequired={form.requireSwift}
      disabled={!form.requireSwift}
      autoCapitalize="characters"
      autoCorrect={false}
      {...form.field('swiftCode')}
    />
  </View>
);

const styles = StyleSheet.create({ fields: { width: '100%', gap: scale(12) } });
