import { useEffect, useEffectEvent, useRef } from 'react';
import { onBack } from '@/libraries/back';
import { useClosing, useFocusSource } from './presence';

interface Options {
  enabled?: boolean;
  /** Also under routes that have no handler of their own. */
  whileCovered?: boolean;
}

/** Takes the back key while the screen is focused. A handler that answers `false` passes the key on. */
export function useBackKey(handler: () => unknown, { enabled = true, whileCovered = false }: Options = {}) {
  const { isFocused } = useFocusSource();
  const listener = useRef<{ remove(): void }>(undefined);
  const press = useEffectEvent(() => enabled && (whileCovered || isFocused()) && handler() !== false);

  // Added once: the newest listener is asked first, and this one must not get ahead of a later screen or a commit.
  useEffect(() => {
    listener.current = onBack(() => press());
  }, []);
  useClosing(() => listener.current?.remove());
}
