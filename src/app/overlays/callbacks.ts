import { Analytic } from '@/analytics/Analytic';
import { isOnRefreshPage } from '@/components/organisms/popupRules';
import { CONST } from '@/config/CONST';
import { isSuccessInAppReview } from '@/features/help/inAppReview';
import { setUriLiveChat, toggleLiveChat } from '@/features/help/liveChatActions';
import { openLink } from '@/libraries/links';
import { AppGoBack, AppRouteReset } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import { clearPopUp, setPopUp } from '@/store/slices/popup';
import { clearPopupBirthDay } from '@/store/slices/rating';
import { setIsShowPopupSuspendReqSim, setRefreshError } from '@/store/slices/setting';
import type { Thunk } from '@/store/types';
import { handleAsync } from '@/utils/values';

const { DASHBOARD, KTAINMENT, PROFILE, STATUSREQUEST } = RouteConstant;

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
    await dispatch(setUriLiveChat({ code: '4', payload: { page: currentPage } }));
    await dispatch(toggleLiveChat());
  };

async function popUpRatingHandler(wantsToRate: boolean) {
  Analytic.onRatingPopupOpen();
  if (wantsToRate) await handleAsync(openLink(CONST.url.store));
}

export const rateApps = (): Thunk => async dispatch => {
  dispatch(clearPopupBirthDay());
  if (await isSuccessInAppReview()) return;
  dispatch(clearPopUp());
  dispatch(
    setPopUp({
      isShow: true,
      type: 'rating',
      title: 'popup.title.rating',
      desc: 'popup.desc.rating',
      leftButtonTitle: 'button.rate',
      rightButtonTitle: 'button.later2',
      onPressLeft: () => popUpRatingHandler(true),
      onPressRight: () => popUpRatingHandler(false),
    }),
  );
};

export const onPressModalSupendReqSim = (): Thunk => async dispatch => {
  dispatch(setIsShowPopupSuspendReqSim(false));
  dispatch(clearPopUp());
  AppRouteReset({
    index: 2,
    routes: [{ name: DASHBOARD, params: { screen: KTAINMENT } }, { name: PROFILE }, { name: STATUSREQUEST }],
  });
};
