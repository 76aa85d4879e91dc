import { useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import type { useScreenCalls } from '@/components';
import { showPopup } from '@/components';
import { hasOrderedNewSim } from '@/features/orders/simRequestStatus';
import { removeVoucherPopup } from '@/features/payment/popups';
import type { SubmitOrder, VoucherReturn } from '@/features/payment/routeParams';
import { removeVoucher } from '@/features/payment/vouchers';
import { useSwitch } from '@/features/settings/switches';
import { AppRoutePush } from '@/navigation/reference';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getStatusRequestSimActiveUser } from '@/utils/orderStatus';
import type { Editing } from './useEditing';

interface Options {
  submitOrder: SubmitOrder;
  send: ReturnType<typeof useScreenCalls>['send'];
  afterSaving: Editing['afterSaving'];
}

export function useVoucher({ submitOrder, send, afterSaving }: Options) {
  const dispatch = useAppDispatch();
  const voucher = useAppSelector(state => state.voucher.selectedVoucherPaymentDraft);
  const isOn = useSwitch('VOUCHER', 'vodazo');
  const isSimRequest = useAppSelector(
    state => hasOrderedNewSim(state) || getStatusRequestSimActiveUser(state.order.detail),
  );
  const [isDetailOpen, setDetailOpen] = useState(false);
  const closeDetail = () => setDetailOpen(false);
  const remove = () => send(removeVoucher(submitOrder));

  function choose(param: VoucherReturn) {
    Analytic.onPressCheckoutVoucher();
    afterSaving(() => AppRoutePush('VOUCHERPAYMENTMENU', { param, submitOrder, from: 'VODAZOCHECKOUT' }));
  }

  return {
    isOffered: isOn && !isSimRequest,
    choose,
    card: {
      voucher: voucher?.voucher_code ? voucher : null,
      onPressAdd: () => choose({ isVoucherParam: true }),
      onPressRemove: () => dispatch(showPopup(removeVoucherPopup(remove))),
      onPressTerms: () => setDetailOpen(true),
    },
    detail: { voucher, visible: isDetailOpen, isPayment: true, onPressClose: closeDetail, onPressRedeem: closeDetail },
  };
}
