import { setUriLiveChat } from '@/features/help/liveChatActions';
import { AppRouteNavigate } from '@/navigation/reference';
import { isRouteName, ROUTE_DISABLE_DEEPLINK, runtimeRoute, type RouteName } from '@/navigation/routes';
import { store } from '@/store/store';
import type { LinkRun } from './types';

/** Anybody can write a link, so none opens a page that takes its parameters or the page before it at their word. */
const NEVER_BY_LINK = new Set<RouteName>([
  // These show or load what their parameters hold.
  'HTMLVIEWPAGE',
  'RATINGQRV',
  'SUBSCRIPTIONSWEBVIEW',
  'LINKPAYMENTWEBVIEW',
  'REFERRALQRCODE',
  // These pay.
  'PAYMENTIJOIN',
  'PAYMENTVODAZO',
  'PAYMENTGIFT',
  'PAYMENTAUTORENEWAL',
  'PAYMENTREQSIM',
  'PAYMENTREDEEM',
  'PAYMENTDETAIL',
  'PAYMENTOVO',
  'PAYMENTGOPAY',
  'PAYMENTLINKAJA',
  'PAYMENTDANA',
  'PAYMENTSHOPEEPAY',
  'PAYMENTJENIUS',
  'CREDITTRANSFER',
  // These ask for a one-time code.
  'OTPPULSA',
  'OTPREQUESTSIM',
  'UNBINDOTP',
  'MSISDNAUTH',
  // These go on from what the page before them holds.
  'AUTORENEWALCANCELSUBSCRIPTION',
  'AUTORENEWALPACKAGEDETAIL',
  'CAMPAIGNDETAIL',
  'CAMPAIGNWEBVIEW',
  'DETAILREQUESTGIFT',
  'PACKAGEGIFT',
  'SCANKTP',
  'SCANKTPIDENTITYREGISTRATION',
  'SCANKTPIDENTITYUNREGISTRATION',
  'SEARCHADDRESSGOSEND',
  'VOUCHERPAYMAENTIJOIN',
  'VOUCHERPAYMENTDETAIL',
  'VOUCHERPAYMENTMENU',
  'VOUCHERPROFILEDETAIL',
  // These announce a result without asking for it.
  'FEEDBACKCONFIRMATION',
  'PAYMENTMAINTENANCE',
  'REDEEMSUCCESS',
  'REREGISTERNIKNOKKSUCCESS',
  'REREVECONFIRMATION',
  'SUCCESSREQUESTGIFT',
  'SUCCESSVALIDATIONOTP',
  'UNBINDSUCCESS',
  'VOUCHERPROFILEREDEEMSUCCESS',
]);

export const opensByLink = (name: string): name is RouteName => isRouteName(name) && !NEVER_BY_LINK.has(name);

export async function openRoute({ params, profile }: LinkRun) {
  const name = (params.page ?? '').toUpperCase();
  const tab = params.tab?.toUpperCase();
  if (params.from === 'livechat') await store.dispatch(setUriLiveChat({ code: '16', payload: { page: 'FAQ' } }));
  if (!opensByLink(name) || (!profile.isActivated && ROUTE_DISABLE_DEEPLINK.includes(name))) return;
  AppRouteNavigate(runtimeRoute(name), { ...params, ...(tab && { screen: tab }), isDeeplink: true });
}
