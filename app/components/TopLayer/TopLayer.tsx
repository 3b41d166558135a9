import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Holds what lies above every screen, sheet and dialog; where it is empty, touches pass. */
export const TopLayer = ({ children }: PropsWithChildren) => (
  <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
    {children}
  </View>
);
