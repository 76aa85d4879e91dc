import { useAtOpening, useBackKey, useLinksFromResult } from '@/components';
import { getOrderDetail } from '@/features/orders/actions';
import { PaymentFailed } from '@/features/receipts/PaymentFailed';
import { homeRouteOf, type ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { PAYMENT_INDOMARET_MAINTENANCE } from '@/utils/constants/payment';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTMAINTENANCE: { type?: string };
  }
}

export function PaymentMaintenance({ navigation, route }: ScreenProps<'PAYMENTMAINTENANCE'>) {
  const isActivated = useAppSelector(state => state.profile.isActivated);
  const goHome = () => navigation.reset({ index: 0, routes: [{ name: homeRouteOf({ isActivated }) }] });
  const changeMethod = () =>
    navigation.navigate(isActivated ? 'PAYMENTVODAZO' : 'PAYMENTIJOIN', { isChangePaymentMethod: true });

  // For the payment page, which takes the order from the store.
  useAtOpening(getOrderDetail());
  useBackKey(goHome);
  useLinksFromResult(goHome);

  if (route.params?.type !== PAYMENT_INDOMARET_MAINTENANCE) return <PaymentFailed onPress={goHome} />;
  return (
    <PaymentFailed
      pageType={PAYMENT_INDOMARET_MAINTENANCE}
      buttonTitle="changePaymentMethod.button"
      onPress={changeMethod}
      onLeave={goHome}
    />
  );
}
