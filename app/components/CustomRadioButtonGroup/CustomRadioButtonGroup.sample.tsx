import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomRadioButton } from '#/components/CustomRadioButton/CustomRadioButton';
import { CustomRadioButtonGroup } from './CustomRadioButtonGroup';

const options = [
  { id: '0', name: 'Open' },
  { id: '1', name: 'Executed' },
  { id: '2', name: 'All' },
];

function Groups() {
  const [value, setValue] = useState<string | undefined>('1');
  const shared = { options, value, onChange: setValue };
  return (
    <>
      <CustomRadioButtonGroup {...shared} horizontal />
      <CustomRadioButtonGroup {...shared} label="Orders" showClear onClear={() => setValue(undefined)} />
      <CustomRadioButtonGroup {...shared} label="Only the chosen one" horizontal disabledOption highlighted />
      <CustomRadioButtonGroup {...shared} label="Refused" horizontal error="Please choose an option" />
    </>
  );
}

function Items() {
  const [isOn, setOn] = useState(true);
  const shared = { isChecked: isOn, onChange: setOn };
  return (
    <>
      <CustomRadioButton {...shared} label="Radio" />
      <CustomRadioButton {...shared} isCheckBox label="Check box" />
      <CustomRadioButton {...shared} isCircleCheckBox label="Tick" />
      <CustomRadioButton {...shared} isCheckBox disabled label="Disabled" placement="right" />
      <CustomRadioButton {...shared} isCheckBox aria-label="Without a text" />
    </>
  );
}

const samples = {
  Choices: () => (
    <View style={styles.screen}>
      <Groups />
      <Items />
    </View>
  ),
};

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 24, padding: 24, backgroundColor: '#ffffff' },
});

export default samples;
