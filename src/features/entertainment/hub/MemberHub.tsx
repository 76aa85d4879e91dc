import { useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { getStepsKStamp, tellNotRefreshed, useBlur, useFocus, useLoad, useScreenCalls } from '@/components';
import { getNonTelcoListItem } from '@/features/catalogue/goods/actions';
import { useDashboard } from '@/features/hosts/dashboard';
import { useTour } from '@/features/hosts/useTour';
import { getOfferData, hasOffers } from '@/features/loyalty/offerwall';
import { useSwitch } from '@/features/settings/switches';
import { loadLostSettings } from '@/features/startSettings/startSettings';
import { isAndroid } from '@/libraries';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { store } from '@/store/store';
import { getCoachMarkKtainmentKstamp, setCoachMarkKtainmentKstamp } from '@/utils/storage';
import { GamesWindow } from '../games/GamesWindow';
import { useVisitLoads } from '../useVisitLoads';
import { KSTAMP_TOUR } from '../views/CardBannerKStamp';
import { KTainmentView } from './KTainmentView';
import { hubLoads, refreshHub } from './loading';
import { useCommunityGate } from './useCommunityGate';
import { useMemberPresses } from './useMemberPresses';

const loadOffers = async () => {
  const offers = await getOfferData();
  if (!offers) throw new Error('The partner gave no offers');
  return hasOffers(offers);
};

function reportVisit() {
  const kcoin = String(store.getState().loyalty.profile?.kcoin ?? 0);
  insider.onFocusKtainment({ kcoin });
  Analytic.onFocusKtainment({ kcoin });
}

export function MemberHub({ navigation, route: { params } }: ScreenProps<'KTAINMENT'>) {
  const dispatch = useAppDispatch();
  const lang = useLanguage();
  const { setSwipeEnabled } = useDashboard();
  const community = useCommunityGate();
  const banners = useAppSelector(state => state.dashboard.bannerKtainment);
  const isLoadingBanners = useAppSelector(state => Boolean(state.dashboard.loading.insightLatest));
  const maxKStamp = useAppSelector(state => state.kstamp.profile.dailyMaxKstamp);
  const isSuspensionShown = useAppSelector(state => state.setting.isShowPopupSuspendReqSim);
  const hasStamps = useSwitch('KSTAMP_MISSION');
  const hasGoods = useSwitch('NONTELCO_PURCHASE');
  const hasOfferwall = useSwitch('ZOZE_MISSION') && isAndroid;

  const holdsGoods = useAppSelector(state => Object.keys(state.nontelco.listNonTelcoItem).length > 0);
  const refreshes = useScreenCalls();
  const [refreshing, setRefreshing] = useState(false);
  const goods = useLoad(getNonTelcoListItem(), { enabled: hasGoods, reloadOnFocus: true, hasContent: holdsGoods });
  const offers = useLoad(loadOffers, { enabled: hasOfferwall, reloadOnFocus: true });

  const isTourOn = useTour({
    tourKey: KSTAMP_TOUR,
    steps: getStepsKStamp(lang),
    isSeen: getCoachMarkKtainmentKstamp,
    markSeen: setCoachMarkKtainmentKstamp,
    setSwipeEnabled: isEnabled => setSwipeEnabled('KTAINMENT', isEnabled),
    isApplicable: hasStamps,
    isCovered: isSuspensionShown,
    params: { maxKStamp },
  });
  const { presses, gamesWindow } = useMemberPresses({ isTourOn, enterCommunity: community.enter });

  /** A message about coins leads here, and on to the rewards once they are there. */
  function followCoinMessage() {
    if (!params?.isNotifKcoin || !navigation.isFocused()) return;
    navigation.setParams({ isNotifKcoin: false });
    AppRouteNavigate('LOYALTYREWARDLIST');
  }

  const load = useVisitLoads(hubLoads(followCoinMessage));

  function refresh() {
    setRefreshing(true);
    void dispatch(loadLostSettings());
    if (hasOfferwall) offers.reload();
    if (!holdsGoods) goods.reload();
    if (load.lost.length > 0) load.reload();
    refreshes.callOff();
    refreshes.ask(refreshHub(followCoinMessage), {
      onDone(lost) {
        setRefreshing(false);
        if (lost.length > 0) dispatch(tellNotRefreshed());
      },
    });
  }

  useFocus(reportVisit);
  useBlur(() => setRefreshing(false));

  return (
    <>
      <KTainmentView
        testID="screen-KTainment"
        presses={presses}
        load={load}
        isTourOn={isTourOn}
        banners={banners}
        isLoadingBanners={isLoadingBanners}
        goods={hasGoods ? goods : undefined}
        hasOffers={offers.data}
        refreshing={refreshing}
        onRefresh={refresh}
      />
      <GamesWindow {...gamesWindow} />
      {community.terms}
    </>
  );
}
