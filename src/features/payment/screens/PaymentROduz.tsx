import { useEffect, useEffectEvent, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { useLoad } from '@/components';
import { getLogisticList } from '@/features/delivery/couriers/actions';
import { getFeatureStatus } from '@/features/settings/actions';
import { platformName } from '@/libraries';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setOrderPayment } from '@/store/slices/order';
import type { PaymentMethod } from '@/store/slices/payment';
import type { RootState } from '@/store/types';
import { validateNavParam } from '@/utils/navParams';
import { saveCartEdit } from '../join/order';
import { useJoinCatalogue } from '../join/useJoinCatalogue';
import { useJoinPayment } from '../join/useJoinPayment';
import { ViewChoosePayment } from '../join/ViewChoosePayment';
import { useHeldPage } from '../useHeldPage';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTIJOIN: { isChangePaymentMethod?: boolean };
  }
}

const NO_METHOD = { url: '', type: '' };

/** Unlike other switches this one is on while the server says nothing of it. */
const takesVouchers = ({ profile, setting }: RootState) =>
  !profile.isRequestSIM && Number(setting.featureStatus?.VOUCHER?.[platformName]?.roduz ?? true) !== 0;

export function PaymentROduz({ navigation, route }: ScreenProps<'PAYMENTIJOIN'>) {
  const isChangePaymentMethod = validateNavParam(route.params, 'isChangePaymentMethod', false);
  const dispatch = useAppDispatch();
  const profileId = useAppSelector(state => state.profile.id);
  const categories = useAppSelector(state => state.payment.categories);
  const isListing = useAppSelector(state => state.payment.isLoading);
  const chosenType = useAppSelector(state => state.order.draft.payment?.type);
  const orderDetail = useAppSelector(state => state.order.detail);
  const orderVoucher = useAppSelector(state => state.voucher.selectedVoucherPaymentDraft);
  const referral = useAppSelector(state => state.referral);
  const hasVouchers = useAppSelector(takesVouchers);

  const order = useJoinPayment(navigation, isChangePaymentMethod);
  const { goBack } = useHeldPage(navigation, order.isReplaced);
  useJoinCatalogue(isChangePaymentMethod);
  useLoad(getLogisticList(), { enabled: isChangePaymentMethod });
  useLoad(getFeatureStatus());

  const [folded, setFolded] = useState({ of: categories, names: [] as string[] });
  const closed = folded.of === categories ? folded.names : [];
  const toggle = (name: string) =>
    setFolded({
      of: categories,
      names: closed.includes(name) ? closed.filter(other => other !== name) : [...closed, name],
    });

  const open = useEffectEvent(() => {
    if (isChangePaymentMethod) dispatch(setOrderPayment(NO_METHOD));
    Analytic.onDidMountPaymentPage(true);
    insider.onLoadPaymentPage(profileId);
    return dynatrace.userOpenPaymentPageRoduz();
  });
  useEffect(() => {
    const visit = open();
    return () => {
      visit?.leaveAction();
      dispatch(setOrderPayment(NO_METHOD));
    };
  }, [dispatch]);

  function choose(method?: PaymentMethod) {
    dynatrace.userSelectPaymentRoduz(method ?? {});
    dispatch(
      setOrderPayment(method && method.type !== chosenType ? { url: method.url, type: method.type } : NO_METHOD),
    );
  }

  const isLoadingPayment = isListing || order.isLoading;
  const isCovered = useAppSelector(state => state.modal.isShow);

  return (
    <ViewChoosePayment
      methods={{
        data: categories,
        expand: Object.fromEntries(categories.map(({ category }) => [category, !closed.includes(category)])),
        chosenType,
        isLoadingPayment,
        hasFailed: categories.length === 0 && !isLoadingPayment && !isCovered,
        isDisableBack: order.isReplaced,
        onRefresh: order.reload,
        onPressBack: goBack,
        onPressExpend: toggle,
        onSelectPayment: choose,
      }}
      {...{ orderDetail, orderVoucher, referral, isChangePaymentMethod }}
      soldOut={order.soldOut}
      isHideFeatureVoucher={isChangePaymentMethod || !hasVouchers}
      validateOrder={order.pay}
      onPressAddCart={() => navigation.push('CHOOSEADDON', { isEdit: true, submitOrder: order.submitOrder })}
      onPressSaveCart={kept => dispatch(saveCartEdit(kept, order.submitOrder))}
      navigateToPackage={order.choosePackage}
      navigateToVoucherPayment={order.chooseVoucher}
      onPressRemoveVoucher={order.askToRemoveVoucher}
      onPressEdit={order.editSold}
      validateItemFlashSale={order.continueWithoutSold}
      onPressSoldOutFlashSale={order.closeSoldOut}
    />
  );
}
