import { useEffect } from 'react';
import { useBackKey } from '@/components';
import { isIos } from '@/libraries';
import type { ScreenNavigation } from '@/navigation/routes';
import { isPayingHere } from '@/store/errands';
import { useAppSelector } from '@/store/hooks';

/** Keeps the user on the page while a payment request is open, or for a reason of the page's own. */
export function useHeldPage(navigation: Pick<ScreenNavigation, 'setOptions' | 'goBack'>, isDisableBack = false) {
  const isRequestOpen = useAppSelector(isPayingHere);
  const isHeld = isRequestOpen || isDisableBack;

  useBackKey(() => isHeld);
  useEffect(() => {
    navigation.setOptions({ gestureEnabled: isIos && !isHeld });
  }, [navigation, isHeld]);

  return {
    isRequestOpen,
    /** For the bar's arrow. */
    goBack() {
      if (!isHeld) navigation.goBack();
    },
  };
}
