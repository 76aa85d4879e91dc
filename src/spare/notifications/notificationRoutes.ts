/*
 * Maps the type of a notification to a builder that answers with the routes to open, and with a
 * `type` where the caller has more to do. Small helpers make these answers: one builds the route
 * stack, one adds the type, one chooses between inbox and push. Some builders read the store when
 * called, while the inbox and push pairs are built once as the module loads. An entry may also
 * answer with null, undefined or a promise, so callers must handle these as well as a route.
 */
import { CONST } from '@/config/CONST';
import { isAccountStatusAllowedAutoSelecRODUZ } from '@/features/notifications/links/conditions';
import { openOutside } from '@/features/web/outsideLinks';
import { ROUTE_DISABLE_DEEPLINK } from '@/navigation/routes';
import type { ProfileState } from '@/store/slices/profile';
import { store } from '@/store/store';
import { ACC_ACTIVATED, ACC_PAID } from '@/utils/constants';
import type { getAllUrlParams } from '@/utils/urlParams';
import { ownEntry } from '@/utils/values';

type Params = NonNullable<ReturnType<typeof getAllUrlParams>>;
type Route = { name: string; params?: object };

/** The routes lie above the dashboard, which counts as 0. `type` names what the caller has to do besides. */
export type NotificationRoute = {
  type?: string | null;
  navigationPayload?: { index: number; routes: Route[] } | null;
  params?: object;
  link?: Params[string];
  bss_order_id?: Params[string];
  requestID?: Params[string];
};

export type NotificationRequest = {
  params: Params;
  isInbox: boolean;
  state: object;
  profile?: Pick<ProfileState, 'isActivated' | 'accountStatus'> | null;
};

/**
 * The promise comes from `openLink`, null from `campaign`, and undefined from `request_gift`
 * outside the inbox.
 */
type Answer = NotificationRoute | Promise<void> | null | undefined;
type Builder = (request: NotificationRequest) => Answer;

/**
 * Plain names become route objects: to(2, 'PROFILE', 'EDITPROFILE') gives index 2 and [{ name:
 * 'PROFILE' }, { name: 'EDITPROFILE' }]. The type stays null until `named` replaces it.
 */
const to = (index: number, ...routes: (string | Route)[]): NotificationRoute => ({
  type: null,
  navigationPayload: { index, routes: routes.map(route => (typeof route === 'string' ? { name: route } : route)) },
});

/**
 * Index 0 with no routes leaves the dashboard alone.
 */
export const defaultRoute = () => to(0);

/**
 * `extra` is spread last, so its fields win over those of the route. The route is copied, which
 * leaves the given object unchanged.
 */
const named = (type: string, route: NotificationRoute, extra: Partial<NotificationRoute> = {}): NotificationRoute => ({
  ...route,
  type,
  ...extra,
});

/**
 * Both answers exist before any notification arrives and are returned again on each call. This
 * suits routes that need neither parameters nor store, and callers must not change the object they
 * get.
 */
const bySource =
  (fromInbox: NotificationRoute, fromPush: NotificationRoute): Builder =>
  ({ isInbox }) =>
    isInbox ? fromInbox : fromPush;

/** "credit" stands for a message about the credit, which names no plan. */
export function notificationTopUpHandler(params: Params | 'credit', isInbox: boolean): NotificationRoute {
  const planId = params === 'credit' ? undefined : params.planId;
  const kind = planId ? ownEntry(store.getState().products.productType, String(planId)) : undefined;
  // A plan of known kind opens the tab of that kind, a plan the store does not know opens
  // 'package', and no plan at all opens 'credit'.
  const activeTab = planId ? (kind ?? 'package') : 'credit';
  const route = to(isInbox ? 2 : 1, { name: 'TOPUPPAGE', params: { activeTab } });
  // The type 'productType' marks a tab that was not read from the store, which covers the unknown
  // plan and the credit case alike.
  return kind ? route : named('productType', route);
}

/**
 * Takes the profile from the store and not from the request, so the profile a caller passes in has
 * no effect here.
 */
function notificationRequestNewSimcard(): NotificationRoute {
  const { accountStatus, isRequestSIM, isRequestSIMSuccess } = store.getState().profile;
  // A paid account qualifies by its status alone, an activated one only if it has also requested a
  // SIM. A request that already succeeded rules out both.
  const isDue =
    !isRequestSIMSuccess && ((accountStatus === ACC_ACTIVATED && isRequestSIM) || accountStatus === ACC_PAID);
  // When nothing is due the payload is null, and the caller has only the type to go by.
  return isDue
    ? to(1, { name: 'DELIVERYOPTION', params: { requestNewSIM: true } })
    : { type: 'requestSimCard', navigationPayload: null };
}

