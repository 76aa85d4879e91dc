import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';

export const stackRoutes = [
  'LIVECHAT',
  'RATINGQRV',
  'CONTACT',
  'SPLASHSCREEN',
  'WEBVIEWPAGE',
  'HTMLVIEWPAGE',
  'ONBOARDING',
  'AUTHMENU',
  'SOCMEDAUTH',
  'MSISDNAUTH',
  'CHOOSEFLASHSALE',
  'CHOOSEADDON',
  'CHOOSEPACKAGE',
  'CHOOSENUMBER',
  'CHOOSEDELIVERY',
  'SUBSCRIPTIONSWEBVIEW',
  'SUBSCRIPTIONSADDONDETAIL',
  'TOPUPPAGE',
  'PERSONALIZETOPPING',
  'VODAZOFLASHSALE',
  'VODAZOCHECKOUT',
  'VODAZOCART',
  'CAMPAIGNLIST',
  'CAMPAIGNDETAIL',
  'CAMPAIGNWEBVIEW',
  'DELIVERYOPTION',
  'PICKUP',
  'PICKUPINSTRUCTIONINDOMARET',
  'PICKUPINSTRUCTIONALFAMART',
  'DELIVERYSIM',
  'SEARCHADDRESS',
  'DELIVERYMAPGOSEND',
  'SEARCHADDRESSGOSEND',
  'TRACKSIMCARD',
  'PAYMENTGIFT',
  'PAYMENTIJOIN',
  'PAYMENTVODAZO',
  'PAYMENTAUTORENEWAL',
  'PAYMENTREQSIM',
  'PAYMENTREDEEM',
  'OTPPULSA',
  'PAYMENTOVO',
  'PAYMENTGOPAY',
  'PAYMENTLINKAJA',
  'PAYMENTDANA',
  'PAYMENTSHOPEEPAY',
  'PAYMENTJENIUS',
  'PAYMENTDETAIL',
  'PAYMENTCONFIRMATION',
  'PAYMENTINSTRUCTION',
  'PAYMENTMAINTENANCE',
  'VOUCHERPAYMENTMENU',
  'VOUCHERPAYMENTDETAIL',
  'VOUCHERPAYMAENTIJOIN',
  'ACTIVATESIMCARD',
  'IDENTITYREGISTRATION',
  'SCANKTPIDENTITYREGISTRATION',
  'REREGISTERNIKNOKKSUCCESS',
  'DASHBOARD',
  'DASHBOARDIJOIN',
  'THELATEST',
  'BIOSKOPDETAIL',
  'KTAINMENT',
  'DASHBOARDGUEST',
  'THELATESTGUEST',
  'PROFILE',
  'PROFILEGUEST',
  'SUBSCRIPTIONS',
  'EDITPROFILE',
  'DETAILUSAGEPLAN',
  'SMSOTP',
  'DISCOVERALL',
  'DISCOVERDETAIL',
  'DISCOVERALLNEWS',
  'SURVEY',
  'FORMREQUESTGIFT',
  'DETAILREQUESTGIFT',
  'FORMGIFT',
  'PACKAGEGIFT',
  'CREDITTRANSFER',
  'SUCCESSREQUESTGIFT',
  'FEEDBACK',
  'FEEDBACKCONFIRMATION',
  'NOTIFICATION',
  'VOUCHERINBOXDETAIL',
  'TICKETLIST',
  'TICKETDETAIL',
  'FAQ',
  'TOPIC',
  'POPULARFAQ',
  'FAQDETAIL',
  'SEARCHRESULT',
  'CATEGORYDETAIL',
  'NETWORKMENU',
  'SPEEDTEST',
  'SPEEDTESTPROCESS',
  'LASTACTIVITY',
  'TRANSACTIONLIST',
  'TRANSACTIONHELP',
  'TRANSACTIONDETAIL',
  'REWARD',
  'REDEEMREWARD',
  'REDEEMREWARDMONTHVERSARY',
  'SCANQRMERCHANT',
  'DETAILREWARDADSORA',
  'REFERRALENTRY',
  'REFERRALLANDINGPAGE',
  'REFERRALHOWTOWORKS',
  'REFERRALHISTORY',
  'REFERRALQRCODE',
  'SIMCARDPREACTIVE',
  'CHANGESIMNOKTP',
  'REQUESTDOCUMENT',
  'SELFIEFOTOKTP',
  'TAKEPHOTOSQUARE',
  'OTPREQUESTSIM',
  'STATUSREQUEST',
  'SCANKTP',
  'REACTIVATION',
  'REACTIVATIONPROCESS',
  'SCANBARCODE',
  'SUCCESSVALIDATIONOTP',
  'KELVOSPACE',
  'KELVOSPACEDETAIL',
  'KSTAMP',
  'KSTAMPHISTORY',
  'KTAINMENTDETAILGUEST',
  'KTAINMENTDETAIL',
  'DISCOVER',
  'ENTERTAINMENT',
  'PODCASTSELECTION',
  'REDEEMSUCCESS',
  'LOYALTYSTATUS',
  'KCOINHISTORY',
  'MEMBERSHIPSTATUS',
  'MEMBERSHIPSTATUSGUEST',
  'LOYALTYREWARDLIST',
  'DETAILLOYALTYREWARD',
  'DETAILVOUCHERREWARD',
  'LISTREWARDBYCATEGORY',
  'DETAILBRAND',
  'VOUCHERPROFILEMENU',
  'VOUCHERPROFILEDETAIL',
  'VOUCHERPROFILEREDEEMSUCCESS',
  'UNREGGUIDE',
  'REREVECONFIRMATION',
  'IDENTITYUNREGISTRATION',
  'SCANKTPIDENTITYUNREGISTRATION',
  'PODCAST',
  'PODCASTDETAIL',
  'PREPAIDREGISTRATION',
  'LINKPAYMENT',
  'LINKPAYMENTDETAIL',
  'LINKPAYMENTWEBVIEW',
  'VIDEO',
  'VIDEODETAIL',
  'COMICLIST',
  'COMICDETAIL',
  'COMICPREVIEW',
  'AUTORENEWALPACKAGES',
  'AUTORENEWALPACKAGEDETAIL',
  'AUTORENEWALSUBSCRIPTIONS',
  'AUTORENEWALCANCELSUBSCRIPTION',
  'UNBINDOTP',
  'UNBINDLIST',
  'UNBINDSUCCESS',
  'LOCATIONBASEDPROMOTION',
  'NONTELCOSHOP',
  'REWARDLIST',
  'TRACKORDER',
] as const;

