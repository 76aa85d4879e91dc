/*
 * Follows links through runDeeplink against a test backend and the app's store, then checks which
 * routes are open. The mocked navigation functions move a plain array, stack, which shown() turns
 * into text such as "DASHBOARD > NOTIFICATION". That works only after beforeEach has started the
 * backend and given the mocks their behaviour, and after a test or follow() has filled the stack.
 * One table crosses the link types with the four pages; the tests after it vary the account, the
 * stored state, the link's parameters and the backend's answers.
 */
import { Linking } from 'react-native';
import { startTestBackend, type TestBackend } from '@test/backend';
import { getProfileGuest } from '@/features/account/actions';
import { navigateToRoduz } from '@/features/activation/insight/steps';
import { noteOpenPayment } from '@/features/payment/openPayments';
import { getFeatureStatus } from '@/features/settings/actions';
import * as navigation from '@/navigation/reference';
import type { RouteEntry } from '@/navigation/routes';
import { errandInView, takeUpErrand } from '@/store/errands';
import { openPayments } from '@/store/openPayments';
import { setDeeplinkUrl } from '@/store/slices/deeplink';
import { INSIGHT, setInsightType } from '@/store/slices/insight';
import { setPodcastRunning, setPodcastSelectedAlbum, type PodcastAlbum } from '@/store/slices/podcast';
import { setOrder, setOrderIdSelected } from '@/store/slices/order';
import { notePlacedOrder } from '@/store/slices/payment';
import { store } from '@/store/store';
import { demoNumbers } from '../../../../sandbox/demoAccounts';
import type { Failure } from '../../../../sandbox/core/failures';
import { holdOrder } from '../../../../sandbox/features/orders/held';
import { linkBranches } from './branches';
import { runDeeplink } from './deeplinkHelper';
import type { LinkPage } from './types';

jest.mock('@/navigation/reference');
// Resolves without opening a browser, so a link that leads to a web page leaves the stack as it
// was.
jest.mock('@/utils/webPages', () => ({ openInAppBrowser: jest.fn(async () => {}) }));

type Entry = { name: string; params?: { screen?: string } };

/**
 * Bottom route first, so stack.at(-1) is the page in view. It is shared by the navigation mocks
 * and the tests, and follow() refills it on each call.
 */
let stack: Entry[];
let backend: TestBackend;

// As the app's navigator does: an open route comes back to the top.
function open({ name, params }: Entry) {
  // The open route is dropped along with all that lies above it, then added again with the new
  // params. Opening DASHBOARD on DASHBOARD > NOTIFICATION therefore leaves DASHBOARD alone. A name
  // that isn't found gives -1, and the whole stack stays beneath the new route.
  const at = stack.findLastIndex(entry => entry.name === name);
  stack = [...(at < 0 ? stack : stack.slice(0, at)), { name, params }];
}

/**
 * A nested screen is joined to its route by a slash, as in DASHBOARD/KTAINMENT > KSTAMP. Other
 * params don't show, so tests that care about them look at the stack itself.
 */
const shown = () => stack.map(({ name, params }) => [name, params?.screen].filter(Boolean).join('/')).join(' > ');

/**
 * For each page, the account that is signed in and the routes already open, bottom first.
 * ONBOARDING has no phone, so its links are followed without signing in.
 */
const startOf: Record<LinkPage, { phone?: string; below: string[] }> = {
  ONBOARDING: { below: ['ONBOARDING'] },
  DASHBOARDIJOIN: { phone: demoNumbers.ordered, below: ['DASHBOARDIJOIN'] },
  DASHBOARD: { phone: demoNumbers.active, below: ['DASHBOARD'] },
  NOTIFICATION: { phone: demoNumbers.active, below: ['DASHBOARD', 'NOTIFICATION'] },
};

const pages = Object.keys(startOf) as LinkPage[];

/**
 * Signing in comes before the link, because branches choose by the profile. Without a phone the
 * session stays as the test left it, which lets a test sign in and prepare the store first. The
 * query goes into the address unencoded: further parameters are added with "&", and values with
 * reserved characters must come encoded.
 */
