import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';

/**
 * For the arrow that leads back from this screen. Since iOS 26 it takes presses while a swipe still slides the screen
 * above away. Going back would remove that one: its empty view would stay on top and take every touch.
 */
export function useBackArrow(goBack: () => void) {
  const screen = use(NavigationContext);
  return () => {
    if (screen?.isFocused() !== false) goBack();
  };
}
