/*
 * Renders the stack of open overlays above the app and decides what each covers. Components
 * subscribe to the stack and work out from its order which layers, and whether the app itself, are
 * hidden from screen readers or out of focus.
 */
import { useEffect, useLayoutEffect, useState, useSyncExternalStore, type ReactNode } from 'react';
import { View } from 'react-native';
import { sheet } from '@/components/theme';
import { onBackFirst } from '@/libraries/back';
import { stopKeys, unfocusable } from '@/libraries/focus';
import { OverlayLayer } from './OverlayLayer';
import { covers, createOverlayStack, OverlayStackContext, takesFocus, type OverlayStack } from './overlayStack';

/**
 * With nothing open it returns false, and the key goes on to the next handler.
 */
function answerBackKey(stack: OverlayStack) {
  const open = stack.read().filter(covers);
  open.at(-1)?.onRequestClose?.();
  // A loading cover alone lets the key through, so that a request that hangs cannot lock the user in.
  return open.some(takesFocus);
}

export function OverlayLayers({ stack }: { stack: OverlayStack }) {
  const entries = useSyncExternalStore(stack.subscribe, stack.read);
  // Without a match the index is -1, so no layer counts as covered. If a loading cover lies over
  // two dialogs, `top` is 2 and `focused` is 1: both dialogs are covered, but only the lower is
  // out of focus.
  const top = entries.findLastIndex(covers);
  const focused = entries.findLastIndex(takesFocus);
  const isCovering = top >= 0;
  const isLoadingOnTop = entries[top]?.level === 'loading';

  // Depends on `isCovering` and not on the entries, as `answerBackKey` reads the stack afresh at
  // each press.
  useEffect(() => (isCovering ? onBackFirst(() => answerBackKey(stack)) : undefined), [stack, isCovering]);
  useLayoutEffect(() => (isLoadingOnTop ? stopKeys() : undefined), [isLoadingOnTop]);

  // An entry stays listed until its layer reports `onGone`, and only then is it removed.
  return entries.map((entry, index) => (
    <OverlayLayer
      key={entry.id}
      entry={entry}
      isCovered={index < top}
      isOutOfFocus={index < focused}
      onGone={() => stack.remove(entry.id)}
    />
  ));
}

/** Wraps the whole app once, inside the store and the safe area. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const [stack] = useState(createOverlayStack);
  // The snapshot is a boolean, so the host renders again only when the answer flips, not for each
  // overlay that opens.
  const isCovered = useSyncExternalStore(stack.subscribe, () => stack.read().some(covers));
  const isOutOfFocus = useSyncExternalStore(stack.subscribe, () => stack.read().some(takesFocus));

  return (
    <OverlayStackContext value={stack}>
      <View collapsable={false} aria-hidden={isCovered} {...(isOutOfFocus && unfocusable)} style={styles.app}>
        {children}
      </View>
      <OverlayLayers stack={stack} />
    </OverlayStackContext>
  );
}

const styles = sheet({ app: { flex: 1 } });
