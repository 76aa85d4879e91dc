import { useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { usePaymentPage } from '@/features/payment/methods/usePaymentPage';
import { PaymentView } from '@/features/payment/methods/views/PaymentView';
import { platformName } from '@/libraries';
import { AppRoutePush } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { postGiftOrder } from '../actions';
import { isRequestGift } from '../catalogue/choosing';
import { giftSteps } from '../payment/paying';

const catalogueTabs = {
  bundle: 'LISTPACKAGESGIFT',
  addon: 'LISTTOPPINGSGIFT',
  credit: 'LISTCREDITSGIFT',
} as const;

export function PaymentGift({ navigation, route }: ScreenProps<'PAYMENTGIFT'>) {
  const [isRequest] = useState(() => isRequestGift(store.getState()));
  const takesVouchers = useAppSelector(
    ({ setting }) => setting.featureStatus?.VOUCHER_GIFTING?.[platformName] !== false,
  );

  const { view, closeCart } = usePaymentPage({
    ...giftSteps(isRequest),
    navigation,
    route,
    // A request is its sender's order, so it is only ever loaded again.
    create: isRequest ? undefined : placeOrder('gift', { post: postGiftOrder }),
  });

  return (
    <PaymentView
      {...view}
      isHideFeatureVoucher={isRequest || !takesVouchers}
      onPressCart={() => {
        if (view.isCartVisible) Analytic.onClickDetailPaymentSendGiftClick();
        view.onPressCart?.();
      }}
      onPressEdit={group => {
        closeCart();
        const screen = group && group in catalogueTabs && catalogueTabs[group as keyof typeof catalogueTabs];
        if (screen) AppRoutePush('PACKAGEGIFT', { isEdit: true, screen });
      }}
    />
  );
}
