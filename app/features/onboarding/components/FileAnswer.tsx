/*
 * Shows the file given as an answer in one row: a thumbnail, the name and an icon to delete it.
 * The answer comes in two shapes, a picked file with a picture to show or a bare name, and the row
 * is the same for both.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { type AnswerValue, isFileAnswer } from '#/features/onboarding/state/answerEntries';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { Images } from '#/shell/images';
import { Colors, scale, useTheme } from '#/shell/theme';

interface FileAnswerProps {
  /** The picked file, or the name of one that the service holds. */
  answer: AnswerValue;
  /**
   * The row removes nothing itself; it stays until the owner passes another answer or stops
   * drawing it.
   */
  onDelete: () => void;
}

/** The file that answers a question. */
export function FileAnswer({ answer, onDelete }: FileAnswerProps) {
  const { theme } = useTheme();
  // Just the first file of the answer is shown.
  const picked = isFileAnswer(answer) ? answer[0] : undefined;
  // Without a picked file the answer is itself the name, so this should be drawn only when there
  // is an answer.
  const name = picked?.name ?? String(answer);
  return (
    <View style={styles.row}>
      <View style={styles.thumbnail}>
        <Image source={Images.imagePlaceholder} style={StyleSheet.absoluteFill} />
        {picked && <Image source={picked.uri} style={StyleSheet.absoluteFill} />}
      </View>
      <CustomText variant="semiBoldM" numberOfLines={2} ellipsizeMode="middle" style={styles.name}>
        {name}
      </CustomText>
      <Svgs.CloseWithCircleIcon
        aria-label={`${StringConst.Common.delete} ${name}`}
        width={scale(24)}
        height={scale(24)}
        color={Colors[theme].toast.fail.primary}
        onPress={onDelete}
      />
    </View>
  );
}

/**
 * The placeholder fills the thumbnail and the picture lies over it, so a bare name still has an
 * image. The hidden overflow cuts both to the rounded corners.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12), marginTop: scale(8) },
  thumbnail: { width: scale(40), height: scale(40), borderRadius: scale(4), overflow: 'hidden' },
  name: { flex: 1 },
});
