import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** How every stack shows its screens. */
export const stackOptions: NativeStackNavigationOptions = {
  headerShown: false,
  // An iPhone goes back from the edge alone: since iOS 26 a finger that follows a price line would do it, too.
  fullScreenGestureEnabled: false,
};
