import { type ComponentProps, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Svgs } from '#/shell/icons';
import { CustomDropDown } from './CustomDropDown';

const orderTypes = ['Market', 'Limit', 'Stop'].map((name, index) => ({ id: index + 2, name }));
const sectors = [
  'Basic Material',
  'Consumer Cyclical',
  'Energy',
  'Financial',
  'Healthcare',
  'Industrials',
  'Real Estate and everything else that stands on the ground and is let to somebody',
  'Technology',
  'Utilities',
].map((name, index) => ({ id: index + 2, name }));

type Option = (typeof sectors)[number];

function Field({ selectedItem, ...props }: Partial<ComponentProps<typeof CustomDropDown<Option>>>) {
  const [chosen, setChosen] = useState(selectedItem);
  return (
    <CustomDropDown
      pickerItems={orderTypes}
      selectedItem={chosen}
      onSelected={({ id }) => setChosen(String(id))}
      onClear={() => setChosen('')}
      {...props}
    />
  );
}

const samples = {
  Looks: () => (
    <ScrollView contentContainerStyle={styles.screen}>
      <Field label="Order Type" isRequired />
      <Field label="Chosen" selectedItem="3" />
      <Field label="Can be cleared" selectedItem="3" showClear />
      <Field label="Highlighted" highlighted leftIcon={{ icon: Svgs.SearchIcon }} />
      <Field label="Failed" error="Please select order type" isRequired />
      <Field
        label="Failed, error below"
        pickerItems={sectors}
        selectedItem="8"
        error="Please select another sector"
        showErrorBottom
      />
      <Field label="Disabled" selectedItem="2" disabled />
      <Field
        selectedItem="2"
        showDropdownIconSmall
        titleColorProp="#ffffff"
        hideSearch
        containerStyle={styles.brand}
      />
    </ScrollView>
  ),
  'Long list': () => (
    <ScrollView contentContainerStyle={styles.screen}>
      <Field label="Sector" pickerItems={sectors} selectedItem="4" />
    </ScrollView>
  ),
};

const styles = StyleSheet.create({
  screen: { gap: 16, padding: 24, backgroundColor: '#ffffff' },
  brand: { backgroundColor: '#2D5A8F' },
});

export default samples;
