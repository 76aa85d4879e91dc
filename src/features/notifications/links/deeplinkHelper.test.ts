import { startTestBackend, type TestBackend } from '@test/backend';
import { resetStore } from '@test/resetStore';
import * as navigation from '@/navigation/reference';
import { setPopUp } from '@/store/slices/popup';
import { store } from '@/store/store';
import { demoNumbers } from '../../../../sandbox/demoAccounts';
import { runDeeplink } from './deeplinkHelper';

jest.mock('@/navigation/reference');

const moves = () =>
  Object.entries(navigation).flatMap(([name, move]) =>
    name.startsWith('AppRoute') && jest.isMockFunction(move) ? move.mock.calls.map(args => [name, ...args]) : [],
  );

const link = (query: string) => `https://kelvo.example/deeplink?${query}`;
const run = (url: string) => runDeeplink(url, { page: 'ONBOARDING' });

let backend: TestBackend;
beforeEach(async () => {
  backend = await startTestBackend();
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

it.each([
  ['a type that the page does not accept', link('type=webview&uri=x')],
  ['a type in other letters', link('type=Signup')],
  ['no parameters', 'kelvo://home'],
  ['an unknown message number', link('type=signup&messageId=7')],
  ['a wrapped link that cannot be read', 'https://link.kelvo.example/?link=%E0%A4%A'],
  ['the referral programme, for nobody', 'https://kelvo.example/program/ampliro'],
])('takes a link with %s and opens nothing', async (_, url) => {
  resetStore({ deeplink: { url } });
  const running = run(url);
  expect(store.getState().deeplink.url).toBe('');
  await running;
  expect(moves()).toEqual([]);
});

it('keeps the parameters of a wrapped link and none of its wrapper', async () => {
  await run(`https://link.kelvo.example/?link=${encodeURIComponent(link('type=signup&planId=7'))}&planId=8`);
  const params = expect.objectContaining({ planId: '7' });
  expect(moves()).toEqual([['AppRoutePushStack', [{ name: 'CHOOSEPACKAGE', params }]]]);
});

it.each([
  ['messageId=55&planId=3', 'topping', 'VODAZOTOPPING'],
  ['messageId=55&planId=constructor', 'package', 'VODAZOPACKAGE'],
  ['messageId=55', 'credit', 'VODAZOCREDIT'],
  ['messageId=60&planId=3', 'credit', 'VODAZOCREDIT'],
])('opens the top-up page for %s on %s', async (query, activeTab, screen) => {
  resetStore({ products: { productType: { 3: 'topping' } } });
  await run(link(`type=selectpackage&${query}`));
  expect(moves()).toEqual([['AppRoutePush', 'TOPUPPAGE', expect.objectContaining({ screen, params: { activeTab } })]]);
});

it.each([
  [link('type=signup'), [['AppRouteReset', { routes: [{ name: 'DASHBOARD' }] }]]],
  [link('type=guest'), []],
  ['https://kelvo.example/program/ampliro', [['AppRoutePushStack', [{ name: 'PROFILE' }, { name: 'REFERRALENTRY' }]]]],
])('treats a subscriber as one: %s', async (url, expected) => {
  await backend.signIn();
  await run(url);
  expect(moves()).toEqual(expected);
});

it('closes the popup of the page that the link leaves, unanswered', async () => {
  const onPressLeft = jest.fn();
  store.dispatch(setPopUp({ isShow: true, title: 'Gone', onPressLeft }));
  await run(link('type=signup'));
  expect(store.getState().popup.isShow).toBe(false);
  expect(onPressLeft).not.toHaveBeenCalled();
});

it('leaves the popup where a callback comes that nothing waits for', async () => {
  store.dispatch(setPopUp({ isShow: true, title: 'Log in' }));
  await run('kelvo://ciam/callback?code=late');
  expect(store.getState().popup.isShow).toBe(true);
});

it.each([
  ['a guest', 'ONBOARDING', undefined, 'guestMode.popup.desc'],
  ['a newcomer', 'DASHBOARDIJOIN', demoNumbers.ordered, 'guestMode.popup.noLine'],
] as const)("tells %s who may open a friend's link", async (_, page, phone, desc) => {
  if (phone) await backend.signIn(phone);
  const site = 'https://kelvo.example/deeplink/products';
  for (const shared of [link('type=article_detail&id=1'), `${site}?detail=kite`, site]) {
    resetStore({ profile: store.getState().profile });
    await runDeeplink(shared, { page });
    expect(store.getState().popup).toMatchObject({ isShow: true, desc });
  }
  resetStore({ profile: store.getState().profile });
  await runDeeplink(link('type=pendingPayment'), { page });
  expect(store.getState().popup.isShow).toBe(false);
});
