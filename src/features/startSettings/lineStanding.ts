import { useEffect, useEffectEvent, useState } from 'react';
import { briefly, useHasFocus, useLoad, useReturnTime } from '@/components';
import { getProfile } from '@/features/account/actions';
import { isLineSuspended } from '@/features/orders/simRequestStatus';
import { AppRouteNavigate, AppRouteReset } from '@/navigation/reference';
import { useAppSelector } from '@/store/hooks';
import { setIsShowPopupSuspendReqSim } from '@/store/slices/setting';
import type { Thunk } from '@/store/types';
import { awaitSetting, loadLostSettings, loadSetting, refreshSwitches } from './startSettings';

/** Until it is known, a number that waits for its new SIM card could buy what it can't use. */
export const checkSimRequest = (): Thunk => async dispatch => {
  await dispatch(refreshSwitches());
  if (!(await dispatch(loadSetting('simRequest')))) void dispatch(loadLostSettings());
};

/** For a page that has been open for a while: whether the line is still active, and may buy. */
export const renewLine = (): Thunk<unknown> => dispatch =>
  Promise.all([dispatch(getProfile()), dispatch(checkSimRequest())]);

/** Right before a purchase, since a link may lead there faster than the home page's start learns of the request. */
export const tellIfSuspended = (): Thunk<boolean> => async (dispatch, getState, visit) => {
  await dispatch(briefly(awaitSetting('simRequest')));
  // The new card may work by now, as after an activation elsewhere.
  if (isLineSuspended(getState())) await dispatch(briefly(loadSetting('simRequest')));
  const isSuspended = isLineSuspended(getState());
  if (isSuspended && visit.isHere()) dispatch(setIsShowPopupSuspendReqSim(true));
  return isSuspended;
};

/** Nobody is torn from a popup or a step under the cover. */
function useWayOut(isDue: boolean, leave: () => void) {
  const isFree = useAppSelector(
    ({ popup, modal, products }) => !popup.isShow && !modal.isShow && !products.detail.show,
  );
  const isLeaving = useHasFocus() && isDue && isFree;
  const go = useEffectEvent(leave);
  useEffect(() => {
    if (isLeaving) go();
  }, [isLeaving]);
}

/** Whose line has lapsed meanwhile goes where a start would lead. */
export function useLapse(isReady = true) {
  const hasLapsed = useAppSelector(({ profile }) => Boolean(profile.bearerToken) && !profile.isActivated);
  useWayOut(isReady && hasLapsed, () => AppRouteReset({ routes: [{ name: 'DASHBOARDIJOIN' }] }));
}

/** For a shop that stays open. Who can no longer buy there is led home, and reads why. Answers whether the line may buy. */
export function useBuyersOnly() {
  const isOpening = useReturnTime() === 0;
  // Who joins may look at the shop.
  const [wasActive] = useState(useAppSelector(({ profile }) => profile.isActivated));
  useLoad(isOpening ? async () => undefined : renewLine());
  useLapse(wasActive);
  const isSuspended = useAppSelector(isLineSuspended);
  useWayOut(isSuspended, () => AppRouteNavigate('DASHBOARD', { screen: 'USAGEPLAN' }));
  return !isSuspended;
}
