import { formatDashboardInsightLatest } from '@/features/hosts/content/records';
import { AppRouteNavigate } from '@/navigation/reference';
import type { InsightLatestItem } from '@/store/slices/dashboard';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { openInAppBrowser } from '@/utils/webPages';
import { startTestBackend, type TestBackend } from '@test/backend';
import { demoProducts } from '../../../sandbox/features/catalogue/products';
import { onPressCard } from './cardActions';
import { initProductPromo, noPromotions } from './promotions';

jest.mock('@/navigation/reference');
jest.mock('@/utils/webPages');

let backend: TestBackend;
beforeEach(async () => {
  jest.mocked(AppRouteNavigate).mockClear();
  jest.mocked(openInAppBrowser).mockReset().mockRejectedValue(undefined);
  backend = await startTestBackend();
  await backend.signIn();
});

const card = (type: string, fields: Partial<InsightLatestItem> = {}): InsightLatestItem => ({
  ...formatDashboardInsightLatest({ type, plan_id: '', destination: false } as never, 1),
  ...fields,
});

async function press(pressed: InsightLatestItem, promotions = noPromotions) {
  const steps: Promise<unknown>[] = [];
  onPressCard(pressed, promotions, (step: Thunk) => steps.push(store.dispatch(step)));
  await Promise.all(steps);
}

const packageCard = card('package_promo', { planId: Number(demoProducts.promo) });
const toppingCard = card('topping_promo', { planId: demoProducts.topping });
const news = card('webview');

test.each([
  [undefined, [packageCard, news, toppingCard]],
  ['getAddonData', [packageCard, news]],
  ['getPromoPackages', [news, toppingCard]],
] as const)('only products on sale keep their cards (failing: %s)', async (failing, kept) => {
  if (failing) backend.failOnce(failing, { body: { status: 0 } });
  const offSale = [
    card('package_promo'),
    card('package_promo', { planId: 'constructor' }),
    card('topping_promo', { planId: 9 }),
  ];
  await store.dispatch(initProductPromo([packageCard, ...offSale, news, toppingCard]));
  expect(store.getState().dashboard.insightLatest).toEqual(kept);
});

test('a lost answer takes no known product away, and brings none', async () => {
  const cards = [packageCard, toppingCard];
  const known = await store.dispatch(initProductPromo(cards));
  backend.fail('getPromoPackages', { httpStatus: 502, notJson: true });
  backend.fail('getAddonData', { cutOff: 'before' });
  expect(await store.dispatch(initProductPromo(cards, known))).toEqual({ ...known, isLost: true });
  expect(store.getState().dashboard.insightLatest).toEqual(cards);

  await store.dispatch(initProductPromo(cards));
  expect(store.getState().dashboard.insightLatest).toEqual([]);
});

test('a topping card orders its topping, and nothing before the products are there', async () => {
  await press(toppingCard);
  expect(backend.requests('createOrder')).toEqual([]);

  await press(toppingCard, await store.dispatch(initProductPromo([toppingCard])));
  expect(backend.requests('createOrder')).toHaveLength(1);
  expect(JSON.stringify(backend.requests('createOrder')[0].body)).toContain(demoProducts.topping);
  expect(AppRouteNavigate).toHaveBeenCalledWith('PAYMENTVODAZO', { isChangePaymentMethod: false });
});

const site = 'https://news.example/page';

test.each<[string, InsightLatestItem, unknown[][]]>([
  ['a route', card('regular', { destination: 'nontelcoshop' }), [['NONTELCOSHOP']]],
  ['no route', card('regular', { destination: 'constructor' }), []],
  ['no destination', card('regular'), []],
  [
    'a missing identity, before any campaign',
    card('incomplete_niknokk', { campaignDesc: 'x' }),
    [['PREPAIDREGISTRATION']],
  ],
  ['a web page', card('webview', { destination: site }), [['CAMPAIGNWEBVIEW']]],
  [
    'a browser page where there is no browser',
    card('webview', { destination: `${site}?isInAppBrowser=false` }),
    [['WEBVIEWPAGE', { uri: `${site}?isInAppBrowser=false` }]],
  ],
  [
    'a stranger that passes for the games portal gets no token',
    card('ramalan', { destination: `${site}/mini-games` }),
    [['WEBVIEWPAGE', { uri: `${site}/mini-games` }]],
  ],
  [
    'the horoscope gets the sealed user',
    card('ramalan', { destination: `${site}/ramalan` }),
    [['WEBVIEWPAGE', { uri: expect.stringMatching(/ramalan\?v2code=.+/) }]],
  ],
  ['no web address', card('ramalan', { destination: 'javascript:alert(1)' }), []],
])('a card leads on: %s', async (_, pressed, routes) => {
  await press(pressed);
  expect(jest.mocked(AppRouteNavigate).mock.calls).toEqual(routes);
});
