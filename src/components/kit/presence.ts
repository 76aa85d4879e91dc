import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useSyncExternalStore } from 'react';

/** Outside the navigator, as in a global overlay, a component counts as focused for as long as it is mounted. */
export function useFocusSource() {
  // With `use` alone the compiler takes this for no hook, and all that stands on it is new at every draw.
  const navigation = useContext(NavigationContext);
  return {
    isFocused: () => navigation?.isFocused() ?? true,
    subscribe: (listener: () => void) => {
      const removals = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)];
      return () => removals.forEach(remove => remove?.());
    },
  };
}

export function useHasFocus() {
  const { subscribe, isFocused } = useFocusSource();
  return useSyncExternalStore(subscribe, isFocused);
}

/** For a step whose end belongs to the page: what lies on top may be about another order. Resolves once that has gone. */
export function useUntilInFront() {
  const { isFocused, subscribe } = useFocusSource();
  return () =>
    new Promise<void>(resolve => {
      if (isFocused()) return resolve();
      const stop = subscribe(() => {
        if (!isFocused()) return;
        stop();
        resolve();
      });
    });
}

/** For a press that leaves the page: a second tap, while it slides out, would take the next page along. */
export function useWhileInFront() {
  const { isFocused } = useFocusSource();
  return (press?: (() => unknown) | null) => () => void (isFocused() && press?.());
}

/** The user has gone to another tab of the same page. One that lies under a page on top stays as it is. */
export function useTabChange(handler: () => void) {
  const navigation = useContext(NavigationContext);
  const change = useEffectEvent(handler);
  useEffect(
    () =>
      navigation?.addListener('blur', () => {
        let page = navigation;
        for (let host = page.getParent(); host; host = host.getParent()) page = host;
        if (page.isFocused()) change();
      }),
    [navigation],
  );
}

/** A screen that has left the stack stays mounted while it slides out, so this runs at both moments. */
export function useClosing(handler: () => void) {
  const navigation = useContext(NavigationContext);
  const close = useEffectEvent(handler);
  useEffect(() => navigation?.addListener('beforeRemove', () => close()), [navigation]);
  useEffect(() => () => close(), []);
}
