import type { VoucherPageParams } from '@/features/payment/routeParams';
import type { ScreenProps } from '@/navigation/routes';
import type { PaymentVoucher } from '@/store/slices/voucher';
import { useVoucherList } from '../choosing/useVoucherList';
import { ViewVoucherPaymentMenu } from '../choosing/ViewVoucherPaymentMenu';

declare module '@/navigation/routes' {
  interface RouteParams {
    VOUCHERPAYMENTMENU: VoucherPageParams;
  }
}

export function VoucherPaymentMenu({ navigation, route }: ScreenProps<'VOUCHERPAYMENTMENU'>) {
  const { from, submitOrder, param } = route.params ?? {};
  const { view, choose } = useVoucherList(navigation, param);

  function openDetail(voucher: PaymentVoucher) {
    if (!navigation.isFocused()) return;
    choose(voucher);
    navigation.push('VOUCHERPAYMENTDETAIL', { from, submitOrderPayment: submitOrder, fromParams: param ?? {} });
  }

  return <ViewVoucherPaymentMenu {...view} onPressVoucher={openDetail} />;
}
