import { useState } from 'react';
import { type OptionKey, optionReader } from '#/components/CustomDropdownBottomSheet/optionReader';

export function useCustomDropdown<Option>(labelKey: OptionKey<Option>, valueKey: OptionKey<Option>) {
  const [isPickerOpen, setPickerOpen] = useState(false);
  return {
    isPickerOpen,
    setPickerOpen,
    getLabelKey: optionReader(labelKey),
    getValueKey: optionReader(valueKey),
  };
}
