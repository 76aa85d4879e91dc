import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { showPackageNotice } from '@/features/catalogue/packageNotice';
import { orderInOneTap } from '@/features/checkout/oneTapOrder';
import { runDeeplink } from '@/features/notifications/links/deeplinkHelper';
import { withUserCode } from '@/features/notifications/links/webBranches';
import { AppRouteNavigate } from '@/navigation/reference';
import { isRouteName, runtimeRoute } from '@/navigation/routes';
import { setCampaignDetail } from '@/store/slices/campaign';
import type { BeyondTelcoShortcut, InsightLatestItem } from '@/store/slices/dashboard';
import { setDeeplinkUrl } from '@/store/slices/deeplink';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { isWebAddress } from '@/utils/addresses';
import {
  ILP_DEEPLINK,
  ILP_INCOMPLETE_NIKNOKK,
  ILP_LBP_BANNER,
  ILP_NEW_UPDATE,
  ILP_PACKAGE_PROMO,
  ILP_PENDING_PAYMENT,
  ILP_RAMALAN,
  ILP_REGULER,
  ILP_TOPPING_PROMO,
  ILP_WEBVIEW,
} from '@/utils/constants';
import { getParamsFromLinking } from '@/utils/links';
import { openInAppBrowser } from '@/utils/webPages';
import { productOf, type Promotions } from './promotions';
import { cardReport, shortcutReport } from './reports';

/** The `send` of the screen on which the user has pressed. */
type Send = (step: Thunk) => void;

export const navigateToPaymentConfirmation = () =>
  AppRouteNavigate('NOTIFICATION', { screen: 'NOTIFICATIONTRANSACTION' });

const navigateToInAppBrowser =
  (address: string): Thunk =>
  async (_dispatch, _getState, visit) => {
    if (!isWebAddress(address)) return;
    const uri = withUserCode(address);
    await openInAppBrowser(uri).catch(() => visit.isHere() && AppRouteNavigate('WEBVIEWPAGE', { uri }));
  };

export function validatePackageVodazo(
  card: InsightLatestItem,
  { packagePromo }: Promotions,
  send: Send,
  isFromBanner = false,
) {
  const item = productOf(packagePromo, card);
  if (!item) return;
  const order = () =>
    send((dispatch, getState) => {
      if (isFromBanner) void Analytic.onBTLCardingClick({ user_id: getState().profile.id, plan_id: card.planId });
      return dispatch(orderInOneTap({ kind: 'package', item }));
    });
  if (item.isPopup) store.dispatch(showPackageNotice(item, order));
  else order();
}

export function navigateCardingLandingPage(card: InsightLatestItem, promotions: Promotions, send: Send) {
  const destination = card.destination || '';
  store.dispatch(setDeeplinkUrl(destination));

  switch (card.type) {
    case ILP_PACKAGE_PROMO:
      return validatePackageVodazo(card, promotions, send);
    case ILP_REGULER:
    case ILP_LBP_BANNER: {
      const name: string = destination.toUpperCase();
      return isRouteName(name) ? AppRouteNavigate(runtimeRoute(name)) : undefined;
    }
    case ILP_DEEPLINK:
    case ILP_NEW_UPDATE:
    case ILP_TOPPING_PROMO: {
      // The runner takes the stored link at once, so the dashboard finds none to run again.
      if (!card.planId) return send(() => runDeeplink(destination, { page: 'DASHBOARD' }));
      const item = productOf(promotions.toppingPromo, card);
      return item && send(orderInOneTap({ kind: 'topping', item }));
    }
    case ILP_WEBVIEW:
      if (!getParamsFromLinking(destination)?.isInAppBrowser) return AppRouteNavigate('CAMPAIGNWEBVIEW');
      return send(navigateToInAppBrowser(destination));
    case ILP_RAMALAN:
      return send(navigateToInAppBrowser(destination));
    case ILP_PENDING_PAYMENT:
      return navigateToPaymentConfirmation();
  }
}

export function onPressCard(card: InsightLatestItem, promotions: Promotions, send: Send) {
  store.dispatch(setCampaignDetail(card));
  void insider.onPressUpdatesCarding(cardReport(card));
  void Analytic.onPressUpdatesCarding(cardReport(card));

  if (card.type === ILP_INCOMPLETE_NIKNOKK) return AppRouteNavigate('PREPAIDREGISTRATION');
  if (!card.campaignDesc) return navigateCardingLandingPage(card, promotions, send);
  AppRouteNavigate('CAMPAIGNDETAIL', {
    navigateCardingLandingPage: (shown, sendFromDetail) =>
      navigateCardingLandingPage(shown, promotions, sendFromDetail),
  });
}

export function onPressBeyondTelcoShortcut(shortcut: BeyondTelcoShortcut) {
  void insider.onPressUpdatesKTCarding(shortcutReport(shortcut));
  void Analytic.onPressUpdatesKTCarding(shortcutReport(shortcut));
  store.dispatch(setDeeplinkUrl(shortcut.destination));
}
