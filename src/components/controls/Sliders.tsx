/*
 * Draws a slider whose pointer snaps to one of the values in rangeValue. The parent owns the
 * value: a drag only shows a candidate, the release reports it, and the pointer then returns to
 * wherever currentValue puts it. A touch runs through lift, follow and then release or lower. The
 * ref carries the drag between the handlers, while draggedIndex redraws the shown number. Screen
 * readers go through step instead.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, View, type GestureResponderEvent, type StyleProp, type ViewStyle } from 'react-native';
import { Color, METRICS, sheet, Theme } from '@/components/theme';
import { transformText } from '@/languages/languageHelper';
import type { TextKey } from '@/languages/types';
import { hasNativeDriver } from '@/libraries/nativeDriver';
import { useReducedMotion } from '@/libraries/reducedMotion';
import { useLanguage } from '@/store/hooks';
import { formatBytes } from '@/utils/numbers';
import { Text } from './Text';

export type SlidersProps = {
  label: TextKey;
  rangeValue?: readonly number[];
  currentValue?: number | string;
  onChangeValue?: (value: number) => void;
  isLoadingSlider?: boolean;
  setLoadingSlider?: (isSliding: boolean) => void;
  /** The values are megabytes, shown as gigabytes. */
  convert?: boolean;
  color?: string;
  sliderStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  position?: number;
};

const POINTER_SIZE = 48;
const FINGER_OFFSET = 42;

/**
 * Turns a touch on the screen into the pointer's distance from the left of the track. With a
 * travel of 252, a touch at 150 gives 108, one at 900 stops at 252, and one that falls left of 0
 * gives 4.
 */
function pointerOffset(pageX: number, travel: number) {
  const offset = Math.floor(pageX) - FINGER_OFFSET;
  return offset < 0 ? 4 : Math.min(offset, travel);
}

/**
 * On a tie the earlier value wins: 2 in [1, 3] gives index 0. A wanted value of 0 or less, or an
 * empty list, gives 0 as well.
 */
function nearestIndex(values: readonly number[], wanted: number) {
  const distances = values.map(value => Math.abs(value - wanted));
  return wanted > 0 ? Math.max(0, distances.indexOf(Math.min(...distances))) : 0;
}

const move = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: hasNativeDriver });

/**
 * Here length is the list of values itself, and each value gets one dot.
 */
function RangeSlider({ length }: { length: readonly number[] }) {
  return (
    <View style={styles.dots}>
      {length.map((_, index) => (
        <View key={index} style={styles.dot} />
      ))}
    </View>
  );
}

