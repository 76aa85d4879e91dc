import { useRef, type Ref } from 'react';
import { Animated, ScrollView as PlatformScrollView, type ScrollViewProps as PlatformProps } from 'react-native';
import { moderateScale } from '@/components/theme';
import { isNativeEvent, MoreFooter, refreshControlOf, scrollingDefaults, type ScrollingProps } from './scrolling';

export type ScrollViewHandle = PlatformScrollView;

export type ScrollViewProps = Omit<PlatformProps, 'refreshControl'> & ScrollingProps & { ref?: Ref<ScrollViewHandle> };

const END_MARGIN = moderateScale(50);

type Measures = { offset: number; window: number; content: number };

/** Calls once for each arrival at the end, and again when the content has changed and the end is still in view. */
function useEndWatch(onEnd: () => unknown) {
  const known = useRef<Measures>({ offset: 0, window: 0, content: 0 });
  const calledAt = useRef<number>(undefined);

  return (change: Partial<Measures>) => {
    known.current = { ...known.current, ...change };
    const { offset, window, content } = known.current;
    if (!window || !content) return;
    const end = offset + window >= content - END_MARGIN ? Math.round(content) : undefined;
    const isNew = end !== undefined && end !== calledAt.current;
    calledAt.current = end;
    if (isNew) onEnd();
  };
}

function Scroller({
  refreshing,
  onRefresh,
  progressViewOffset,
  onEndReached,
  loadingMore,
  children,
  ...props
}: ScrollViewProps) {
  const measure = useEndWatch(() => loadingMore || onEndReached?.());
  const watching: PlatformProps = {
    onScroll(event) {
      props.onScroll?.(event);
      measure({ offset: event.nativeEvent.contentOffset.y });
    },
    onLayout(event) {
      props.onLayout?.(event);
      measure({ window: event.nativeEvent.layout.height });
    },
    onContentSizeChange(width, height) {
      props.onContentSizeChange?.(width, height);
      measure({ content: height });
    },
  };

  return (
    <PlatformScrollView
      {...scrollingDefaults}
      {...props}
      {...watching}
      refreshControl={refreshControlOf({ refreshing, onRefresh, progressViewOffset })}
    >
      {children}
      {onEndReached && <MoreFooter isLoading={loadingMore} />}
    </PlatformScrollView>
  );
}

const AnimatedScroller = Animated.createAnimatedComponent(Scroller) as unknown as typeof Scroller;

export function ScrollView(props: ScrollViewProps) {
  return isNativeEvent(props.onScroll) ? <AnimatedScroller {...props} /> : <Scroller {...props} />;
}
