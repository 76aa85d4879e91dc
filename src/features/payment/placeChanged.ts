import { showPopup } from '@/components';
import type { Thunk } from '@/store/types';
import { voucherGonePopup } from './popups';
import { isAboutVoucher } from './recreation';
import { forgetVoucher, keepVoucherDropped } from './vouchers';

/** For an order that the user has changed. A voucher that the server refuses would stop every change. */
export const placeChanged =
  (place: Thunk<unknown>): Thunk =>
  async (dispatch, getState) => {
    dispatch(keepVoucherDropped());
    const hasVoucher = getState().order.draft.voucher !== null;
    try {
      await dispatch(place);
    } catch (failure) {
      if (!hasVoucher || !isAboutVoucher(failure)) throw failure;
      dispatch(forgetVoucher());
      await dispatch(place);
      dispatch(showPopup(voucherGonePopup));
    }
  };