const notificationNavigate: Builder = ({ params, profile }) => {
  // The list of disabled pages applies only to a profile that is present and not activated.
  const isClosed = profile && !profile.isActivated && ROUTE_DISABLE_DEEPLINK.includes(String(params.page));
  if (isClosed) return defaultRoute();
  // `name` follows the spread, so a `name` in the link cannot replace the page. With page=A&tab=B
  // the route gets the name 'A' and the params { screen: 'B' }.
  const route = { ...params, name: String(params.page), ...(params.tab && { params: { screen: params.tab } }) };
  return named('navigate', to(1, route));
};

const notificationWebview: Builder = ({ params }) => {
  // Splitting at the help address leaves whatever follows it in second place, which is the alias
  // of the FAQ entry. Another address has no second part, and one that ends at the slash has an
  // empty one, so both open in the web view.
  const [, alias] = String(params.uri ?? '').split(`${CONST.url.website}/v2/bantuan/detail/`);
  return named('webview', to(1, alias ? { name: 'FAQDETAIL', params: { alias } } : { name: 'WEBVIEWPAGE', params }));
};

/**
 * The link's parameters come after `screen`, so a `screen` in the link wins over the one given
 * here.
 */
const shop =
  (type: string, screen: string): Builder =>
  ({ params }) =>
    named(type, to(1, { name: 'TOPUPPAGE', params: { screen, ...params } }));

/**
 * The plan id lies one level below the page's own params, next to the screen it is meant for: {
 * screen, params: { planId } }.
 */
const autorenewal =
  (type: string, screen: string): Builder =>
  ({ params: { planId } }) =>
    named(type, to(2, { name: 'AUTORENEWALPACKAGES', params: { screen, params: { planId } } }));

/**
 * A refused account gets the plain default route, without the type and the link, so the caller
 * cannot act on them.
 */
const joinPackage =
  (type: string): Builder =>
  ({ params, profile }) =>
    isAccountStatusAllowedAutoSelecRODUZ(profile ?? undefined)
      ? named(type, to(1, 'CHOOSEPACKAGE'), { link: params.link })
      : defaultRoute();

const simOfSubscriber: Builder = ({ isInbox }) =>
  to(isInbox ? 0 : 2, { name: 'PROFILE', params: { isNotifRequestSim: true } });

/**
 * From a push the stack has two routes, with the dashboard or profile under the target. From the
 * inbox the target is the only one.
 */
const rewardList = bySource(to(1, 'LOYALTYREWARDLIST'), to(2, 'DASHBOARD', 'LOYALTYREWARDLIST'));
const profileEditor = bySource(to(1, 'EDITPROFILE'), to(2, 'PROFILE', 'EDITPROFILE'));
/**
 * The type is all that tells these answers from the default route.
 */
const onlyNamed = (type: string) => () => named(type, defaultRoute());
const hubOn = (screen: string) => ({ name: 'KTAINMENTDETAIL', params: { screen } });

/**
 * Keys are `unknown` because the lookup uses a raw link parameter, and a missing or odd value
 * simply finds no builder. A key and the `type` in its answer are separate things:
 * 'referralReward' answers with a null type, 'survey' with its own name.
 */
