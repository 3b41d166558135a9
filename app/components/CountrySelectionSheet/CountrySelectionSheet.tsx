import { CustomDropdownBottomSheet } from '#/components/CustomDropdownBottomSheet/CustomDropdownBottomSheet';
import { StringConst } from '#/localization/texts';
import { type CountryInfo, getCountries } from '#/shell/countries';

interface Props {
  visible: boolean;
  onClose: () => void;
  selectedOption?: CountryInfo;
  onSelected?: (country: CountryInfo) => void;
}

const SEARCH_KEYS = ['callingCode', 'name', 'alias', 'countryCode'];

export const CountrySelectionSheet = (props: Props) => (
  <CustomDropdownBottomSheet
    {...props}
    title={StringConst.Common.country}
    optionList={getCountries()}
    labelKey={({ flag, name }) => `${flag} ${name}`}
    valueKey="countryCode"
    searchKeys={SEARCH_KEYS}
  />
);
