import { ScrollView, StyleSheet } from 'react-native';
import { CustomPopup, mustBeAnswered } from '#/components/CustomPopup/CustomPopup';
import { CustomText } from '#/components/CustomText/CustomText';
import { StringConst } from '#/localization/texts';
import { scale } from '#/shell/theme';

const { ForceUpdate } = StringConst;

interface Props {
  visible: boolean;
  message: string;
  onUpdate: () => void;
}

/** There is no way past it but the store. */
export const UpdatePopup = ({ visible, message, onUpdate }: Props) => (
  <CustomPopup
    visible={visible}
    title={ForceUpdate.forceUpdateTitle}
    message={
      <ScrollView style={styles.scrollView} showsVerticalScrollIndicator={false}>
        <CustomText variant="h5" style={styles.customText}>
          {message || ForceUpdate.forceUpdateDesc}
        </CustomText>
      </ScrollView>
    }
    positiveLabel={ForceUpdate.forceUpdateBtn}
    onPositivePress={onUpdate}
    onClose={() => undefined}
    snapPoints={HEIGHT}
    {...mustBeAnswered}
  />
);

const HEIGHT = ['45%'];

const styles = StyleSheet.create({
  customText: { alignSelf: 'flex-start', textAlign: 'left' },
  scrollView: { alignSelf: 'stretch', maxHeight: scale(160) },
});
