import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomText } from '#/components/CustomText/CustomText';
import { FloatingPopup } from './FloatingPopup';

function Stage({ closeOutsideTouch }: { closeOutsideTouch?: boolean }) {
  const [visible, setVisible] = useState(true);
  return (
    <View style={styles.screen}>
      <CustomButton onPress={() => setVisible(true)}>Open</CustomButton>
      <FloatingPopup
        visible={visible}
        aria-label="Result"
        onClose={() => setVisible(false)}
        closeOutsideTouch={closeOutsideTouch}
      >
        <View style={styles.card}>
          <CustomText variant="h5">Bank added</CustomText>
          <CustomButton onPress={() => setVisible(false)}>OK</CustomButton>
        </View>
      </FloatingPopup>
    </View>
  );
}

const samples = {
  Normal: () => <Stage />,
  'Not closed from outside': () => <Stage closeOutsideTouch={false} />,
};

const styles = StyleSheet.create({
  screen: { flex: 1, padding: 24 },
  card: { gap: 24, width: 280, padding: 24, borderRadius: 24, backgroundColor: '#ffffff' },
});

export default samples;
