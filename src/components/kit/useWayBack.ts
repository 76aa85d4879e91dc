import { useEffect } from 'react';
import { isIos } from '@/libraries/platform';
import type { ScreenNavigation } from '@/navigation/routes';
import { useBackKey } from './useBackKey';

/** One way back for the bar's arrow and the key. `leave` takes the place of the step back, and switches an iPhone's swipe off. */
export function useWayBack(navigation: Pick<ScreenNavigation, 'setOptions' | 'goBack'>, leave?: () => unknown) {
  const hasOwnWay = Boolean(leave);
  useBackKey(() => void leave?.(), { enabled: hasOwnWay });
  useEffect(() => {
    navigation.setOptions({ gestureEnabled: isIos && !hasOwnWay });
  }, [navigation, hasOwnWay]);
  return leave ?? (() => navigation.goBack());
}
