/*
 * Lists the example headlines under a header with a search button. The data is a constant built at
 * load, so there is no loading, empty or failed state to show. Order comes from `newsList` alone;
 * nothing is sorted here.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { Divider } from '#/components/Divider/Divider';
import { NewsRecord } from '#/features/news/components/NewsRecord';
import { newsList } from '#/features/news/state/newsList';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { navigateWithPush } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

/** Headlines, the newest first. */
export function NewsListScreen() {
  const { theme, styles } = useTheme(newsListStyles);
  // Made here because the header takes a finished element for its right side, and the icon's
  // colour needs the theme.
  const search = (
    <Svgs.SearchIcon
      width={scale(28)}
      height={scale(28)}
      aria-label={StringConst.Search.search}
      color={Colors[theme].text.textPrimary}
      onPress={() => navigateWithPush(AppRoute.SEARCH)}
    />
  );
  // The line belongs to the item below it and is left out for index 0, so none stands at either
  // end of the list. All items are drawn at once, which suits a short, fixed list.
  return (
    <View style={styles.screen}>
      <CustomHeader showBack title={StringConst.News.news} rightComponent={search} />
      <ScrollView contentContainerStyle={styles.list}>
        {newsList.map((item, index) => (
          <View key={item.id}>
            {index > 0 && <Divider style={styles.line} />}
            <NewsRecord item={item} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const newsListStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    list: { padding: scale(24) },
    line: { marginVertical: scale(14) },
  });