export const notificationRoutes = new Map<unknown, Builder>([
  ['birthdate', profileEditor],
  ['socialBinding', profileEditor],
  ['referralReward', rewardList],
  ['reward', rewardList],
  ['requestSimCard', notificationRequestNewSimcard],
  ['onboarding', onlyNamed('onboarding')],
  ['shareReferral', bySource(to(1, 'REFERRALENTRY'), to(2, 'PROFILE', 'REFERRALENTRY'))],
  ['pickupIndomaret', () => to(1, 'PAYMENTCONFIRMATION')],
  [
    'problemTicket',
    ({ params, isInbox }) => {
      // A link without a ticket id passes 0.
      const tickets = { name: 'TICKETLIST', params: { ticketId: params.ticketId ?? 0, isNotification: true } };
      return isInbox ? to(1, tickets) : to(2, 'PROFILE', tickets);
    },
  ],
  ['livechat', ({ params }) => ({ type: 'livechat', params: { params } })],
  ['openLink', ({ params }) => openOutside(String(params.link)).then(() => undefined)],
  ['activation', () => to(2, 'ACTIVATESIMCARD')],
  ['survey', ({ params }) => named('survey', to(2, 'SURVEY'), { link: params.link })],
  ['navigate', notificationNavigate],
  ['webview', notificationWebview],
  ...['selectpackage', 'selectaddon', 'choosenumber', 'deliveryoption'].map(
    type => [type, onlyNamed(type)] as [string, Builder],
  ),
  ['request_vodazo_package', shop('request_vodazo_package', 'VODAZOPACKAGE')],
  ['request_vodazo_topping', shop('request_vodazo_topping', 'VODAZOTOPPING')],
  ['toppingCategoryPromo', shop('toppingCategoryPromo', 'VODAZOTOPPING')],
  [
    'discover',
    bySource(named('discover', to(1, hubOn('DISCOVER'))), named('discover', to(2, 'DASHBOARD', hubOn('DISCOVER')))),
  ],
  ['rateapp', bySource(named('rateapp', defaultRoute()), named('rateapp', to(1, 'DASHBOARD')))],
  ['campaign', () => null],
  ['guest', () => to(1, 'DASHBOARDGUEST')],
  [
    'voucher',
    ({ params, state }) =>
      to(1, { name: 'VOUCHERINBOXDETAIL', params: { voucherInboxParams: { ...params, ...state } } }),
  ],
  [
    'pendingPayment',
    ({ params }) => to(1, { name: 'NOTIFICATION', params: { screen: 'NOTIFICATIONTRANSACTION', params } }),
  ],
  [
    'monthversary',
    ({ params, isInbox }) => {
      // For a push PROFILE goes under the same two routes, so the index rises from 2 to 3 to stay
      // on the last one.
      const routes = ['REWARD', { name: 'REDEEMREWARDMONTHVERSARY', params }];
      return named('monthversary', isInbox ? to(2, ...routes) : to(3, 'PROFILE', ...routes), { params });
    },
  ],
  ['birthday', ({ params }) => named('birthday', defaultRoute(), { params })],
  [
    'loyalty',
    ({ isInbox }) =>
      to(isInbox ? 1 : 2, { name: 'DASHBOARD', params: { screen: 'KTAINMENT', params: { isNotifKcoin: true } } }),
  ],
  [
    'gifting',
    ({ params, isInbox }) =>
      isInbox
        ? named('gifting', to(1, 'PAYMENTCONFIRMATION'), { bss_order_id: params.orderId })
        : to(1, 'NOTIFICATION'),
  ],
  [
    'request_gift',
    ({ params: { request_id: requestID }, isInbox }) =>
      isInbox
        ? named('request_gift', to(0, { name: 'DETAILREQUESTGIFT', params: { requestID } }), { requestID })
        : undefined,
  ],
  [
    'missing_niknokk',
    ({ isInbox }) => ({ navigationPayload: to(0, isInbox ? 'PREPAIDREGISTRATION' : 'NOTIFICATION').navigationPayload }),
  ],
  ['request_new_sim', request => (request.profile?.isActivated ? simOfSubscriber(request) : defaultRoute())],
  ['request_sim_active_user', simOfSubscriber],
  [
    'autorenewal_ewallet',
    ({ params: { checkout_url: checkoutUrl, payment_type: paymentType } }) => {
      // Each value is added only if the link has it, so the page gets no keys with empty values.
      const params = { ...(checkoutUrl && { checkoutUrl }), ...(paymentType && { paymentType }) };
      return named('autorenewal_ewallet', to(1, { name: 'LINKPAYMENT', params }));
    },
  ],
  ['ramalan', ({ params }) => named('ramalan', to(0, 'NOTIFICATION'), { params })],
  ['flashsale', bySource(named('flashsale', to(2, 'TOPUPPAGE', 'VODAZOFLASHSALE')), defaultRoute())],
  [
    'video',
    ({ params, isInbox }) => {
      const video = { name: 'VIDEO', params };
      // Goes under the video for a push only, and receives the same link parameters as the video
      // itself.
      const home = { name: 'DASHBOARD', params: { screen: 'KTAINMENT', params } };
      return named('video', isInbox ? to(1, video) : to(2, home, video));
    },
  ],
  [
    'subscription',
    ({ params, isInbox }) => {
      // Unlike 'video', this answer keeps the null type, so the routes are all the caller
      // receives.
      const subscriptions = { name: 'AUTORENEWALSUBSCRIPTIONS', params };
      const home = { name: 'DASHBOARD', params: { screen: 'USAGEPLAN' } };
      return isInbox ? to(1, subscriptions) : to(2, home, subscriptions);
    },
  ],
  [
    'faq_detail',
    ({ params }) => named('faq_detail', to(1, { name: 'FAQDETAIL', params: { alias: params.alias, ...params } })),
  ],
  ['autorenewal_package', autorenewal('autorenewal_package', 'AUTOREENEWALSELECTDATA')],
  ['autorenewal_topping', autorenewal('autorenewal_topping', 'AUTORENEWALSELECTTOPPING')],
  ['request_roduz_package', joinPackage('request_roduz_package')],
  ['request_roduz_topping', joinPackage('request_roduz_topping')],
]);
