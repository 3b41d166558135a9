import { ScrollView, StyleSheet } from 'react-native';
import { Svgs } from '#/shell/icons';
import { ButtonVariant, CustomButton } from './CustomButton';

const icons = { leftIcon: { icon: Svgs.AddSquareIcon }, rightIcon: { icon: Svgs.ArrowRightIcon } };

const samples = {
  Looks: () => (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      {Object.values(ButtonVariant).map((variant) => [
        <CustomButton key={variant} variant={variant}>
          Continue
        </CustomButton>,
        <CustomButton key={`${variant} disabled`} variant={variant} disabled>
          Disabled
        </CustomButton>,
        <CustomButton key={`${variant} loading`} variant={variant} isLoading>
          Loading
        </CustomButton>,
        <CustomButton key={`${variant} icons`} variant={variant} {...icons}>
          I acknowledge this and continue with my own account
        </CustomButton>,
      ])}
      <CustomButton style={styles.small}>Save</CustomButton>
    </ScrollView>
  ),
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#ffffff' },
  content: { gap: 12, padding: 24 },
  small: { alignSelf: 'center', height: 32, paddingHorizontal: 16 },
});

export default samples;
