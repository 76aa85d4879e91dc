import { isUnsettled, tellingIfUnanswered, UNSETTLED } from '@/components';
import { isAlreadyUsed } from '@/features/payment/voucherRefusals';
import { setDeedMark } from '@/store/slices/api';
import type { Thunk } from '@/store/types';
import { postRedeemVoucherProfile } from '../actions';

/** The server takes a code once. So "already used" is the success of an earlier try that got no answer. */
export const redeemCode =
  (voucher_code = ''): Thunk =>
  async (dispatch, getState) => {
    const key = `code:${voucher_code}`;
    const isSecondTry = isUnsettled(key)(getState());
    const send = postRedeemVoucherProfile({ body: { voucher_code }, isShowDefaultErrorPopup: false });
    try {
      await dispatch(tellingIfUnanswered(send));
    } catch (failure) {
      if (failure === UNSETTLED) dispatch(setDeedMark({ key, value: { seen: undefined } }));
      if (!isSecondTry || !isAlreadyUsed(failure)) throw failure;
    }
    dispatch(setDeedMark({ key, value: undefined }));
  };