/** Reached only through their host. Nine stack routes are tabs as well. */
const tabOnlyRoutes = [
  'VODAZOCREDIT',
  'VODAZOPACKAGE',
  'VODAZOTOPPING',
  'USAGEPLAN',
  'DETAILDATA',
  'DETAILVOICE',
  'DETAILTOPPING',
  'USAGEPLANGUEST',
  'KTAINMENTGUEST',
  'ENTERTAINMENTGUEST',
  'DISCOVERGUEST',
  'KELVOSPACEGUEST',
  'LISTCREDITSGIFT',
  'LISTPACKAGESGIFT',
  'LISTTOPPINGSGIFT',
  'NOTIFICATIONUPDATE',
  'NOTIFICATIONTRANSACTION',
  'LASTUSAGEACTIVITY',
  'REDEEMKSTAMP',
  'DAILYMISSION',
  'LINKPAYMENTTNC',
  'LINKPAYMENTINTRUCTION',
  'AUTORENEWALSELECTDATA',
  'AUTORENEWALSELECTTOPPING',
  'BRANDLIST',
  'VOUCHERLIST',
] as const;

/** These name menu entries and pages in reports; no navigator knows them. */
const pageNames = [
  'APP',
  'LOGOUT',
  'INSIGHT',
  'LIVECHATRESPONSE',
  'SELECTCREDIT',
  'SELECTPACKAGE',
  'VODAZO',
  'PICKUPGUIDE',
  'REFERRAL',
  'REFERRALCONFIRMATION',
  'SIMCARDREQUESTREJECTED',
  'SIMCARDREQUESTONPROCESS',
  'SIMCARDACTIVEUSER',
  'SPACE',
  'DISCOVERINSIGHT',
  'REWARDINSIGHT',
] as const;

const members = [...stackRoutes, ...tabOnlyRoutes, ...pageNames];

type Member = (typeof members)[number];

const routeNames = {
  ...(Object.fromEntries(members.map(name => [name, name])) as {
    [Name in Exclude<Member, 'AUTORENEWALSELECTDATA'>]: Name;
  }),
  // Links in circulation carry this spelling.
  AUTORENEWALSELECTDATA: 'AUTOREENEWALSELECTDATA',
} as const;

export const RouteConstant = {
  ...routeNames,
  // What the modal host can show.
  LOADING: 'Loading',
  ORDERSUMMARY: 'OrderSummary',
  POPUP_MISSION: 'PopupMission',
} as const;

