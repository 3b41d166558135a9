import type { PropsWithChildren } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

/** Dialogs are windows of their own here, so this must be one too. A screen reader still reaches what lies below. */
export const TopLayer = ({ children }: PropsWithChildren) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>
);
