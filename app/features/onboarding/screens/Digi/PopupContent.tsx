import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { Divider } from '#/components/Divider/Divider';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { scale } from '#/shell/theme';
import { DocumentChoice } from './DocumentChoice';

const { Common, Onboarding } = StringConst;

/** What will be read from the person's documents, and how they allow it. */
export const PopupContent = () => (
  <View style={styles.content}>
    <Svgs.Digilocker width={scale(58)} height={scale(50)} />
    <CustomText role="heading" variant="h5" style={styles.centred}>
      {Onboarding.confirmDigilocker}
    </CustomText>
    <CustomText variant="mediumL">
      {`${Onboarding.digiLockerRequirementsOne} `}
      <CustomText variant="boldL">{Common.aadhar}</CustomText>
      {` ${Common.and} `}
      <CustomText variant="boldL">{Common.pan}</CustomText>
      {` ${Onboarding.digiLockerRequirementsTwo}`}
    </CustomText>
    <DocumentChoice />
    <CustomText variant="mediumL">
      {`${Onboarding.digiLockerRequirementsConfirm} `}
      <CustomText variant="boldL">{Onboarding.digiLockerRequirementsConfirmMsg}</CustomText>
    </CustomText>
    <Divider />
  </View>
);

const styles = StyleSheet.create({
  content: { alignSelf: 'stretch', alignItems: 'center', gap: scale(14) },
  centred: { textAlign: 'center' },
});
