import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';

/**
 * Whether a link may open the page. Anybody can write one, so closed is each page that takes its parameters or the page
 * before it at their word, pays, asks for a one-time code, announces a result, or makes a guest of whoever is logged in.
 */
type ToLinks = 'open' | 'closed';

const stack = {
  LIVECHAT: 'open',
  RATINGQRV: 'closed',
  CONTACT: 'closed',
  SPLASHSCREEN: 'open',
  WEBVIEWPAGE: 'open',
  HTMLVIEWPAGE: 'closed',
  ONBOARDING: 'closed',
  AUTHMENU: 'open',
  SOCMEDAUTH: 'closed',
  MSISDNAUTH: 'closed',
  CHOOSEFLASHSALE: 'open',
  CHOOSEADDON: 'open',
  CHOOSEPACKAGE: 'open',
  CHOOSENUMBER: 'open',
  CHOOSEDELIVERY: 'open',
  SUBSCRIPTIONSWEBVIEW: 'closed',
  SUBSCRIPTIONSADDONDETAIL: 'closed',
  TOPUPPAGE: 'open',
  PERSONALIZETOPPING: 'open',
  VODAZOFLASHSALE: 'open',
  VODAZOCHECKOUT: 'open',
  VODAZOCART: 'open',
  CAMPAIGNLIST: 'open',
  CAMPAIGNDETAIL: 'closed',
  CAMPAIGNWEBVIEW: 'closed',
  DELIVERYOPTION: 'open',
  PICKUP: 'open',
  PICKUPINSTRUCTIONINDOMARET: 'open',
  PICKUPINSTRUCTIONALFAMART: 'open',
  DELIVERYSIM: 'open',
  SEARCHADDRESS: 'open',
  DELIVERYMAPGOSEND: 'open',
  SEARCHADDRESSGOSEND: 'closed',
  TRACKSIMCARD: 'open',
  PAYMENTGIFT: 'closed',
  PAYMENTIJOIN: 'closed',
  PAYMENTVODAZO: 'closed',
  PAYMENTAUTORENEWAL: 'closed',
  PAYMENTREQSIM: 'closed',
  PAYMENTREDEEM: 'closed',
  OTPPULSA: 'closed',
  PAYMENTOVO: 'closed',
  PAYMENTGOPAY: 'closed',
  PAYMENTLINKAJA: 'closed',
  PAYMENTDANA: 'closed',
  PAYMENTSHOPEEPAY: 'closed',
  PAYMENTJENIUS: 'closed',
  PAYMENTDETAIL: 'closed',
  PAYMENTCONFIRMATION: 'open',
  PAYMENTINSTRUCTION: 'open',
  PAYMENTMAINTENANCE: 'closed',
  VOUCHERPAYMENTMENU: 'closed',
  VOUCHERPAYMENTDETAIL: 'closed',
  VOUCHERPAYMAENTIJOIN: 'closed',
  ACTIVATESIMCARD: 'open',
  IDENTITYREGISTRATION: 'open',
  SCANKTPIDENTITYREGISTRATION: 'closed',
  REREGISTERNIKNOKKSUCCESS: 'closed',
  DASHBOARD: 'open',
  DASHBOARDIJOIN: 'open',
  THELATEST: 'open',
  BIOSKOPDETAIL: 'closed',
  KTAINMENT: 'open',
  DASHBOARDGUEST: 'closed',
  THELATESTGUEST: 'closed',
  PROFILE: 'open',
  PROFILEGUEST: 'closed',
  SUBSCRIPTIONS: 'open',
  EDITPROFILE: 'open',
  DETAILUSAGEPLAN: 'open',
  SMSOTP: 'open',
  DISCOVERALL: 'open',
  DISCOVERDETAIL: 'open',
  DISCOVERALLNEWS: 'open',
  SURVEY: 'open',
  FORMREQUESTGIFT: 'open',
  DETAILREQUESTGIFT: 'closed',
  FORMGIFT: 'open',
  PACKAGEGIFT: 'closed',
  CREDITTRANSFER: 'closed',
  SUCCESSREQUESTGIFT: 'closed',
  FEEDBACK: 'open',
  FEEDBACKCONFIRMATION: 'closed',
  NOTIFICATION: 'open',
  VOUCHERINBOXDETAIL: 'closed',
  TICKETLIST: 'open',
  TICKETDETAIL: 'closed',
  FAQ: 'open',
  TOPIC: 'open',
  POPULARFAQ: 'open',
  FAQDETAIL: 'open',
  SEARCHRESULT: 'open',
  CATEGORYDETAIL: 'closed',
  NETWORKMENU: 'open',
  SPEEDTEST: 'open',
  SPEEDTESTPROCESS: 'open',
  LASTACTIVITY: 'open',
  TRANSACTIONLIST: 'open',
  TRANSACTIONHELP: 'open',
  TRANSACTIONDETAIL: 'closed',
  REWARD: 'open',
  REDEEMREWARD: 'closed',
  REDEEMREWARDMONTHVERSARY: 'open',
  SCANQRMERCHANT: 'closed',
  DETAILREWARDADSORA: 'open',
  REFERRALENTRY: 'open',
  REFERRALLANDINGPAGE: 'open',
  REFERRALHOWTOWORKS: 'open',
  REFERRALHISTORY: 'open',
  REFERRALQRCODE: 'closed',
  SIMCARDPREACTIVE: 'open',
  CHANGESIMNOKTP: 'open',
  REQUESTDOCUMENT: 'open',
  SELFIEFOTOKTP: 'closed',
  TAKEPHOTOSQUARE: 'closed',
  OTPREQUESTSIM: 'closed',
  STATUSREQUEST: 'open',
  SCANKTP: 'closed',
  REACTIVATION: 'open',
  REACTIVATIONPROCESS: 'closed',
  SCANBARCODE: 'open',
  SUCCESSVALIDATIONOTP: 'closed',
  KELVOSPACE: 'open',
  KELVOSPACEDETAIL: 'closed',
  KSTAMP: 'open',
  KSTAMPHISTORY: 'open',
  KTAINMENTDETAILGUEST: 'open',
  KTAINMENTDETAIL: 'open',
  DISCOVER: 'open',
  ENTERTAINMENT: 'open',
  PODCASTSELECTION: 'open',
  REDEEMSUCCESS: 'closed',
  LOYALTYSTATUS: 'open',
  KCOINHISTORY: 'open',
  MEMBERSHIPSTATUS: 'open',
  MEMBERSHIPSTATUSGUEST: 'open',
  LOYALTYREWARDLIST: 'open',
  DETAILLOYALTYREWARD: 'open',
  DETAILVOUCHERREWARD: 'open',
  LISTREWARDBYCATEGORY: 'open',
  DETAILBRAND: 'open',
  VOUCHERPROFILEMENU: 'open',
  VOUCHERPROFILEDETAIL: 'closed',
  VOUCHERPROFILEREDEEMSUCCESS: 'closed',
  UNREGGUIDE: 'open',
  REREVECONFIRMATION: 'closed',
  IDENTITYUNREGISTRATION: 'closed',
  SCANKTPIDENTITYUNREGISTRATION: 'closed',
  PODCAST: 'open',
  PODCASTDETAIL: 'closed',
  PREPAIDREGISTRATION: 'open',
  LINKPAYMENT: 'open',
  LINKPAYMENTDETAIL: 'closed',
  LINKPAYMENTWEBVIEW: 'closed',
  VIDEO: 'open',
  VIDEODETAIL: 'closed',
  COMICLIST: 'open',
  COMICDETAIL: 'open',
  COMICPREVIEW: 'open',
  AUTORENEWALPACKAGES: 'open',
  AUTORENEWALPACKAGEDETAIL: 'closed',
  AUTORENEWALSUBSCRIPTIONS: 'open',
  AUTORENEWALCANCELSUBSCRIPTION: 'closed',
  UNBINDOTP: 'closed',
  UNBINDLIST: 'open',
  UNBINDSUCCESS: 'closed',
  LOCATIONBASEDPROMOTION: 'open',
  NONTELCOSHOP: 'open',
  REWARDLIST: 'open',
  TRACKORDER: 'open',
} as const satisfies Record<string, ToLinks>;

