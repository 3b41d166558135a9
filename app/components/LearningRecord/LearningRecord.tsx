import { Image } from 'expo-image';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { navigateWithParam } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

interface LearningRecordProps {
  title: string;
  videoUrl: string;
  thumbnailIcon: string;
  style?: StyleProp<ViewStyle>;
}

/** A tile that plays a tutorial; two of them fill a row. */
export function LearningRecord({ title, videoUrl, thumbnailIcon, style }: LearningRecordProps) {
  const { styles } = useTheme(learningRecordStyles);
  return (
    <Pressable
      role="button"
      onPress={() => navigateWithParam(AppRoute.PLAY_TUTORIAL, { videoUrl, title })}
      style={[styles.tile, style]}
    >
      <Image source={thumbnailIcon} style={styles.picture} />
      <View style={styles.foot}>
        <CustomText variant="semiBoldL" textAlign="center" numberOfLines={2}>
          {title}
        </CustomText>
      </View>
    </Pressable>
  );
}

const learningRecordStyles = (theme: ThemeMode) => {
  const borderColor = Colors[theme].background.border;
  return StyleSheet.create({
    tile: {
      gap: scale(10),
      width: '47%',
      height: scale(162),
      padding: scale(10),
      borderWidth: 1,
      borderRadius: scale(12),
      borderColor,
    },
    picture: { width: '100%', height: scale(96), borderRadius: scale(8) },
    foot: { paddingTop: scale(8), borderTopWidth: 1, borderColor },
  });
};
