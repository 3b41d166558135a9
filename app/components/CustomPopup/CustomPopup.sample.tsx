import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomText } from '#/components/CustomText/CustomText';
import { CustomPopup, mustBeAnswered } from './CustomPopup';

function Stage(props: ComponentProps<typeof CustomPopup>) {
  const [visible, setVisible] = useState(true);
  const [pressed, setPressed] = useState('');
  const press = (name: string) => () => {
    setPressed(name);
    setVisible(false);
  };
  return (
    <View style={styles.screen}>
      <CustomButton onPress={() => setVisible(true)}>Open</CustomButton>
      <CustomText>{pressed}</CustomText>
      <CustomPopup
        visible={visible}
        onClose={() => setVisible(false)}
        onPositivePress={press('positive')}
        onNegativePress={press('negative')}
        {...props}
      />
    </View>
  );
}

const question = 'Are you sure you want to logout?';
const long =
  'Your transfer of $1,250,000.00 from the account at HDFC Bank, Bandra Kurla Complex, Mumbai, will be cancelled and the amount returned to that account within five working days of the bank.';

const samples = {
  Question: () => (
    <Stage title="Logout" message={question} positiveLabel="Yes, Confirm" negativeLabel="Cancel" />
  ),
  'Long texts': () => (
    <Stage
      title="Cancel the transfer from your bank?"
      message={long}
      positiveLabel="I Acknowledge & Continue"
      negativeLabel="Cancel"
    />
  ),
  'Left aligned, busy': () => (
    <Stage
      title="Delete Bank"
      message={question}
      isLeftAlignTitle
      isLeftAlignMessage
      positiveLabel="Delete"
      negativeLabel="Cancel"
      isLoading
      disabled
      onNegativeDisable
    />
  ),
  'One button, not to be dismissed': () => (
    <Stage
      title="Update Available"
      message="Please update your app."
      positiveLabel="Update"
      {...mustBeAnswered}
    />
  ),
  'An element, no buttons': () => (
    <Stage title="US Market" snapPoints={['45%']} message={<View style={styles.block} />} />
  ),
};

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 12, padding: 24 },
  block: { width: '100%', height: 200, borderRadius: 16, backgroundColor: '#DDF0F2' },
});

export default samples;
