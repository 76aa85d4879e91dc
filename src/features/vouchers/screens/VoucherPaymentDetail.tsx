import { useErrand } from '@/components';
import type { SubmitOrder, VoucherReturn } from '@/features/payment/routeParams';
import { useHeldPage } from '@/features/payment/useHeldPage';
import type { RouteName, ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { doNothing } from '@/store/shapes';
import type { PaymentVoucher } from '@/store/slices/voucher';
import type { RootState } from '@/store/types';
import { getStatusIsRenewal } from '@/utils/orderStatus';
import { applyVoucher, askToGiveUpReferral, removeReferralAndApply } from '../choosing/applying';
import { useApplying } from '../choosing/useApplying';
import { VoucherPage } from '../views/VoucherPage';

declare module '@/navigation/routes' {
  interface RouteParams {
    VOUCHERPAYMENTDETAIL: { from?: RouteName; fromParams?: VoucherReturn; submitOrderPayment?: SubmitOrder };
  }
}

const joinsByReferral = ({ profile, order: { detail } }: RootState) =>
  Boolean(detail?.referral_code) && !getStatusIsRenewal({ profile, orderDetail: detail });

export function VoucherPaymentDetail({ navigation, route }: ScreenProps<'VOUCHERPAYMENTDETAIL'>) {
  const { from, fromParams, submitOrderPayment } = route.params ?? {};
  const dispatch = useAppDispatch();
  useErrand(route.params);
  const shown = useAppSelector(state => state.voucher.selectedVoucherPayment);
  const hasReferral = useAppSelector(joinsByReferral);
  const { apply, isApplying } = useApplying(from, fromParams);
  const { goBack } = useHeldPage(navigation, isApplying);

  function redeem(voucher: PaymentVoucher) {
    if (!hasReferral) apply(applyVoucher(voucher, submitOrderPayment));
    else dispatch(askToGiveUpReferral(() => apply(removeReferralAndApply(voucher, submitOrderPayment)), doNothing));
  }

  return (
    <VoucherPage
      testID="screen-VoucherPaymentDetail"
      voucher={shown}
      isBusy={isApplying}
      onPressBack={goBack}
      onPressUse={redeem}
    />
  );
}
