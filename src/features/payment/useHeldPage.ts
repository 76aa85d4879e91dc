import { useEffect } from 'react';
import { useBackKey } from '@/components';
import { isIos } from '@/libraries';
import { AppRouteReset } from '@/navigation/reference';
import { homeRouteOf, type ScreenNavigation } from '@/navigation/routes';
import { isPayingHere } from '@/store/errands';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';

/** For a page that has no way back, since the one before speaks of an order that is no more. */
export const goHome = () => AppRouteReset({ routes: [{ name: homeRouteOf(store.getState().profile) }] });

/** Keeps the user on the page while a payment request is open, or for a reason of the page's own. */
export function useHeldPage(
  navigation: Pick<ScreenNavigation, 'setOptions' | 'goBack'>,
  isDisableBack = false,
  /** In place of the step back. */
  leave?: () => unknown,
) {
  const isRequestOpen = useAppSelector(isPayingHere);
  const isHeld = isRequestOpen || isDisableBack;

  const hasNoStepBack = isHeld || Boolean(leave);

  function goBack() {
    if (isHeld) return;
    if (leave) leave();
    else navigation.goBack();
  }
  useBackKey(() => {
    if (!hasNoStepBack) return false;
    goBack();
  });
  useEffect(() => {
    navigation.setOptions({ gestureEnabled: isIos && !hasNoStepBack });
  }, [navigation, hasNoStepBack]);

  return {
    isRequestOpen,
    /** For the bar's arrow. */
    goBack,
  };
}
