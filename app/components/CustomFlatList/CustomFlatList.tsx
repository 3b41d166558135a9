import type { ComponentProps, ReactElement, Ref } from 'react';
import { type FlatListProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { FlatList, RefreshControl } from 'react-native-gesture-handler';
import type { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomIndicator } from '#/components/CustomIndicator/CustomIndicator';
import { type EmptyStateScreenType, EmptyStateView } from '#/components/EmptyStateView/EmptyStateView';
import { Skeleton, SkeletonList, type SkeletonListProps } from '#/components/Skeleton/Skeleton';
import type { RootState } from '#/root/store';
import { useAppSelector } from '#/services/store';
import { Colors, useTheme } from '#/shell/theme';
import { type CustomFlatListHandle, DEFAULT_PAGE_SIZE, useCustomFlatList } from './useCustomFlatList';

export type { CustomFlatListHandle };

interface CustomFlatListProps<Item>
  extends Omit<FlatListProps<Item>, 'data' | 'ListEmptyComponent' | 'ListHeaderComponent'> {
  ref?: Ref<CustomFlatListHandle>;
  /** The items, from the store. */
  selector: (state: RootState) => readonly Item[];
  containerStyle?: StyleProp<ViewStyle>;
  /** Stands in for the items until the first load has ended. */
  skeletonProps?: SkeletonListProps;
  emptyStateScreenType?: EmptyStateScreenType;
  emptyStateButtonProps?: ComponentProps<typeof CustomButton>;
  /** Shown when the list is empty and no kind of empty state is given. */
  ListEmptyComponent?: ReactElement;
  /** Shown above the items, not above an empty list. */
  ListHeaderComponent?: ReactElement;
  enableRefresh?: boolean;
  enableLoadMore?: boolean;
  onRefreshCallBack?: (page: number) => void;
  onLoadMoreCallBack?: (page: number) => void;
  pageSize?: number;
  /** The list itself, for scrolling. */
  internalRef?: Ref<FlatList<Item>>;
}

/** A list of the store. It loads nothing itself: its screen does, and tells it when a load has ended. */
export function CustomFlatList<Item>({
  ref,
  selector,
  containerStyle,
  skeletonProps,
  emptyStateScreenType,
  emptyStateButtonProps,
  ListEmptyComponent,
  ListHeaderComponent,
  enableRefresh = false,
  enableLoadMore = false,
  onRefreshCallBack,
  onLoadMoreCallBack,
  pageSize = DEFAULT_PAGE_SIZE,
  internalRef,
  ...props
}: CustomFlatListProps<Item>) {
  const { theme } = useTheme();
  const { textRed } = Colors[theme].text;
  const items = useAppSelector(selector);
  const list = useCustomFlatList({
    ref,
    isEmpty: items.length === 0,
    pageSize: enableLoadMore ? pageSize : undefined,
    onRefresh: onRefreshCallBack,
    onLoadMore: onLoadMoreCallBack,
  });

  const { style, contentContainerStyle, horizontal } = props;
  if (list.isPlaceholderShown)
    return (
      <View style={containerStyle}>
        {skeletonProps && (
          <SkeletonList {...{ style, contentContainerStyle, horizontal, ...skeletonProps }} />
        )}
      </View>
    );

  const empty = emptyStateScreenType ? (
    <EmptyStateView screenType={emptyStateScreenType} buttonProps={emptyStateButtonProps} />
  ) : (
    ListEmptyComponent
  );
  const { size: _, ...skeleton } = skeletonProps ?? {};
  const footer = skeletonProps ? <Skeleton {...skeleton} /> : <CustomIndicator color={textRed} />;
  return (
    <View style={containerStyle}>
      <FlatList
        keyExtractor={String}
        {...props}
        ref={internalRef}
        data={items}
        ListHeaderComponent={items.length ? ListHeaderComponent : undefined}
        ListEmptyComponent={empty}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        {...(enableRefresh && {
          refreshControl: (
            <RefreshControl
              refreshing={list.isRefreshing}
              onRefresh={list.refresh}
              tintColor={textRed}
              colors={[textRed]}
            />
          ),
        })}
        {...(enableLoadMore && {
          onEndReachedThreshold: 0.1,
          onEndReached: list.loadMore,
          ListFooterComponent: list.isLoadingMore ? footer : undefined,
        })}
      />
    </View>
  );
}
