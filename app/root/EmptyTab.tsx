import { View } from 'react-native';
import { ApplicationStyles } from '#/shell/theme';

/** Holds the place of a tab that isn't there yet. */
export const EmptyTab = () => <View style={ApplicationStyles.viewStyle.screen} />;
