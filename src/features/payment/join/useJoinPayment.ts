import { useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { underCover } from '@/api/underCover';
import { showPopup, useErrand, useLentStep, useLoad } from '@/components';
import { restoreOrderedPackage } from '@/features/catalogue/ownPackage';
import type { KeptExtras } from '@/features/orders/basket/orderLines';
import { deleteDataOutOfStock, syncDraftToCart, type SoldOutItem } from '@/features/orders/orderHelper';
import type { ScreenNavigation } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { doNothing } from '@/store/shapes';
import { store } from '@/store/store';
import type { RootState, Thunk } from '@/store/types';
import { PACKAGE } from '@/utils/constants';
import { getIsTrue } from '@/utils/values';
import { allFields, soldOutFields } from '../methods/soldOutReports';
import { basketPage } from '../basketPage';
import { usePageSteps } from '../methods/usePageSteps';
import { askToPayRest } from '../orderSteps';
import { pay } from '../paying';
import { removeVoucherPopup } from '../popups';
import type { Explainer, VoucherReturn } from '../routeParams';
import { removeVoucher } from '../vouchers';
import { loadJoinOrder, recreateJoinOrder, saveCartEdit } from './order';

const reportSubmit =
  (payment: string): Thunk =>
  async (_, getState) => {
    void insider.confirmPayment(payment);
    dynatrace.userSubmitPaymentRoduz({ payment, order_data: JSON.stringify(getState().order.draft) });
  };

const isPackage = ({ plan_type }: SoldOutItem) => plan_type === PACKAGE;
const soldOf = (items: SoldOutItem[]) => items.filter(({ isSold }) => isSold);

/** Once the sale is over. The order tells them: a draft that was built anew holds a sale's package among the others. */
const withSaleOver = ({ order }: RootState): SoldOutItem[] =>
  (order.detail?.items ?? []).map(item => ({ ...item, isSold: getIsTrue(item.is_flash_sale) }));

/** The join order's load and all that changes or pays it. */
export function useJoinPayment(
  navigation: Pick<ScreenNavigation, 'navigate' | 'push'>,
  isChangePaymentMethod: boolean,
  params?: object,
) {
  const dispatch = useAppDispatch();
  const [soldOut, setSoldOut] = useState<SoldOutItem[]>();

  const { run: submitOrder, isRunning: isRecreating } = useLentStep((explainer?: Explainer) =>
    recreateJoinOrder(isChangePaymentMethod, explainer),
  );
  const { run: saveCart } = useLentStep((kept: KeptExtras) => saveCartEdit(kept, submitOrder));
  useErrand(params, isChangePaymentMethod ? undefined : basketPage);
  const { isLoading, reload } = useLoad<void>(
    async dispatch => {
      // The user may have come back from a page that is still at it.
      if (isRecreating()) await submitOrder().catch(doNothing);
      await dispatch(loadJoinOrder(isChangePaymentMethod));
    },
    // Another load would empty the list, with a method chosen in it.
    { key: isChangePaymentMethod, reloadOnFocus: true, renews: false },
  );
  const send = usePageSteps(reload);

  const choosePackage = () => navigation.push('CHOOSEPACKAGE', { isEdit: true, submitOrder });
  const chooseVoucher = (param?: VoucherReturn) =>
    navigation.navigate('VOUCHERPAYMAENTIJOIN', { submitOrder, from: 'PAYMENTIJOIN', param });

  function showSoldOut(items: SoldOutItem[]) {
    setSoldOut(items);
    if (!soldOf(items).every(isPackage)) Analytic.onLoadFSToppingSoldOut(soldOutFields(soldOf(items)).toppings);
    Analytic.onLoadConfirmationPopUp(allFields(items));
  }

  function leaveOutSold(items: SoldOutItem[], payRest?: () => unknown) {
    setSoldOut(undefined);
    send(async (dispatch, _, visit) => {
      await dispatch(deleteDataOutOfStock(items, true));
      await dispatch(syncDraftToCart());
      if (soldOf(items).some(isPackage)) return choosePackage();
      if (isChangePaymentMethod) await dispatch(underCover(restoreOrderedPackage()));
      // By now the user may have opened something else, which would be ordered anew instead.
      if (visit.isHere() && (await submitOrder()) === 'created' && payRest) await dispatch(askToPayRest(payRest));
    });
  }

  const payment = pay({
    from: 'PAYMENTIJOIN',
    submitOrder,
    run: send,
    isChangePaymentMethod,
    onSubmit: type => dispatch(reportSubmit(type)),
    onSoldOut: showSoldOut,
    onSaleEnded: () => leaveOutSold(withSaleOver(store.getState())),
    onChooseVoucher: chooseVoucher,
  });

  return {
    isLoading,
    soldOut,
    reload,
    submitOrder,
    saveCart,
    choosePackage,
    chooseVoucher,
    pay: () => send(payment),
    askToRemoveVoucher: () => dispatch(showPopup(removeVoucherPopup(() => send(removeVoucher(submitOrder))))),
    closeSoldOut: () => setSoldOut(undefined),
    continueWithoutSold() {
      if (!soldOut) return;
      Analytic.onClickContinuePay(allFields(soldOut));
      leaveOutSold(soldOut, () => send(payment));
    },
    editSold(group: 'bundleFS' | 'addonFS') {
      if (!soldOut) return;
      const { packages, toppings } = soldOutFields(soldOf(soldOut));
      if (group === 'bundleFS') Analytic.onClickEditPackgeFSSold(packages);
      else Analytic.onClickEditToppingFSSold(toppings);
      leaveOutSold(soldOut);
    },
  };
}
