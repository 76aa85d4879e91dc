/*
 * Shows a waiting page while the user pays in the GoPay app: the hand-over opens that app and can
 * mark the payment failed, the order checks own the failed flag and the way out, and the component
 * keeps no state itself.
 */
import { useErrand } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import type { ChannelParams } from '../routeParams';
import { useHeldPage } from '../useHeldPage';
import { openGoPayApp } from '../walletApps/handOver';
import { useHandOver } from '../walletApps/useHandOver';
import { useOrderChecks } from '../walletApps/useOrderChecks';
import { WalletWaiting } from '../walletApps/WalletWaiting';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTGOPAY: ChannelParams;
  }
}

export function PaymentGoPay({ navigation, route }: ScreenProps<'PAYMENTGOPAY'>) {
  // Route params may be missing, so the hooks below get an empty object, while useErrand takes the
  // raw value.
  const params = route.params ?? {};
  useErrand(route.params);
  const { isPaymentFailed, setPaymentFailed, navigateBack } = useOrderChecks(params);
  const { goBack } = useHeldPage(navigation);
  useHandOver(params, { open: openGoPayApp, voucherPage: 'VOUCHERPAYMAENTIJOIN', setPaymentFailed });
  return (
    <WalletWaiting
      title="title.payment.waitingPembayaranGopay"
      picture="gopay"
      isPaymentFailed={isPaymentFailed}
      onLeave={navigateBack}
      onBack={goBack}
    />
  );
}
