import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { underCover } from '@/api/underCover';
import {
  BRIEF_WAIT,
  tellNotRefreshed,
  useBlur,
  useFocus,
  useHasFocus,
  useLoad,
  useScreenCalls,
  useSettled,
  useTimeout,
  useUpToDate,
} from '@/components';
import { getBeyondTelcoShortcuts, getDataUpdates } from '@/features/hosts/content/actions';
import { useDashboard } from '@/features/hosts/dashboard';
import { useQuotaRefresh } from '@/features/hosts/useQuotaRefresh';
import { loadBalance } from '@/features/loyalty/actions';
import { knownCoins } from '@/features/loyalty/coins';
import { navigateToBuyPackage } from '@/features/nearby/locationAccess';
import { totalText } from '@/features/quota/kinds';
import { useDueRefresh } from '@/features/settings/useDueRefresh';
import { useSwitch } from '@/features/settings/switches';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { hasPendingPayment } from '@/store/upToDate';
import { DASHBOARD_TAB_UPDATES, DL_LOYALTY } from '@/utils/constants';
import {
  navigateToPaymentConfirmation,
  onPressBeyondTelcoShortcut,
  onPressCard,
  validatePackageVodazo,
} from '../cardActions';
import { useUpdatesPopups } from '../popups/useUpdatesPopups';
import { initProductPromo, noPromotions } from '../promotions';
import { updateInsight } from '../reports';
import {
  belowTheLineCards,
  getFilteredInsightItems,
  hasNearbyPromotions,
  isFirstLookup,
  locationOffersOf,
} from '../sections';
import { useFeed } from '../useFeed';
import { useSummary } from '../useSummary';
import { Latest } from '../views/Latest';
import { PromoSection } from '../views/PromoSection';
import { UpdatesPopups } from '../views/UpdatesPopups';

declare module '@/navigation/routes' {
  interface RouteParams {
    THELATEST: { deeplinkType?: string };
  }
}

