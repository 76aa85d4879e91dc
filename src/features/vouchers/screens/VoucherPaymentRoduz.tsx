import { useState } from 'react';
import type { VoucherPageParams } from '@/features/payment/routeParams';
import { ModalDetailVoucher } from '@/features/payment/views/ModalDetailVoucher';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { PaymentVoucher } from '@/store/slices/voucher';
import { applyOverReferral, applyVoucher, askToGiveUpReferral } from '../choosing/applying';
import { useApplying } from '../choosing/useApplying';
import { useVoucherList } from '../choosing/useVoucherList';
import { ViewVoucherPaymentMenu } from '../choosing/ViewVoucherPaymentMenu';

declare module '@/navigation/routes' {
  interface RouteParams {
    VOUCHERPAYMAENTIJOIN: VoucherPageParams;
  }
}

export function VoucherPaymentRoduz({ navigation, route }: ScreenProps<'VOUCHERPAYMAENTIJOIN'>) {
  const { from, submitOrder, param } = route.params ?? {};
  const dispatch = useAppDispatch();
  const hasReferral = useAppSelector(state => Boolean(state.order.detail?.referral_code));
  const { view, choose, dropChoice } = useVoucherList(navigation, param);
  const { apply, isApplying } = useApplying(from);
  const [voucher, setVoucher] = useState<PaymentVoucher>();
  const [isOpen, setOpen] = useState(false);

  function open(tapped: PaymentVoucher) {
    choose(tapped);
    setVoucher(tapped);
    setOpen(true);
  }

  function close() {
    if (!isApplying) dropChoice();
    setOpen(false);
  }

  function redeem() {
    setOpen(false);
    if (!voucher) return;
    if (!hasReferral) apply(applyVoucher(voucher, submitOrder));
    else dispatch(askToGiveUpReferral(() => apply(applyOverReferral(voucher, submitOrder)), dropChoice));
  }

  return (
    <>
      <ViewVoucherPaymentMenu isRoduz {...view} isHeld={isApplying} onPressVoucher={open} />
      <ModalDetailVoucher voucher={voucher} visible={isOpen} onPressClose={close} onPressRedeem={redeem} />
    </>
  );
}
