import { useErrand } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import type { ChannelParams } from '../routeParams';
import { useWalletCheckout } from '../walletApps/useWalletCheckout';
import { WalletWaiting } from '../walletApps/WalletWaiting';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTDANA: ChannelParams & { isFromInbox?: boolean };
  }
}

export function PaymentDana({ route: { params } }: ScreenProps<'PAYMENTDANA'>) {
  useErrand(params);
  const { isPaymentFailed, navigateBack } = useWalletCheckout(params);
  return (
    <WalletWaiting
      title="title.payment.waitingPembayaranDana"
      picture="dana"
      isPaymentFailed={isPaymentFailed}
      buttonTitle={params?.isFromInbox ? 'button.backToDashboard' : undefined}
      onLeave={navigateBack}
    />
  );
}
