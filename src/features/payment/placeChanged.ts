import { showPopup } from '@/components';
import type { Thunk } from '@/store/types';
import { keepDraftOf } from './keepDraft';
import { voucherGonePopup } from './popups';
import { isAboutVoucher } from './voucherRefusals';
import { forgetVoucher, keepVoucherDropped } from './vouchers';

/** For an order that the user has changed. A voucher that the server refuses would stop every change. */
export const placeChanged =
  (place: Thunk<unknown>): Thunk =>
  async (dispatch, getState) => {
    dispatch(keepVoucherDropped());
    const before = getState();
    try {
      await dispatch(place);
    } catch (failure) {
      if (!before.order.draft.voucher || !isAboutVoucher(failure)) throw failure;
      dispatch(forgetVoucher());
      await dispatch(place).catch((secondFailure: unknown) => {
        dispatch(keepDraftOf(before, 'failed'));
        throw secondFailure;
      });
      dispatch(showPopup(voucherGonePopup));
    }
  };