async function follow(query: string, page: LinkPage, phone?: string) {
  if (phone) await backend.signIn(phone);
  stack = startOf[page].below.map(name => ({ name }));
  const link = `https://kelvo.example/deeplink?type=${query}`;
  // The link is put in the store as well as passed to runDeeplink, so code that reads it from
  // there sees the same one.
  store.dispatch(setDeeplinkUrl(link));
  await runDeeplink(link, { page, isInbox: page === 'NOTIFICATION' });
  return shown();
}

beforeEach(async () => {
  // This forgets recorded calls but keeps implementations, which is why the navigation mocks are
  // given theirs again below, bound to the current helpers.
  jest.clearAllMocks();
  backend = await startTestBackend();
  // Keeps the output quiet and records the messages that refusals() counts.
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // Some branches open only while their feature is switched on, so the switches are loaded before
  // any link is followed.
  await store.dispatch(getFeatureStatus());
  const mocked = navigation as jest.Mocked<typeof navigation>;
  const openOne = (name: string, params?: object) => open({ name, params });
  (mocked.AppRouteNavigate as jest.Mock).mockImplementation(openOne);
  // Unlike the navigate mock, a push doesn't look for an open route of the same name, so the same
  // route can lie in the stack twice.
  (mocked.AppRoutePush as jest.Mock).mockImplementation((name, params) => void stack.push({ name, params }));
  mocked.AppRoutePushStack.mockImplementation((entries: RouteEntry[]) =>
    entries.forEach(entry => open(entry as Entry)),
  );
  // A reset drops everything that was open, including the routes that follow() started with.
  mocked.AppRouteReset.mockImplementation(({ routes }) => void (stack = routes as Entry[]));
});

/**
 * A page that doesn't accept a link leaves a log message with "is disabled". The stack alone can't
 * tell this from an accepted link that opens nothing.
 */
const refusals = () => jest.mocked(console.log).mock.calls.filter(([text]) => String(text).includes('is disabled'));

