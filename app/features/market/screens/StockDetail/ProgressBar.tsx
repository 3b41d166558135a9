import { StyleSheet, View } from 'react-native';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

interface ProgressBarProps {
  /** In percent. */
  progress: number;
  color: string;
}

/** A share of a whole. */
export function ProgressBar({ progress, color }: ProgressBarProps) {
  const { styles } = useTheme(progressBarStyles);
  return (
    <View style={styles.track}>
      <View style={[styles.bar, { width: `${progress}%`, backgroundColor: color }]} />
    </View>
  );
}

const progressBarStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    track: {
      height: scale(8),
      borderRadius: scale(4),
      overflow: 'hidden',
      backgroundColor: Colors[theme].button.borderOutline,
    },
    bar: { height: '100%', borderRadius: scale(4) },
  });
