import { useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import type { useScreenCalls } from '@/components';
import { soldOutButton } from '@/features/catalogue/flashSale/stock';
import { kCoinOf } from '@/features/orders/amounts';
import { soldOutItemsOf, type SoldOutItem } from '@/features/orders/orderHelper';
import { submitCheckoutPayment } from '@/features/payment/dispatch';
import {
  sendDataAnalyticContinuePayment,
  sendDataAnalyticSoldOutFSItem,
} from '@/features/payment/methods/soldOutReports';
import { showRenewRefusal } from '@/features/payment/refusals';
import type { SubmitOrder } from '@/features/payment/routeParams';
import { AppRoutePush } from '@/navigation/reference';
import { useAppDispatch } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { NONTELCO_OUT_OF_STOCK } from '@/utils/constants';
import type { ShownMethod } from './loading';
import { dropSoldOutItems, payRest, startPayment } from './paying';

interface Options {
  method?: ShownMethod;
  submitOrder: SubmitOrder;
  send: ReturnType<typeof useScreenCalls>['send'];
  leave: () => unknown;
  onVoucher: () => unknown;
}

const chooseMethod = () => AppRoutePush('PAYMENTVODAZO', { isNewCheckOut: true });

export function usePaying({ method, submitOrder, send, leave, onVoucher }: Options) {
  const dispatch = useAppDispatch();
  const [soldOut, setSoldOut] = useState({ visible: false, items: [] as SoldOutItem[] });
  const { items } = soldOut;
  const closeSheet = () => setSoldOut({ visible: false, items });

  function onSoldOut(refusal: unknown) {
    const packages = soldOutItemsOf(refusal);
    setSoldOut({ visible: true, items: packages });
    sendDataAnalyticSoldOutFSItem(packages);
  }

  const run = (step: Thunk) =>
    send(step, {
      onFail(failure) {
        if (failure === NONTELCO_OUT_OF_STOCK) return;
        void dispatch(showRenewRefusal(failure, { onVoucher, onSoldOut }));
      },
    });

  return {
    pay(total: number) {
      Analytic.onPressCheckoutConfirm({ total_purchase: String(total), kCoin: String(kCoinOf(total)) });
      if (!method) return chooseMethod();
      const payNow = () => run(submitCheckoutPayment(method, submitOrder));
      run(startPayment({ method, submitOrder, chooseMethod, leave }, payNow));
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
        run(dropSoldOutItems(items, { submitOrder, leave }));
      },
      onPressButton() {
        sendDataAnalyticContinuePayment(items);
        closeSheet();
        // A button that reads "change package" takes no money.
        const saysPay = soldOutButton(items, true) === 'flashsale.button.continuePay';
        const onPay = saysPay && method ? () => run(payRest(method, submitOrder)) : undefined;
        run(dropSoldOutItems(items, { submitOrder, leave }, onPay));
      },
    },
  };
}
