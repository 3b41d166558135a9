import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomText } from '#/components/CustomText/CustomText';
import { Svgs } from '#/shell/icons';
import { CustomHeader } from './CustomHeader';

function Stage(props: ComponentProps<typeof CustomHeader>) {
  const [left, setLeft] = useState(0);
  return (
    <View style={styles.screen}>
      <CustomHeader showBack onBackPress={() => setLeft((count) => count + 1)} {...props} />
      <CustomText>{`left ${left}`}</CustomText>
    </View>
  );
}

const logo = <Svgs.NotificationIcon width={24} height={24} />;

const samples = {
  Normal: () => <Stage title="Profile" />,
  'Long title, component at the right': () => (
    <Stage
      title="Transfer your international funds"
      rightComponent={<Svgs.AddSquareIcon width={24} height={24} aria-label="Add" onPress={() => {}} />}
    />
  ),
  'Save button': () => (
    <Stage title="Edit Watchlist" rightComponent={<CustomButton style={styles.save}>Save</CustomButton>} />
  ),
  'No back icon, image': () => <Stage showBack={false} title="Reopen" ImageComponent={logo} />,
  'Over a coloured area': () => <Stage title="Deposit" revertColor backgroundColor="#2D5A8F" />,
  'Unsaved edits': () => <Stage title="Personal Information" showBackWarning />,
};

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 12, backgroundColor: '#ffffff' },
  save: { height: 28, paddingHorizontal: 16 },
});

export default samples;
