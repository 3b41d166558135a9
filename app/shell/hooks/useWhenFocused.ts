import { useNavigation } from '@react-navigation/native';

/** For what leads on from this screen: whoever is on another one by now is led only once they have come back. */
export function useWhenFocused() {
  const navigation = useNavigation();
  return (go: () => void) => {
    if (navigation.isFocused()) return go();
    const stop = navigation.addListener('focus', () => {
      stop();
      go();
    });
  };
}
