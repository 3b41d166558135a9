import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { GlobalTooltip } from '#/components/GlobalTooltip/GlobalTooltip';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { ApplicationStyles, Colors, scale, useTheme } from '#/shell/theme';

interface FieldWrapperProps {
  /** Names the question while an answer hides the name in the field. */
  caption?: string;
  /** Explains the question, behind an icon beside its field. */
  hint?: string;
  hintPosition?: 'top' | 'bottom';
  fieldRef?: Ref<View>;
  children?: ReactNode;
}

/** Holds the field of a question. */
export function FieldWrapper({ caption, hint, hintPosition = 'top', fieldRef, children }: FieldWrapperProps) {
  const { theme } = useTheme();
  const [isHintOpen, setHintOpen] = useState(false);
  return (
    <View ref={fieldRef} style={styles.row}>
      <View style={styles.field}>
        {!!caption && (
          // The field has that name already.
          <CustomText
            aria-hidden
            variant="regularS"
            color={Colors[theme].text.textSecondary}
            numberOfLines={1}
            style={styles.caption}
          >
            {caption}
          </CustomText>
        )}
        {children}
      </View>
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
  // In the gap above, so that nothing moves at the first letter.
  caption: { position: 'absolute', bottom: '100%', left: scale(19), right: 0, marginBottom: scale(2) },
});