/** What each page that accepts the link shows then. */
const cases: [query: string, shownOn: Partial<Record<LinkPage, string>>][] = [
  ['signup', { ONBOARDING: 'ONBOARDING > CHOOSEPACKAGE' }],
  [
    'selectpackage',
    {
      ONBOARDING: 'ONBOARDING > CHOOSEPACKAGE',
      DASHBOARDIJOIN: 'DASHBOARDIJOIN > CHOOSEPACKAGE',
      DASHBOARD: 'DASHBOARD > TOPUPPAGE/VODAZOPACKAGE',
      NOTIFICATION: 'DASHBOARD > NOTIFICATION > TOPUPPAGE/VODAZOPACKAGE',
    },
  ],
  [
    'flashsale',
    {
      ONBOARDING: 'ONBOARDING > CHOOSEPACKAGE',
      DASHBOARDIJOIN: 'DASHBOARDIJOIN > CHOOSEPACKAGE',
      DASHBOARD: 'DASHBOARD > TOPUPPAGE/VODAZOPACKAGE > VODAZOFLASHSALE',
      NOTIFICATION: 'DASHBOARD > NOTIFICATION > TOPUPPAGE/VODAZOPACKAGE > VODAZOFLASHSALE',
    },
  ],
  [
    'request_roduz_package',
    { ONBOARDING: 'ONBOARDING > CHOOSEPACKAGE', DASHBOARDIJOIN: 'DASHBOARDIJOIN > CHOOSEPACKAGE', NOTIFICATION: '' },
  ],
  [
    'request_roduz_topping',
    { ONBOARDING: 'ONBOARDING > CHOOSEPACKAGE', DASHBOARDIJOIN: 'DASHBOARDIJOIN > CHOOSEPACKAGE', NOTIFICATION: '' },
  ],
  [
    'selectaddon',
    {
      DASHBOARDIJOIN: 'DASHBOARDIJOIN > CHOOSEPACKAGE',
      NOTIFICATION: 'DASHBOARD > NOTIFICATION > TOPUPPAGE/VODAZOPACKAGE',
    },
  ],
  [
    'selecttopping',
    {
      DASHBOARD: 'DASHBOARD > TOPUPPAGE/VODAZOTOPPING',
      NOTIFICATION: 'DASHBOARD > NOTIFICATION > TOPUPPAGE/VODAZOTOPPING',
    },
  ],
  [
    'referral&code=SARI851',
    { ONBOARDING: 'ONBOARDING > REFERRALLANDINGPAGE', DASHBOARDIJOIN: 'DASHBOARDIJOIN > REFERRALLANDINGPAGE' },
  ],
  ['choosenumber', { DASHBOARDIJOIN: 'DASHBOARDIJOIN > CHOOSEPACKAGE > CHOOSEADDON > CHOOSENUMBER', NOTIFICATION: '' }],
  [
    'deliveryoption',
    {
      DASHBOARDIJOIN: 'DASHBOARDIJOIN > CHOOSEPACKAGE > CHOOSEADDON > CHOOSENUMBER > DELIVERYOPTION',
      NOTIFICATION: '',
    },
  ],
  ['activation', { DASHBOARDIJOIN: '', NOTIFICATION: 'DASHBOARD > NOTIFICATION > ACTIVATESIMCARD' }],
  ['guest&tab=thelatestguest', { ONBOARDING: 'ONBOARDING > DASHBOARDGUEST/THELATESTGUEST' }],

  ...onBoth('request_vodazo_package', 'TOPUPPAGE/VODAZOPACKAGE'),
  [
    'request_vodazo_topping',
    { DASHBOARD: 'DASHBOARD > TOPUPPAGE/VODAZOTOPPING', NOTIFICATION: 'DASHBOARD > TOPUPPAGE/VODAZOTOPPING' },
  ],
  ...onBoth('toppingCategoryPromo', 'TOPUPPAGE/VODAZOTOPPING'),
  ...onBoth('autorenewal_package', 'AUTORENEWALPACKAGES/AUTOREENEWALSELECTDATA'),
  ...onBoth('autorenewal_topping', 'AUTORENEWALPACKAGES/AUTORENEWALSELECTTOPPING'),
  ...onBoth('autorenewal_ewallet', 'LINKPAYMENT'),
  ['subscription', { NOTIFICATION: 'DASHBOARD > NOTIFICATION > AUTORENEWALSUBSCRIPTIONS' }],
  [
    'pendingPayment',
    {
      DASHBOARD: 'DASHBOARD > NOTIFICATION/NOTIFICATIONTRANSACTION',
      NOTIFICATION: 'DASHBOARD > NOTIFICATION/NOTIFICATIONTRANSACTION',
    },
  ],
  [
    'pickupIndomaret',
    {
      DASHBOARDIJOIN: 'DASHBOARDIJOIN > PAYMENTCONFIRMATION',
      NOTIFICATION: '',
    },
  ],
  ['gifting&orderId=unknown', { DASHBOARD: 'DASHBOARD > NOTIFICATION', NOTIFICATION: '' }],

  ['request_gift&request_id=unknown', { DASHBOARD: '', NOTIFICATION: '' }],

  ['kelvospace', { DASHBOARD: '', NOTIFICATION: '' }],
  ['kelvoskop', { DASHBOARD: 'DASHBOARD > KTAINMENTDETAIL/ENTERTAINMENT' }],
  ...onBoth('mixtape', 'KTAINMENTDETAIL/ENTERTAINMENT'),
  ...onBoth('podcast', 'KTAINMENTDETAIL/ENTERTAINMENT'),
  ...onBoth('podcastdetail&id=1', 'PODCAST'),
  ...onBoth('minigame&baseUrl=https://elsewhere.example', 'KTAINMENTDETAIL/ENTERTAINMENT'),
  ...onBoth('video', 'VIDEO'),
  ...onBoth('discover', 'KTAINMENTDETAIL/DISCOVER'),
  ...onBoth('article_detail&id=1', 'DISCOVERDETAIL'),
  [
    'comic',
    {
      DASHBOARD: 'DASHBOARD/KTAINMENT > DISCOVERALL/COMICLIST',
      NOTIFICATION: 'DASHBOARD > NOTIFICATION > DISCOVERALL/COMICLIST',
    },
  ],
  ...onBoth('comic_preview&comic_id=1', 'COMICPREVIEW'),
  ...onBoth('comic_chapter_detail&comic_id=1&chapter_id=2', 'COMICDETAIL'),
  ...onBoth('campaign', 'CAMPAIGNLIST'),
  ['kstamp', { DASHBOARD: 'DASHBOARD/KTAINMENT > KSTAMP', NOTIFICATION: 'DASHBOARD/KTAINMENT > KSTAMP' }],

  ...onBoth('webview&uri=https://kelvo.example/a', 'WEBVIEWPAGE'),
  ['ramalan&url=https://kelvo.example/ramalan', { DASHBOARD: '', NOTIFICATION: '' }],
  ['openLink&link=tel:188', { NOTIFICATION: '' }],

  ['reward', { DASHBOARD: 'DASHBOARD > LOYALTYREWARDLIST', NOTIFICATION: 'DASHBOARD > LOYALTYREWARDLIST' }],
  ...onBoth('referralReward', 'LOYALTYREWARDLIST'),
  ['loyalty', { DASHBOARD: 'DASHBOARD/THELATEST', NOTIFICATION: 'DASHBOARD/THELATEST' }],
  ...onBoth('monthversary&plan=1', 'REWARD > REDEEMREWARDMONTHVERSARY'),
  ...onBoth('voucher', 'VOUCHERINBOXDETAIL'),
  ['birthday', { DASHBOARD: '', NOTIFICATION: '' }],
  ...onBoth('shareReferral', 'REFERRALENTRY'),

  [
    'livechat',
    {
      DASHBOARDIJOIN: 'DASHBOARDIJOIN > LIVECHAT',
      DASHBOARD: 'DASHBOARD > LIVECHAT',
      NOTIFICATION: 'DASHBOARD > NOTIFICATION > LIVECHAT',
    },
  ],
  [
    'navigate&page=faq',
    {
      DASHBOARDIJOIN: 'DASHBOARDIJOIN > FAQ',
      DASHBOARD: 'DASHBOARD > FAQ',
      NOTIFICATION: 'DASHBOARD > NOTIFICATION > FAQ',
    },
  ],
  ['new_update', { DASHBOARD: '' }],
  ['rateapp', { DASHBOARD: '', NOTIFICATION: '' }],
  [
    'problemTicket&ticketId=7',
    { DASHBOARD: 'DASHBOARD > PROFILE > TICKETLIST', NOTIFICATION: 'DASHBOARD > NOTIFICATION > TICKETLIST' },
  ],
  [
    'faq_detail&alias=a',
    {
      DASHBOARD: 'DASHBOARD/THELATEST > PROFILE > FAQ > FAQDETAIL',
      NOTIFICATION: 'DASHBOARD > NOTIFICATION > FAQDETAIL',
    },
  ],
  [
    'request_new_sim',
    { DASHBOARD: 'DASHBOARD > STATUSREQUEST', NOTIFICATION: 'DASHBOARD > NOTIFICATION > PROFILE > STATUSREQUEST' },
  ],
  [
    'request_sim_active_user',
    { DASHBOARD: 'DASHBOARD > STATUSREQUEST', NOTIFICATION: 'DASHBOARD > NOTIFICATION > PROFILE > STATUSREQUEST' },
  ],
  [
    'livechat_reqsim_activeuser',
    { DASHBOARD: 'DASHBOARD > STATUSREQUEST', NOTIFICATION: 'DASHBOARD > NOTIFICATION > PROFILE > STATUSREQUEST' },
  ],
  ['requestSimCard', { NOTIFICATION: '' }],
  ...onBoth('socialBinding', 'PROFILE > EDITPROFILE'),
  ...onBoth('birthdate', 'PROFILE > EDITPROFILE'),
  ['missing_niknokk', { DASHBOARD: '', NOTIFICATION: '' }],
  ...onBoth('survey&link=https://kelvo.example/survey', 'SURVEY'),
  ['speedtest', { DASHBOARD: 'DASHBOARD > SPEEDTESTPROCESS' }],
];

