/*
 * Fills the footer with a button to go on and, if asked for, one to go back before it.
 */
import { ButtonVariant, CustomButton } from '#/components/CustomButton/CustomButton';
import { StringConst } from '#/localization/texts';
import { ApplicationStyles } from '#/shell/theme';
import { Footer } from './Footer';

/**
 * Both buttons share this style, so that they fit the row that Footer lays out.
 */
const { buttonInRow } = ApplicationStyles.viewStyle;

interface FooterButtonProps {
  label?: string;
  onPress: () => unknown;
  onPrevious: () => void;
  /**
   * Off unless given, so onPrevious is required but has no button to call it by default.
   */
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
      <CustomButton variant={ButtonVariant.secondary} style={buttonInRow} onPress={onPrevious}>
        {StringConst.Common.previous}
      </CustomButton>
    )}
    <CustomButton style={buttonInRow} onPress={onPress}>
      {label}
    </CustomButton>
  </Footer>
);
