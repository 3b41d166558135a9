import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { Colors, scale, useTheme } from '#/shell/theme';
import type { TabEntry } from './TabBar';

interface TabButtonProps {
  entry: TabEntry;
  isSelected: boolean;
  onPress: () => void;
}

/** A tab that jumps out of its bar when it is chosen. */
export function TabButton({ entry, isSelected, onPress }: TabButtonProps) {
  const { theme } = useTheme();
  const { background, common, text } = Colors[theme];
  const Icon = isSelected ? entry.focused : entry.blur;
  return (
    <PressableOpacity
      role="tab"
      aria-selected={isSelected}
      activeOpacity={1}
      onPress={onPress}
      style={styles.column}
    >
      <Animated.View style={isSelected ? jumpingOut : fallingBack}>
        <Animated.View
          style={[
            styles.circle,
            {
              borderColor: background.bgHeader,
              backgroundColor: isSelected ? background.bgBrand : common.transparent,
              transitionProperty: 'backgroundColor',
              transitionDuration: '300ms',
              transitionTimingFunction: 'ease-in-out',
            },
          ]}
        >
          <Icon width={scale(26)} height={scale(26)} color={common.white} />
        </Animated.View>
      </Animated.View>
      <CustomText marginTop={5} color={isSelected ? text.textBrand : common.gray500}>
        {entry.tabBarLabel}
      </CustomText>
    </PressableOpacity>
  );
}

const at = (size: number, translateY: number) => ({ transform: [{ scale: size }, { translateY }] });
const timing = { animationDuration: '500ms', animationFillMode: 'forwards' } as const;
const jumpingOut = { ...timing, animationName: { from: at(0.5, 7), '60%': at(1, -34), to: at(1.2, -15) } };
const fallingBack = { ...timing, animationName: { from: at(1.2, -24), to: at(1, 7) } };

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 50,
    borderWidth: 5,
    borderRadius: 25,
  },
});