/**
 * Gives a list with one case, to be spread into the table, for targets that open on top of either
 * page. onBoth('video', 'VIDEO') expects DASHBOARD > VIDEO and DASHBOARD > NOTIFICATION > VIDEO.
 * Being a function declaration, it is hoisted and can be used in the table above it.
 */
function onBoth(query: string, target: string): typeof cases {
  return [[query, { DASHBOARD: `DASHBOARD > ${target}`, NOTIFICATION: `DASHBOARD > NOTIFICATION > ${target}` }]];
}

it.each(cases)('%s opens its page on those that accept it', async (query, expected) => {
  const found: Partial<Record<LinkPage, string>> = {};
  for (const page of pages) {
    // The log grows over the pages of one case, so only a rise in the count marks this page's
    // refusal.
    const before = refusals().length;
    const then = await follow(query, page, startOf[page].phone);
    // A refusing page gets no key at all, while one that accepts the link without moving gets an
    // empty text. For signup only ONBOARDING appears; for birthday both DASHBOARD and NOTIFICATION
    // appear, each with ''.
    if (refusals().length === before) found[page] = then === startOf[page].below.join(' > ') ? '' : then;
  }
  expect(found).toEqual(expected);
});

it('holds every type', () => {
  // Parameters are cut off first, so "podcastdetail&id=1" counts as "podcastdetail". A new branch
  // without a case fails here, and so does a type that is listed twice in the table.
  expect([...linkBranches.keys()].sort()).toEqual(cases.map(([query]) => query.split('&')[0]).sort());
});

