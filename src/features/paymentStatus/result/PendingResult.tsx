import { useState } from 'react';
import { showPopup } from '@/components';
import { noteWarning } from '@/features/payment/paidCheck';
import type { Action, OrderPageProps } from '@/features/receipts/pageProps';
import { AppRouteNavigate } from '@/navigation/reference';
import { useAppDispatch } from '@/store/hooks';
import { doNothing } from '@/store/shapes';
import type { OrderDetail } from '@/store/slices/order';
import { ModalChangePaymentMethod } from '../views/ModalChangePaymentMethod';
import { PaymentPendingAlfamart } from '../views/PaymentPendingAlfamart';
import { PaymentPendingIndomaret } from '../views/PaymentPendingIndomaret';
import { PaymentPendingJenius } from '../views/PaymentPendingJenius';
import { PaymentPendingOutlet } from '../views/PaymentPendingOutlet';
import { PaymentPendingPayAtLocation } from '../views/PaymentPendingPayAtLocation';
import { PaymentPendingRetailink } from '../views/PaymentPendingRetailink';
import { PaymentPendingVirtualAccount } from '../views/PaymentPendingVirtualAccount';
import { PaymentProcessing } from '../views/PaymentProcessing';
import { openPaymentInstruction } from './exits';
import type { PendingPageName } from './pageChoice';

type Props = OrderPageProps & {
  page: PendingPageName;
  orderDetail: OrderDetail;
  goHome: Action;
  changeMethod: Action;
  isReportedPaid: boolean;
};

const pages = {
  payAtLocation: PaymentPendingPayAtLocation,
  indomaret: PaymentPendingIndomaret,
  alfamart: PaymentPendingAlfamart,
  retailink: PaymentPendingRetailink,
  outlet: PaymentPendingOutlet,
  jenius: PaymentPendingJenius,
  processing: PaymentProcessing,
  virtualAccount: PaymentPendingVirtualAccount,
};

const navigateToNearestOutlet = () =>
  AppRouteNavigate('PICKUP', { isPaymentConfirmation: true, isNearestOutlet: true });

export function PendingResult({ page, goHome, changeMethod, isReportedPaid, ...order }: Props) {
  const dispatch = useAppDispatch();
  const [isAsking, setAsking] = useState(false);
  const Page = pages[page];
  const warnOfSecondCharge = () =>
    dispatch(
      showPopup({
        title: 'paymentConfirmation.processing.changeTitle',
        desc: 'paymentConfirmation.processing.change',
        leftButtonTitle: 'changePaymentMethod.button',
        onPressLeft() {
          void dispatch(noteWarning());
          changeMethod();
        },
        rightButtonTitle: 'popup.button.cancel',
        onPressRight: doNothing,
      }),
    );
  const askToChange = () => (page === 'processing' ? warnOfSecondCharge() : setAsking(true));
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
      <Page
        {...order}
        {...buttons}
        isReportedPaid={isReportedPaid}
        onPressPaymentInstruction={() => openPaymentInstruction(order.orderDetail)}
      />
      <ModalChangePaymentMethod visible={isAsking} onPress={confirm} onRequestClose={() => setAsking(false)} />
    </>
  );
}
