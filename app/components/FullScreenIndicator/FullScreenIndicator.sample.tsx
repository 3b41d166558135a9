import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { FullScreenIndicatorHolder } from '#/shell/indicator';
import { FullScreenIndicator } from './FullScreenIndicator';

function Stage({ isAppWide }: { isAppWide?: boolean }) {
  useEffect(() => FullScreenIndicatorHolder.show(), []);
  return (
    <View style={styles.screen}>
      <CustomButton>Under the overlay</CustomButton>
      <View style={styles.part}>
        <FullScreenIndicator
          isAppWide={isAppWide}
          ref={isAppWide ? undefined : FullScreenIndicatorHolder.setFullScreenIndicator}
        />
      </View>
    </View>
  );
}

const samples = {
  'Whole app': () => <Stage isAppWide />,
  'Part of a screen': () => <Stage />,
};

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 12, padding: 24 },
  part: { flex: 1, backgroundColor: '#DDF0F2' },
});

export default samples;
