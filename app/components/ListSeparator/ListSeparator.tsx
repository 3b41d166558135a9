import { View } from 'react-native';

/** An empty gap between the items of a list. */
export const ListSeparator = ({ horizontal = false, size = 8 }: { horizontal?: boolean; size?: number }) => (
  <View style={horizontal ? { width: size } : { height: size }} />
);
