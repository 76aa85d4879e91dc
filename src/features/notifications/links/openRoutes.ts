import { isRouteName, type RouteName } from '@/navigation/routes';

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
