import { resetStore } from '@test/resetStore';
import { setLogout } from './slices/auth';
import { clearOrder, setOrderCreditToCart, setOrderIdSelected, setPhoneGift } from './slices/order';
import { setSelectedVoucherPaymentDraft } from './slices/voucher';
import { beginErrand, errandInView, inErrand, takeUpErrand } from './errands';
import { store } from './store';

const { dispatch, getState } = store;

const inView = () => [getState().order.orderIdSelected, getState().voucher.selectedVoucherPaymentDraft?.voucher_code];

/** An order with a voucher whose errand has given way to another one. */
function leaveErrand() {
  resetStore();
  dispatch(setOrderIdSelected('first'));
  dispatch(setSelectedVoucherPaymentDraft({ voucher_code: 'HEMAT5' }));
  const left = errandInView(getState());
  dispatch(beginErrand());
  dispatch(setOrderIdSelected('second'));
  dispatch(setSelectedVoucherPaymentDraft(null));
  return left;
}

it('keeps what a late answer brings with the errand that asked', async () => {
  const left = leaveErrand();
  let seen: unknown;
  await dispatch(
    inErrand(left, async (dispatch, read) => {
      await dispatch(async dispatch => void dispatch(setOrderIdSelected('late')));
      dispatch(setOrderCreditToCart({ data: { 25000: true }, price: 25_000 }));
      seen = [read().order.orderIdSelected, read().order.cart.credit];
    }),
  );
  expect(seen).toEqual(['late', { 25000: true }]);
  expect([...inView(), getState().order.cart.credit]).toEqual(['second', undefined, { 25000: true }]);

  dispatch(takeUpErrand(left));
  expect(inView()).toEqual(['late', 'HEMAT5']);
});

it('empties the record in view alone with `clearOrder`, and all with the session', () => {
  const left = leaveErrand();
  dispatch(clearOrder());
  expect(inView()).toEqual([null, undefined]);
  dispatch(takeUpErrand(left));
  expect(inView()).toEqual(['first', 'HEMAT5']);

  dispatch(setPhoneGift('085100000002'));
  dispatch(setLogout());
  dispatch(takeUpErrand(left));
  expect(JSON.stringify(getState())).not.toMatch(/085100000002|HEMAT5|first/);
});
