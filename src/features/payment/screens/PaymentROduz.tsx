/*
 * Lets the user choose a payment method for a join order, pay it or edit it. One hook holds the
 * methods and the pick, another pays and changes the order, and the store supplies the order,
 * voucher and referral to show; all of it meets in a single view. The isChangePaymentMethod param
 * turns on two more loads, resets the pick on opening and hides the vouchers. The visit is
 * reported at mount and ended at unmount.
 */
import { useEffect, useEffectEvent } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { useLoad } from '@/components';
import { getLogisticList } from '@/features/orders/couriers/actions';
import { getFeatureStatus } from '@/features/settings/actions';
import { platformName } from '@/libraries';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import type { PaymentMethod } from '@/store/slices/payment';
import type { RootState } from '@/store/types';
import { loadJoinCatalogue } from '../join/catalogue';
import { useJoinPayment } from '../join/useJoinPayment';
import { ViewChoosePayment } from '../join/ViewChoosePayment';
import { useMethodChoice } from '../methods/useMethodChoice';
import { shownOrder } from '../paymentRequest';
import { useHeldPage } from '../useHeldPage';
import { useWayFromMethods } from '../useWayFromMethods';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTIJOIN: { isChangePaymentMethod?: boolean; withBonus?: boolean };
  }
}

/** Unlike other switches this one is on while the server says nothing of it. */
const takesVouchers = ({ profile, setting }: RootState) =>
  !profile.isRequestSIM && Number(setting.featureStatus?.VOUCHER?.[platformName]?.roduz ?? true) !== 0;

export function PaymentROduz({ navigation, route }: ScreenProps<'PAYMENTIJOIN'>) {
  // A route without the param counts as a first payment, not as a change of method.
  const isChangePaymentMethod = route.params?.isChangePaymentMethod ?? false;
  const profileId = useAppSelector(state => state.profile.id);
  const orderDetail = useAppSelector(shownOrder);
  const orderVoucher = useAppSelector(state => state.voucher.selectedVoucherPaymentDraft);
  const referral = useAppSelector(state => state.referral);
  const hasVouchers = useAppSelector(takesVouchers);

  const choice = useMethodChoice();
  const order = useJoinPayment(navigation, isChangePaymentMethod, route.params);
  const { goBack } = useHeldPage(navigation, false, useWayFromMethods(isChangePaymentMethod));
  useLoad(loadJoinCatalogue(), { enabled: isChangePaymentMethod });
  useLoad(getLogisticList(), { enabled: isChangePaymentMethod });
  // Loaded in both modes, unlike the two above.
  useLoad(getFeatureStatus());

  // As an effect event it reads the current profile and choice without being a dependency, so the
  // effect below can keep its empty list and report one visit per mount.
  const open = useEffectEvent(() => {
    // Goes to the choice directly and not through choose, so this reset isn't reported to
    // dynatrace as a selection by the user.
    if (isChangePaymentMethod) choice.onSelectPayment();
    Analytic.onDidMountPaymentPage(true);
    insider.onLoadPaymentPage(profileId);
    return dynatrace.userOpenPaymentPageRoduz();
  });
  useEffect(() => {
    // The closure keeps the visit opened at mount, so the cleanup ends that same one. When no
    // visit came back there is nothing to end.
    const visit = open();
    return () => void visit?.leaveAction();
  }, []);

  function choose(method?: PaymentMethod) {
    dynatrace.userSelectPaymentRoduz(method ?? {});
    choice.onSelectPayment(method);
  }

  // Either hook can keep the list loading. An empty list counts as failed only when both are done:
  // with 0 methods and the order still loading, hasFailed is false.
  const isLoadingPayment = choice.isLoadingPayment || order.isLoading;
  // An open modal also holds back the failed state, so the two are not shown together.
  const isCovered = useAppSelector(state => state.modal.isShow);

  return (
    <ViewChoosePayment
      methods={{
        data: choice.data,
        expand: choice.expand,
        chosenType: choice.orderPayment?.type,
        isLoadingPayment,
        hasFailed: choice.data.length === 0 && !isLoadingPayment && !isCovered,
        onRefresh: order.reload,
        onPressBack: goBack,
        onPressExpend: choice.onPressExpend,
        onSelectPayment: choose,
      }}
      {...{ orderDetail, orderVoucher, referral, isChangePaymentMethod }}
      isDisableButton={!choice.chosen || !orderDetail}
      soldOut={order.soldOut}
      isHideFeatureVoucher={isChangePaymentMethod || !hasVouchers}
      validateOrder={order.pay}
      onPressAddCart={() => navigation.push('CHOOSEADDON', { isEdit: true, submitOrder: order.submitOrder })}
      onPressSaveCart={order.saveCart}
      navigateToPackage={order.choosePackage}
      navigateToVoucherPayment={order.chooseVoucher}
      onPressRemoveVoucher={order.askToRemoveVoucher}
      onPressEdit={order.editSold}
      validateItemFlashSale={order.continueWithoutSold}
      onPressSoldOutFlashSale={order.closeSoldOut}
    />
  );
}
