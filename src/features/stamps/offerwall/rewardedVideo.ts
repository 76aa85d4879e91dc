import { dataOf } from '@/api/answers';
import { API } from '@/api/API';
import { markSession } from '@/api/staleRequests';
import type { ApiResponseBody } from '@/api/types';
import { logFailure, moderateScale, once, scaledSize, showPopup, UNSETTLED, type TitledPopup } from '@/components';
import { fetchNewestMovements, hasMoved } from '@/features/loyalty/history/movements';
import { getOfferData } from '@/features/loyalty/offerwall';
import { hasOfferwall, isAndroid, openOfferWallContent, openRewardedVideo } from '@/libraries';
import { AppRouteNavigate } from '@/navigation/reference';
import { doNothing } from '@/store/shapes';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { FILTER_BY_EARNED } from '@/utils/constants';
import { handleAsync } from '@/utils/values';

type Availability = { is_max_kcoin?: boolean; kcoin_value?: number | null };

const show = (popup: TitledPopup) => void store.dispatch(showPopup({ ...popup, variant: 2, withIconClose: true }));

const setPopUpCoinPabbl = (coin?: number) =>
  show({
    type: 'img-coin-popup-pabbl',
    imageStyle: { ...scaledSize(196, 173), marginTop: moderateScale(32) },
    ...(coin === undefined
      ? { title: 'modalPabbl.creditedTitle' }
      : { title: 'modalPabbl.coinTitle', titleParams: { coin } }),
    desc: 'modalPabbl.coinDesc',
    leftButtonTitle: 'modalPabbl.button',
    onPressLeft: () => AppRouteNavigate('LOYALTYREWARDLIST'),
    rightButtonTitle: 'loyalty.button.nonTelcoBackToDashboard',
    onPressRight: () => AppRouteNavigate('DASHBOARD'),
  });

const setPopupPabblError = (retry: () => unknown, kind: 'error' | 'credit' = 'error') =>
  show({
    isHideImage: true,
    title: `modalPabbl.${kind}Title`,
    desc: `modalPabbl.${kind}Desc`,
    leftButtonTitle: 'button.tryAgain',
    onPressLeft: retry,
  });

const setPopupMaxAttempt = () =>
  show({
    imageType: 'img-kcoin-expired',
    imageStyle: scaledSize(160),
    title: 'popup.title.maxVideo',
    desc: 'popup.desc.maxVideo',
    leftButtonTitle: 'button.okay',
  });

const checkOfferVideoAvailibility = () =>
  API.zozeCheckKcoin<ApiResponseBody<Availability | undefined>>({ isShowDefaultErrorPopup: false }).then(
    answer => answer?.data,
    failure => void logFailure(failure),
  );

/** Unknown where the question got no answer. */
const worthOf = (availability?: Availability) => availability && (availability.kcoin_value ?? 1);

/** Each video is a deed of its own, or the coins of one would pass for those of another. */
const credit = (coins: number | undefined, watchedAt: number, retry: () => unknown): Thunk<boolean> =>
  once({
    deed: `video:${watchedAt}`,
    waysOut: { leftButtonTitle: 'button.tryAgain', onPressLeft: retry },
    async act() {
      dataOf(await API.zozeSaveStatus({ body: { add_kcoin: true }, isShowDefaultErrorPopup: false }));
      return true;
    },
    look: fetchNewestMovements(),
    history: 'kCoin',
    goesUnseen: true,
    resultOf: (before, now) => hasMoved(FILTER_BY_EARNED, coins, before, now) || undefined,
  });

async function earn(told: number | undefined, watchedAt: number): Promise<void> {
  // A lost booking is looked for by its number.
  const coins = told ?? worthOf(await checkOfferVideoAvailibility());
  const retry = () => earn(coins, watchedAt);
  const [isCredited, failure] = await handleAsync(store.dispatch(credit(coins, watchedAt, retry)));
  if (failure === UNSETTLED) return;
  if (!isCredited) return setPopupPabblError(retry, 'credit');
  void getOfferData();
  setPopUpCoinPabbl(coins);
}

let isPlaying = false;

async function playVideo(coins?: number): Promise<void> {
  if (isPlaying) return;
  isPlaying = true;
  const [isWatched, failure] = await handleAsync(openRewardedVideo());
  isPlaying = false;
  if (failure) return setPopupPabblError(() => playVideo(coins));
  if (isWatched) await earn(coins, Date.now());
}

interface VideoOptions {
  /** Asks before it plays. */
  confirm?: boolean;
  showMaxPopup?: boolean;
  /** Asked once the server has answered: the user may have left by then. */
  mayInvite?: () => boolean;
}

/** A video that earns kCoins. Never rejects. */
export async function openOfferVideo({ confirm = true, showMaxPopup = false, mayInvite }: VideoOptions = {}) {
  if (!isAndroid || (confirm && !hasOfferwall())) return;
  const hasSessionEnded = markSession();
  const availability = await checkOfferVideoAvailibility();
  if (hasSessionEnded() || mayInvite?.() === false) return;
  if (availability?.is_max_kcoin) return showMaxPopup ? setPopupMaxAttempt() : undefined;

  const play = () => playVideo(worthOf(availability));
  if (!confirm) return play();
  show({
    type: 'img-miora-video',
    imageStyle: scaledSize(205, 181),
    title: 'popup.title.rewardedVideo',
    desc: 'popup.desc.rewardedVideo',
    leftButtonTitle: 'cardPabbl.seeVideoButton',
    onPressLeft: play,
    rightButtonTitle: 'button.skip',
    onPressRight: doNothing,
  });
}

export async function openMission(): Promise<void> {
  if (!isAndroid) return;
  if ((await checkOfferVideoAvailibility())?.is_max_kcoin) return setPopupMaxAttempt();
  await openOfferWallContent().catch(() => setPopupPabblError(openMission));
}
