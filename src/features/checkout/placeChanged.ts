import { showPopup } from '@/components';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { voucherGonePopup } from '@/features/payment/popups';
import { isAboutVoucher } from '@/features/payment/recreation';
import { forgetVoucher } from '@/features/payment/vouchers';
import type { Thunk } from '@/store/types';

/** Orders the draft in place of the order in hand. A voucher that the server refuses would stop every change. */
export const placeChangedOrder: Thunk = async (dispatch, getState) => {
  const hasVoucher = getState().order.draft.voucher !== null;
  try {
    await dispatch(placeOrder('renew'));
  } catch (failure) {
    if (!hasVoucher || !isAboutVoucher(failure)) throw failure;
    dispatch(forgetVoucher());
    await dispatch(placeOrder('renew'));
    dispatch(showPopup(voucherGonePopup));
  }
};
