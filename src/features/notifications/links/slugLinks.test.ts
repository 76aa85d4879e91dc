import { startTestBackend } from '@test/backend';
import * as navigation from '@/navigation/reference';
import type { RouteEntry } from '@/navigation/routes';
import { getFeatureStatus } from '@/features/settings/actions';
import { store } from '@/store/store';
import { runDeeplink } from './deeplinkHelper';

jest.mock('@/navigation/reference');

const written = ({ name, params }: RouteEntry) => {
  const values = Object.entries({ ...params }).filter(([, value]) => value !== '' && value !== null);
  return [name, ...values.map(([key, value]) => `${key}=${String(value)}`)].join(' ');
};

function moves() {
  const { AppRouteNavigate, AppRoutePushStack, AppRouteReset } = jest.mocked(navigation);
  return [
    ...AppRouteReset.mock.calls.map(([{ routes }]) => ['reset', ...routes.map(written)]),
    ...AppRoutePushStack.mock.calls.map(([entries]) => ['open', ...entries.map(written)]),
    ...(AppRouteNavigate as jest.Mock).mock.calls.map(([name, params]) => ['open', written({ name, params })]),
  ];
}

async function follow(slug: string, page: 'DASHBOARD' | 'NOTIFICATION' = 'DASHBOARD') {
  const backend = await startTestBackend();
  await backend.signIn();
  await store.dispatch(getFeatureStatus());
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  await runDeeplink(`https://kelvo.example/deeplink/${slug}`, { page });
  return moves();
}

it.each([
  [
    'package?cart=hemat',
    ['reset', 'DASHBOARD', 'TOPUPPAGE slugType=package?cart= slugValue=hemat screen=VODAZOPACKAGE'],
  ],
  [
    'package?utm_source=wa&cart=103',
    ['reset', 'DASHBOARD', 'TOPUPPAGE slugType=package?cart= slugValue=103 screen=VODAZOPACKAGE'],
  ],
  ['package?other=1', ['reset', 'DASHBOARD', 'TOPUPPAGE screen=VODAZOPACKAGE']],
  [
    'topping?category=game',
    ['reset', 'DASHBOARD', 'TOPUPPAGE slugType=topping?category= slugValue=game screen=VODAZOTOPPING'],
  ],
  ['credit', ['reset', 'DASHBOARD', 'TOPUPPAGE screen=VODAZOCREDIT']],
  [
    'products?detail=kaos',
    ['reset', 'DASHBOARD screen=KTAINMENT', 'NONTELCOSHOP slugValue=kaos slugType=products?detail='],
  ],
  ['rewards', ['open', 'LOYALTYREWARDLIST', 'REWARDLIST screen=VOUCHERLIST']],
  ['rewards_merchant', ['open', 'LOYALTYREWARDLIST', 'REWARDLIST screen=BRANDLIST']],
  [
    'rewards?detail=coffee&location=jakarta',
    ['open', 'DETAILLOYALTYREWARD slug=coffee isDeeplinkLBO=true lboLocation=jakarta'],
  ],
  [
    'rewards?category=2-100%25-makan-%26-minum',
    ['reset', 'DASHBOARD', 'LOYALTYREWARDLIST', 'LISTREWARDBYCATEGORY categoryId=2 categoryName=100% makan & minum'],
  ],
  [
    'rewards?category=12-makan-minum',
    ['reset', 'DASHBOARD', 'LOYALTYREWARDLIST', 'LISTREWARDBYCATEGORY categoryId=12 categoryName=Makan minum'],
  ],
])('%s', async (slug, expected) => {
  expect(await follow(slug)).toEqual([expected]);
});

it('opens a shop above the inbox that the link was tapped in', async () => {
  expect(await follow('package?checkout=hemat', 'NOTIFICATION')).toEqual([
    ['open', 'DASHBOARD', 'TOPUPPAGE slugType=package?checkout= slugValue=hemat screen=VODAZOPACKAGE'],
  ]);
});

it.each(['rewards?other=1', 'rewards?brand=unknown', 'elsewhere'])('%s opens nothing', async slug => {
  expect(await follow(slug)).toEqual([]);
});