export function TheLatest({ navigation, route: { params } }: ScreenProps<'THELATEST'>) {
  const dispatch = useAppDispatch();
  const dashboard = useDashboard();
  const refreshQuota = useQuotaRefresh();
  const { send } = useScreenCalls();
  const links = useScreenCalls();
  const lang = useLanguage();
  const summary = useSummary();
  const member = useAppSelector(state => state.loyalty.profile);
  const dataRemaining = useAppSelector(state => totalText(state.planRemaining.totalQuota?.data, lang));
  const isPendingPayment = useAppSelector(hasPendingPayment);
  const isCompleteNikNokk = useAppSelector(state => state.profile.isCompleteNikNokk);
  const news = useAppSelector(state => state.setting.changelog?.[lang]);
  const shortcuts = useAppSelector(state => state.dashboard.beyondTelcoShortcuts);
  const lbo = useAppSelector(state => state.lbo);
  const hasLocationOffers = useSwitch('LBO_CAMPAIGN', 'vodazo');
  const isShowFlashsale = useAppSelector(state => state.setting.globalConfigs.flashsaleEntryPoints?.updates);

  const feed = useFeed(getDataUpdates(), getBeyondTelcoShortcuts());
  const { hasCards } = feed;
  const { hasCheckedMembership, ...popups } = useUpdatesPopups({ isActive: navigation.isFocused, ...feed });

  const coins = useAppSelector(knownCoins);
  // The membership is asked for after each load of the cards, but does not wait for them when they are late or lost.
  const [isCheckLate, setCheckLate] = useState(false);
  useTimeout(() => setCheckLate(true), BRIEF_WAIT, { enabled: !hasCheckedMembership });
  const balance = useUpToDate('coins', loadBalance(), {
    enabled: hasCheckedMembership || isCheckLate,
    hasContent: member !== null,
  });

  const [promotions, setPromotions] = useState(noPromotions);
  const isPulled = useRef(false);
  const loadPromotions: Thunk = async dispatch => {
    const { isLost, ...found } = await dispatch(initProductPromo(feed.answer?.insightLatest ?? [], promotions));
    setPromotions(found);
    if (isLost && isPulled.current && navigation.isFocused()) dispatch(tellNotRefreshed());
    isPulled.current = false;
    if (isLost) throw 'no_products';
  };
  const promotionsLoad = useLoad(loadPromotions, { enabled: hasCards });

  // A position may take long, and a frame keeps the offers' place meanwhile. Once it is known, there may soon be none.
  const areOffersDue = isFirstLookup(lbo) && lbo.permission.gps;
  const isTopKnown = isShowFlashsale !== undefined && !dashboard.isTopAwaited && !areOffersDue;
  const areCardsKnown = feed.isLost || (hasCards && !promotionsLoad.isLoading);
  const isSettled = useSettled(isTopKnown && areCardsKnown);
  const shownFeed = isSettled ? feed : { ...feed, cards: [], isLoadingCards: true, isLost: false };

  useFocus(() => updateInsight(store.getState()));

  useDueRefresh(() => {
    feed.reloadStatus();
    feed.refresh();
  });

  function onRefresh() {
    isPulled.current = true;
    void refreshQuota();
    feed.refresh();
  }

  function navigateToLoyaltyMainMenu() {
    void Analytic.onPressUpdatesPerkora({ level: summary.levelName });
    AppRouteNavigate('LOYALTYSTATUS', { deeplinkType: params?.deeplinkType });
  }

  function navigateToListReward() {
    void Analytic.onPressUpdateYourCoin({ kcoin: coins ?? 0 });
    AppRouteNavigate('LOYALTYREWARDLIST');
  }

  const isLinkDue = useHasFocus() && params?.deeplinkType === DL_LOYALTY;
  const followLink = useEffectEvent(() => {
    navigation.setParams({ deeplinkType: undefined });
    if (member) navigateToLoyaltyMainMenu();
    else links.ask(underCover(loadBalance()), { onDone: navigateToLoyaltyMainMenu });
  });
  useEffect(() => {
    if (isLinkDue) followLink();
  }, [isLinkDue]);
  useBlur(() => {
    links.callOff();
    if (params?.deeplinkType) navigation.setParams({ deeplinkType: undefined });
  });

  const { loadingGetFlashSale, isSoldOut } = dashboard;
  const sale = dashboard.bannerFlashSale.at(0);
  const onPressCarding = () => dashboard.navigationToPackageFlashsale(DASHBOARD_TAB_UPDATES);
  const isLBPHide = !hasLocationOffers || !hasNearbyPromotions(lbo);

  return (
    <>
      <Latest
        testID="screen-TheLatest"
        feed={shownFeed}
        summary={{
          ...summary,
          isLoadingLevel: coins === null && balance.isLoading,
          kcoin: String(coins ?? '-'),
          dataRemaining,
          isPendingPayment,
          navigateToTopupPage: dashboard.navigateToTopupPage,
          navigateToListReward,
          navigateToLoyaltyMainMenu,
          navigateToPaymentConfirmation,
        }}
        promoSection={
          isSettled && (
            <PromoSection
              flashSale={
                isShowFlashsale && sale && !isSoldOut ? { data: sale, loadingGetFlashSale, onPressCarding } : null
              }
              locationOffers={hasLocationOffers ? locationOffersOf(lbo) : null}
              lbo={lbo}
              belowTheLine={belowTheLineCards(feed.cards, promotions.packagePromo)}
              onPressLboPromo={offer => dispatch(navigateToBuyPackage(offer))}
              onPressActivateLocation={popups.onPressActivateLocation}
              onPressActivateGps={popups.onPressActivateGps}
              onPressPackageLBO={card => validatePackageVodazo(card, promotions, send, true)}
              onPressAll={() => dashboard.navigateToTopupPage()}
            />
          )
        }
        shownCards={getFilteredInsightItems(shownFeed.cards, {
          ...promotions,
          profile: { isCompleteNikNokk },
          isLBPHide,
        })}
        packagePromo={promotions.packagePromo}
        beyondTelcoShortcuts={shortcuts}
        onRefresh={onRefresh}
        onPressCard={card => onPressCard(card, promotions, send)}
        onPressBeyondTelcoShortcut={onPressBeyondTelcoShortcut}
        onSeeMoreBeyondTelcoShortcuts={() => AppRouteNavigate('DASHBOARD', { screen: 'KTAINMENT' })}
        navigateToReferral={dashboard.navigateToReferral}
      />
      <UpdatesPopups {...popups} lang={lang} news={news} member={member} />
    </>
  );
}
