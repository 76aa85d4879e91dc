/*
 * Holds the thunks behind the buttons of the overlays. Each first lowers the flag of the popup it
 * was called from, then navigates, opens the chat or asks for a rating, so that the old popup does
 * not lie over what comes next.
 */
import { isOnRefreshPage } from '@/components/organisms/popupRules';
import { openChat } from '@/features/chat/liveChatActions';
import { askForRating } from '@/features/rating/ratingPopup';
import { AppGoBack, AppRouteReset } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import { clearPopUp } from '@/store/slices/popup';
import { clearPopupBirthDay } from '@/store/slices/rating';
import { setIsShowPopupSuspendReqSim, setRefreshError } from '@/store/slices/setting';
import type { Thunk } from '@/store/types';

const { DASHBOARD, KTAINMENT, PROFILE, STATUSREQUEST } = RouteConstant;

/**
 * On a refresh page it stays put and raises the refresh flag; on other pages it goes back. One
 * press never does both.
 */
export const handleGoBack =
  (currentPage: string): Thunk =>
  async dispatch => {
    dispatch(clearPopUp());
    if (isOnRefreshPage(currentPage)) dispatch(setRefreshError(true));
    else AppGoBack();
  };

export const handleToggleLiveChat =
  (currentPage: string): Thunk =>
  async dispatch => {
    dispatch(clearPopUp());
    await dispatch(openChat({ code: '4', payload: { page: currentPage } }));
  };

export const rateApps = (): Thunk => async dispatch => {
  dispatch(clearPopupBirthDay());
  await dispatch(askForRating());
};

export const onPressModalSupendReqSim = (): Thunk => async dispatch => {
  dispatch(setIsShowPopupSuspendReqSim(false));
  dispatch(clearPopUp());
  // The index counts from 0, so 2 opens STATUSREQUEST. Going back from there leads to PROFILE,
  // then to DASHBOARD on its KTAINMENT tab.
  AppRouteReset({
    index: 2,
    routes: [{ name: DASHBOARD, params: { screen: KTAINMENT } }, { name: PROFILE }, { name: STATUSREQUEST }],
  });
};
