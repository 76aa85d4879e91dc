import { startTestBackend, type TestBackend } from '@test/backend';
import { resetStore } from '@test/resetStore';
import { AppRouteNavigate, AppRouteReset } from '@/navigation/reference';
import { setOrderIdSelected } from '@/store/slices/order';
import { setSelectedVoucher, type RewardVoucher } from '@/store/slices/voucher';
import { errandInView, takeUpErrand } from '@/store/errands';
import { store } from '@/store/store';
import { allOrders } from '../../../../sandbox/features/orders/state';
import {
  demoRewardVouchers as held,
  grantVoucher,
  rewardVouchersOf,
} from '../../../../sandbox/features/vouchers/rewards';
import { ok, refuse, type Account } from '../../../../sandbox/kit';
import { redeemByTypedCode } from '../outlet/steps';
import { getRewardVoucherList, loadMonthversary, openVoucher, redeemQuestion, redeemSelectedVoucher } from './steps';

jest.mock('@/navigation/reference');

let backend: TestBackend;
let account: Account;
beforeEach(async () => {
  jest.clearAllMocks();
  resetStore();
  backend = await startTestBackend();
  ({ account } = await backend.signIn());
});

const opened = () => [
  ...jest.mocked(AppRouteNavigate).mock.calls.map(([route]) => route),
  ...jest.mocked(AppRouteReset).mock.calls.map(([{ routes }]) => routes[0].name),
];

async function redeem(packageId: string) {
  await store.dispatch(loadMonthversary(packageId));
  await store.dispatch(redeemSelectedVoucher()).catch(() => {});
}

it.each([
  [ok({ plan_price: '0' }), ['PAYMENTCONFIRMATION']],
  [ok({ plan_price: '5000' }), ['PAYMENTREDEEM']],
  [ok({ plan_price: -1 }), []],
  [ok({ plan_price: null }), []],
  [ok({ plan_price: '' }), []],
  [refuse('voucher already used'), []],
])('a redeem answered with %j opens %j, or else says that it failed', async (body, routes) => {
  backend.failOnce('referralRedeem', { body });
  await redeem(held.monthversary);
  expect(opened()).toEqual(routes);
  expect(store.getState().popup.isShow).toBe(routes.length === 0);
});

it('keeps to the reward that was tapped, where another one is for the same package', async () => {
  const tapped = rewardVouchersOf(account).find(({ packageId }) => packageId === held.monthversary)!;
  grantVoucher(account, { ...tapped, code: 'NEWER' });
  await store.dispatch(loadMonthversary(held.monthversary, tapped.code));
  expect(store.getState().voucher.selected?.voucher).toBe(tapped.code);
});

it('says of a reward that was refused after its end that it has expired', async () => {
  await store.dispatch(loadMonthversary(held.monthversary));
  const ending = { ...store.getState().voucher.selected!, expired_at: '2020-01-31 23:59:59' };
  store.dispatch(setSelectedVoucher(ending));
  backend.failOnce('referralRedeem', { body: refuse('expired') });
  await store.dispatch(redeemSelectedVoucher()).catch(() => {});
  expect(store.getState().popup).toMatchObject({ isShow: true, title: 'myReward.title.rewardExpired' });
});

it('goes on to pay when only the list fails, and names its own order rather than the earlier one', async () => {
  store.dispatch(setOrderIdSelected('KV-1'));
  backend.failOnce('voucherList', { body: refuse('busy') });
  await redeem(held.pricedMonthversary);
  expect(opened()).toEqual(['PAYMENTREDEEM']);
  const { orderId } = allOrders(backend.world).at(-1)!.order;
  expect(store.getState()).toMatchObject({ order: { orderIdSelected: orderId }, popup: { isShow: false } });
});

it('leaves the order before to its own page', async () => {
  store.dispatch(setOrderIdSelected('KV-1'));
  const errand = errandInView(store.getState());
  await redeem(held.pricedMonthversary);
  store.dispatch(takeUpErrand(errand));
  expect(store.getState().order.orderIdSelected).toBe('KV-1');
});

it('does not take an earlier use at an outlet for its own when the answer is lost', async () => {
  await store.dispatch(getRewardVoucherList());
  const { data } = store.getState().voucher.unusedRewardVoucherState;
  const voucher = data.find(({ package_id }) => String(package_id) === held.outlet)!;
  store.dispatch(setSelectedVoucher(voucher));
  rewardVouchersOf(account).find(({ code }) => code === voucher.voucher)!.usedAt = Date.now() - 3_600_000;
  backend.failOnce('redeemRewardAdsora', { cutOff: 'before' });
  expect(await store.dispatch(redeemByTypedCode('OUTLET01'))).toBe(false);
  expect(store.getState().popup).toMatchObject({ isShow: true, title: 'loyalty.adsora.voucherAlreadyUsed' });
});

it('is redeemed at the next press where the request was lost and the server had refused to show the voucher', async () => {
  await store.dispatch(loadMonthversary(held.monthversary));
  const lift = backend.fail('voucherDetail', { body: refuse('busy') });
  backend.failOnce('referralRedeem', { cutOff: 'before' });
  await store.dispatch(redeemSelectedVoucher()).catch(() => {});
  expect(store.getState().popup.title).toBe('popup.title.stillChecking');
  lift();
  await store.dispatch(redeemSelectedVoucher());
  expect(opened()).toEqual(['PAYMENTCONFIRMATION']);
});

it('asks a question of its own while the words for a bonus are missing', () => {
  const voucher = { package_id: 1, voucher: 'A', name_id: 'Bonus 5 GB' };
  expect(redeemQuestion(null, voucher, 'id')).toMatchObject({
    title: 'Tukar Bonus 5 GB sekarang?',
    desc: expect.stringContaining('Masa aktif'),
  });
});

it.each<[Partial<RewardVoucher>, string]>([
  [{ is_sme: true, type: 'monthversary' }, 'DETAILVOUCHERREWARD'],
  [{ is_adsora: true, type: 'monthversary' }, 'REDEEMREWARDMONTHVERSARY'],
  [{ is_adsora: true }, 'DETAILVOUCHERREWARD'],
  [{ type: 'referral' }, 'REDEEMREWARD'],
])('opens %j on %s', async (kind, route) => {
  await store.dispatch(openVoucher({ package_id: 1, voucher: 'A', ...kind }));
  expect(opened()).toEqual([route]);
});

it('does not ask for the used vouchers when the unused ones failed, and leaves it to the page to say so', async () => {
  backend.failOnce('voucherList', { body: refuse('busy') });
  await expect(store.dispatch(getRewardVoucherList())).rejects.toBeTruthy();
  expect(backend.requests('voucherList')).toHaveLength(1);
  expect(store.getState()).toMatchObject({
    voucher: { unusedRewardVoucherState: { isError: true } },
    popup: { isShow: false },
  });
});
