import { ScrollView, StyleSheet } from 'react-native';
import { AppBrand } from '#/components/AppBrand/AppBrand';
import { CustomIndicator } from '#/components/CustomIndicator/CustomIndicator';
import { Divider } from '#/components/Divider/Divider';
import { ApplicationStyles, type TextVariant } from '#/shell/theme';
import { CustomText } from './CustomText';

const samples = {
  Variants: () => (
    <ScrollView contentContainerStyle={styles.content}>
      {Object.keys(ApplicationStyles.textStyle).map((variant) => (
        <CustomText key={variant} variant={variant as TextVariant}>
          {variant}
        </CustomText>
      ))}
      <Divider />
      <CustomIndicator />
      <CustomIndicator size="large" />
      <AppBrand />
    </ScrollView>
  ),
};

const styles = StyleSheet.create({ content: { gap: 4, padding: 24 } });

export default samples;
