/*
 * Runs the payment page of a renewal, both for a new order and for changing the method of an
 * existing one. usePaymentPage does the shared work and calls back here for reports, a sold-out
 * answer and the end of a sale. Sold-out packages land in local state, which drives a sheet. Its
 * buttons, like the cart's, turn into steps given to run.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import type { LineKind } from '@/features/orders/basket/basketLines';
import { useLentCart } from '@/features/orders/basket/useLentCart';
import type { SoldOutItem } from '@/features/orders/orderHelper';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setOrderPayment } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { sendDataAnalyticSoldOutFSItem } from '../methods/soldOutReports';
import { usePaymentPage } from '../methods/usePaymentPage';
import { PaymentView, type EditedGroup } from '../methods/views/PaymentView';
import { chooseOther, continueWithoutSoldOut, dismissSoldOut, editInShop, removeOrderItem } from '../renew/edits';
import { canBeOrderedAgain, offersVouchers, reportCartVisit, takeUpRenewal } from '../renew/order';
import type { VoucherReturn } from '../routeParams';
import { leaveSale } from '../saleEnd';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTVODAZO: VoucherReturn & {
      transactionFrom?: string;
      isChangePaymentMethod?: boolean;
      isNewCheckOut?: boolean;
    };
  }
}

/**
 * Reads the draft when dispatched, so the report carries the order as it stands at submit.
 */
const reportSubmit =
  (payment: string): Thunk =>
  async (_, getState) =>
    dynatrace.userSubmitPayment({ payment, order_data: JSON.stringify(getState().order.draft) });

export function PaymentVOdazo({ navigation, route }: ScreenProps<'PAYMENTVODAZO'>) {
  const isChangePaymentMethod = route.params?.isChangePaymentMethod ?? false;
  const isNewCheckOut = route.params?.isNewCheckOut ?? false;
  const dispatch = useAppDispatch();
  const hasVoucherEntry = useAppSelector(offersVouchers) && !isChangePaymentMethod;
  // Fixed means that the method is being changed and the order can't be ordered again. Such an
  // order gets no create and no removal of lines. A first payment is never fixed.
  const isFixed = useAppSelector(state => isChangePaymentMethod && !canBeOrderedAgain(state));
  const isReserving = useAppSelector(state => state.nontelco.isLoadingReserve);
  // A sold-out reservation counts only while the order detail has isAvailNonTelco set; without a
  // detail the result is false.
  const isItemSoldout = useAppSelector(
    ({ nontelco, order }) => nontelco.reserveStockData.isSoldout && !!order.detail?.isAvailNonTelco,
  );
  const lendCart = useLentCart();
  // The packages outlive the sheet, as closing it changes only visible.
  const [soldOut, setSoldOut] = useState({ visible: false, packages: [] as SoldOutItem[] });

  const { view, submitOrder, run, payment, closeCart } = usePaymentPage({
    navigation,
    route,
    isChangePaymentMethod,
    create: isFixed ? undefined : placeOrder('renew'),
    onOrder: takeUpRenewal,
    onOpenCart: () => dispatch(reportCartVisit()),
    onSelect(method) {
      insider.onSelectPaymentMethodVodazo(method?.type);
      dynatrace.userSelectPayment(method ?? {});
    },
    onSubmit: type => dispatch(reportSubmit(type)),
    onSent: () => dynatrace.userSuccessPayment(),
    // The page before would only lead here again.
    onSaleEnded: isChangePaymentMethod ? () => dispatch(leaveSale(chooseOther)) : undefined,
    // Replaces the packages of any earlier answer, so the sheet shows just the latest ones.
    onSoldOut(packages) {
      sendDataAnalyticSoldOutFSItem(packages);
      setSoldOut({ visible: true, packages });
    },
  });

  const open = useEffectEvent(() => {
    // Empties the method in the draft, so one chosen earlier doesn't carry over as the new choice.
    if (isChangePaymentMethod) dispatch(setOrderPayment({ url: '', type: '' }));
    insider.onLoadPaymentPageVodazo();
    Analytic.onDidMountPaymentPage(false);
    return dynatrace.userOpenPaymentPage();
  });
  // Runs once per mount; the cleanup ends the visit that this mount opened.
  useEffect(() => {
    const visit = open();
    return () => void visit?.leaveAction();
  }, []);

  // Callers build the step from the current packages before this is called, so hiding the sheet
  // takes nothing from it.
  function leaveSoldOut(step: Thunk) {
    setSoldOut({ ...soldOut, visible: false });
    run(step);
  }

  // The cart is closed and lent before the step runs. With the sold-out sheet open, the step also
  // gets its packages and the sheet is hidden first; otherwise the step runs directly.
  function edit(group?: EditedGroup) {
    closeCart();
    lendCart();
    if (soldOut.visible) leaveSoldOut(editInShop(group, submitOrder, soldOut.packages));
    else run(editInShop(group, submitOrder));
  }

  // The sheet takes a line off at once, and shows the order's own again only when it opens.
  const remove = (kind: LineKind, key: string) =>
    run(async dispatch => (await dispatch(removeOrderItem(kind, key, submitOrder))) || closeCart());

  // Confirming the sold-out sheet leads a fixed order to editing, as it can't be placed anew.
  // Other orders continue without the packages, and the payment runs from the callback. Removing a
  // line closes the cart when the removal gives back a falsy result.
  return (
    <PaymentView
      {...view}
      isNewCheckOut={isNewCheckOut}
      isLoading={isReserving}
      isItemSoldout={isItemSoldout}
      isHideFeatureVoucher={!hasVoucherEntry}
      flashsaleModal={soldOut}
      onPressEdit={edit}
      onRemoveItem={isFixed ? undefined : remove}
      onGoBackCheckout={() => AppRouteNavigate('VODAZOCHECKOUT', { isForceDelete: true })}
      validateItemFlashSale={() =>
        isFixed ? edit() : leaveSoldOut(continueWithoutSoldOut(soldOut.packages, submitOrder, () => run(payment)))
      }
      onPressSoldOutFlashSale={() => leaveSoldOut(dismissSoldOut())}
    />
  );
}
