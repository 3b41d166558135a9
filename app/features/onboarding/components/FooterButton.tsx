import { StyleSheet } from 'react-native';
import { ButtonVariant, CustomButton } from '#/components/CustomButton/CustomButton';
import { StringConst } from '#/localization/texts';
import { Footer } from './Footer';

interface FooterButtonProps {
  label?: string;
  onPress: () => unknown;
  onPrevious: () => void;
  showSecondaryButton?: boolean;
}

/** The way to the next page of the questionnaire, and back to the one before. */
export const FooterButton = ({
  label = StringConst.Common.continue,
  onPress,
  onPrevious,
  showSecondaryButton = false,
}: FooterButtonProps) => (
  <Footer>
    {showSecondaryButton && (
      <CustomButton variant={ButtonVariant.secondary} style={styles.button} onPress={onPrevious}>
        {StringConst.Common.previous}
      </CustomButton>
    )}
    <CustomButton style={styles.button} onPress={onPress}>
      {label}
    </CustomButton>
  </Footer>
);

const styles = StyleSheet.create({ button: { flex: 1 } });
