import { useEffect, useEffectEvent, useState } from 'react';
import { briefly, useHasFocus, useLoad, useReturnTime } from '@/components';
import { getProfile } from '@/features/account/actions';
import { isLineSuspended } from '@/features/orders/simRequestStatus';
import { isClosedFor, renewClosing, tellIfClosed } from '@/features/settings/partialMaintenance';
import { AppRouteNavigate, AppRouteReset } from '@/navigation/reference';
import { useAppSelector } from '@/store/hooks';
import { setIsShowPopupSuspendReqSim } from '@/store/slices/setting';
import type { RootState, Thunk } from '@/store/types';
import { CALLED_OFF } from '@/utils/constants';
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

/** For an order for the user's own line. While buying is closed they read why, and nothing is ordered. */
export const unlessClosed =
  <Result>(order: Thunk<Result>): Thunk<Result> =>
  async (dispatch, getState, visit) => {
    if (getState().profile.isActivated) {
      await dispatch(renewClosing('buying'));
      if (!visit.isHere() || dispatch(tellIfClosed(['buying']))) throw CALLED_OFF;
    }
    return dispatch(order);
  };

/** By a maintenance, or for this line alone. */
export const isBuyingStopped = (state: RootState) => isClosedFor('buying', state) || isLineSuspended(state);

/** Nobody is torn from a popup, a product's sheet or a step under the cover. */
const isUserFree = ({ popup, modal, products }: RootState) => !popup.isShow && !modal.isShow && !products.detail.show;

/** For a tab that sells: runs when the user comes to it, and when buying is stopped or open again while they are there. */
export function useBuyingCheck(check: () => unknown) {
  const isInView = useHasFocus();
  const isStopped = useAppSelector(isBuyingStopped);
  const isFree = useAppSelector(isUserFree);
  const [noticed, setNoticed] = useState(isStopped);
  if (isFree && noticed !== isStopped) setNoticed(isStopped);
  const run = useEffectEvent(check);
  useEffect(() => {
    if (isInView) run();
  }, [isInView, noticed]);
}

function useWayOut(isDue: boolean, leave: () => void) {
  const isFree = useAppSelector(isUserFree);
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
