import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomDatePicker } from './CustomDatePicker';

function Field({ value = '', ...props }: Partial<ComponentProps<typeof CustomDatePicker>>) {
  const [text, setText] = useState(value);
  return (
    <CustomDatePicker
      placeholder="Date"
      displayFormat="YYYY-MM-DD"
      minDate={new Date(1926, 2, 10)}
      maxDate={new Date(2025, 6, 15)}
      value={text}
      onChange={setText}
      onClear={() => setText('')}
      {...props}
    />
  );
}

const samples = {
  Looks: () => (
    <View style={styles.screen}>
      <Field placeholder="Empty" />
      <Field placeholder="Filled" value="2025-02-03" />
      <Field placeholder="Icon at the right" iconPosition="right" isRequired={false} />
      <Field placeholder="Can be cleared" value="2025-02-03" iconPosition="right" showClear />
      <Field placeholder="Failed" error="Please select date of birth" />
      <Field placeholder="Highlighted" highlighted />
      <Field placeholder="Disabled" value="2025-02-03" disabled />
      <View style={styles.pair}>
        <Field
          placeholder="From"
          value="2024-01-31"
          dateTextVariant="regularS"
          containerStyle={styles.half}
        />
        <Field placeholder="To" value="2025-07-15" dateTextVariant="regularS" containerStyle={styles.half} />
      </View>
    </View>
  ),
  'Only the future': () => (
    <View style={styles.screen}>
      <Field minDate={undefined} maxDate={undefined} />
    </View>
  ),
};

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 16, padding: 24, backgroundColor: '#ffffff' },
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});

export default samples;
