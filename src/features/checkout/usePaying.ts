import { useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { showPopup, useLatest, type useScreenCalls } from '@/components';
import { canPayRest } from '@/features/catalogue/flashSale/stock';
import { kCoinOf } from '@/features/orders/amounts';
import type { SoldOutItem } from '@/features/orders/orderHelper';
import { isKnownMethod } from '@/features/payment/dispatch';
import {
  sendDataAnalyticContinuePayment,
  sendDataAnalyticSoldOutFSItem,
} from '@/features/payment/methods/soldOutReports';
import { pay, type Payment } from '@/features/payment/paying';
import { unknownMethodPopup } from '@/features/payment/popups';
import type { SubmitOrder } from '@/features/payment/routeParams';
import { AppRoutePush } from '@/navigation/reference';
import { useAppDispatch } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import type { ShownMethod } from './loading';
import { askAboutBalance, dropSoldOutItems } from './paying';

interface Options {
  method?: ShownMethod;
  refreshMethod: Thunk;
  submitOrder: SubmitOrder;
  send: ReturnType<typeof useScreenCalls>['send'];
  leave: () => unknown;
  onChooseVoucher: Payment['onChooseVoucher'];
}

const chooseMethod = () => AppRoutePush('PAYMENTVODAZO', { isNewCheckOut: true });

export function usePaying({ method, refreshMethod, submitOrder, send, leave, onChooseVoucher }: Options) {
  const dispatch = useAppDispatch();
  const [soldOut, setSoldOut] = useState({ visible: false, items: [] as SoldOutItem[], agreedType: '' });
  const { items, agreedType } = soldOut;
  const closeSheet = () => setSoldOut({ ...soldOut, visible: false });

  const payment: Payment | undefined = method && {
    from: 'VODAZOCHECKOUT',
    submitOrder,
    run: send,
    shown: { method, refresh: refreshMethod, chooseOther: chooseMethod },
    ask: askAboutBalance(method),
    onChooseVoucher,
    onSoldOut(packages) {
      setSoldOut({ visible: true, items: packages, agreedType: method.type });
      sendDataAnalyticSoldOutFSItem(packages);
    },
  };

  function submit(agreed?: string) {
    if (!payment) return chooseMethod();
    const type = payment.shown?.method.type;
    if (isKnownMethod(type)) return send(pay(payment, { isAgreed: type === agreed }));
    dispatch(showPopup({ ...unknownMethodPopup, imageType: 'imgPaymentFailed' }));
  }
  const latestSubmit = useLatest(submit);

  return {
    pay(total: number) {
      Analytic.onPressCheckoutConfirm({ total_purchase: String(total), kCoin: String(kCoinOf(total)) });
      submit();
    },
    changeMethod() {
      Analytic.onPressCheckoutChangePayment();
      chooseMethod();
    },
    soldOutSheet: {
      visible: soldOut.visible,
      listSelectedItem: items,
      isVodazo: true,
      onRequestClose: closeSheet,
      onPressEdit(group: 'bundleFS' | 'addonFS') {
        sendDataAnalyticSoldOutFSItem(items, group);
        closeSheet();
        send(dropSoldOutItems(items, { submitOrder, leave }));
      },
      onPressButton() {
        sendDataAnalyticContinuePayment(items);
        closeSheet();
        // What is left may have to be paid by another method than the whole.
        const onPay = canPayRest(items) ? () => latestSubmit()(agreedType) : undefined;
        send(dropSoldOutItems(items, { submitOrder, leave }, onPay));
      },
    },
  };
}
