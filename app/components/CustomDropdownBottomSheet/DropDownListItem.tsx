import { CustomRadioButton } from '#/components/CustomRadioButton/CustomRadioButton';
import { useTheme } from '#/shell/theme';
import { dropdownSheetStyles } from './CustomDropdownBottomSheet.styles';

interface Props {
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

export function DropDownListItem({ label, isSelected, onPress }: Props) {
  const { styles } = useTheme(dropdownSheetStyles);
  return (
    <CustomRadioButton
      label={label}
      isChecked={isSelected}
      onChange={isSelected ? undefined : onPress}
      textProps={{ variant: 'semiBoldXL', style: styles.label }}
      containerStyle={[styles.row, isSelected && styles.selectedRow]}
    />
  );
}
