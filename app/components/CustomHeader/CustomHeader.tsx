import type { ComponentProps, ReactElement } from 'react';
import { type ColorValue, StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomPopup } from '#/components/CustomPopup/CustomPopup';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { StringConst } from '#/localization/texts';
import { useBackArrow } from '#/shell/hooks/useBackArrow';
import { Svgs } from '#/shell/icons';
import { ApplicationStyles, Colors, scale, useTheme } from '#/shell/theme';
import { headerStyles } from './CustomHeader.styles';
import { useCustomHeader } from './useCustomHeader';

interface CustomHeaderProps {
  showBack?: boolean;
  title?: string;
  titleProps?: Omit<ComponentProps<typeof CustomText>, 'children'>;
  rightComponent?: ReactElement;
  /** Stands between the back icon and the title. */
  ImageComponent?: ReactElement;
  /** The screen holds unsaved edits: leaving it asks first. */
  showBackWarning?: boolean;
  /** Light content, for a header over a coloured area. */
  revertColor?: boolean;
  /** Reaches under the status bar. */
  backgroundColor?: ColorValue;
  /** Called in place of going back. */
  onBackPress?: () => void;
}

export function CustomHeader({
  showBack,
  title,
  titleProps,
  rightComponent,
  ImageComponent,
  showBackWarning,
  revertColor = false,
  backgroundColor,
  onBackPress,
}: CustomHeaderProps) {
  const { theme, isDark, styles } = useTheme(headerStyles);
  const { top } = useSafeAreaInsets();
  const { showBackPopup, onPopupStateUpdate, onBackPressHandler } = useCustomHeader({
    onBackPress,
    showBackWarning,
  });
  const onArrowPress = useBackArrow(onBackPressHandler);
  const { textWhite, textPrimary } = Colors[theme].text;
  const color = revertColor ? textWhite : textPrimary;

  return (
    <View style={{ paddingTop: top, backgroundColor }}>
      <StatusBar barStyle={isDark || revertColor ? 'light-content' : 'dark-content'} />
      <View style={[styles.row, backgroundColor !== undefined && { backgroundColor }]}>
        {showBack && (
          <PressableOpacity
            role="button"
            aria-label={StringConst.Label.back}
            hitSlop={ApplicationStyles.viewStyle.hitSlot}
            onPress={onArrowPress}
          >
            <Svgs.BackIcon width={scale(28)} height={scale(28)} color={color} />
          </PressableOpacity>
        )}
        {ImageComponent}
        {!!title && (
          <CustomText
            role="heading"
            variant="h4"
            color={color}
            {...titleProps}
            numberOfLines={1}
            ellipsizeMode="tail"
            style={[titleProps?.style, styles.title, !rightComponent && styles.lonelyTitle]}
          >
            {title}
          </CustomText>
        )}
        {rightComponent && <View style={styles.right}>{rightComponent}</View>}
      </View>
      {showBackWarning && (
        <CustomPopup
          visible={showBackPopup}
          onClose={() => onPopupStateUpdate(false)}
          title={StringConst.Common.discardChanges}
          message={StringConst.Common.discardChangesDescription}
          positiveLabel={StringConst.Common.yes}
          negativeLabel={StringConst.Common.no}
          onPositivePress={onBackPressHandler}
        />
      )}
    </View>
  );
}