export function Sliders(props: SlidersProps) {
  const { label, rangeValue = [], currentValue = 0, color = Theme.primary(), position = 0, onChangeValue } = props;
  const language = useLanguage();
  const duration = useReducedMotion() ? 0 : 100;
  // Created through useState so that the same animated values last for the life of the component.
  // A later change of position has no effect.
  const [left] = useState(() => new Animated.Value(position));
  const [top] = useState(() => new Animated.Value(0));
  // An estimate from the window until onLayout brings the real width.
  const [trackWidth, setTrackWidth] = useState(METRICS.window.width - 2 * METRICS.gutter.l);
  const [draggedIndex, setDraggedIndex] = useState<number>();
  // Two touch events can arrive before the next draw, so the handlers cannot rely on the state.
  const drag = useRef<{ index?: number; isSettling?: boolean }>({});

  // At least 1, since follow divides by it.
  const travel = Math.max(trackWidth - POINTER_SIZE, 1);
  const lastIndex = Math.max(rangeValue.length - 1, 0);
  // Fractions are cut off and text that is no number becomes 0.
  const heldValue = Math.trunc(Number(currentValue)) || 0;
  const heldIndex = nearestIndex(rangeValue, heldValue);
  // Values are spread evenly whatever their size: with a travel of 252, index 1 of five rests at
  // 63. A single value has a lastIndex of 0 and rests at 0, which also avoids dividing by zero.
  const restingOffset = lastIndex && (heldIndex * travel) / lastIndex;
  const isDragged = draggedIndex !== undefined;

  // Brings the pointer to its resting place, but never while a finger moves it. Just after a drag
  // it glides there; a change from outside, or a new width, makes it jump.
  useEffect(() => {
    if (isDragged) return;
    move(left, restingOffset, drag.current.isSettling ? duration : 0).start();
    drag.current.isSettling = false;
  }, [left, restingOffset, isDragged, duration]);

  const lift = () => {
    Animated.sequence([move(top, -21.6, duration), move(top, -17.6, duration)]).start();
    // Keeps Android's scroll view from taking the drag over.
    return true;
  };

  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const offset = pointerOffset(nativeEvent.pageX, travel);
    // Must come before the index is stored, since an undefined index is what marks the first move.
    // Loading is thus reported once per drag, and not for a mere tap.
    if (drag.current.index === undefined && !props.isLoadingSlider) props.setLoadingSlider?.(true);
    // Picks the nearest stop: an offset of 108 over 252 with a lastIndex of 4 gives 1.71, so index
    // 2. The pointer itself follows the finger without snapping.
    drag.current.index = Math.round((offset * lastIndex) / travel);
    left.setValue(offset);
    setDraggedIndex(drag.current.index);
  };

  // Ends a touch and returns the index reached, or undefined if nothing moved. It also serves as
  // the terminate handler, where the index is ignored and the drag is dropped without a report.
  const lower = () => {
    // Read before the next line clears the drag.
    const { index } = drag.current;
    drag.current = { isSettling: index !== undefined };
    // The effect may start its own move of left right after this, which stops the one here.
    // Without stopTogether: false, that would stop the pointer's way down too.
    Animated.parallel([move(top, 0, duration), move(left, restingOffset, duration)], { stopTogether: false }).start();
    setDraggedIndex(undefined);
    if (index !== undefined || props.isLoadingSlider) props.setLoadingSlider?.(false);
    return index;
  };

  // Lowers first, so the parent hears that sliding has ended before it gets the value. A tap
  // without a move reports the held value again.
  const release = () => {
    const index = lower();
    onChangeValue?.(index === undefined ? heldValue : rangeValue[index]);
  };

  // Past either end the lookup gives undefined, and nothing is reported.
  const step = (by: number) => {
    const next = rangeValue[heldIndex + by];
    if (next !== undefined) onChangeValue?.(next);
  };

  const value = isDragged ? rangeValue[draggedIndex] : heldValue;
  // The number shown is never below 1, even when the value is 0 or converts to less.
  const shown = Math.max(1, props.convert ? Number(formatBytes(value, 0, false)) : Math.floor(value));

  return (
    <View style={[styles.container, props.containerStyle]}>
      <Text caption lg color={Color.grey100} style={styles.label}>
        {label}
      </Text>
      <View
        onLayout={event => setTrackWidth(event.nativeEvent.layout.width)}
        style={[styles.track, { backgroundColor: color }, props.sliderStyle]}
      >
        <RangeSlider length={rangeValue} />
        <Animated.View
          accessible
          // iOS knows no "slider" role, and would offer no steps.
          accessibilityRole="adjustable"
          aria-label={transformText(label, language)}
          aria-valuetext={String(shown)}
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={event => step(event.nativeEvent.actionName === 'increment' ? 1 : -1)}
          onStartShouldSetResponder={() => rangeValue.length > 0}
          onResponderTerminationRequest={() => false}
          onResponderGrant={lift}
          onResponderMove={follow}
          onResponderRelease={release}
          onResponderTerminate={lower}
          style={[styles.pointer, { backgroundColor: color, transform: [{ translateX: left }, { translateY: top }] }]}
        >
          <View style={styles.disc}>
            <Text translate={false} md bold>
              {shown}
            </Text>
          </View>
        </Animated.View>
      </View>
    </View>
  );
}

/**
 * The pointer lies outside the flow at the track's top left corner, so that its transforms alone
 * place it and the dots keep the full width.
 */
const styles = sheet({
  container: { marginHorizontal: METRICS.gutter.m, userSelect: 'none' },
  label: { marginBottom: 14 },
  track: { height: POINTER_SIZE, marginBottom: 20, borderRadius: 25 },
  dots: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 20 },
  dot: { width: 4, height: 4, borderRadius: 4, backgroundColor: Color.transparent50 },
  pointer: {
    ...METRICS.shadow,
    position: 'absolute',
    top: 0,
    left: 0,
    width: POINTER_SIZE,
    height: POINTER_SIZE,
    borderRadius: POINTER_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    cursor: 'pointer',
  },
  disc: {
    width: 42,
    height: 42,
    borderRadius: 21,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.white,
  },
});
