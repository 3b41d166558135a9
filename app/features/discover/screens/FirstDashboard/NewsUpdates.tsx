import { Image } from 'expo-image';
import { View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { Divider } from '#/components/Divider/Divider';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { DashboardSelectors } from '#/features/discover/state/dashboardSlice';
import type { NewsArticlesResponse } from '#/features/discover/state/newsAnswers';
import { StringConst } from '#/localization/texts';
import { useAppSelector } from '#/services/store';
import { navigateWithPush } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { useTheme } from '#/shell/theme';
import { Card } from './Card';
import { rowStyles } from './FirstDashboard.styles';

/** The service is asked for twenty articles, and the last of them has no line below. */
const UNDERLINED = 19;

/** The news of the market that were loaded when the person was let in. */
export function NewsUpdates() {
  const { styles } = useTheme(rowStyles);
  const articles = useAppSelector(DashboardSelectors.getNewsArticles);
  return (
    <Card label={StringConst.News.newsUpdates} onShowMore={() => navigateWithPush(AppRoute.NEWS)}>
      {articles.map((article, index) => (
        <View key={article.getArticleId}>
          <NewsRecord article={article} />
          {index < UNDERLINED && <Divider style={styles.line} />}
        </View>
      ))}
    </Card>
  );
}

function NewsRecord({ article }: { article: NewsArticlesResponse }) {
  const { styles } = useTheme(rowStyles);
  const { getArticleId: id, getTitle, getTypes, getFeaturedImage } = article;
  return (
    <PressableOpacity
      activeOpacity={0.9}
      onPress={() => navigateWithPush(AppRoute.NEWS_DETAIL, { id })}
      style={styles.row}
    >
      <Image
        source={getFeaturedImage.getRectangleCrop.getUrl || undefined}
        contentFit="cover"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <CustomText variant="semiBoldS">{getTypes[0]}</CustomText>
        <CustomText variant="semiBoldL" numberOfLines={3}>
          {getTitle}
        </CustomText>
      </View>
    </PressableOpacity>
  );
}
