import { useState } from 'react';
import { AppRouteNavigate } from '@/navigation/reference';
import type { OrderDetail } from '@/store/slices/order';
import type { Action, OrderPageProps } from '../pageProps';
import { ModalChangePaymentMethod } from '../views/ModalChangePaymentMethod';
import { PaymentPendingAlfamart } from '../views/PaymentPendingAlfamart';
import { PaymentPendingIndomaret } from '../views/PaymentPendingIndomaret';
import { PaymentPendingJenius } from '../views/PaymentPendingJenius';
import { PaymentPendingOutlet } from '../views/PaymentPendingOutlet';
import { PaymentPendingPayAtLocation } from '../views/PaymentPendingPayAtLocation';
import { PaymentPendingRetailink } from '../views/PaymentPendingRetailink';
import { PaymentPendingVirtualAccount } from '../views/PaymentPendingVirtualAccount';
import { openPaymentInstruction } from './exits';
import type { PendingPageName } from './pageChoice';

type Props = OrderPageProps & {
  page: PendingPageName;
  orderDetail: OrderDetail;
  goHome: Action;
  changeMethod: Action;
};

const pages = {
  payAtLocation: PaymentPendingPayAtLocation,
  indomaret: PaymentPendingIndomaret,
  alfamart: PaymentPendingAlfamart,
  retailink: PaymentPendingRetailink,
  outlet: PaymentPendingOutlet,
  jenius: PaymentPendingJenius,
  virtualAccount: PaymentPendingVirtualAccount,
};

const navigateToNearestOutlet = () =>
  AppRouteNavigate('PICKUP', { isPaymentConfirmation: true, isNearestOutlet: true });

export function PendingResult({ page, goHome, changeMethod, ...order }: Props) {
  const [isAsking, setAsking] = useState(false);
  const Page = pages[page];
  const askToChange = () => setAsking(true);
  const buttons =
    page === 'outlet' || page === 'retailink'
      ? { onPressTop: navigateToNearestOutlet, onPressBottom: goHome, onPressChangePayment: askToChange }
      : { onPressTop: goHome, onPressBottom: askToChange };

  function confirm() {
    setAsking(false);
    changeMethod();
  }

  return (
    <>
      <Page {...order} {...buttons} onPressPaymentInstruction={() => openPaymentInstruction(order.orderDetail)} />
      <ModalChangePaymentMethod visible={isAsking} onPress={confirm} onRequestClose={() => setAsking(false)} />
    </>
  );
}
