import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { navigateToJoinKelvo } from '@/features/account/guestModeHelper';
import { quotaReport } from '@/features/quota/quotaReport';
import { clockUntil } from '@/features/catalogue/flashSale/countdown';
import { AppRouteNavigate, AppRoutePush, AppRouteReset } from '@/navigation/reference';
import { beginErrand } from '@/store/errands';
import { clearProduct } from '@/store/slices/products';
import { store } from '@/store/store';
import { DASHBOARD_TAB_USAGEPLAN, TOPUP_CREDITS, TOPUP_TOPPING } from '@/utils/constants';
import { getDiffTimeFromNow } from '@/utils/dates';

export function navigateToTopupPage(kind?: string, page = DASHBOARD_TAB_USAGEPLAN) {
  store.dispatch(clearProduct());
  const report = { ...quotaReport(store.getState().planRemaining), activePage: page };
  if (kind === TOPUP_TOPPING) {
    insider.onVisitListingPageVodazo('topping');
    Analytic.onPressTopUpTopping();
    AppRouteNavigate('TOPUPPAGE', { screen: 'VODAZOTOPPING' });
  } else if (kind === TOPUP_CREDITS) {
    insider.onVisitListingPageVodazo('pulsa');
    Analytic.onPressTopUpCredit(report);
    AppRouteNavigate('TOPUPPAGE', { screen: 'VODAZOCREDIT' });
  } else {
    insider.onVisitListingPageVodazo('data');
    Analytic.onPressTopUpData(report);
    AppRouteNavigate('TOPUPPAGE', { screen: 'VODAZOPACKAGE' });
  }
}

function sendDataAnalyticFS(tab: string) {
  const banners = store.getState().flashsale.banner;
  const banner = banners.at(0);
  if (!banner) return;
  const hasStarted = getDiffTimeFromNow(banner.startFSTime) <= 0;
  const left = clockUntil(hasStarted ? banner.endFSTime : banner.startFSTime);
  const card = { card_id: banner.campaignId, card_position: 1, card_total: banners.length };
  const { titleActive, titlePreActive } = banner.bannerSmall.package;
  const isPlanTab = tab === DASHBOARD_TAB_USAGEPLAN;

  if (hasStarted) {
    const report = isPlanTab ? Analytic.onClickBannerFSZavez : Analytic.onClickBannerFSUpdate;
    report({ ...card, card_title: titleActive, end_time: left });
  } else {
    const report = isPlanTab ? Analytic.onClickBannerPreFSVodazoZavez : Analytic.onClickBannerPreFSVodazoUpdates;
    report({ ...card, card_title: titlePreActive, start_time: left });
  }
}

/** Going back from the sale leads into the shop, which begins no errand by itself beneath it. */
export function navigationToPackageFlashsale(tab = '') {
  sendDataAnalyticFS(tab);
  store.dispatch(beginErrand());
  AppRoutePush('TOPUPPAGE');
  AppRouteNavigate('VODAZOFLASHSALE');
}

export function navigateToProfile() {
  Analytic.onPressNavigateToProfile();
  AppRouteNavigate('PROFILE');
}

export function navigateToNotification() {
  Analytic.onPressNavigateToNotification();
  AppRouteNavigate('NOTIFICATION');
}

export const navigateToReferral = () =>
  AppRouteReset({ routes: [{ name: 'DASHBOARD' }, { name: 'PROFILE' }, { name: 'REFERRALENTRY' }] });

/** Nothing lies beneath these two: the numbers have to be entered. */
export const navigateToUpdateNikNokk = () =>
  AppRouteReset({
    routes: [
      { name: 'PREPAIDREGISTRATION', params: { canGoBack: false } },
      { name: 'IDENTITYREGISTRATION', params: { isUpdateData: true } },
    ],
  });

export function navigateToGuestProfile() {
  insider.onCLickProfileGM();
  Analytic.onClickProfileGM();
  AppRouteNavigate('PROFILEGUEST');
}

function inviteGuest(report?: 'onClickReferralGM' | 'onClickStatusBoxUpdatesGM' | 'onClickStatusBoxZavezGM') {
  if (report) {
    insider[report]();
    Analytic[report]();
  }
  navigateToJoinKelvo();
}

export const inviteGuestToRefer = () => inviteGuest('onClickReferralGM');

export function inviteGuestToBuy(tab: string) {
  if (tab === 'THELATESTGUEST') inviteGuest('onClickStatusBoxUpdatesGM');
  else inviteGuest(tab === 'USAGEPLANGUEST' ? 'onClickStatusBoxZavezGM' : undefined);
}
