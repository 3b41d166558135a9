import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomBottomSheet } from '#/components/CustomBottomSheet/CustomBottomSheet';
import { CustomInput } from '#/components/CustomInput/CustomInput';
import { CustomText } from '#/components/CustomText/CustomText';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { scale, useTheme } from '#/shell/theme';
import { dropdownSheetStyles } from './CustomDropdownBottomSheet.styles';
import { DropDownListItem } from './DropDownListItem';
import type { OptionKey } from './optionReader';
import { useCustomDropdownBottomSheet } from './useCustomDropdownBottomSheet';

interface Props<Option> {
  visible: boolean;
  onClose: () => void;
  optionList: readonly Option[];
  selectedOption?: Option;
  /** Where an option's label and value stand: "name" and "id" unless given. */
  labelKey?: OptionKey<Option>;
  valueKey?: OptionKey<Option>;
  searchKeys?: readonly string[];
  /** The sheet stays open until its owner closes it. */
  onSelected?: (option: Option) => void;
  title?: string;
  closeOutsideTouch?: boolean;
  /** Neither title nor search box. */
  hideSearch?: boolean;
}

export function CustomDropdownBottomSheet<Option>({
  visible,
  onClose,
  optionList,
  selectedOption,
  labelKey = 'name',
  valueKey = 'id',
  searchKeys,
  onSelected,
  title,
  closeOutsideTouch,
  hideSearch = false,
}: Props<Option>) {
  const { styles } = useTheme(dropdownSheetStyles);
  const { bottom } = useSafeAreaInsets();
  const { getLabel, getValue, isSearchable, snapPoint, searchText, setSearchText, filteredOptions } =
    useCustomDropdownBottomSheet({ optionList, labelKey, valueKey, searchKeys });
  const selectedValue = selectedOption && getValue(selectedOption);

  return (
    <CustomBottomSheet
      visible={visible}
      aria-label={title || StringConst.Common.select}
      onClose={onClose}
      snapPoints={[snapPoint]}
      snapPointIndex={0}
      closeOutsideTouch={closeOutsideTouch}
      containerStyle={styles.content}
      ownScroll
    >
      {!hideSearch && (
        <CustomText role="heading" variant="h5" style={styles.title}>
          {title}
        </CustomText>
      )}
      {isSearchable && !hideSearch && (
        <CustomInput
          leftIcon={{ icon: Svgs.SearchIcon }}
          aria-label={StringConst.Search.search}
          isRequired={false}
          defaultValue={searchText}
          onChangeText={setSearchText}
          containerStyle={styles.search}
        />
      )}
      <BottomSheetFlatList
        data={filteredOptions}
        renderItem={({ item }: { item: Option }) => (
          <DropDownListItem
            label={getLabel(item)}
            isSelected={getValue(item) === selectedValue}
            onPress={() => onSelected?.(item)}
          />
        )}
        ListEmptyComponent={EmptyListPlaceholder}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={{ paddingBottom: bottom + scale(20) }}
      />
    </CustomBottomSheet>
  );
}

function EmptyListPlaceholder() {
  const { styles } = useTheme(dropdownSheetStyles);
  return (
    <CustomText variant="mediumM" style={styles.placeholder}>
      {StringConst.Common.noItemsToSelect}
    </CustomText>
  );
}
