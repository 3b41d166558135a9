import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomDropdownList } from './CustomDropdownList';

const items = ['NYSE', 'NASDAQ', 'ARCA', 'BATS', 'AMEX', 'OTC', 'IEX'].map((label) => ({
  label,
  value: label.toLowerCase(),
}));

function Single() {
  const [isOpen, setOpen] = useState(false);
  const [value, setValue] = useState('');
  return (
    <View style={styles.screen}>
      <CustomDropdownList
        id="exchange"
        placeHolder="Select an exchange"
        listItems={items}
        selectedItem={value}
        isOpen={isOpen}
        onToggle={() => setOpen(!isOpen)}
        onSelect={(item) => setValue(item.value)}
      />
    </View>
  );
}

function Multiple() {
  const [isOpen, setOpen] = useState(true);
  const [values, setValues] = useState(['arca', 'nasdaq', 'otc']);
  return (
    <View style={styles.screen}>
      <CustomDropdownList
        id="exchanges"
        multiSelect
        placeHolder="Select exchanges"
        listItems={items}
        selectedItem={values}
        isOpen={isOpen}
        onToggle={() => setOpen(!isOpen)}
        onSelect={({ value }) =>
          setValues(values.includes(value) ? values.filter((chosen) => chosen !== value) : [...values, value])
        }
      />
    </View>
  );
}

const samples = { Single, Multiple };

const styles = StyleSheet.create({ screen: { flex: 1, padding: 24, backgroundColor: '#ffffff' } });

export default samples;