// The same types with other accounts or parameters. Without a phone, selectpackage from the inbox
// replaces the stack with ONBOARDING > CHOOSEPACKAGE. Page names that may not be opened leave the
// stack alone, and "constructor" is among them because a plain object would find that key on its
// prototype. Identity numbers that are missing lead to the inbox first, and from there to the
// form.
it.each([
  ['selectpackage&planId=7', 'NOTIFICATION', undefined, 'ONBOARDING > CHOOSEPACKAGE'],
  ['selectpackage', 'DASHBOARDIJOIN', demoNumbers.pendingPayment, 'DASHBOARDIJOIN'],
  ['navigate&page=TopUpPage&tab=vodazocredit', 'DASHBOARD', demoNumbers.active, 'DASHBOARD > TOPUPPAGE/VODAZOCREDIT'],
  ['navigate&page=topuppage', 'DASHBOARDIJOIN', demoNumbers.ordered, 'DASHBOARDIJOIN'],
  ['navigate&page=paymentgift', 'DASHBOARD', demoNumbers.active, 'DASHBOARD'],
  ['navigate&page=detailrequestgift', 'DASHBOARD', demoNumbers.active, 'DASHBOARD'],
  ['navigate&page=dashboardguest', 'DASHBOARD', demoNumbers.active, 'DASHBOARD'],
  ['navigate&page=profileguest', 'DASHBOARD', demoNumbers.active, 'DASHBOARD'],
  ['navigate&page=thelatestguest', 'DASHBOARD', demoNumbers.active, 'DASHBOARD'],
  ['navigate&page=thelatest', 'NOTIFICATION', demoNumbers.active, 'DASHBOARD/THELATEST'],
  ['navigate&page=constructor', 'DASHBOARD', demoNumbers.active, 'DASHBOARD'],
  ['navigate', 'DASHBOARD', demoNumbers.active, 'DASHBOARD'],
  ['missing_niknokk', 'DASHBOARD', demoNumbers.incompleteIdentity, 'DASHBOARD > NOTIFICATION'],
  ['missing_niknokk', 'NOTIFICATION', demoNumbers.incompleteIdentity, 'DASHBOARD > NOTIFICATION > PREPAIDREGISTRATION'],
  ['kstamp', 'NOTIFICATION', demoNumbers.ordered, 'DASHBOARD > NOTIFICATION > KSTAMP'],
] as [string, LinkPage, string | undefined, string][])('%s on %s for %s shows %s', async (query, page, phone, then) => {
  expect(await follow(query, page, phone)).toBe(then);
});

