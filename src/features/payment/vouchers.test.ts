import { sampleDetail } from '@test/orderSamples';
import { resetStore } from '@test/resetStore';
import { setOrderVoucher } from '@/store/slices/order';
import { clearPopUp } from '@/store/slices/popup';
import { setSelectedVoucherPaymentDraft } from '@/store/slices/voucher';
import { store } from '@/store/store';
import { dropVoucherBelowMinimum } from './vouchers';

it('a voucher below its minimum is dropped at each load of its order, and told of once', () => {
  resetStore();
  const { dispatch, getState } = store;
  const data = { voucher_code: 'HEMAT', minimum_payment: 20_000 };
  dispatch(setSelectedVoucherPaymentDraft(data));
  const told = [1, 2].map(() => {
    dispatch(setOrderVoucher({ data }));
    dispatch(dropVoucherBelowMinimum(sampleDetail({ voucher: { code: 12001, data } })));
    expect(getState().order.draft.voucher).toBeNull();
    const { isShow } = getState().popup;
    dispatch(clearPopUp());
    return isShow;
  });
  expect(told).toEqual([true, false]);
});
