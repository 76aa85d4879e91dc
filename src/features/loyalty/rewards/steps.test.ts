import { startTestBackend, type TestBackend } from '@test/backend';
import { lookUpOffers } from '@/features/nearby/locationOffers';
import { getPlanRemaining } from '@/features/quota/actions';
import { PositionError } from '@/libraries';
import { AppRouteReset } from '@/navigation/reference';
import { notePaidOrder } from '@/store/slices/paymentChanges';
import { store } from '@/store/store';
import { Permission } from '@/utils/permissions';
import { getRewardPromoAfterVodazo, setRewardPromoAfterVodazo } from '@/utils/storage';
import type { Failure } from '../../../../sandbox/core/failures';
import { DAY, lineOf } from '../../../../sandbox/features/line/state';
import { earnCoins, loyaltyOf } from '../../../../sandbox/features/loyalty/members';
import { demoRewards, rewards } from '../../../../sandbox/features/loyalty/rewards';
import { ok, serverTime, type Account } from '../../../../sandbox/kit';
import { getRewardDetail } from '../actions';
import { findReward } from './finding';
import { categoryPage, voucherPage } from './pages';
import { checkValidationRedeem, redeemOrTellWhy } from './redeeming';

jest.mock('@/navigation/reference', () => ({
  ...jest.requireActual('@/navigation/reference'),
  AppRouteReset: jest.fn(),
}));
jest.mock('@/features/nearby/locationOffers', () => ({ lookUpOffers: jest.fn(async () => undefined) }));

const { dispatch, getState } = store;
const ways = { onExit: jest.fn(), onOpenSettings: jest.fn() };
const PACKAGE_FIRST = 'loyalty.modal.redeemBuyPackagesFirst.title';

let backend: TestBackend;
let account: Account;

beforeEach(async () => {
  backend = await startTestBackend();
  ({ account } = await backend.signIn());
  jest.mocked(AppRouteReset).mockClear();
});

async function redeem(package_id: string) {
  const { data } = await dispatch(getRewardDetail({ package_id }));
  await dispatch(checkValidationRedeem(data));
}

async function until(isThere: () => unknown) {
  while (!isThere()) await new Promise(resolve => setTimeout(resolve, 10));
}

const settled = () => until(() => getState().loyalty.profile && getState().loyalty.reward.length > 0);

test('a quota reward costs coins, reaches the line, and the balance follows', async () => {
  await setRewardPromoAfterVodazo({ packageId: demoRewards.data });
  await redeem(demoRewards.data);
  await settled();
  expect(getState().loyalty.profile?.kcoin).toBe(430);
  expect(lineOf(account).plans.at(-1)).toMatchObject({ id: demoRewards.data, kind: 'data', size: 1 });
  expect(getState().modal.isShow).toBe(false);
  expect(await getRewardPromoAfterVodazo()).toBe(false);
});

test('a success without data is a success, and a balance that cannot be loaded stays silent', async () => {
  backend.failOnce('redeemReward', { body: { status: 1 } });
  backend.fail('getLoyaltyProfile', { httpStatus: 500 });
  await redeem(demoRewards.data);
  await until(() => backend.requests('getLoyaltyProfile').length > 0 && getState().loyalty.reward.length > 0);
  await new Promise(resolve => setTimeout(resolve, 100));
  expect(AppRouteReset).toHaveBeenCalledWith({ routes: [expect.objectContaining({ name: 'REDEEMSUCCESS' })] });
  expect(getState().popup.isShow).toBe(false);
});

test.each<[string, Failure, number, string]>([
  ['a line that broke after the deed', { cutOff: 'after' }, 430, 'the result'],
  ["a gateway's page after the deed", { acts: true, notJson: true, httpStatus: 502 }, 430, 'the result'],
  ['a line that broke before it', { cutOff: 'before' }, 480, 'a failure'],
])('%s leaves no doubt, even when coins come in meanwhile', async (_, failure, left, end) => {
  const release = backend.hold('redeemReward', failure);
  const ending = redeem(demoRewards.data).then(
    () => 'the result',
    () => 'a failure',
  );
  await until(() => backend.requests('redeemReward').length);
  earnCoins(account, 50, ['Beli Pulsa', 'Bought Credit'], 'coins-purchase');
  release();

  expect(await ending).toBe(end);
  expect(AppRouteReset).toHaveBeenCalledTimes(end === 'the result' ? 1 : 0);
  expect(loyaltyOf(account).kcoin).toBe(left + 50);
  expect(getState().modal.isShow).toBe(false);
  if (end === 'the result') await settled();
});

test('a reward whose try was lost is not taken for redeemed because another one of its price was', async () => {
  const { data, message } = demoRewards;
  jest.replaceProperty(
    rewards.find(({ id }) => id === message)!,
    'kcoin',
    50,
  );
  backend.failOnce('redeemReward', { cutOff: 'before' });
  await expect(redeem(data)).rejects.toBeTruthy();
  await redeem(message);
  await redeem(data);
  expect(loyaltyOf(account).kcoin).toBe(380);
  await settled();
});

