import { useEffect, useEffectEvent, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { showPopup, useFocus, useHasFocus } from '@/components';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import type { PageOrder } from '@/features/payment/methods/pageSteps';
import { usePaymentPage } from '@/features/payment/methods/usePaymentPage';
import { PaymentView } from '@/features/payment/methods/views/PaymentView';
import { removeVoucherPopup } from '@/features/payment/popups';
import { offersVouchers, takeUpRenewal } from '@/features/payment/renew/order';
import type { VoucherReturn } from '@/features/payment/routeParams';
import { removeVoucher } from '@/features/payment/vouchers';
import { AppGoBack, AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { AUTORENEWAL } from '@/utils/constants';
import { validateNavParam } from '@/utils/navParams';
import { getStatusAutoRenewal } from '@/utils/orderStatus';
import { paySubscription } from '../paying';

declare module '@/navigation/routes' {
  interface RouteParams {
    /** A wallet has just been linked, so that the payment can go on. */
    PAYMENTAUTORENEWAL: { isFromBinding?: boolean };
  }
}

/** A link may have opened the shop on top of this page, and the user may have ordered something else there. */
const leaveOtherOrder: Thunk = async (_dispatch, _getState, visit) => void (visit.isHere() && AppGoBack());

export function PaymentAutorenewal({ navigation, route }: ScreenProps<'PAYMENTAUTORENEWAL'>) {
  const isFromBinding = validateNavParam(route.params, 'isFromBinding', false);
  const dispatch = useAppDispatch();
  const hasFocus = useHasFocus();
  const orderVoucher = useAppSelector(state => state.voucher.selectedVoucherPaymentDraft);
  const hasVoucherEntry = useAppSelector(offersVouchers);
  const [isVoucherShown, setVoucherShown] = useState(false);
  const [hasBegunLinking, setBegunLinking] = useState(false);
  // Noted rather than rewritten: with new parameters the page would take another order for its own.
  const [spentParams, setSpentParams] = useState<object>();
  // Anybody can send a link with the parameter, and only a linking that began here may pay without a tap.
  const isContinuing = isFromBinding && hasBegunLinking && route.params !== spentParams;

  const order: PageOrder = {
    usesLinkedWallets: true,
    listType: AUTORENEWAL,
    onOrder: detail => (getStatusAutoRenewal(detail) ? takeUpRenewal(detail, false) : leaveOtherOrder),
    onLinkWallet() {
      setBegunLinking(true);
      AppRouteNavigate('LINKPAYMENT', { isFromPayment: true });
    },
  };
  const { view, submitOrder, run } = usePaymentPage({
    ...order,
    navigation,
    route,
    isContinuing,
    create: placeOrder('subscription'),
    onSelect: method => insider.onSelectPaymentMethodVodazo(method?.type),
  });

  useEffect(() => {
    insider.onLoadPaymentPageVodazo();
    Analytic.onDidMountPaymentPage(false);
  }, []);

  const openVouchers = (param: VoucherReturn = {}) =>
    AppRouteNavigate('VOUCHERPAYMENTMENU', { submitOrder, from: 'PAYMENTAUTORENEWAL', param });

  const pay = paySubscription({ order, submitOrder, run, onChooseVoucher: openVouchers });

  function endLinking() {
    setBegunLinking(false);
    setSpentParams(route.params);
  }

  useFocus(() => isContinuing || endLinking());
  const payOn = useEffectEvent(() => {
    if (isContinuing) run(own => own(pay).finally(endLinking));
  });
  useEffect(() => payOn(), [isContinuing]);

  return (
    <PaymentView
      {...view}
      orderVoucher={orderVoucher}
      isHideFeatureVoucher={!hasVoucherEntry}
      modalDetailVoucher={isVoucherShown && hasFocus}
      validateOrder={() => run(pay)}
      navigateToVoucherPayment={() => openVouchers()}
      onPressRemoveVoucher={() => dispatch(showPopup(removeVoucherPopup(() => run(removeVoucher(submitOrder)))))}
      onPressModalDetailVoucher={() => setVoucherShown(!isVoucherShown)}
    />
  );
}
