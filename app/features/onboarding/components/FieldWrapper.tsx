import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalTooltip } from '#/components/GlobalTooltip/GlobalTooltip';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { ApplicationStyles, Colors, scale, useTheme } from '#/shell/theme';

interface FieldWrapperProps {
  /** Explains the question, behind an icon beside its field. */
  hint?: string;
  hintPosition?: 'top' | 'bottom';
  fieldRef?: Ref<View>;
  children?: ReactNode;
}

/** Holds the field of a question. */
export function FieldWrapper({ hint, hintPosition = 'top', fieldRef, children }: FieldWrapperProps) {
  const { theme } = useTheme();
  const [isHintOpen, setHintOpen] = useState(false);
  return (
    <View ref={fieldRef} style={styles.row}>
      <View style={styles.field}>{children}</View>
      {!!hint && (
        <GlobalTooltip
          isVisible={isHintOpen}
          onClose={() => setHintOpen(false)}
          content={hint}
          placement={hintPosition}
        >
          <PressableOpacity
            aria-label={StringConst.Label.information}
            hitSlop={ApplicationStyles.viewStyle.hitSlot}
            onPress={() => setHintOpen(true)}
          >
            <Svgs.InfoSquareIcon
              width={scale(19)}
              height={scale(19)}
              color={Colors[theme].background.bgBrand}
            />
          </PressableOpacity>
        </GlobalTooltip>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  field: { flex: 1 },
});
