import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { LearningRecord } from '#/components/LearningRecord/LearningRecord';
import { tutorialVideoList } from '#/features/learning/state/tutorials';
import { StringConst } from '#/localization/texts';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

/** Videos that show how to use the app. */
export function LearningCenterScreen() {
  const { styles } = useTheme(learningCenterStyles);
  return (
    <View style={styles.screen}>
      <CustomHeader showBack title={StringConst.LearningCenter.title} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.tiles}>
        {tutorialVideoList.map((tutorial) => (
          <LearningRecord key={tutorial.id} {...tutorial} />
        ))}
      </ScrollView>
    </View>
  );
}

const learningCenterStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    tiles: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      rowGap: scale(24),
      paddingVertical: scale(48),
      paddingHorizontal: scale(24),
    },
  });
