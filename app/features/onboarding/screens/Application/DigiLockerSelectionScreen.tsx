import { View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { Footer } from '#/features/onboarding/components/Footer';
import { StringConst } from '#/localization/texts';
import { useTheme } from '#/shell/theme';
import { applicationListStyles } from './application.styles';

/** Keeps its place for a choice of documents; nothing leads here. */
export function DigiLockerSelectionScreen() {
  const { styles } = useTheme(applicationListStyles);
  return (
    <View style={styles.page}>
      <CustomHeader title={StringConst.Onboarding.onboardingUpdate} />
      <Footer>
        <CustomButton>{StringConst.Auth.signIn}</CustomButton>
      </Footer>
    </View>
  );
}
