/*
 * Checks the voucher and referral actions by dispatching them to the real store against a test
 * backend. Each test signs in first, may replace one backend answer through `failOnce`, and then
 * compares both the promise's outcome and the state left behind.
 */
import { startTestBackend } from '@test/backend';
import { postRedeemReferral } from '@/features/loyalty/referralActions';
import { store } from '@/store/store';
import { demoRewardVouchers } from '../../../sandbox/features/vouchers/rewards';
import {
  getDetailRewardVoucher,
  getUnusedRewardVoucher,
  getUsedRewardVoucher,
  getVoucherPaymentSearch,
} from './actions';

const { dispatch } = store;
/**
 * A function, not a value, so that each call sees the state after the latest dispatch.
 */
const held = () => store.getState().voucher;

async function start() {
  const backend = await startTestBackend();
  await backend.signIn();
  return backend;
}

test('reward pages are joined and counted, and the used list takes over `list` but not the badge', async () => {
  await start();
  await dispatch(getUnusedRewardVoucher({ params: { per_page: 2 } }));
  await dispatch(getUnusedRewardVoucher({ params: { per_page: 2, page: 2 }, isLoadMore: true }));
  // Two pages of two give four different codes; a page loaded twice or replaced would leave two.
  expect(new Set(held().list.map(({ voucher }) => voucher)).size).toBe(4);
  expect(held()).toMatchObject({ badgeVoucher: 4, unusedRewardVoucherState: { current_page: 2, data: held().list } });

  // The used list has one entry, so a badge still at 4 shows that it counts unused vouchers only.
  await dispatch(getUsedRewardVoucher({ params: { is_redeem: 1 } }));
  expect(held()).toMatchObject({ badgeVoucher: 4, list: [{ package_id: demoRewardVouchers.used, is_redeem: true }] });
});

// Each row holds the replaced answer and the expected state after a first load of two. An empty
// list is a valid answer and clears the rows, and a null entry is dropped. An answer without a
// list, or a refusal, keeps the two old rows but sets the badge to null.
test.each([
  ['an empty list', { status: 1, data: { data: [] } }, { badge: 0, rows: 0, isError: false }],
  [
    'an unreadable entry',
    { status: 1, data: { data: [null, { voucher: 'A' }] } },
    { badge: 1, rows: 1, isError: false },
  ],
  ['no list', { status: 1, data: {} }, { badge: null, rows: 2, isError: false }],
  ['a refusal', { status: 0 }, { badge: null, rows: 2, isError: true }],
])('a reload that brings %s', async (_, body, expected) => {
  const backend = await start();
  const load = () => dispatch(getUnusedRewardVoucher({ params: { per_page: 2 } }));
  await load();
  // Set after the first load, so that the reload is the one to receive it.
  backend.failOnce('voucherList', { body });
  // `allSettled` turns a rejection into a value, so the state can be checked in the refused case
  // too.
  const [{ status }] = await Promise.allSettled([load()]);

  const { data, isError, isLoading } = held().unusedRewardVoucherState;
  expect({ badge: held().badgeVoucher, rows: data.length, isError }).toEqual(expected);
  // Loading ends either way, but only the refusal rejects.
  expect([isLoading, status]).toEqual([false, expected.isError ? 'rejected' : 'fulfilled']);
});

test('the detail of a voucher that is not held leaves none selected', async () => {
  await start();
  // Selects a voucher first; otherwise the null at the end would prove nothing.
  await dispatch(getDetailRewardVoucher({ package: demoRewardVouchers.monthversary }));
  expect(held().selected?.type).toBe('monthversary');
  await expect(dispatch(getDetailRewardVoucher({ package: '1' }))).resolves.toEqual([]);
  expect(held().selected).toBeNull();
});

test('a search that succeeds with nothing has found nothing', async () => {
  const backend = await start();
  // The status says success, yet the empty data makes the action reject with that same status 1.
  backend.failOnce('voucherPaymentList', { body: { status: 1, data: [] } });
  await expect(dispatch(getVoucherPaymentSearch({ params: { search: 'X' } }))).rejects.toMatchObject({ status: 1 });
  expect(held().voucherPaymentSearch).toEqual({ isLoading: false, isError: true, data: null });
});

test('a redeemed bonus is priced into the draft', async () => {
  const backend = await start();
  // The price arrives as a string, and the draft is expected to hold the number 10000.
  backend.failOnce('referralRedeem', { body: { status: 1, data: { plan_name: '12 GB', plan_price: '10000' } } });
  await dispatch(postRedeemReferral({ body: { voucher: 'RF2SARI', package_id: demoRewardVouchers.pricedReferral } }));
  const { order, referral } = store.getState();
  expect([order.draft.price?.bonus, referral.bonusInfo?.title]).toEqual([10_000, '12 GB']);
});
