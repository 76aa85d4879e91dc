import { useEffect, useEffectEvent } from 'react';

export interface FocusSource {
  addListener(event: 'focus' | 'blur', listener: () => void): () => void;
}

interface Props {
  navigation?: Partial<FocusSource> | null;
  onFocus?: () => void;
  onBlur?: () => void;
}

/** The handlers of the first draw stay subscribed, so they must read what changes from the store or a ref. */
export function NavigationEvents({ navigation, onFocus, onBlur }: Props) {
  const subscribe = useEffectEvent((source: Props['navigation']) => [
    onFocus && source?.addListener?.('focus', onFocus),
    onBlur && source?.addListener?.('blur', onBlur),
  ]);

  useEffect(() => {
    const removals = subscribe(navigation);
    return () => removals.forEach(remove => remove?.());
  }, [navigation]);

  return null;
}
