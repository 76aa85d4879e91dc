import { Analytic } from '@/analytics/Analytic';
import { moderateScale, showPopup } from '@/components';
import { isSwitchOn } from '@/features/settings/switches';
import { gamesAddress } from '@/features/web/gamesPortal';
import { AppRouteNavigate } from '@/navigation/reference';
import type { KstampHistory } from '@/store/slices/kstamp';
import { showToast } from '@/store/slices/toast';
import type { Thunk } from '@/store/types';
import { FAILED_REDEEM, SOON_REDEEM, SUCCESS_REDEEM } from '@/utils/constants';
import { handleAsync } from '@/utils/values';
import { getKstampHistoryTransaction } from './actions';
import { anyGame, visitGames } from './games/visit';
import { stampReport } from './reports';

const HISTORY_PAGE_SIZE = 10;

const tradePopups = {
  [SUCCESS_REDEEM]: { imageType: 'img-redeem-kstamp', texts: 'kStamp.PopUpSuccessTrade' },
  [FAILED_REDEEM]: { imageType: 'img-redeem-kstamp-failed', texts: 'kStamp.PopUpFailedTrade' },
  [SOON_REDEEM]: { imageType: 'img-redeem-kstamp', texts: 'kStamp.coming_soon' },
};

export const showTradePopup =
  (kind: keyof typeof tradePopups): Thunk =>
  async dispatch => {
    const { imageType, texts } = tradePopups[kind];
    const isTraded = kind === SUCCESS_REDEEM;
    if (isTraded) Analytic.onLoadSuccessRedeemKstamp();
    dispatch(
      showPopup({
        variant: 2,
        withIconClose: true,
        imageType,
        imageStyle: { width: moderateScale(128), height: moderateScale(128) },
        title: `${texts}.title`,
        desc: `${texts}.desc`,
        leftButtonTitle: `${texts}.button`,
        onPressLeft: isTraded ? () => AppRouteNavigate('KSTAMPHISTORY') : null,
      }),
    );
  };

const unavailable = () =>
  showToast({
    iconLeft: 'kv-info',
    title: 'Oups, Fitur tidak tersedia untuk saat ini...',
    translate: false,
    multiline: true,
    duration: 3000,
  });

const playGames = (): Thunk => async (dispatch, getState, visit) => {
  const isOn = isSwitchOn(getState().setting.featureStatus, 'MINI_GAMES');
  const [address] = isOn ? await handleAsync(dispatch(gamesAddress())) : [];

  if (!visit.isHere()) return;
  if (!address) return void dispatch(unavailable());
  const [hasVisited] = await handleAsync(dispatch(visitGames(address, anyGame)));
  if (!hasVisited) dispatch(unavailable());
};

/** Leads to the content of a mission's category. */
export const startMission =
  (category: string): Thunk =>
  async (dispatch, getState) => {
    const { setting, profile } = getState();
    if (category === 'games') {
      Analytic.onPressKstampDMMiniGames(stampReport());
      return dispatch(playGames());
    }
    if (category === 'discover') {
      Analytic.onPressKstampDMDiscover(stampReport());
      AppRouteNavigate('KTAINMENTDETAIL', { screen: 'DISCOVER' });
    } else if (category === 'mixtape') {
      Analytic.onPressKstampDMAudio(stampReport());
      AppRouteNavigate('KTAINMENTDETAIL', { screen: 'ENTERTAINMENT' });
    } else if (category === 'space') {
      Analytic.onPressKstampDMSpace(stampReport());
      if (profile.isUnbind || !isSwitchOn(setting.featureStatus, 'KELVO_SPACE')) dispatch(unavailable());
      else AppRouteNavigate('KTAINMENTDETAIL', { screen: 'KELVOSPACE' });
    }
  };

export const loadHistoryPage =
  (position: number): Thunk<KstampHistory> =>
  async dispatch => {
    const page = await dispatch(getKstampHistoryTransaction({ params: { limit: HISTORY_PAGE_SIZE, position } }));
    if (!page) throw new Error('The page was refused');
    return page;
  };
