/*
 * Shows slides in a horizontal paged list that can advance by itself and loop. Position is a place
 * in the laid-out list, which may repeat the data many times, and indexAt turns a place into an
 * index of data, the only number callers see. The timer and the show handle merely scroll the
 * list; followScroll then notices the new place, stores it and reports it. A change in the number
 * of slides is the one case that sets the position first and scrolls afterwards.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { FlatList, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { METRICS } from '@/components/theme';
import { useMouseDrag } from '@/libraries/mouseDrag';
import { useReducedMotion } from '@/libraries/reducedMotion';

export interface CarouselHandle {
  show(index: number): void;
}

interface Props<Item> {
  ref?: Ref<CarouselHandle>;
  data?: readonly Item[];
  renderItem?: (slide: { item: Item; index: number }) => ReactNode;
  sliderWidth?: number;
  /** Read once, when the carousel mounts. */
  autoplay?: boolean;
  autoplayDelay?: number;
  loop?: boolean;
  /** Lets a swipe go back from the first slide to the last. Read once. */
  loopsBackward?: boolean;
  onSnapToItem?: (index: number) => void;
  scrollEnabled?: boolean;
  testID?: string;
}

/**
 * Counted in places, not rounds: with 3 slides there are 20 rounds to swipe back through.
 */
const SLIDES_BEFORE_FIRST = 60;

export function FlatListCarousel<Item>({
  ref,
  data = [],
  renderItem,
  sliderWidth = Math.round(METRICS.window.width),
  autoplay = true,
  autoplayDelay = 3000,
  loop = false,
  loopsBackward = false,
  onSnapToItem,
  scrollEnabled = true,
  testID,
}: Props<Item>) {
  const list = useRef<FlatList<Item>>(null);
  const [start] = useState(loopsBackward && data.length > 0 ? SLIDES_BEFORE_FIRST : 0);
  const [position, setPosition] = useState(start);
  const [period] = useState(autoplay ? autoplayDelay : undefined);
  const isMotionReduced = useReducedMotion();
  useMouseDrag(list);

  const count = data.length;
  // The % operator keeps the sign of its left side, so the length is added before a second %. With
  // start 60 and 3 slides, place 59 gives -1, then 2, the last slide.
  const indexAt = (place: number, length = count) => (length > 0 ? (((place - start) % length) + length) % length : 0);
  // A loop always has one more round of slides ahead.
  const end = (loop ? Math.max(position + 1, start) : start) + count;
  // With loop, start 0 and 3 slides, position 0 makes end 4, so place 3 already repeats the first
  // slide.
  const slides = count > 0 ? Array.from({ length: end }, (_, place) => data[indexAt(place)]) : [];

  const moveTo = (next: number) => {
    setPosition(next);
    if (count > 0) onSnapToItem?.(indexAt(next));
  };

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Rounding changes the slide at half a page: with a width of 360, an offset of 200 is place 1.
    // The outer max keeps an empty list at 0, where the upper bound would be -1.
    const inView = Math.max(0, Math.min(Math.round(nativeEvent.contentOffset.x / sliderWidth), slides.length - 1));
    if (inView !== position) moveTo(inView);
  };

  // An effect event reads the latest position, so the interval need not restart at every slide.
  // Without loop it does nothing on the last slide.
  const advance = useEffectEvent(() => {
    if (position + 1 < slides.length) list.current?.scrollToOffset({ offset: (position + 1) * sliderWidth });
  });

  useEffect(() => {
    if (period === undefined || isMotionReduced) return;
    const timer = setInterval(() => advance(), period);
    return () => clearInterval(timer);
  }, [period, isMotionReduced]);

  useImperativeHandle(ref, () => ({
    show: index => list.current?.scrollToOffset({ offset: (start + index) * sliderWidth, animated: !isMotionReduced }),
  }));

  const previousCount = useRef(count);
  const enterNewList = useEffectEvent(() => {
    // The old count must be used here. Going from 5 slides to 3 at place 4, it gives 4, which is
    // then cut to 2, the last slide; the new count would give 1.
    const shown = indexAt(position, previousCount.current);
    const next = start + Math.max(0, Math.min(shown, count - 1));
    previousCount.current = count;
    if (next === position) return;
    moveTo(next);
    list.current?.scrollToOffset({ offset: next * sliderWidth, animated: false });
  });

  useEffect(() => enterNewList(), [count]);

  return (
    <FlatList
      ref={list}
      testID={testID}
      data={slides}
      extraData={position}
      keyExtractor={(_, place) => `${place}-Carousel`}
      getItemLayout={(_, index) => ({ index, length: sliderWidth, offset: sliderWidth * index })}
      renderItem={({ item, index }) => (
        <View aria-hidden={index !== position} style={{ width: sliderWidth }}>
          {renderItem?.({ item, index: indexAt(index) })}
        </View>
      )}
      onScroll={followScroll}
      scrollEventThrottle={16}
      horizontal
      pagingEnabled
      scrollEnabled={scrollEnabled}
      nestedScrollEnabled
      bounces={false}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      initialScrollIndex={start}
      initialNumToRender={1}
      maxToRenderPerBatch={1}
      // With its two neighbours drawn, a swipe never uncovers a blank page.
      windowSize={3}
      style={{ width: sliderWidth, flexGrow: 0 }}
    />
  );
}
