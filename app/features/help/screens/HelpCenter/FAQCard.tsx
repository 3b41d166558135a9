import { useState } from 'react';
import { View } from 'react-native';
import Animated, { FadeInDown, FadeOut } from 'react-native-reanimated';
import { CustomText } from '#/components/CustomText/CustomText';
import { Divider } from '#/components/Divider/Divider';
import { HtmlText } from '#/components/HtmlText/HtmlText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import type { FAQ } from '#/features/help/state/helpSlice';
import { Svgs } from '#/shell/icons';
import { Colors, scale, useTheme } from '#/shell/theme';
import { helpCenterScreenStyles } from './HelpCenter.styles';

/** A question that opens on its answer. */
export function FAQCard({ faqData: { getQuestion, getAnswer } }: { faqData: FAQ }) {
  const { theme, styles } = useTheme(helpCenterScreenStyles);
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={[styles.card, styles.questionCard]}>
      <PressableOpacity aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.question}>
        <CustomText variant="h6" style={styles.fill}>
          {getQuestion}
        </CustomText>
        <Svgs.DropdownIcon
          width={scale(20)}
          height={scale(20)}
          color={Colors[theme].text.textPrimary}
          style={isOpen && styles.turned}
        />
      </PressableOpacity>
      {isOpen && (
        <Animated.View
          entering={FadeInDown.duration(150)}
          exiting={FadeOut.duration(150)}
          style={styles.reply}
        >
          <Divider style={styles.line} />
          <HtmlText html={getAnswer} style={styles.answer} tagStyles={{ a: styles.link }} />
        </Animated.View>
      )}
    </View>
  );
}
