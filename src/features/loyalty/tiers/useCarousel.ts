import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { hasNativeDriver, useReducedMotion } from '@/libraries';
import { TIER_STEP } from '../views/ProgressTierLoyalty';

const FLING_SECONDS = 0.12;
const TAP_PAUSE = 1000;

function glide(offset: Animated.Value, index: number, isInstant: boolean) {
  Animated.timing(offset, {
    toValue: index * TIER_STEP,
    duration: isInstant ? 0 : 280,
    easing: Easing.out(Easing.cubic),
    useNativeDriver: hasNativeDriver,
  }).start();
}

/** One offset moves the badges, the track and the benefits. It follows a finger, and rests on `index`. */
export function useCarousel(index: number, count: number, onSettle: (index: number) => void) {
  const [offset] = useState(() => new Animated.Value(index * TIER_STEP));
  const [swipes] = useState(trackSwipes);
  const isStill = useReducedMotion();
  useEffect(() => glide(offset, index, isStill), [offset, index, isStill]);

  const within = (place: number, slack = 0) => Math.max(-slack, Math.min(count - 1 + slack, place));

  const swipe = Gesture.Pan()
    .runOnJS(true)
    .enabled(count > 0)
    .activeOffsetX([-8, 8])
    .failOffsetY([-14, 14])
    .onBegin(() => swipes.noteTouch())
    .onUpdate(({ translationX }) => offset.setValue(within(index - translationX / TIER_STEP, 0.3) * TIER_STEP))
    .onEnd(({ translationX, velocityX }) => {
      const fling = Math.max(-0.5, Math.min(0.5, (velocityX * FLING_SECONDS) / TIER_STEP));
      const next = within(Math.round(index - translationX / TIER_STEP - fling));
      swipes.noteEnd();
      glide(offset, next, isStill);
      onSettle(next);
    });

  // A badge travels with the mouse, so a browser ends a drag with a click on it. A new touch is a tap.
  const snapTo = (next: number) => swipes.hasJustEnded() || onSettle(within(next));

  return { offset, swipe, snapTo };
}

function trackSwipes() {
  let endedAt = 0;
  return {
    noteTouch: () => void (endedAt = 0),
    noteEnd: () => void (endedAt = Date.now()),
    hasJustEnded: () => Date.now() - endedAt < TAP_PAUSE,
  };
}
