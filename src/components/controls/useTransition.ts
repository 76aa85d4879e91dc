import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { hasNativeDriver } from '@/libraries/nativeDriver';
import { useReducedMotion } from '@/libraries/reducedMotion';

type Timing = { duration: number; useNativeDriver?: boolean; from?: number };

/** An animated number that follows `target`, starting there or at `from`; true and false stand for 1 and 0. */
export function useTransition(target: boolean | number, { duration, useNativeDriver = false, from }: Timing) {
  const toValue = Number(target);
  const [value] = useState(() => new Animated.Value(from ?? toValue));
  const time = useReducedMotion() ? 0 : duration;

  useEffect(() => {
    const move = Animated.timing(value, {
      toValue,
      duration: time,
      useNativeDriver: useNativeDriver && hasNativeDriver,
    });
    move.start();
    return move.stop;
  }, [value, toValue, time, useNativeDriver]);

  return value;
}
