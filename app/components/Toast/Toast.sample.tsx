import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomText } from '#/components/CustomText/CustomText';
import { FloatingPopup } from '#/components/FloatingPopup/FloatingPopup';
import { ToastHolder, type ToastRequest, ToastType } from '#/shell/toast';
import { Toast } from './Toast';

const long =
  "Your bank refused the transfer of $1,250.00: the account holder's name differs from the name on your brokerage account. Please use an account of your own.";

const requests: Record<string, ToastRequest[]> = {
  Failure: [{ type: ToastType.fail, message: 'Something went wrong. Try again!' }],
  Titled: [
    { type: ToastType.fail, title: 'Wrong PIN', message: 'The PIN you entered is wrong.', interval: 0 },
  ],
  Long: [{ type: ToastType.warning, message: long, interval: 0 }],
  Brief: [{ message: 'Saved', interval: 5000 }],
  Three: [{ message: 'First' }, { message: '[ERR_1]' }, { message: 'Second' }, { message: 'Third' }],
  Custom: [{ type: ToastType.custom, message: 'A calm message', interval: 0 }],
};

function Stage({ first }: { first?: string }) {
  const [isOpen, setOpen] = useState(false);
  const [presses, setPresses] = useState(0);
  const buttons = Object.entries(requests).map(([name, [only, ...others]]) => (
    <CustomButton
      key={name}
      onPress={() =>
        others.length
          ? ToastHolder.toastMessages([only ?? {}, ...others])
          : ToastHolder.toastMessage(only ?? {})
      }
    >
      {name}
    </CustomButton>
  ));
  return (
    <Toast>
      <View style={styles.screen} onLayout={() => ToastHolder.toastMessage(requests[first ?? '']?.[0] ?? {})}>
        {buttons}
        <CustomButton onPress={() => ToastHolder.closeToast()}>Close</CustomButton>
        <CustomButton onPress={() => setOpen(true)}>Dialog</CustomButton>
        <CustomText>{`Covered ${presses}`}</CustomText>
        <CustomButton onPress={() => setPresses(presses + 1)} style={styles.covered}>
          Covered
        </CustomButton>
        <FloatingPopup visible={isOpen} aria-label="Dialog" onClose={() => setOpen(false)}>
          <View style={styles.card}>{buttons}</View>
        </FloatingPopup>
      </View>
    </Toast>
  );
}

const samples = {
  Normal: () => <Stage />,
  Failure: () => <Stage first="Failure" />,
  'With a title': () => <Stage first="Titled" />,
  'Long text': () => <Stage first="Long" />,
  Custom: () => <Stage first="Custom" />,
};

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 12, padding: 24 },
  covered: { marginTop: 'auto' },
  card: { gap: 12, width: '80%', padding: 24, borderRadius: 16, backgroundColor: '#ffffff' },
});

export default samples;
