/*
 * Draws a header that can be pressed and, while expanded, a body below it. It holds no state of
 * its own: the parent owns `isExpanded` and has to change it in `onPress`, which lets it keep,
 * say, one section open at a time. Because a folded body is unmounted, state inside the children
 * is lost on folding unless it is kept elsewhere.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { Svgs } from '#/shell/icons';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

interface CollapsableSectionProps {
  label: string;
  /**
   * Shown in brackets, and only while expanded. An empty hint counts as none; the `!!` keeps the
   * bare string out of the `View`, where React Native allows no text.
   */
  hint?: string;
  isExpanded?: boolean;
  isError?: boolean;
  isHighlighted?: boolean;
  onPress: () => unknown;
  children: ReactNode;
}

/** A part of a page that can be folded away. What is folded away isn't drawn. */
export function CollapsableSection({
  label,
  hint,
  isExpanded = false,
  isError = false,
  isHighlighted = false,
  onPress,
  children,
}: CollapsableSectionProps) {
  const { styles, theme } = useTheme(collapsableSectionStyles);
  // The sign shows what a press will do: minus folds, plus opens.
  const Toggle = isExpanded ? Svgs.MinusSquareIcon : Svgs.PlusSquareIcon;
  const size = { width: scale(24), height: scale(24) };
  // Later styles win, so a section both expanded and highlighted has the expanded background with
  // the highlighted border.
  return (
    <View style={[styles.section, isExpanded && styles.expanded, isHighlighted && styles.highlighted]}>
      <PressableOpacity
        role="button"
        aria-expanded={isExpanded}
        activeOpacity={0.9}
        onPress={onPress}
        style={styles.header}
      >
        <View style={styles.title}>
          <CustomText variant="h5">{label}</CustomText>
          {isExpanded && !!hint && <CustomText style={styles.hint}>{`(${hint})`}</CustomText>}
        </View>
        {isError && <Svgs.InfoSquareIcon {...size} color={Colors[theme].toast.fail.primary} />}
        <Toggle {...size} color={Colors[theme].text.textPrimary} />
      </PressableOpacity>
      {isExpanded && <View style={styles.body}>{children}</View>}
    </View>
  );
}

const collapsableSectionStyles = (theme: ThemeMode) => {
  const { background, button, inputField, text } = Colors[theme];
  // Expanded, the border takes the colour of the background and disappears, yet keeps its width of
  // 1, so nothing shifts. `paddingTop` overrides `padding` for that side: with the header's 16,
  // the content starts 24 below the title.
  return StyleSheet.create({
    section: { borderWidth: 1, borderRadius: scale(12), borderColor: button.bgDisabled },
    expanded: { borderColor: background.border, backgroundColor: background.border },
    highlighted: { borderColor: inputField.borderActive },
    header: { flexDirection: 'row', alignItems: 'center', gap: scale(8), padding: scale(16) },
    title: { flex: 1, gap: scale(4) },
    hint: { color: text.textSecondary },
    body: { padding: scale(16), paddingTop: scale(8) },
  });
};