test.each(['tooDear', 'soldOut', 'inJakarta'] as const)('a refused redeem (%s) costs nothing', async kind => {
  await expect(redeem(demoRewards[kind])).rejects.toMatchObject({ status: 0 });
  expect(loyaltyOf(account).kcoin).toBe(480);
  expect(AppRouteReset).not.toHaveBeenCalled();
  expect(getState().modal.isShow).toBe(false);
});

test('an answer that holds no reward is a failure', async () => {
  backend.failOnce('getDetailReward', { body: { status: 1 } });
  await expect(dispatch(getRewardDetail({ package_id: demoRewards.data }))).rejects.toMatchObject({ isSuccess: false });
});

test.each<[string, () => unknown, 'resolves' | 'rejects']>([
  ['coins that were spent on another phone', () => (loyaltyOf(account).kcoin = 10), 'resolves'],
  ['nothing that can be seen', () => backend.failOnce('redeemReward', { body: { status: 0 } }), 'rejects'],
])('a refusal for %s is told by the page or by a popup', async (_, spoil, ending) => {
  const { data } = await dispatch(getRewardDetail({ package_id: demoRewards.data }));
  spoil();
  await expect(dispatch(redeemOrTellWhy(data)))[ending].toMatchObject(ending === 'resolves' ? data : { status: 0 });
  expect(getState().loyalty.profile?.kcoin).toBe(loyaltyOf(account).kcoin);
});

test.each([
  ['after its last day', -1, 'myReward.title.rewardExpired'],
  ['on its last day', 0, 'popup.title.default'],
])('a reward that is refused %s', async (_, days, title) => {
  const { data } = await dispatch(getRewardDetail({ package_id: demoRewards.data }));
  const expiredDate = serverTime(Date.now() + days * DAY).slice(0, 10);
  backend.failOnce('redeemReward', { body: { status: 0 } });
  await dispatch(redeemOrTellWhy({ ...data, expiredDate })).catch(() => {});
  expect(getState().popup.title).toBe(title);
});

test('without a package a special reward is left to the server only while the quota is unknown or older than a payment', async () => {
  lineOf(account).plans = [];
  await redeem(demoRewards.specialEvent);
  expect(getState().popup).toMatchObject({ isShow: true, title: PACKAGE_FIRST });
  expect(backend.requests('redeemReward')).toHaveLength(1);

  await dispatch(getPlanRemaining());
  await redeem(demoRewards.specialEvent);
  expect(backend.requests('redeemReward')).toHaveLength(1);

  dispatch(notePaidOrder({ orderId: 'KV-1', stage: 'carriedOut', since: Date.now() }));
  await redeem(demoRewards.specialEvent);
  expect(backend.requests('redeemReward')).toHaveLength(2);
});

test.each([
  ['denied', '', { title: 'loyalty.modal.rewardActivateLocationBO.title' }],
  ['granted', 'Bandung%20Raya', { titleParams: { location: 'Bandung Raya' } }],
  ['granted', '100%', { titleParams: { location: '100%' } }],
] as const)(
  'a location link with the permission %s and the place "%s" says why',
  async (answer, lboLocation, popup) => {
    jest.spyOn(Permission, 'requestPermission').mockResolvedValue(answer);
    expect(await dispatch(findReward({ isDeeplinkLBO: true, slug: 'tea-garden', lboLocation }, ways))).toBeUndefined();
    expect(getState().popup).toMatchObject({ isShow: true, ...popup });
  },
);

test.each([
  ['NETWORK_ERROR', 'a failure', false],
  [new PositionError('timeout'), 'a failure', false],
  [{ status: 0 }, undefined, true],
])('after a lookup that ends in %j only the server calls a reward out of reach', async (failure, end, isTold) => {
  jest.spyOn(Permission, 'requestPermission').mockResolvedValue('granted');
  jest.mocked(lookUpOffers).mockRejectedValueOnce(failure);
  const finding = dispatch(findReward({ isDeeplinkLBO: true, slug: 'tea-garden', lboLocation: 'Jakarta' }, ways));
  expect(await finding.catch(() => 'a failure')).toBe(end);
  expect(getState().popup.isShow).toBe(isTold);
});

test('each page holds its own rows; one without a last page ends the list, and a refused one fails', async () => {
  expect(await dispatch(categoryPage(2, 1))).toMatchObject({ rows: { length: 10 }, isLast: false });
  expect(await dispatch(categoryPage(2, 2))).toMatchObject({ rows: { length: 1 }, isLast: true });
  backend.failOnce('getListRewardByCategory', { body: ok({ data: [{ package_id: '1' }] }) });
  expect(await dispatch(categoryPage(2, 1))).toMatchObject({ rows: { length: 1 }, isLast: true });

  backend.failOnce('getListVoucher', { body: { status: 0 } });
  await expect(dispatch(voucherPage(1))).rejects.toThrow();
});
