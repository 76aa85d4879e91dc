/*
 * Shows the waiting page while the user pays in the ShopeePay app. The hand-over opens the app and
 * reports that through onOpened, which arms the checks. From then on a return to this app starts a
 * run that ends in paid, failed or a question to the user.
 */
import { useErrand } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import type { ChannelParams } from '../routeParams';
import { useShopeePayChecks } from '../shopeePay/useShopeePayChecks';
import { useHeldPage } from '../useHeldPage';
import { openShopeePayApp } from '../walletApps/handOver';
import { useHandOver } from '../walletApps/useHandOver';
import { WalletWaiting } from '../walletApps/WalletWaiting';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTSHOPEEPAY: ChannelParams;
  }
}

export function PaymentShopeePay({ navigation, route }: ScreenProps<'PAYMENTSHOPEEPAY'>) {
  const params = route.params ?? {};
  useErrand(route.params);
  const { isPaid, isPaymentFailed, setPaymentFailed, onOpened, navigateBack } = useShopeePayChecks(params);
  // isPaid turns true before the result page opens, so the hold covers that pause too.
  const { goBack } = useHeldPage(navigation, isPaid);
  useHandOver(params, {
    open: openShopeePayApp,
    voucherPage: 'VOUCHERPAYMENTMENU',
    setPaymentFailed,
    onOpened,
    // Nothing would ever end the wait: only a return from the app starts the checks.
    onUnchecked: navigation.goBack,
  });
  return (
    <WalletWaiting
      title="title.payment.waitingPembayaranShopeePay"
      picture="imgShopeePay"
      isPaymentFailed={isPaymentFailed}
      onLeave={navigateBack}
      onBack={goBack}
    />
  );
}
