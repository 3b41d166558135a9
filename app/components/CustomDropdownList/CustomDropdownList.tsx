import { ScrollView, View } from 'react-native';
import { CustomRadioButton } from '#/components/CustomRadioButton/CustomRadioButton';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { Svgs } from '#/shell/icons';
import { Colors, scale, useTheme } from '#/shell/theme';
import { isPresentValue } from '#/shell/values';
import { dropdownListStyles } from './CustomDropdownList.styles';

interface ListItem {
  label: string;
  value: string;
}

interface CustomDropdownListProps<Item extends ListItem> {
  listItems: readonly Item[];
  /** The chosen value; for `multiSelect` a list of them. */
  selectedItem?: string | readonly string[];
  multiSelect?: boolean;
  placeHolder: string;
  id: string;
  isOpen: boolean;
  /** Called with `id` when the box is pressed, and after a single choice. */
  onToggle: (id: string) => void;
  onSelect: (item: Item) => void;
}

/** A list that unfolds under its box. Its owner holds what is chosen and which list is open. */
export function CustomDropdownList<Item extends ListItem>({
  listItems,
  selectedItem,
  multiSelect = false,
  placeHolder,
  id,
  isOpen,
  onToggle,
  onSelect,
}: CustomDropdownListProps<Item>) {
  const { theme, styles } = useTheme(dropdownListStyles);
  const isChosen = ({ value }: Item) =>
    Array.isArray(selectedItem) ? selectedItem.includes(value) : value === selectedItem;
  const [first, ...others] = listItems.filter(isChosen);

  let shown = first?.label ?? '';
  if (!isPresentValue(selectedItem) || (multiSelect && !first)) shown = placeHolder;
  else if (multiSelect && others.length > 0) shown += ` (+${others.length} more)`;

  return (
    <View>
      <PressableOpacity
        role="combobox"
        aria-label={shown}
        aria-expanded={isOpen}
        onPress={() => onToggle(id)}
        style={styles.box}
      >
        <CustomText variant="boldM" numberOfLines={1} style={styles.text}>
          {shown}
        </CustomText>
        <Svgs.ArrowDownWhiteIcon
          width={scale(20)}
          height={scale(20)}
          color={Colors[theme].background.bgBlack}
          style={isOpen && styles.turned}
        />
      </PressableOpacity>
      {isOpen && (
        <ScrollView
          nestedScrollEnabled
          showsVerticalScrollIndicator={false}
          style={[styles.list, multiSelect && styles.longList]}
          contentContainerStyle={styles.listEnd}
        >
          {listItems.map((item) =>
            multiSelect ? (
              <View key={item.value} style={styles.checkBoxRow}>
                <CustomRadioButton
                  isCheckBox
                  label={item.label}
                  isChecked={isChosen(item)}
                  onChange={() => onSelect(item)}
                  textProps={{ style: styles.checkBoxLabel }}
                  containerStyle={styles.checkBox}
                />
              </View>
            ) : (
              <PressableOpacity
                key={item.value}
                role="option"
                aria-selected={isChosen(item)}
                onPress={() => {
                  onSelect(item);
                  onToggle(id);
                }}
                style={styles.row}
              >
                <CustomText>{item.label}</CustomText>
              </PressableOpacity>
            ),
          )}
        </ScrollView>
      )}
    </View>
  );
}
