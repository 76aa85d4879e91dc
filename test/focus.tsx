import { NavigationContext } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { StoreWrapper } from './renderWithStore';

/** Stands in for the navigator of one page, over which others come and go. */
export function startFocus() {
  let isFocused = true;
  const listeners = new Set<() => void>();
  const navigation = {
    isFocused: () => isFocused,
    getParent: () => undefined,
    setOptions() {},
    addListener(event: string, listener: () => void) {
      if (event !== 'beforeRemove') listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  } as never;

  return {
    navigation,
    wrapper: ({ children }: PropsWithChildren) => (
      <NavigationContext value={navigation}>
        <StoreWrapper>{children}</StoreWrapper>
      </NavigationContext>
    ),
    focus: (next: boolean) =>
      act(async () => {
        isFocused = next;
        listeners.forEach(listener => listener());
      }),
  };
}
