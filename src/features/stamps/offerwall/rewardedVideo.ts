import { API } from '@/api/API';
import type { ApiResponseBody } from '@/api/types';
import { logFailure, moderateScale } from '@/components';
import { getOffers, isAndroid, openRewardedVideo } from '@/libraries';
import { AppRouteNavigate } from '@/navigation/reference';
import { doNothing } from '@/store/shapes';
import { clearPopUp, setPopUp, type PopupRequest } from '@/store/slices/popup';
import { store } from '@/store/store';

type Availability = { is_max_kcoin?: boolean; kcoin_value?: number | null };

const picture = (width: number, height: number) => ({ width: moderateScale(width), height: moderateScale(height) });

function showPopup(popup: PopupRequest) {
  store.dispatch(clearPopUp());
  store.dispatch(setPopUp({ ...popup, isShow: true, variant: 2, withIconClose: true }));
}

const setPopUpCoinPabbl = (coin: number) =>
  showPopup({
    type: 'img-coin-popup-pabbl',
    imageStyle: { ...picture(196, 173), marginTop: moderateScale(32) },
    title: 'modalPabbl.coinTitle',
    titleParams: { coin },
    desc: 'modalPabbl.coinDesc',
    leftButtonTitle: 'modalPabbl.button',
    onPressLeft: () => AppRouteNavigate('LOYALTYREWARDLIST'),
    rightButtonTitle: 'loyalty.button.nonTelcoBackToDashboard',
    onPressRight: () => AppRouteNavigate('DASHBOARD'),
  });

const setPopupPabblError = (retry: () => unknown) =>
  showPopup({
    title: 'modalPabbl.errorTitle',
    desc: 'modalPabbl.errorDesc',
    leftButtonTitle: 'button.tryAgain',
    onPressLeft: retry,
  });

const checkOfferVideoAvailibility = () =>
  API.zozeCheckKcoin<ApiResponseBody<Availability | undefined>>({ isShowDefaultErrorPopup: false }).then(
    answer => answer?.data,
    failure => void logFailure(failure),
  );

async function playVideo(coins: number): Promise<void> {
  try {
    if (!(await openRewardedVideo())) return;
  } catch {
    return setPopupPabblError(() => playVideo(coins));
  }
  API.zozeSaveStatus({ body: { add_kcoin: true } }).catch(logFailure);
  getOffers().catch(logFailure);
  setPopUpCoinPabbl(coins);
}

/** Invites to a video that earns kCoins. `mayInvite` is asked once the server has answered. */
export async function openOfferVideo({ mayInvite }: { mayInvite: () => boolean }) {
  if (!isAndroid) return;
  const availability = await checkOfferVideoAvailibility();
  if (availability?.is_max_kcoin || !mayInvite()) return;
  showPopup({
    type: 'img-miora-video',
    imageStyle: picture(205, 181),
    title: 'popup.title.rewardedVideo',
    desc: 'popup.desc.rewardedVideo',
    leftButtonTitle: 'cardPabbl.seeVideoButton',
    onPressLeft: () => playVideo(availability?.kcoin_value ?? 1),
    rightButtonTitle: 'button.skip',
    onPressRight: doNothing,
  });
}
