import { StyleSheet, View } from 'react-native';
import { CustomBottomSheet } from '#/components/CustomBottomSheet/CustomBottomSheet';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { StringConst } from '#/localization/texts';
import { Colors, scale, useTheme } from '#/shell/theme';
import { MediaOption, type MediaSelection, useMediaOptionSelection } from './useMediaOptionSelection';

export { MediaOption };

/** Offers the places from which a file can be attached. */
export function MediaOptionSelectionSheet({ visible, ...selection }: MediaSelection & { visible: boolean }) {
  const { theme } = useTheme();
  const { options, onPress } = useMediaOptionSelection(selection);
  return (
    <CustomBottomSheet
      visible={visible}
      aria-label={StringConst.Common.uploadFile}
      onClose={selection.onClose}
      snapPoints={['25%']}
      snapPointIndex={0}
    >
      <View style={styles.row}>
        {options.map(({ type, label, Icon }) => (
          <PressableOpacity
            key={type}
            role="button"
            activeOpacity={0.9}
            onPress={() => onPress(type)}
            style={styles.source}
          >
            <Icon width={scale(30)} height={scale(30)} color={Colors[theme].button.bgPrimary} />
            <CustomText variant="boldL">{label}</CustomText>
          </PressableOpacity>
        ))}
      </View>
    </CustomBottomSheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: scale(30), paddingHorizontal: scale(20) },
  source: { alignItems: 'center', justifyContent: 'space-between', height: scale(60) },
});
