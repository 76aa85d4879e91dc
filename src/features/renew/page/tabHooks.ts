import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useFocus } from '@/components';
import { hasNativeDriver } from '@/libraries';
import { useShop } from '../VodazoContext';

/** Runs each link of the shop once, when the tab has its catalogue and no other page covers the shop. */
export function useShopLink(isLoaded: boolean, run: () => unknown) {
  const { link, opening, lboPackage, isInFront } = useShop();
  const asked = JSON.stringify([opening, link, lboPackage?.id]);
  const done = useRef<string>(undefined);
  const follow = useEffectEvent(run);

  useEffect(() => {
    if (!isLoaded || !isInFront || done.current === asked) return;
    done.current = asked;
    follow();
  }, [isLoaded, isInFront, asked]);
}

function followScroll(value: Animated.Value) {
  let offset = 0;
  const listener = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset = nativeEvent.contentOffset.y;
  };
  const mapping = [{ nativeEvent: { contentOffset: { y: value } } }];
  return {
    onScroll: Animated.event(mapping, { useNativeDriver: hasNativeDriver, listener }),
    takeOver: () => value.setValue(offset),
  };
}

/** A tab's `onScroll`. The tabs share one bar, which follows the tab that is in view. */
export function useShopScroll() {
  const { animatedNavBar } = useShop();
  const [scroll] = useState(() => followScroll(animatedNavBar));
  useFocus(scroll.takeOver);
  return scroll.onScroll;
}
