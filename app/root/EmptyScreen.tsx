import { View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { ApplicationStyles } from '#/shell/theme';

/** Holds the place of a screen that isn't there yet. */
export const EmptyScreen = () => (
  <View style={ApplicationStyles.viewStyle.screen}>
    <CustomHeader showBack />
  </View>
);
