import { useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { showPopup, useHasFocus } from '@/components';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { usePaymentPage } from '@/features/payment/methods/usePaymentPage';
import { PaymentView } from '@/features/payment/methods/views/PaymentView';
import { removeVoucherPopup } from '@/features/payment/popups';
import type { VoucherReturn } from '@/features/payment/routeParams';
import { removeVoucher } from '@/features/payment/vouchers';
import { platformName } from '@/libraries';
import { AppRouteNavigate, AppRoutePush } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { postGiftOrder } from '../actions';
import { isRequestGift } from '../catalogue/choosing';
import { giftOrder, payGift } from '../payment/paying';

const catalogueTabs = {
  bundle: 'LISTPACKAGESGIFT',
  addon: 'LISTTOPPINGSGIFT',
  credit: 'LISTCREDITSGIFT',
} as const;

export function PaymentGift({ navigation, route }: ScreenProps<'PAYMENTGIFT'>) {
  const dispatch = useAppDispatch();
  const hasFocus = useHasFocus();
  const [isRequest] = useState(() => isRequestGift(store.getState()));
  const orderVoucher = useAppSelector(state => state.voucher.selectedVoucherPaymentDraft);
  const takesVouchers = useAppSelector(
    ({ setting }) => setting.featureStatus?.VOUCHER_GIFTING?.[platformName] !== false,
  );
  const [isVoucherShown, setVoucherShown] = useState(false);

  const { view, submitOrder, run, closeCart } = usePaymentPage({
    ...giftOrder(isRequest),
    navigation,
    route,
    // A request is its sender's order, so it is only ever loaded again.
    create: isRequest ? undefined : placeOrder('gift', { post: postGiftOrder }),
  });

  function openVouchers(param?: VoucherReturn) {
    closeCart();
    AppRouteNavigate('VOUCHERPAYMENTMENU', { submitOrder, from: 'PAYMENTGIFT', param });
  }

  return (
    <PaymentView
      {...view}
      isGift
      orderVoucher={orderVoucher}
      isHideFeatureVoucher={isRequest || !takesVouchers}
      modalDetailVoucher={isVoucherShown && hasFocus}
      validateOrder={() => run(payGift({ isRequest, submitOrder, run, onChooseVoucher: openVouchers }))}
      onPressCart={() => {
        if (view.isCartVisible) Analytic.onClickDetailPaymentSendGiftClick();
        view.onPressCart?.();
      }}
      onPressEdit={group => {
        closeCart();
        const screen = group && group in catalogueTabs && catalogueTabs[group as keyof typeof catalogueTabs];
        if (screen) AppRoutePush('PACKAGEGIFT', { isEdit: true, screen });
      }}
      navigateToVoucherPayment={() => openVouchers()}
      onPressRemoveVoucher={() => dispatch(showPopup(removeVoucherPopup(() => run(removeVoucher(submitOrder)))))}
      onPressModalDetailVoucher={() => setVoucherShown(!isVoucherShown)}
    />
  );
}
