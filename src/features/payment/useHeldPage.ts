import { useWayBack } from '@/components';
import { AppRouteReset } from '@/navigation/reference';
import { homeRouteOf, type ScreenNavigation } from '@/navigation/routes';
import { isPayingHere } from '@/store/errands';
import { useAppSelector } from '@/store/hooks';
import { doNothing } from '@/store/shapes';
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
  const goBack = useWayBack(navigation, isHeld ? doNothing : leave);

  return {
    isRequestOpen,
    /** For the bar's arrow. */
    goBack,
  };
}
