import { useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { hasNativeDriver } from '@/libraries/nativeDriver';

/** How far a page has been scrolled, for what moves or fades with it. The page takes the `onScroll`. */
export function useScrolled(listener?: (event: NativeSyntheticEvent<NativeScrollEvent>) => unknown) {
  const [scrolled] = useState(() => new Animated.Value(0));
  const onScroll = Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
    useNativeDriver: hasNativeDriver,
    listener,
  });
  return { scrolled, onScroll };
}
