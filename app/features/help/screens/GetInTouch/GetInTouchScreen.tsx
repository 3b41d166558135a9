import { View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomDropDown } from '#/components/CustomDropDown/CustomDropDown';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomInput } from '#/components/CustomInput/CustomInput';
import { CustomSafeAreaView } from '#/components/CustomSafeAreaView/CustomSafeAreaView';
import { EmailInput } from '#/components/EmailInput/EmailInput';
import { formStyles } from '#/components/FormPage/formStyles';
import { StringConst } from '#/localization/texts';
import { useTheme } from '#/shell/theme';
import { useGetInTouch } from './useGetInTouch';

const { Common, HelpCenter } = StringConst;

/** A letter to the operator. */
export function GetInTouchScreen() {
  const { styles } = useTheme(formStyles);
  const form = useGetInTouch();
  return (
    <View style={styles.page}>
      <CustomHeader showBack title={HelpCenter.title} showBackWarning={form.showBackWarning} />
      <CustomSafeAreaView scrollEnabled>
        <View style={styles.form}>
          <CustomInput {...form.field('name')} placeholder={Common.name} />
          <EmailInput {...form.field('email')} />
          <CustomDropDown
            isRequired
            placeholder={Common.country}
            pickerItems={form.countryList}
            selectedItem={form.values.country}
            onSelected={form.chooseCountry}
            error={form.errorFields.country}
            showErrorBottom
          />
          <CustomInput
            {...form.field('phoneNumber')}
            ref={form.phoneNumberRef}
            placeholder={Common.phoneNumber}
            keyboardType="phone-pad"
            error={form.errorFields.phoneCode ?? form.errorFields.phoneNumber}
          />
          <CustomInput {...form.field('comments')} placeholder={HelpCenter.contactUs} multiline />
          <CustomButton onPress={form.handleSubmit}>{Common.submit}</CustomButton>
        </View>
      </CustomSafeAreaView>
    </View>
  );
}
