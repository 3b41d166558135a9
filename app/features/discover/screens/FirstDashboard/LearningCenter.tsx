import { ScrollView, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { LearningRecord } from '#/components/LearningRecord/LearningRecord';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { learningCenterTypes } from '#/features/discover/state/learningCenterTypes';
import { videoRecords } from '#/features/learning/state/tutorials';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { navigateWithPush } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { Colors, scale, useTheme } from '#/shell/theme';
import { Card } from './Card';
import { rowStyles } from './FirstDashboard.styles';

/** What there is to learn, and a shelf of tutorials. */
export function LearningCenter() {
  const { theme, styles } = useTheme(rowStyles);
  const { common, text } = Colors[theme];
  return (
    <Card
      label={StringConst.LearningCenter.title}
      onShowMore={() => navigateWithPush(AppRoute.LEARNING_CENTER)}
    >
      {learningCenterTypes.map(({ title, message, SVGImage, routeName }) => (
        <PressableOpacity
          key={title}
          activeOpacity={0.8}
          onPress={() => navigateWithPush(routeName)}
          style={styles.lesson}
        >
          <SVGImage width={scale(30)} height={scale(30)} color={text.textPrimary} />
          <View style={styles.texts}>
            <CustomText variant="boldM">{title}</CustomText>
            <CustomText variant="regularS" color={common.gray600}>
              {message}
            </CustomText>
          </View>
          <Svgs.ArrowRightIcon width={scale(8)} height={scale(16)} color={text.textPrimary} />
        </PressableOpacity>
      ))}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.shelf}
        contentContainerStyle={styles.videos}
      >
        {videoRecords.map((video) => (
          <LearningRecord key={video.id} {...video} style={styles.video} />
        ))}
      </ScrollView>
    </Card>
  );
}
