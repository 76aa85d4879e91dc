import { isValidElement, type ComponentType, type Ref } from 'react';
import { Animated, FlatList, type FlatListProps } from 'react-native';
import { isNativeEvent, MoreFooter, refreshControlOf, scrollingDefaults, type ScrollingProps } from './scrolling';

export type ListHandle<Item = unknown> = FlatList<Item>;

export type ListProps<Item> = Omit<FlatListProps<Item>, keyof ScrollingProps | 'refreshControl'> &
  ScrollingProps & { ref?: Ref<ListHandle<Item>> };

function drawn(part: FlatListProps<unknown>['ListFooterComponent']) {
  if (!part || isValidElement(part)) return part || null;
  const Part = part as ComponentType;
  return <Part />;
}

export function List<Item>({
  refreshing,
  onRefresh,
  progressViewOffset,
  onEndReached,
  loadingMore,
  ListFooterComponent,
  ...props
}: ListProps<Item>) {
  const Base = (isNativeEvent(props.onScroll) ? Animated.FlatList : FlatList) as typeof FlatList;
  const isPaged = Boolean(onEndReached && props.data?.length);
  const footer = isPaged ? (
    <>
      {drawn(ListFooterComponent)}
      <MoreFooter isLoading={loadingMore} />
    </>
  ) : (
    ListFooterComponent
  );

  return (
    <Base
      {...scrollingDefaults}
      onEndReachedThreshold={0.5}
      {...props}
      refreshControl={refreshControlOf({ refreshing, onRefresh, progressViewOffset })}
      onEndReached={isPaged ? () => loadingMore || onEndReached?.() : undefined}
      ListFooterComponent={footer}
    />
  );
}
