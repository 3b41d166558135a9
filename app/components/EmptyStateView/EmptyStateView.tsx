import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomText } from '#/components/CustomText/CustomText';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { Colors, scale, useTheme } from '#/shell/theme';
import { FailedView } from './FailedView';

export const EmptyStateScreenType = Object.freeze({
  Notification: 'Notification',
  Search: 'Search',
  WatchList: 'WatchList',
  Trade: 'Trade',
  ExecuteOrder: 'ExecuteOrder',
  IPO: 'IPO',
  LearningCenter: 'LearningCenter',
  Portfolio: 'Portfolio',
  OpenTrade: 'OpenTrade',
  AllTrade: 'AllTrade',
  ExecutedTrade: 'ExecutedTrade',
  FundingHistory: 'FundingHistory',
} as const);
export type EmptyStateScreenType = keyof typeof EmptyStateScreenType;

/** Whether the items could not be loaded, so that nobody knows whether there are any, and how to load them anew. */
type Failure =
  { hasFailed?: undefined; onRetry?: undefined } | { hasFailed: boolean | undefined; onRetry: () => unknown };

type EmptyStateViewProps = Failure & {
  screenType: EmptyStateScreenType;
  /** What the person looks for. That it isn't among the items doesn't mean that there are none. */
  searchText?: string;
  buttonProps?: ComponentProps<typeof CustomButton>;
  style?: StyleProp<ViewStyle>;
};

const { emptyStates, emptyDataTitle, emptyDataDescription } = StringConst.Home;
const texts: Partial<Record<EmptyStateScreenType, { title: string; description: string }>> = emptyStates;
const other = { title: emptyDataTitle, description: emptyDataDescription };

/** Stands where a list would show its items when it has none. */
export function EmptyStateView({
  screenType,
  hasFailed,
  onRetry,
  searchText,
  buttonProps,
  style,
}: EmptyStateViewProps) {
  const { theme } = useTheme();
  if (hasFailed) return <FailedView onRetry={onRetry} />;
  if (searchText)
    return (
      <CustomText variant="mediumL" textAlign="center" style={styles.line}>
        {StringConst.Common.noMatchingStocksFound}
      </CustomText>
    );
  const { title, description } = texts[screenType] ?? other;
  return (
    <View style={[styles.container, style]}>
      <Svgs.EmptyList width={scale(200)} height={scale(200)} color={Colors[theme].text.textBrand} />
      <View style={styles.texts}>
        <CustomText variant="h4" textAlign="center">
          {title}
        </CustomText>
        {!!description && (
          <CustomText variant="regularXL" textAlign="center" style={styles.description}>
            {description}
          </CustomText>
        )}
      </View>
      {buttonProps && <CustomButton {...buttonProps} />}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: scale(60) },
  line: { paddingTop: scale(48) },
  texts: { gap: scale(4), paddingHorizontal: scale(28) },
  description: { marginTop: scale(16) },
});
