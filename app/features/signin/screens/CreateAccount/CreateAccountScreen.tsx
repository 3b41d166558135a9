import { CountryBox } from '#/components/CountrySelectionSheet/CountryBox';
import { CountrySelectionSheet } from '#/components/CountrySelectionSheet/CountrySelectionSheet';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomDropDown } from '#/components/CustomDropDown/CustomDropDown';
import { CustomInput } from '#/components/CustomInput/CustomInput';
import { EmailInput } from '#/components/EmailInput/EmailInput';
import { FormPage } from '#/components/FormPage/FormPage';
import { PasswordInput } from '#/components/PasswordInput/PasswordInput';
import { SignInSteps } from '#/features/signin/components/SignInSteps';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { TermsAndPolicyComponent } from './TermsAndPolicyComponent';
import { useCreateAccount } from './useCreateAccount';

const { Auth, Common } = StringConst;

export function CreateAccountScreen() {
  const form = useCreateAccount();
  const { values, errorFields, handleChange, selectedCountry, isRISelected } = form;
  return (
    <FormPage
      title={Auth.createAccount}
      isLeading={form.isLeading}
      footer={
        <CustomButton
          isLoading={form.isLoading}
          disabled={form.isLoading || values.isTncAccepted === '0'}
          onPress={form.handleSubmit}
        >
          {Auth.createNow}
        </CustomButton>
      }
      overlays={
        <>
          <CountrySelectionSheet
            visible={form.isCountryPickerVisible}
            onClose={form.onCountryPickerClose}
            selectedOption={selectedCountry}
            onSelected={form.onCountrySelected}
          />
          <SignInSteps chain={form.chain} />
        </>
      }
    >
      <CustomInput
        placeholder={Common.firstName}
        leftIcon={{ icon: Svgs.NameIcon }}
        autoCorrect={false}
        {...form.field('first_name')}
      />
      <CustomInput
        placeholder={Common.lastName}
        leftIcon={{ icon: Svgs.NameIcon }}
        autoCorrect={false}
        {...form.field('last_name')}
      />
      <CustomDropDown
        pickerItems={form.RIOptions}
        labelKey="label"
        valueKey="value"
        selectedItem={values.taxResidency ?? ''}
        onSelected={({ value }) => form.onResidencySelected(value)}
        placeholder={Common.taxResidency}
        isRequired
        error={errorFields.taxResidency}
        showErrorBottom
      />
      <CustomInput
        placeholder={Common.phoneNumber}
        keyboardType="number-pad"
        disabled={!values.taxResidency || !selectedCountry?.callingCode}
        leftComponent={
          selectedCountry && (
            <CountryBox
              country={selectedCountry}
              onPress={isRISelected ? undefined : form.onCountryPickerOpen}
            />
          )
        }
        {...form.field('phone')}
        onChangeText={form.typePhone}
      />
      <EmailInput {...form.field('email')} />
      <PasswordInput placeholder={Common.password} contextMenuHidden {...form.field('password')} />
      <PasswordInput
        placeholder={Common.confirmPassword}
        contextMenuHidden
        {...form.field('confirmPassword')}
      />
      <TermsAndPolicyComponent
        isTncAccepted={values.isTncAccepted ?? '0'}
        handleChange={handleChange('isTncAccepted')}
        openTnc={form.openTnc}
        openPrivacyPolicy={form.openPrivacyPolicy}
        error={errorFields.isTncAccepted}
      />
    </FormPage>
  );
}
