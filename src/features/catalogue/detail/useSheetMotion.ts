import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useTimer, type ScrollViewHandle } from '@/components';
import { hasNativeDriver, useReducedMotion } from '@/libraries';

export const GLIDE_TIME = 500;

type Place = 'full' | 'part' | 'closed';

const DRAG_DISTANCE = 8;
const COASTING_SECONDS = 0.2;
const WHEEL_PAUSE = 80;

/** The sheet's top edge and the body's offset, which move without a render. */
function createTrack(start: number, onPlace: (place: Place) => void) {
  const top = new Animated.Value(start);
  const scrollY = new Animated.Value(0);
  let edge = start;
  let offset = 0;

  return {
    top,
    scrollY,
    edge: () => edge,
    isScrolled: () => offset > 0,
    onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
      useNativeDriver: hasNativeDriver,
      listener: (event: NativeSyntheticEvent<NativeScrollEvent>) => void (offset = event.nativeEvent.contentOffset.y),
    }),
    grab: () => top.stopAnimation(value => (edge = value)),
    moveBy(distance: number, lowest: number) {
      edge = Math.max(0, Math.min(lowest, edge + distance));
      top.setValue(edge);
    },
    glide(place: Place, timing: Omit<Animated.TimingAnimationConfig, 'useNativeDriver'>, onArrival?: () => unknown) {
      onPlace(place);
      Animated.timing(top, { ...timing, useNativeDriver: hasNativeDriver }).start(
        ({ finished }) => finished && onArrival?.(),
      );
    },
  };
}

type Setting = {
  height: number;
  /** Where the top edge rests at part height. */
  partTop: number;
  startsFull: boolean;
  isLeaving: boolean;
  onPulledDown: () => unknown;
  onClosed: () => unknown;
};

export function useSheetMotion({ height, partTop, startsFull, isLeaving, onPulledDown, onClosed }: Setting) {
  const isStill = useReducedMotion();
  const [place, setPlace] = useState<Place>(startsFull ? 'full' : 'part');
  const [track] = useState(() => createTrack(height, setPlace));
  const body = useRef<ScrollViewHandle>(null);
  const stops = { full: 0, part: partTop, closed: height };
  const isDraggable = place === 'part' && !isLeaving;

  function goTo(next: Place, easing = Easing.linear) {
    const timing = { toValue: stops[next], duration: isStill ? 0 : GLIDE_TIME, easing };
    track.glide(next, timing, next === 'closed' ? onClosed : undefined);
  }

  function release(velocity: number) {
    if (!isDraggable) return;
    const aim = track.edge() + velocity * COASTING_SECONDS;
    // One swipe never goes past the part height: a flick down from just above it would else close the sheet.
    const beyond = track.edge() < partTop ? 'full' : 'closed';
    const share = (aim - partTop) / (stops[beyond] - partTop);
    goTo(share > 0.25 ? beyond : 'part');
    if (share > 0.25 && beyond === 'closed') onPulledDown();
  }

  const scrollToTop = () => body.current?.scrollTo({ y: 0, animated: !isStill });
  const closing = useTimer(() => goTo('closed', Easing.ease));
  const wheelRest = useTimer(() => release(0));

  const follow = useEffectEvent(() => {
    if (!isLeaving) {
      closing.stop();
      return goTo(startsFull || place === 'full' ? 'full' : 'part');
    }
    if (place === 'closed') return;
    if (isStill || !track.isScrolled()) return goTo('closed', Easing.ease);
    scrollToTop();
    closing.start(GLIDE_TIME);
  });
  useEffect(() => follow(), [isLeaving, startsFull, height, partTop]);
  // An arrival after the sheet was taken away would close the next one.
  useEffect(() => () => track.top.stopAnimation(), [track]);

  const drag = Gesture.Pan()
    .runOnJS(true)
    .enabled(isDraggable)
    .activeOffsetY([-DRAG_DISTANCE, DRAG_DISTANCE])
    .failOffsetX([-2 * DRAG_DISTANCE, 2 * DRAG_DISTANCE])
    .onStart(track.grab)
    .onChange(({ changeY }) => track.moveBy(changeY, height))
    .onEnd(({ velocityY }) => release(velocityY));

  function onWheel(distance: number) {
    if (distance > 0) return goTo('full');
    track.grab();
    track.moveBy(-distance, height);
    wheelRest.start(WHEEL_PAUSE);
  }

  return {
    track,
    body,
    drag,
    height,
    partTop,
    isDraggable,
    isFullScreen: place === 'full',
    onWheel,
    scrollToTop,
    expand: () => isDraggable && goTo('full'),
  };
}

export type SheetMotion = ReturnType<typeof useSheetMotion>;

export const between = (value: Animated.Value, inputRange: number[], outputRange: number[]) =>
  value.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });

/** Whether a moving value stands at or beyond a mark. It renders at the crossings alone. */
export function useIsPast(value: Animated.Value, mark: number, atFirst: boolean) {
  const [isPast, setPast] = useState(atFirst);
  useEffect(() => {
    let known: boolean | undefined;
    const id = value.addListener(now => {
      if (known === now.value >= mark) return;
      known = now.value >= mark;
      setPast(known);
    });
    return () => value.removeListener(id);
  }, [value, mark]);
  return isPast;
}
