/*
 * Starts one screen height down and runs a single timed move to 0, or stands at 0 from the start
 * under reduced motion.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated } from 'react-native';
import { METRICS } from '@/components/theme';
import { hasNativeDriver } from '@/libraries/nativeDriver';
import { useReducedMotion } from '@/libraries/reducedMotion';

/** Slides its children up from below the screen, once, the later the higher `order` is. */
export function VerticalAnimator({ order, children }: { order?: number; children?: ReactNode }) {
  const isStill = useReducedMotion();
  // Made once, so a later render does not send the content back down.
  const [position] = useState(() => new Animated.Value(isStill ? 0 : METRICS.screen.height));
  // An order of 3 waits 90 ms; 0 or none takes 100 ms.
  const [delay] = useState(order ? order * 30 : 100);

  useEffect(() => {
    // If reduced motion is switched on midway, the cleanup stops the slide and this puts the
    // content in place.
    if (isStill) return position.setValue(0);
    const slide = Animated.timing(position, { toValue: 0, duration: 300, delay, useNativeDriver: hasNativeDriver });
    slide.start();
    return slide.stop;
  }, [position, delay, isStill]);

  return <Animated.View style={{ transform: [{ translateY: position }] }}>{children}</Animated.View>;
}
