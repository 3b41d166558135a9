import { OnboardingSelectors } from '#/features/onboarding/state/onboardingSelectors';
import { useAppSelector } from '#/services/store';
import type { QuestionProps } from './questionProps';
import { SelectField } from './SelectField';

/** Countries that the firm opens no account for, by their codes of ISO 3166-1 alpha-3. */
const restrictedCountriesId: ReadonlySet<string> = new Set(
  `DZA AGO BOL VGB BGR BFA CMR CAN COD COG CIV HTI IRN KEN LAO LBN
   MCO MOZ MMR NAM NPL NGA PRK ZAF KOR SSD SYR USA VEN VNM YEM`.split(/\s+/),
);

export function QuestionCountry(props: QuestionProps) {
  const countries = useAppSelector(OnboardingSelectors.getCountries);
  return (
    <SelectField
      {...props}
      isRequired
      options={countries.filter(({ getShortName }) => !restrictedCountriesId.has(getShortName))}
      labelKey="countryName"
      valueKey="getShortName"
      onSelected={({ getShortName }) => {
        props.onChange(getShortName);
        props.onAdvance?.();
      }}
    />
  );
}
