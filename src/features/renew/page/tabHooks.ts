import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useBlur, useFocus } from '@/components';
import { hasNativeDriver } from '@/libraries';
import { doNothing } from '@/store/shapes';
import { store } from '@/store/store';
import { chosenItems } from '../basket/selection';
import { useShop } from '../VodazoContext';

/**
 * What the user has done since the shop was last asked for something. `asked` is another text for each link and offer.
 */
export function useSinceAsked(asked: string) {
  const [left, setLeft] = useState<string>();
  const [ordered, setOrdered] = useState<string>();
  const basket = useRef<string[]>([]);
  // After the page has emptied the basket or taken up the order's, and before any link runs.
  useLayoutEffect(() => {
    basket.current = chosenItems(store.getState());
  }, [asked]);
  useBlur(() => setLeft(asked));
  return {
    mayLinkOrder: () => left !== asked && chosenItems(store.getState()).every(item => basket.current.includes(item)),
    hasOrdered: ordered === asked,
    noteOrder: () => setOrdered(asked),
  };
}

/**
 * Runs each link of the shop once, when the tab has its catalogue and no other page covers the shop. After a look at
 * another page or a choice in the shop it no longer orders, and after an order it is dropped.
 */
export function useShopLink(isLoaded: boolean, run: (submitOrder: () => void) => unknown) {
  const { asked, isInFront, mayLinkOrder, hasOrdered, submitOrder } = useShop();
  const done = useRef<string>(undefined);
  const follow = useEffectEvent(() => hasOrdered || run(mayLinkOrder() ? submitOrder : doNothing));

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
