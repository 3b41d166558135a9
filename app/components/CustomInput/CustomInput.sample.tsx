import { type ComponentProps, useRef, useState } from 'react';
import { ScrollView, StyleSheet, type TextInput } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { PasswordInput } from '#/components/PasswordInput/PasswordInput';
import { Svgs } from '#/shell/icons';
import { CustomInput } from './CustomInput';

/** A field as a form keeps it. */
function Field({
  defaultValue = '',
  as: Input = CustomInput,
  ...props
}: ComponentProps<typeof CustomInput> & { as?: typeof CustomInput }) {
  const [text, setText] = useState(defaultValue);
  return <Input {...props} defaultValue={text} onChangeText={setText} onClear={() => setText('')} />;
}

const long = 'A very long name that no field of this width can show from its beginning to its end';

function Search() {
  const [text, setText] = useState('');
  return (
    <>
      <CustomInput
        value={text}
        onChangeText={setText}
        isRequired={false}
        placeholder="Search"
        leftIcon={{ icon: Svgs.SearchIcon }}
        rightIcon={{ icon: Svgs.CloseIcon, 'aria-label': 'Clear', onPress: () => setText('') }}
      />
      <CustomText>{`Searched: ${text}`}</CustomText>
    </>
  );
}

function Code() {
  const next = useRef<TextInput>(null);
  return (
    <>
      <Field label="IFSC Code" autoCapitalize="characters" maxLength={11} nextRef={next} />
      <Field ref={next} label="Account Number" keyboardType="number-pad" hintText="9 to 18 digits" />
    </>
  );
}

const samples = {
  Looks: () => (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <Field placeholder="Email" leftIcon={{ icon: Svgs.EmailIcon }} />
      <Field placeholder="Email" leftIcon={{ icon: Svgs.EmailIcon }} error="Please enter email address" />
      <Field label="Name" defaultValue={long} showClear highlighted />
      <Field label="Name" defaultValue={long} disabled />
      <Field label="Comments" multiline defaultValue={`${long}\n${long}`} />
      <Field label="Comments" multiline placeholder="Comments" error="Please enter comments" />
    </ScrollView>
  ),
  Typing: () => (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <Search />
      <Code />
      <Field as={PasswordInput} placeholder="Password" />
    </ScrollView>
  ),
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#ffffff' },
  content: { gap: 16, padding: 24 },
});

export default samples;
