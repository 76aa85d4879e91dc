import { useEffect, useEffectEvent, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { useFocus } from '@/components';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { usePaymentPage } from '@/features/payment/methods/usePaymentPage';
import { PaymentView } from '@/features/payment/methods/views/PaymentView';
import { offersVouchers, takeUpRenewal } from '@/features/payment/renew/order';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';

declare module '@/navigation/routes' {
  interface RouteParams {
    /** A wallet has just been linked, so that the payment can go on. */
    PAYMENTAUTORENEWAL: { isFromBinding?: boolean };
  }
}

export function PaymentAutorenewal({ navigation, route }: ScreenProps<'PAYMENTAUTORENEWAL'>) {
  const isFromBinding = route.params?.isFromBinding ?? false;
  const hasVoucherEntry = useAppSelector(offersVouchers);
  const [hasBegunLinking, setBegunLinking] = useState(false);
  // Noted rather than rewritten: with new parameters the page would take another order for its own.
  const [spentParams, setSpentParams] = useState<object>();
  // Anybody can send a link with the parameter, and only a linking that began here may pay without a tap.
  const isContinuing = isFromBinding && hasBegunLinking && route.params !== spentParams;

  const { view, run, payment } = usePaymentPage({
    navigation,
    route,
    isContinuing,
    create: placeOrder('subscription'),
    onOrder: takeUpRenewal,
    onSelect: method => insider.onSelectPaymentMethodVodazo(method?.type),
    onLinkWallet() {
      setBegunLinking(true);
      AppRouteNavigate('LINKPAYMENT', { isFromPayment: true });
    },
  });

  useEffect(() => {
    insider.onLoadPaymentPageVodazo();
    Analytic.onDidMountPaymentPage(false);
  }, []);

  function endLinking() {
    setBegunLinking(false);
    setSpentParams(route.params);
  }

  useFocus(() => isContinuing || endLinking());
  const payOn = useEffectEvent(() => {
    if (isContinuing) run(dispatch => dispatch(payment).finally(endLinking));
  });
  useEffect(() => payOn(), [isContinuing]);

  return <PaymentView {...view} isHideFeatureVoucher={!hasVoucherEntry} />;
}
