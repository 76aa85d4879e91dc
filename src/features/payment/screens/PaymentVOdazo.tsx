import { useEffect, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { showPopup } from '@/components';
import type { LineKind } from '@/features/orders/basket/basketLines';
import type { SoldOutItem } from '@/features/orders/orderHelper';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { validateNavParam } from '@/utils/navParams';
import { usePaymentPage } from '../methods/usePaymentPage';
import { PaymentView, type EditedGroup } from '../methods/views/PaymentView';
import { removeVoucherPopup } from '../popups';
import { continueWithoutSoldOut, dismissSoldOut, editInShop, removeOrderItem } from '../renew/edits';
import { canBeOrderedAgain, offersVouchers, reportCartVisit, takeUpRenewal } from '../renew/order';
import { payRenewal } from '../renew/paying';
import type { VoucherReturn } from '../routeParams';
import { removeVoucher } from '../vouchers';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTVODAZO: VoucherReturn & {
      transactionFrom?: string;
      isChangePaymentMethod?: boolean;
      isNewCheckOut?: boolean;
    };
  }
}

export function PaymentVOdazo({ navigation, route }: ScreenProps<'PAYMENTVODAZO'>) {
  const isChangePaymentMethod = validateNavParam(route.params, 'isChangePaymentMethod', false);
  const isNewCheckOut = validateNavParam(route.params, 'isNewCheckOut', false);
  const dispatch = useAppDispatch();
  const orderVoucher = useAppSelector(state => state.voucher.selectedVoucherPaymentDraft);
  const hasVoucherEntry = useAppSelector(offersVouchers) && !isChangePaymentMethod;
  const isFixed = useAppSelector(state => isChangePaymentMethod && !canBeOrderedAgain(state));
  const isReserving = useAppSelector(state => state.nontelco.isLoadingReserve);
  const isItemSoldout = useAppSelector(
    ({ nontelco, order }) => nontelco.reserveStockData.isSoldout && !!order.detail?.isAvailNonTelco,
  );
  const [isDisableBack, setDisableBack] = useState(false);
  const [isVoucherShown, setVoucherShown] = useState(false);
  const [soldOut, setSoldOut] = useState({ visible: false, packages: [] as SoldOutItem[] });

  const { view, submitOrder, run, closeCart, blockButton } = usePaymentPage({
    navigation,
    route,
    isDisableBack: isDisableBack && isChangePaymentMethod,
    isBasket: !isChangePaymentMethod,
    usesLinkedWallets: true,
    create: isFixed ? undefined : placeOrder('renew'),
    onOrder: detail => takeUpRenewal(detail, isChangePaymentMethod),
    onOpenCart: () => dispatch(reportCartVisit()),
    onSelect(method) {
      insider.onSelectPaymentMethodVodazo(method?.type);
      dynatrace.userSelectPayment(method ?? {});
    },
  });

  useEffect(() => {
    insider.onLoadPaymentPageVodazo();
    Analytic.onDidMountPaymentPage(false);
    const visit = dynatrace.userOpenPaymentPage();
    return () => visit?.leaveAction();
  }, []);

  const openVouchers = (param: VoucherReturn = {}) =>
    AppRouteNavigate('VOUCHERPAYMENTMENU', { submitOrder, from: 'PAYMENTVODAZO', param });

  const pay = payRenewal({
    submitOrder,
    isChangePaymentMethod,
    run,
    onChooseVoucher: openVouchers,
    onSoldOut: packages => setSoldOut({ visible: true, packages }),
    onGoodsRefused: blockButton,
    onNoWayBack: () => setDisableBack(true),
  });

  function leaveSoldOut(step: Thunk) {
    setSoldOut({ ...soldOut, visible: false });
    run(step);
  }

  function edit(group?: EditedGroup) {
    closeCart();
    if (soldOut.visible) leaveSoldOut(editInShop(group, submitOrder, soldOut.packages));
    else run(editInShop(group, submitOrder));
  }

  // The sheet takes a line off at once, and shows the order's own again only when it opens.
  const remove = (kind: LineKind, key: string) =>
    run(async own => (await own(removeOrderItem(kind, key, submitOrder))) || closeCart());

  return (
    <PaymentView
      {...view}
      orderVoucher={orderVoucher}
      isNewCheckOut={isNewCheckOut}
      isChangePaymentMethod={isChangePaymentMethod}
      isLoading={isReserving}
      isItemSoldout={isItemSoldout}
      isHideFeatureVoucher={!hasVoucherEntry}
      flashsaleModal={soldOut}
      modalDetailVoucher={isVoucherShown}
      validateOrder={() => run(pay)}
      onPressEdit={edit}
      onRemoveItem={isFixed ? undefined : remove}
      navigateToVoucherPayment={() => openVouchers()}
      onPressRemoveVoucher={() => dispatch(showPopup(removeVoucherPopup(() => run(removeVoucher(submitOrder)))))}
      onPressModalDetailVoucher={() => setVoucherShown(!isVoucherShown)}
      onGoBackCheckout={() => AppRouteNavigate('VODAZOCHECKOUT', { isForceDelete: true })}
      validateItemFlashSale={() => leaveSoldOut(continueWithoutSoldOut(soldOut.packages, submitOrder, () => run(pay)))}
      onPressSoldOutFlashSale={() => leaveSoldOut(dismissSoldOut())}
    />
  );
}
