/*
 * Draws a grey placeholder with a band of light passing over it while content loads. All
 * placeholders read one shared animated value, which runs as long as at least one shimmer is
 * mounted. With reduced motion the block stays still and does not join the clock.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { Color, sheet, Theme } from '@/components/theme';
import { hasNativeDriver } from '@/libraries/nativeDriver';
import { useReducedMotion } from '@/libraries/reducedMotion';

export type SkeletonProps = {
  width?: DimensionValue;
  height?: DimensionValue;
  radius?: number;
  circle?: boolean;
  style?: StyleProp<ViewStyle>;
};

// One clock for every placeholder, so that those on a page shimmer in step.
const sweep = new Animated.Value(0);
let watchers = 0;

/**
 * Counts the mounted shimmers: the first starts the loop from 0, and the last to leave stops it.
 * Each call must be paired with one call of the function it returns, or the count drifts.
 */
function watchSweep() {
  if (watchers++ === 0) {
    // isInteraction is false because an endless loop would otherwise hold back work that waits for
    // interactions to end.
    const pass = { toValue: 1, duration: 1300, useNativeDriver: hasNativeDriver, isInteraction: false };
    sweep.setValue(0);
    Animated.loop(Animated.timing(sweep, pass)).start();
  }
  return () => {
    if (--watchers === 0) sweep.stopAnimation();
  };
}

function Shimmer() {
  const [width, setWidth] = useState(0);
  useEffect(() => watchSweep(), []);
  // The band starts one width to the left and ends one to the right: for 200 it goes from -200 to
  // 200. Until the layout is known the width is 0 and nothing moves.
  const translateX = sweep.interpolate({ inputRange: [0, 1], outputRange: [-width, width] });

  return (
    <Animated.View
      onLayout={event => setWidth(event.nativeEvent.layout.width)}
      style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}
    >
      <LinearGradient
        colors={[Color.transparent, Color.transparent50, Color.transparent]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

export function Skeleton({ width = 200, height = 50, radius = 10, circle, style }: SkeletonProps) {
  const isStill = useReducedMotion();
  // A circle takes its height from the width, so height and radius have no effect on it.
  const shape = circle
    ? { width, aspectRatio: 1, borderRadius: typeof width === 'number' ? width : '50%' }
    : { width, height, borderRadius: radius };

  return (
    <View aria-busy style={style}>
      <View style={[styles.block, shape]}>{!isStill && <Shimmer />}</View>
    </View>
  );
}

const styles = sheet({
  block: { overflow: 'hidden', backgroundColor: Theme.grey() },
});
