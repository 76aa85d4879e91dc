import { demoNumbers, startTestBackend } from '@test/backend';
import { getOrderDetail } from '@/features/orders/actions';
import { pendingReferralCode } from '@/features/orders/placing/builders';
import type { SubmitOrder } from '@/features/payment/routeParams';
import { setBonusPrice, setOrder, setOrderIdSelected } from '@/store/slices/order';
import { setReferral } from '@/store/slices/referral';
import { store } from '@/store/store';
import { holdOrder } from '../../../../sandbox/features/orders/held';
import { demoVouchers } from '../../../../sandbox/features/orders/vouchers';
import { applyOverReferral, applyVoucher, removeReferralAndApply } from './applying';

const { dispatch, getState } = store;
const voucher = { voucher_code: demoVouchers.fixed };
const referralOf = () => [pendingReferralCode(getState()), getState().order.draft.price?.bonus];

async function joinByReferral({ hasPackage = true } = {}) {
  const backend = await startTestBackend();
  await backend.signIn(demoNumbers.registered);
  async function order(fields: Parameters<typeof holdOrder>[1]) {
    dispatch(setOrderIdSelected(holdOrder(backend.world, { kind: 'join', ...fields }).orderId));
    await dispatch(getOrderDetail());
  }
  await order({ referralCode: 'SARI851', bonusAmount: 10_000 });
  dispatch(setReferral({ code: 'SARI851', claimedCode: 'SARI851' }));
  dispatch(setBonusPrice(10_000));
  dispatch(setOrder({ bundle: hasPackage ? { weekly: true } : null }));

  const submitted: unknown[] = [];
  const submitOrder: SubmitOrder = async () => {
    submitted.push(referralOf());
    const referralCode = pendingReferralCode(getState());
    await order(referralCode ? { referralCode } : { voucher: getState().order.draft.voucher?.data?.voucher_code });
    return 'created';
  };
  return { backend, submitOrder, submitted };
}

test.each([
  ['removed', undefined],
  ['refused', { body: { status: 0 } }],
])('with the referral %s, the order is made without the bonus and its price', async (_, answer) => {
  const { backend, submitOrder, submitted } = await joinByReferral();
  if (answer) backend.failOnce('getRemoveReferral', answer);
  await expect(dispatch(removeReferralAndApply(voucher, submitOrder))).resolves.toBe(true);
  expect(submitted).toEqual([['', 0]]);
});

test('a removal that does not get through keeps the referral and orders nothing', async () => {
  const { backend, submitOrder, submitted } = await joinByReferral();
  backend.fail('getRemoveReferral', { cutOff: 'before' });
  await expect(dispatch(removeReferralAndApply(voucher, submitOrder))).rejects.toBe('getRemoveReferral_err');
  expect([referralOf(), submitted]).toEqual([['SARI851', 10_000], []]);
});

test('a refused voucher gives the referral back to the order that stays', async () => {
  await joinByReferral();
  const refuse = () => Promise.reject({ status: 0, message: 'invalid voucher' });
  await expect(dispatch(applyOverReferral(voucher, refuse))).resolves.toBe(false);
  expect(referralOf()).toEqual(['SARI851', 10_000]);
  expect(getState()).toMatchObject({
    order: { draft: { voucher: null } },
    referral: { claimedCode: 'SARI851' },
    popup: { isShow: true, title: 'popup.title.invalidVoucher' },
  });
});

test('an order below the minimum is made again with its referral', async () => {
  const { submitOrder, submitted } = await joinByReferral();
  await expect(dispatch(applyOverReferral({ voucher_code: demoVouchers.large }, submitOrder))).resolves.toBe(false);
  expect(submitted).toEqual([
    ['', 0],
    ['SARI851', 10_000],
  ]);
  expect(referralOf()).toEqual(['SARI851', 10_000]);
  expect(getState().popup).toMatchObject({ isShow: true, title: 'popup.title.minimumVoucher' });
});

test('a bonus that is the only package is not given up', async () => {
  const { submitOrder, submitted } = await joinByReferral({ hasPackage: false });
  await expect(dispatch(applyOverReferral(voucher, submitOrder))).resolves.toBe(false);
  expect([referralOf(), submitted]).toEqual([['SARI851', 10_000], []]);
  expect(getState().popup).toMatchObject({ isShow: true, desc: 'popup.desc.newErrorVoucher' });
});

test('an order that came back without the voucher is no success', async () => {
  const { submitOrder } = await joinByReferral();
  await expect(dispatch(applyVoucher(voucher, submitOrder))).resolves.toBe(false);
  expect(getState().popup).toMatchObject({ isShow: true, desc: 'popup.desc.newErrorVoucher' });
});
