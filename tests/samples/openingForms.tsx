import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { FormFields } from '#/features/onboarding/components/FormFields/FormFields';
import { type FormPage, FormResponse } from '#/features/onboarding/state/formRecord';
import { OnboardingActions } from '#/features/onboarding/state/onboardingSlice';
import { CountryResponse } from '#/features/onboarding/state/places';
import { IdFormModel } from '#/features/onboarding/state/requests';
import { store } from '#/root/store';
import { countryList } from '../../sandbox/opening/countries';
import { nonResidentForm, residentForm } from '../../sandbox/opening/forms';
import type { Samples } from './stage';

const form = new IdFormModel();

/** Puts into the store what the service would answer. */
function load(response: FormResponse) {
  const { formListRequest, getCountryRequest } = OnboardingActions;
  store.dispatch(formListRequest.pending('form', form));
  store.dispatch(formListRequest.fulfilled({ response, request: form }, 'form', form));
  const countries = CountryResponse.withInit({ status: true, countries: countryList });
  store.dispatch(getCountryRequest.pending('countries', undefined));
  store.dispatch(
    getCountryRequest.fulfilled({ response: countries, request: undefined }, 'countries', undefined),
  );
}

function Page({ page, response }: { page: FormPage; response: FormResponse }) {
  useState(() => load(response));
  const scroll = useRef<ScrollView>(null);
  return (
    <ScrollView ref={scroll} contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
      {page.formSectionList.map(({ getId, label, questionList }) => [
        <CustomText key={getId} variant="h5">
          {label}
        </CustomText>,
        <FormFields key={`${getId} questions`} questionList={questionList} scrollRef={scroll} />,
      ])}
    </ScrollView>
  );
}

/** Every page of the forms that the sandbox hands out, as "Form 210/Nomination Details". */
export const openingForms: Samples = Object.fromEntries(
  [residentForm, nonResidentForm].flatMap((built) => {
    const response = FormResponse.withInit({ form: built });
    return response.getData.formPages.map((page) => [
      `Form ${built.id}/${page.pageName}`,
      () => <Page page={page} response={response} />,
    ]);
  }),
);

const styles = StyleSheet.create({ page: { gap: 24, padding: 24, backgroundColor: '#ffffff' } });
