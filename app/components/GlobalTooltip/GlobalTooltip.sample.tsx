import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { GlobalTooltip } from './GlobalTooltip';

const notice = 'Quotes come from one exchange and may differ from those of the whole market.';

function Hint({ placement }: { placement: 'top' | 'bottom' }) {
  const [isVisible, setVisible] = useState(true);
  return (
    <GlobalTooltip
      isVisible={isVisible}
      onClose={() => setVisible(false)}
      content={notice}
      placement={placement}
    >
      <CustomButton onPress={() => setVisible(true)}>Why?</CustomButton>
    </GlobalTooltip>
  );
}

const samples = {
  Above: () => (
    <View style={styles.screen}>
      <Hint placement="top" />
    </View>
  ),
  Below: () => (
    <View style={[styles.screen, styles.right]}>
      <Hint placement="bottom" />
    </View>
  ),
  'No room above': () => (
    <View style={[styles.screen, styles.top]}>
      <Hint placement="top" />
    </View>
  ),
};

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#ffffff' },
  right: { alignItems: 'flex-end' },
  top: { alignItems: 'flex-start', justifyContent: 'flex-start' },
});

export default samples;
