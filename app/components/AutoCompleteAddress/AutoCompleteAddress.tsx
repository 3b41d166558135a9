import { useRef } from 'react';
import {
  Modal,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { FadeInDown, FadeOutUp } from 'react-native-reanimated';
import { CustomIndicator } from '#/components/CustomIndicator/CustomIndicator';
import { CustomInput } from '#/components/CustomInput/CustomInput';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { StringConst } from '#/localization/texts';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';
import {
  type AddressFieldNames,
  MAX_HEIGHT_OF_PICKER_LIST,
  PickerDirection,
  ROW_HEIGHT,
  useAutoCompleteAddress,
} from './useAutoCompleteAddress';

export { MAX_HEIGHT_OF_PICKER_LIST, PickerDirection };

interface AutoCompleteAddressProps extends Partial<AddressFieldNames> {
  label?: string;
  isRequired?: boolean;
  value?: string;
  hintText?: string;
  /** The country that the form holds; without one it is filled too. */
  countryId?: string;
  /** Receives what a chosen place says of the other fields. */
  setValues?: (values: Record<string, string>) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** An address field that suggests places, and fills the rest of the address from the chosen one. */
export function AutoCompleteAddress({
  label = '',
  isRequired = true,
  value,
  hintText = '',
  countryId = '',
  fieldName = 'address',
  address2fieldName = 'address2',
  cityFieldName = 'city',
  zipFieldName = 'zipCode',
  stateFieldName = 'state',
  stateForeignFieldName = 'stateForeign',
  countryFieldName = 'country',
  setValues,
  containerStyle,
}: AutoCompleteAddressProps) {
  const { theme, styles } = useTheme(dropdownStyles);
  const { height } = useWindowDimensions();
  const view = useRef<View>(null);
  const address = useAutoCompleteAddress({
    view,
    countryId,
    value,
    setValues,
    ...{ fieldName, address2fieldName, cityFieldName, zipFieldName },
    ...{ stateFieldName, stateForeignFieldName, countryFieldName },
  });
  const { offsetX, offsetY, width } = address.dropdownPosition;
  const place =
    address.pickerDirection === PickerDirection.top
      ? { bottom: height - offsetY + scale(15) }
      : { top: offsetY + scale(60) };
  const close = () => address.setPickerOpen(false);

  const list = address.placeList.map((suggestion, index) => (
    <PressableOpacity
      key={suggestion.getPlaceId}
      onPress={() => address.handleDropDownItemPress(index)}
      style={styles.row}
    >
      <CustomText variant="mediumM" color={Colors[theme].inputField.text} numberOfLines={1}>
        {suggestion.getDescription}
      </CustomText>
    </PressableOpacity>
  ));
  const nothing = (
    <View style={styles.empty}>
      {address.isLoading ? (
        <CustomIndicator size="large" />
      ) : (
        <CustomText variant="mediumM">{StringConst.Common.noItemsToSelect}</CustomText>
      )}
    </View>
  );

  return (
    <View ref={view} style={[styles.container, containerStyle]}>
      <CustomInput
        ref={address.inputRef}
        placeholder={label}
        isRequired={isRequired}
        value={address.searchText}
        onChangeText={address.onSearch}
      />
      {!address.isPickerOpen && !!hintText && (
        <CustomText variant="mediumM" color={Colors[theme].inputField.text} lineHeight={scale(16)}>
          {hintText}
        </CustomText>
      )}
      <Modal transparent visible={address.isPickerOpen} onRequestClose={close}>
        <Pressable aria-label={StringConst.Label.close} onPress={close} style={StyleSheet.absoluteFill} />
        <Animated.View
          entering={FadeInDown.duration(150)}
          exiting={FadeOutUp.duration(150)}
          style={[styles.list, { left: offsetX, width }, place]}
        >
          <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
            {address.isLoading || !list.length ? nothing : list}
          </ScrollView>
        </Animated.View>
      </Modal>
    </View>
  );
}

const dropdownStyles = (theme: ThemeMode) => {
  const { inputField } = Colors[theme];
  return StyleSheet.create({
    container: { gap: scale(4), width: '100%' },
    list: {
      position: 'absolute',
      maxHeight: MAX_HEIGHT_OF_PICKER_LIST,
      overflow: 'hidden',
      borderWidth: 1,
      borderRadius: scale(8),
      borderColor: inputField.borderActive,
      backgroundColor: inputField.bgPrimary,
      elevation: 2,
    },
    row: { justifyContent: 'center', height: ROW_HEIGHT, paddingHorizontal: scale(12) },
    empty: { alignItems: 'center', padding: scale(16) },
  });
};