export type RouteName = (typeof routeNames)[Member];
export type StackRouteName = (typeof stackRoutes)[number];

const knownRoutes = new Set<string>(Object.values(routeNames));

/** For names that come from outside: links, push messages, the server. */
export const isRouteName = (name: unknown): name is RouteName => typeof name === 'string' && knownRoutes.has(name);

/** Pages that a link may not open while the account is not activated. */
export const ROUTE_DISABLE_DEEPLINK: readonly string[] = [
  RouteConstant.TOPUPPAGE,
  RouteConstant.REFERRALENTRY,
  RouteConstant.FORMREQUESTGIFT,
  RouteConstant.KTAINMENTDETAIL,
  RouteConstant.DISCOVERALL,
  RouteConstant.DISCOVERALLNEWS,
  RouteConstant.PROFILE,
  RouteConstant.AUTORENEWALPACKAGES,
  RouteConstant.AUTORENEWALSELECTTOPPING,
  RouteConstant.AUTORENEWALSUBSCRIPTIONS,
];

/**
 * Each screen enters its parameters from its own file; a route that is not entered takes none.
 *
 *     declare module '@/navigation/routes' {
 *       interface RouteParams {
 *         FAQDETAIL: { alias: string };
 *       }
 *     }
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface RouteParams {}

type RuntimeRoute = string & { readonly isRuntimeRoute: true };

/** For a name from a link, a server or the store: it goes with any parameters, and an unknown one opens nothing. */
export const runtimeRoute = (name: string) => name as RuntimeRoute;

export type Destination = RouteName | RuntimeRoute;

type ParamsOf<Name> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : Name extends RuntimeRoute
    ? object
    : Record<string, never>;

/** Any destination at all, as in a mock's type, would multiply the tabs of all hosts beyond what the compiler holds. */
type ParamsForAll<Name> = [Destination] extends [Name] ? Record<string, never> : ParamsForEach<Name>;

/** Where the name is one of several, the parameters have to suit each. */
type ParamsForEach<Name> = (Name extends unknown ? (params: ParamsOf<Name>) => void : never) extends (
  params: infer Params extends object,
) => void
  ? Params
  : never;

/** A route that opens without parameters. */
export type PlainRouteName = Exclude<RouteName, NeedsParams<RouteName>>;

type NeedsParams<Name> = Name extends keyof RouteParams
  ? Record<never, never> extends RouteParams[Name]
    ? never
    : Name
  : never;

export type OpenRoute = <Name extends Destination>(
  name: Name,
  ...params: [NeedsParams<Name>] extends [never] ? [params?: ParamsForAll<Name>] : [params: ParamsForAll<Name>]
) => void;

type WithParams<Name> = [NeedsParams<Name>] extends [never] ? { params?: ParamsOf<Name> } : { params: ParamsOf<Name> };

type TabChoice<Tab> = Tab extends unknown ? { screen: Tab } & WithParams<Tab> : never;

/** A host's parameters: the tab to show, if any, with that tab's own. */
export type TabParams<Tab extends RouteName> =
  TabChoice<Tab | RuntimeRoute> | { screen?: undefined; params?: undefined };

type EntryOf<Name> = Name extends unknown ? { name: Name } & WithParams<Name> : never;

export type RouteEntry = { name: PlainRouteName; params?: undefined } | EntryOf<keyof RouteParams | RuntimeRoute>;

export interface RouteStack {
  index?: number;
  routes: RouteEntry[];
}

/** Any parameter may be missing, since links open screens too. */
type Received<Name> = Name extends keyof RouteParams ? Partial<RouteParams[Name]> : object;

type Untyped = 'navigate' | 'navigateDeprecated' | 'push' | 'replace' | 'popTo' | 'preload' | 'reset';

export interface ScreenNavigation extends Omit<
  StackNavigationProp<ParamListBase>,
  Untyped | 'setParams' | 'replaceParams' | 'pushParams'
> {
  navigate: OpenRoute;
  push: OpenRoute;
  replace: OpenRoute;
  reset: (stack: Required<RouteStack>) => void;
}

export interface ScreenProps<Name extends RouteName = RouteName> {
  navigation: ScreenNavigation & { setParams(params: Name extends keyof RouteParams ? Received<Name> : never): void };
  route: { key: string; name: Name; params?: Received<Name> };
}

export const homeRouteOf = ({ isActivated }: { isActivated: boolean }) =>
  isActivated ? RouteConstant.DASHBOARD : RouteConstant.DASHBOARDIJOIN;
