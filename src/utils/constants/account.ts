import { build } from '@/config/build';
import { RouteConstant, type RouteName } from '@/navigation/routes';

export const APPS_NAME = 'Kelvo';
export const FORM_DATA = 'form-data';
export const NETWORK_ERROR_UPPER = 'NETWORK ERROR';
export const NETWORK_ERROR = 'Error: Network Error';
/** What a step's wait rejects with when the step was called off. It is no failure: show and report nothing for it. */
export const CALLED_OFF = 'called_off';
export const RELOGIN = 'please relog';

export const ACC_PAID = 'paid';
export const ACC_ORDERED = 'ordered';
export const ACC_ACTIVATED = 'activated';
export const ACC_REGISTERED = 'registered';
export const ACC_LEGACY_PAID = 'legacy_paid';
export const ACC_UNSUBSCRIBE = 'unsubscribed';
export const ACC_EXPIRED_ORDER = 'expired_order';
export const ACC_EXPIRED_NUMBER = 'expired_number';
export const ACC_PENDING_PAYMENT = 'pending_payment';
export const ACC_LEGACY_REGISTERED = 'legacy_registered';
export const ACC_PENDING_ACTIVATION = 'pending_activation';
export const ACC_EXPIRED_ACCOUNT_NO_NETWORK = 'expired_no_network';
export const ACC_EXPIRED_ACCOUNT_NOT_ACTIVATED = 'expired_not_activated';

export const MISDN = 'misdn';
export const APPLE = 'apple';
export const GOOGLE = 'google';
export const FACEBOOK = 'facebook';
export const NONKELVOMSISDN = 'non_kelvo_msisdn';

export const MAINTENANCE = 'maintenance';
export const FORCE_UPDATE = 'force_update';
export const MAINTENANCE_GLOBAL = '10099';
export const MAINTENANCE_RODUZ_SIM_ACTIVATION = '10100';
export const MAINTENANCE_VODAZO = '10101';
export const MAINTENANCE_RODUZ_VODAZO = '10102';
export const MAINTENANCE_SIM_ACTIVATION_ONLY = '10103';
export const MAINTENANCE_RODUZ_ONLY = '10104';

export const NOTIF_APP_OPEN = 'appOpen';

export const ERROR_CODE_PAID_INACTIVE = '404';
export const ERROR_CODE_MSISDN_NOT_EXISTED = '422';
export const RODUZ_LEGACY = 'roduz_legacy';

export const HEADER_X_API_KEY = build.HEADER_X_API_KEY;

export const INCLUDED_PAGE_FOR_USER_CONSENT_POPUP: readonly RouteName[] = [
  'PROFILE',
  'LIVECHAT',
  'LIVECHATRESPONSE',
  'SUBSCRIPTIONSWEBVIEW',
  'SUBSCRIPTIONSADDONDETAIL',
  'VODAZO',
  'VODAZOCREDIT',
  'VODAZOPACKAGE',
  'VODAZOTOPPING',
  'VODAZOFLASHSALE',
  'PERSONALIZETOPPING',
  'CAMPAIGNLIST',
  'CAMPAIGNDETAIL',
  'CAMPAIGNWEBVIEW',
  'DASHBOARD',
  'USAGEPLAN',
  'THELATEST',
  'KTAINMENT',
  'DETAILDATA',
  'DETAILVOICE',
  'BIOSKOPDETAIL',
  'DETAILTOPPING',
  'DETAILUSAGEPLAN',
  'EDITPROFILE',
  'SMSOTP',
  'DISCOVERDETAIL',
  'DISCOVERALLNEWS',
  'SURVEY',
  'FORMGIFT',
  'PACKAGEGIFT',
  'LISTCREDITSGIFT',
  'FORMREQUESTGIFT',
  'LISTPACKAGESGIFT',
  'LISTTOPPINGSGIFT',
  'DETAILREQUESTGIFT',
  'SUCCESSREQUESTGIFT',
  'NOTIFICATION',
  'VOUCHERINBOXDETAIL',
  'NOTIFICATIONUPDATE',
  'NOTIFICATIONTRANSACTION',
  'NETWORKMENU',
  'SPEEDTEST',
  'SPEEDTESTPROCESS',
  'TRANSACTIONLIST',
  'TRANSACTIONHELP',
  'TRANSACTIONDETAIL',
  'LASTUSAGEACTIVITY',
  'KELVOSPACE',
  'SPACE',
  'DISCOVER',
  'ENTERTAINMENT',
  'DISCOVERINSIGHT',
  'KTAINMENTDETAIL',
  'PODCASTSELECTION',
  'KCOINHISTORY',
  'LOYALTYSTATUS',
  'MEMBERSHIPSTATUS',
  'LOYALTYREWARDLIST',
  'DETAILLOYALTYREWARD',
  'LISTREWARDBYCATEGORY',
  'VOUCHERPROFILEMENU',
  'VOUCHERPROFILEDETAIL',
  'VOUCHERPROFILEREDEEMSUCCESS',
  'UNREGGUIDE',
  'REREVECONFIRMATION',
  'IDENTITYUNREGISTRATION',
  'SCANKTPIDENTITYUNREGISTRATION',
  'PODCAST',
  'PODCASTDETAIL',
  'UNBINDOTP',
  'UNBINDLIST',
  'UNBINDSUCCESS',
  'VIDEO',
  'COMICLIST',
  'COMICDETAIL',
  'COMICPREVIEW',
  'AUTORENEWALPACKAGEDETAIL',
  RouteConstant.AUTORENEWALSELECTDATA,
  'AUTORENEWALSELECTTOPPING',
];
