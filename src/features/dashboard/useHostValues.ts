import { useEffect, useState } from 'react';
import { useHasFocus } from '@/components';
import { isFlashSaleSoldOut } from '@/features/catalogue/flashSale/records';
import { loadLostSettings } from '@/features/startSettings/startSettings';
import { getUriMiniGame } from '@/features/web/gamesPortal';
import type { RouteName } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Thunk } from '@/store/types';

type ByTab = Partial<Record<string, boolean>>;

const isWhiteOn: ByTab = {
  USAGEPLAN: true,
  THELATEST: true,
  USAGEPLANGUEST: true,
  THELATESTGUEST: true,
  INSIGHT: true,
  SPACE: true,
  DISCOVERINSIGHT: false,
};

/** What the subscriber's dashboard and the guest's provide alike, and the tab in view with its swipe switch. */
export function useHostValues(firstTab: RouteName, loadQuota: () => Thunk<unknown>) {
  const dispatch = useAppDispatch();
  const isSoldOut = useAppSelector(({ flashsale }) => isFlashSaleSoldOut(flashsale));
  const benefitType = useAppSelector(state => state.referral.benefitType);
  const isUnreadNotification = useAppSelector(state => state.notification.isUnreadNotification);
  const [currentRoute, setCurrentRoute] = useState<string>(firstTab);
  const [isWhiteNavbar, setWhiteNavbar] = useState(true);
  // A tab that fails to draw would never switch it on, so only a tour that is due switches it off.
  const [swipes, setSwipes] = useState<ByTab>({});

  const isInView = useHasFocus();
  useEffect(() => {
    if (isInView) void dispatch(loadLostSettings());
  }, [dispatch, isInView, currentRoute]);

  const values = {
    isSoldOut,
    benefitType,
    isWhiteNavbar,
    isUnreadNotification,
    getUriMiniGame,
    initUsagePlan() {
      void dispatch(loadLostSettings());
      return dispatch(loadQuota()).then(
        () => true,
        () => false,
      );
    },
    setNavbarTitle: (route: string) => {
      setCurrentRoute(route);
      setWhiteNavbar(before => isWhiteOn[route] ?? before);
    },
    setSwipeEnabled: (route: RouteName, isEnabled: boolean) =>
      setSwipes(before => ((before[route] ?? true) === isEnabled ? before : { ...before, [route]: isEnabled })),
  };
  return { values, currentRoute, swipeEnabled: swipes[currentRoute] ?? true };
}
