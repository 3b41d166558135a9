/*
 * Joins the loading of an article to its display as an HTML page. The hook hands over the article,
 * `articlePage` turns it into markup for `PageView`, and what the page posts comes back as plain
 * text to `openSymbol`.
 */
import { StyleSheet, View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomIndicator } from '#/components/CustomIndicator/CustomIndicator';
import { FailedView } from '#/components/EmptyStateView/FailedView';
import { StringConst } from '#/localization/texts';
import { PageView } from '#/platform/PageView';
import { navigateWithPush } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { ApplicationStyles, Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';
import { articlePage, pressedSymbol } from './articlePage';
import { useNewsDetails } from './useNewsDetails';

/** One article, from which the pages of its companies can be reached. */
export function NewsDetailsScreen() {
  const { styles } = useTheme(newsDetailsStyles);
  const { article, hasFailed, load } = useNewsDetails();
  // `pressedSymbol` gives undefined for a message that isn't a symbol click. An empty symbol is
  // still a string and gets through it, so the check below stops that one too.
  const openSymbol = (message: string) => {
    const symbol = pressedSymbol(message);
    if (symbol) navigateWithPush(AppRoute.STOCK_DETAIL, { symbol });
  };
  // An article that is there wins over a failure. The indicator stands for having neither, as on
  // the first render, before the effect has asked for anything.
  return (
    <View style={styles.screen}>
      <CustomHeader showBack title={StringConst.News.news} />
      {article ? (
        <PageView html={articlePage(article)} title={article.getTitle} onMessage={openSymbol} />
      ) : (
        <View style={styles.center}>
          {hasFailed ? <FailedView onRetry={load} /> : <CustomIndicator size="large" variant="secondary" />}
        </View>
      )}
    </View>
  );
}

const newsDetailsStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    center: { ...ApplicationStyles.viewStyle.centerAlign, flex: 1, padding: scale(24) },
  });