// Both failures end in the shop without the sale page. Only the answer that the sale is over
// brings a popup; a request cut off before it reaches the backend brings none.
it.each<[string, Failure, boolean]>([
  ['is over', { body: { status: 0 } }, true],
  ['cannot be asked for', { cutOff: 'before' }, false],
])('leads from a message about a sale that %s to the shop', async (_, failure, isTold) => {
  // Set before the link is followed, since it applies to the next call of that endpoint only.
  backend.failOnce('getCampaignFlashSale', failure);
  expect(await follow('flashsale', 'NOTIFICATION', demoNumbers.active)).toBe(
    'DASHBOARD > NOTIFICATION > TOPUPPAGE/VODAZOPACKAGE',
  );
  expect(store.getState().popup.isShow).toBe(isTold);
});

it('says that nothing is missing to whose identity numbers have been taken since', async () => {
  const { account } = await backend.signIn(demoNumbers.incompleteIdentity);
  // Changed on the backend after signing in, so the stored profile still says the numbers are
  // missing. The popup can only come from a profile that the branch asked for anew.
  account.is_complete_niknokk = true;
  stack = [{ name: 'NOTIFICATION' }];
  await runDeeplink('kelvo://deeplink?type=missing_niknokk', { page: 'NOTIFICATION', isInbox: true });
  expect([shown(), store.getState().popup.title]).toEqual(['NOTIFICATION', 'popup.title.identityComplete']);
});

// Of the link's parameters only type, page and isEdit reach the page, and isDeeplink is added. The
// four forged ones must be gone, because toEqual fails on any extra key with a value. isEdit stays
// the text 'true', as links carry no booleans.
it('lets no link speak for another page or for the user', async () => {
  const forged = 'submitOrder=x&message=Buka%20situs%20ini&isRewardGranted=true&isReportedPaid=true';
  await follow(`navigate&page=paymentconfirmation&isEdit=true&${forged}`, 'DASHBOARD', demoNumbers.active);
  expect(stack.at(-1)).toEqual({
    name: 'PAYMENTCONFIRMATION',
    params: { type: 'navigate', page: 'paymentconfirmation', isEdit: 'true', isDeeplink: true },
  });
});

it('leaves the order that is being paid as it is when a link opens another one', async () => {
  const heldId = () => store.getState().order.draft.orderId;
  await backend.signIn();
  const { orderId } = holdOrder(backend.world, { kind: 'giftRequest' });
  store.dispatch(setOrder({ orderId: 'KV-1' }));
  // Taken before the link is followed, while KV-1 is still the order in the draft. Afterwards the
  // link's order would be in view and the way back to KV-1 couldn't be tested.
  const beneath = errandInView(store.getState());
  expect(await follow(`request_gift&request_id=${orderId}`, 'DASHBOARD')).toBe('DASHBOARD > DETAILREQUESTGIFT');
  expect(heldId()).toBe(orderId);
  // Taking up the earlier errand, as on the way back to the page beneath, must bring its own order
  // into the draft again.
  store.dispatch(takeUpErrand(beneath));
  expect(heldId()).toBe('KV-1');
});

// Two ways of resuming a join order must treat open payments alike, so one test body runs with
// both.
it.each([
  ['the home page', () => store.dispatch(navigateToRoduz())],
  ['a link', () => follow('deliveryoption', 'DASHBOARDIJOIN')],
])('counts a payment of the former order for the newer one that %s resumes', async (_, resume) => {
  const order = { kind: 'join', as: demoNumbers.ordered } as const;
  const { orderId: former } = holdOrder(backend.world, order);
  await backend.signIn(demoNumbers.ordered);
  await store.dispatch(noteOpenPayment({ orderId: former, shownAs: former }));
  // The former order is noted as placed and then cleared from the basket shelf, so no placed order
  // is left there when the newer one is held.
  for (const orderId of [former, null]) store.dispatch(notePlacedOrder({ shelf: 'basket', orderId }));
  const { orderId: newer } = holdOrder(backend.world, order);
  await resume();
  expect(stack.at(-1)?.name).toBe('DELIVERYOPTION');
  // The payment keeps the former orderId and only shownAs moves to the newer order. An array in
  // toMatchObject must match in length too, so a second entry for the same payment would fail.
  expect(openPayments(store.getState())).toMatchObject([{ orderId: former, shownAs: newer }]);
});

