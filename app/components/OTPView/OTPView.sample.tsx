import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { DigitBoxes } from './DigitBoxes';
import { OTPView } from './OTPView';

function Pin() {
  const [pin, setPin] = useState('12');
  return <DigitBoxes length={4} label="PIN" isHidden value={pin} onChange={setPin} />;
}

function Code() {
  const [code, setCode] = useState('');
  return (
    <>
      <OTPView setOTP={setCode} />
      <CustomText>{`Entered: ${code}`}</CustomText>
    </>
  );
}

const samples = {
  Code: () => (
    <View style={styles.screen}>
      <Code />
    </View>
  ),
  PIN: () => (
    <View style={styles.screen}>
      <Pin />
    </View>
  ),
};

const styles = StyleSheet.create({ screen: { flex: 1, gap: 40, padding: 24 } });

export default samples;
