import { CustomText } from '#/components/CustomText/CustomText';
import { Colors, scale, useTheme } from '#/shell/theme';

/** What is wrong with an answer whose field doesn't say so itself. */
export function QuestionError({ text }: { text?: string }) {
  const { theme } = useTheme();
  if (!text) return null;
  return (
    <CustomText variant="regularS" aria-live="polite" color={Colors[theme].text.textRed} marginTop={scale(4)}>
      {text}
    </CustomText>
  );
}