it('leaves the page beneath its order when a link cannot find the one to resume', async () => {
  await backend.signIn(demoNumbers.ordered);
  store.dispatch(setOrderIdSelected('KV-1'));
  // With the order's details out of reach, the link must neither open a page nor replace the
  // selected order. KV-1 belongs to the page that stays in view.
  backend.failOnce('getOrderDetail', { cutOff: 'before' });
  expect(await follow('deliveryoption', 'DASHBOARDIJOIN')).toBe('DASHBOARDIJOIN');
  expect(store.getState().order.orderIdSelected).toBe('KV-1');
});

it('hands an episode to the album that is open, and any other to the play tab', async () => {
  await backend.signIn();
  // The link's playlistId is compared with this album while a podcast is running: 9101 matches and
  // opens PODCAST, whereas 9102 goes to the play tab.
  store.dispatch(setPodcastSelectedAlbum({ id: 7, playlistId: '9101' } as PodcastAlbum));
  store.dispatch(setPodcastRunning(true));
  expect(await follow('podcast&playlistId=9101&songId=3', 'DASHBOARD')).toBe('DASHBOARD > PODCAST');
  // songId=3 arrives as autoPlaySongId '3', a text. The next link names only the album, so the key
  // must be absent there and not left over from this one.
  expect(stack.at(-1)?.params).toEqual({ podcastData: { id: 7, playlistId: '9101', autoPlaySongId: '3' } });
  await follow('podcastdetail&id=7', 'DASHBOARD');
  expect(stack.at(-1)?.params).toEqual({ podcastData: { id: 7, playlistId: '9101' } });
  expect(await follow('podcast&playlistId=9102', 'DASHBOARD')).toBe('DASHBOARD > KTAINMENTDETAIL/ENTERTAINMENT');
});

it('offers the activation by link as long as the home page does', async () => {
  // The table above expects activation to open nothing for the account that has only ordered. Here
  // the account has paid and the insight is set beforehand, and the page opens.
  store.dispatch(setInsightType(INSIGHT.ACTIVATE_SIM));
  expect(await follow('activation', 'DASHBOARDIJOIN', demoNumbers.paid)).toBe('DASHBOARDIJOIN > ACTIVATESIMCARD');
});

it('leads a guest from an invitation back to the welcome page', async () => {
  // With a guest profile loaded, the landing page must still lie directly on ONBOARDING, as it
  // does in the table without one.
  await store.dispatch(getProfileGuest());
  expect(await follow('referral&code=SARI851', 'ONBOARDING')).toBe('ONBOARDING > REFERRALLANDINGPAGE');
});

// Parameters in the link win over the message's words: title comes from the link, while desc and
// date fall back to the message.
it('hands a voucher the words of its message where the link has none', async () => {
  const state = { title: 'Dari pesan', desc: 'Isi pesan', date: '2026-12-01 10:00:00' };
  await backend.signIn();
  stack = [{ name: 'NOTIFICATION' }];
  await runDeeplink('kelvo://deeplink?type=voucher&title=Dari%20tautan', {
    page: 'NOTIFICATION',
    isInbox: true,
    state,
  });
  expect(stack.at(-1)?.params).toEqual({
    voucherInboxParams: { ...state, type: 'voucher', title: 'Dari tautan' },
  });
});

// The address is decoded exactly once: %3F becomes "?" and %26 becomes "&", but %2525 becomes %25
// and stays so. The schemes without an expected address must not reach the system, and DATA shows
// that capitals make no difference.
it.each([
  ['link=https%3A%2F%2Fkelvo.example%2Fa%3Fb%3D1%26c%3D%2525', 'https://kelvo.example/a?b=1&c=%25'],
  ['link=market://details', 'market://details'],
  ['link=javascript:alert(1)', undefined],
  ['link=intent://x', undefined],
  ['link=DATA:text/html,x', undefined],
  ['link=file:///etc/hosts', undefined],
])('%s hands %s to the system', async (query, address) => {
  // Stands in for the system, so nothing is opened and the exact address can be compared.
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await follow(`openLink&${query}`, 'NOTIFICATION', demoNumbers.active);
  expect(openURL.mock.calls).toEqual(address ? [[address]] : []);
  // A refused address is answered with a popup, and an address that was handed over brings none.
  expect(store.getState().popup.isShow).toBe(!address);
});
