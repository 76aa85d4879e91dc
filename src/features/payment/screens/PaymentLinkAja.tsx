/*
 * Shows the waiting page for a LinkAja payment; useWalletCheckout runs the checkout from the
 * route's params and returns the failed flag and the way out, and the page gets no back handler of
 * its own.
 */
import { useErrand } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import type { ChannelParams } from '../routeParams';
import { useWalletCheckout } from '../walletApps/useWalletCheckout';
import { WalletWaiting } from '../walletApps/WalletWaiting';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTLINKAJA: ChannelParams;
  }
}

export function PaymentLinkAja({ route: { params } }: ScreenProps<'PAYMENTLINKAJA'>) {
  useErrand(params);
  const { isPaymentFailed, navigateBack } = useWalletCheckout(params);
  return (
    <WalletWaiting
      title="title.payment.waitingPembayaranLinkAja"
      picture="linkaja"
      isPaymentFailed={isPaymentFailed}
      onLeave={navigateBack}
    />
  );
}
