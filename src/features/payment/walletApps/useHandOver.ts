import { useEffect, useEffectEvent, useState } from 'react';
import { showPopup, useScreenCalls } from '@/components';
import { amountWithoutVoucher } from '@/features/orders/amounts';
import { AppRouteNavigate } from '@/navigation/reference';
import { useAppDispatch } from '@/store/hooks';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { isHandled, isVoucherRefusal, PAYMENT_UNCHECKED } from '../failures';
import { orderOnScreen, type VoucherUse } from '../paymentRequest';
import { unusableVoucherPopup } from '../popups';
import type { ChannelParams } from '../routeParams';
import { forgetVoucher, refusedVoucherOf } from '../vouchers';

interface Options {
  open: (voucher: VoucherUse) => Thunk;
  voucherPage: 'VOUCHERPAYMAENTIJOIN' | 'VOUCHERPAYMENTMENU';
  setPaymentFailed: (isFailed: boolean) => void;
  onOpened?: () => void;
  /** The app was not opened, and the user has been told that the order may be paid. */
  onUnchecked?: () => void;
}

/** Requests the payment when the page opens, and switches to the wallet's app. */
export function useHandOver({ from, submitOrder }: ChannelParams, options: Options) {
  const { open, voucherPage, setPaymentFailed, onOpened, onUnchecked } = options;
  const dispatch = useAppDispatch();
  const calls = useScreenCalls();
  const [attempt, setAttempt] = useState<{ voucher: VoucherUse }>({ voucher: 'carried' });

  function request(voucher: VoucherUse) {
    function payWithoutVoucher() {
      setPaymentFailed(false);
      dispatch(forgetVoucher());
      setAttempt({ voucher: 'none' });
    }
    const chooseAnother = () =>
      AppRouteNavigate(voucherPage, { from, submitOrder, param: refusedVoucherOf(store.getState()) });

    calls.send(open(voucher), {
      onDone: onOpened,
      onFail(failure) {
        if (isVoucherRefusal(failure)) {
          const amount = amountWithoutVoucher(orderOnScreen(store.getState()));
          dispatch(showPopup(unusableVoucherPopup(amount, payWithoutVoucher, chooseAnother)));
        } else if (failure === PAYMENT_UNCHECKED) onUnchecked?.();
        else if (!isHandled(failure)) setPaymentFailed(true);
      },
    });
  }

  const start = useEffectEvent(() => request(attempt.voucher));
  useEffect(() => start(), [attempt]);
}
