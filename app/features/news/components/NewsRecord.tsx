/*
 * Draws one headline as a pressable block, with the category and date on one row and the title,
 * cut at two lines, below. A press sends only the id to the article's route, so that screen has to
 * load the article itself. The id is text here and a number there: "-1000" becomes -1000, so ids
 * must stay numeric.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import type { NewsItem } from '#/features/news/state/newsList';
import { toDateTimeStringFormat } from '#/localization/formats';
import { navigateWithPush } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { Colors, scale, useTheme } from '#/shell/theme';

/** A headline that opens its article. */
export function NewsRecord({ item }: { item: NewsItem }) {
  const { theme } = useTheme();
  return (
    <PressableOpacity
      onPress={() => navigateWithPush(AppRoute.NEWS_DETAIL, { id: Number(item.id) })}
      style={styles.record}
    >
      <View style={styles.ends}>
        <CustomText variant="semiBoldS">{item.category.toUpperCase()}</CustomText>
        <CustomText variant="semiBoldM" color={Colors[theme].common.gray600}>
          {toDateTimeStringFormat(item.date)}
        </CustomText>
      </View>
      <CustomText variant="semiBoldXL" numberOfLines={2}>
        {item.title}
      </CustomText>
    </PressableOpacity>
  );
}

/**
 * Built once at load, as nothing here depends on the theme; the date's grey does, and goes in as a
 * prop.
 */
const styles = StyleSheet.create({
  record: { gap: scale(8) },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scale(12) },
});
