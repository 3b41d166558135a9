import { useIsFocused } from '@react-navigation/native';

/**
 * For the style of what moves without an end. It rests while another screen covers its own: a phone lays out all screens
 * anew for each frame in which something moves.
 */
export const useEndlessMotion = () =>
  ({
    animationIterationCount: 'infinite',
    animationPlayState: useIsFocused() ? 'running' : 'paused',
  }) as const;