export type StackRouteName = keyof typeof stack;
export const stackRoutes = Object.keys(stack) as StackRouteName[];

/** Reached only through their host. Nine stack routes are tabs as well. */
const tabsOnly = {
  VODAZOCREDIT: 'open',
  VODAZOPACKAGE: 'open',
  VODAZOTOPPING: 'open',
  USAGEPLAN: 'open',
  DETAILDATA: 'open',
  DETAILVOICE: 'open',
  DETAILTOPPING: 'open',
  USAGEPLANGUEST: 'open',
  KTAINMENTGUEST: 'open',
  ENTERTAINMENTGUEST: 'open',
  DISCOVERGUEST: 'open',
  KELVOSPACEGUEST: 'open',
  LISTCREDITSGIFT: 'open',
  LISTPACKAGESGIFT: 'open',
  LISTTOPPINGSGIFT: 'open',
  NOTIFICATIONUPDATE: 'open',
  NOTIFICATIONTRANSACTION: 'open',
  LASTUSAGEACTIVITY: 'open',
  REDEEMKSTAMP: 'open',
  DAILYMISSION: 'open',
  LINKPAYMENTTNC: 'open',
  LINKPAYMENTINTRUCTION: 'open',
  AUTORENEWALSELECTDATA: 'open',
  AUTORENEWALSELECTTOPPING: 'open',
  BRANDLIST: 'open',
  VOUCHERLIST: 'open',
} as const satisfies Record<string, ToLinks>;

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

type Member = StackRouteName | keyof typeof tabsOnly | (typeof pageNames)[number];

const routeNames = {
  ...(Object.fromEntries([...stackRoutes, ...Object.keys(tabsOnly), ...pageNames].map(name => [name, name])) as {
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

const knownRoutes = new Set<string>(Object.values(routeNames));

/** For names that come from outside: links, push messages, the server. */
export const isRouteName = (name: unknown): name is RouteName => typeof name === 'string' && knownRoutes.has(name);

const toLinks = new Map<string, ToLinks>(
  Object.entries({ ...stack, ...tabsOnly }).map(([name, access]) => [routeNames[name as Member], access]),
);

export const opensByLink = (name: string): name is RouteName => toLinks.get(name) === 'open';

/** Pages that a link may not open while the account is not activated, either. */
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

type FlagsOf<Params> = {
  [Name in keyof Params]-?: boolean extends Params[Name] ? Name : never;
}[keyof Params];
type NamedAsFlag = `${'is' | 'can' | 'with'}${string}`;
type OtherFlag = Exclude<{ [Name in keyof RouteParams]: FlagsOf<RouteParams[Name]> }[keyof RouteParams], NamedAsFlag>;

const otherFlags: Record<OtherFlag, true> = {
  accountExpired: true,
  autoEdit: true,
  onRequestSocmedBinding: true,
  requestNewSIM: true,
  requestUpdateStatus: true,
  translateTitle: true,
};

/** Whether a parameter of this name is a yes or no. */
export const isFlag = (name: string) => /^(is|can|with)[A-Z]/.test(name) || Object.hasOwn(otherFlags, name);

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
