import { useState } from 'react';
import { showPopup, useErrand, useLoad } from '@/components';
import { hasOrderedNewSim } from '@/features/orders/simRequestStatus';
import { knownCredit } from '@/features/quota/credit';
import { useQuota } from '@/features/quota/useQuota';
import { getFeatureStatus } from '@/features/settings/actions';
import { useSwitch } from '@/features/settings/switches';
import { AppRoutePush } from '@/navigation/reference';
import type { ScreenNavigation } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { doNothing } from '@/store/shapes';
import type { PaymentMethod } from '@/store/slices/payment';
import { basketPage } from '../basketPage';
import { kindOf, type PaymentPage } from '../kinds';
import { pay, type PaymentSteps } from '../paying';
import { shownOrder } from '../paymentRequest';
import { removeVoucherPopup } from '../popups';
import { useSubmitOrder, type OrderRecipe } from '../recreation';
import { paymentDataAnalytic } from '../reports';
import type { VoucherReturn } from '../routeParams';
import { useHeldPage } from '../useHeldPage';
import { useWayFromMethods } from '../useWayFromMethods';
import { removeVoucher } from '../vouchers';
import { onSelectErrorEwallet } from '../wallets/linkedWallet';
import { readWalletBalance } from '../wallets/listSteps';
import { mappingEwalletAndPayment, needsRelink } from './mappers';
import { loadPaymentPage, type PageLoad } from './pageLoad';
import { useMethodChoice } from './useMethodChoice';
import { usePageSteps } from './usePageSteps';
import type { PaymentViewProps } from './views/PaymentView';

interface Options extends PaymentSteps, Pick<PageLoad, 'onOrder'>, Pick<OrderRecipe, 'create'> {
  navigation: Parameters<typeof useHeldPage>[0] & Pick<ScreenNavigation, 'isFocused'>;
  route: { name: PaymentPage; params?: object };
  /** A payment goes on by itself: coming back into view must not empty the page under it. */
  isContinuing?: boolean;
  onSelect?: (method?: PaymentMethod) => unknown;
  onOpenCart?: () => unknown;
}

/** What the pages that draw `PaymentView` share. Spread `view` into it, and start every step with `run`. */
export function usePaymentPage(options: Options) {
  const { route, create, isChangePaymentMethod = false } = options;
  const { shop, usesLinkedWallets, takesVouchers, isGift } = kindOf(route.name);
  const dispatch = useAppDispatch();
  const order = useAppSelector(state => state.order.draft);
  const orderDetail = useAppSelector(shownOrder);
  const orderVoucher = useAppSelector(state => state.voucher.selectedVoucherPaymentDraft);
  const balance = useAppSelector(knownCredit);
  const isActivated = useAppSelector(state => state.profile.isActivated);
  const wallets = useAppSelector(state => state.ewallet.ewalletList);
  const isOrderRequestSim = useAppSelector(hasOrderedNewSim);
  const canLink = useSwitch('LINK_PAYMENT');
  const { chosen, ...choice } = useMethodChoice();
  const [openSheet, setOpenSheet] = useState<'cart' | 'voucher'>();
  const [areGoodsRefused, setGoodsRefused] = useState(false);
  const [hasNoWayBack, setNoWayBack] = useState(false);
  const { goBack } = useHeldPage(options.navigation, false, useWayFromMethods(isChangePaymentMethod, hasNoWayBack));

  useErrand(route.params, shop && !isChangePaymentMethod ? basketPage : undefined);
  const loadPage = loadPaymentPage({ ...options, from: route.name });
  const { submitOrder, isRecreating } = useSubmitOrder({ create, reload: loadPage });
  const load = useLoad(
    async dispatch => {
      // The user may have come back from a page that is still at it.
      if (isRecreating()) await submitOrder().catch(doNothing);
      return options.isContinuing || dispatch(loadPage);
    },
    // Another load would empty the list, with a method chosen in it.
    { reloadOnFocus: true, renews: false },
  );
  const run = usePageSteps(load.reload);
  useQuota({ enabled: isActivated });
  useLoad(getFeatureStatus());

  const data = usesLinkedWallets && canLink ? mappingEwalletAndPayment(choice.data, wallets) : choice.data;
  const isUnlinked = data.some(({ payment }) => payment.some(one => one.type === chosen?.type && needsRelink(one)));

  function openVouchers(param: VoucherReturn = {}) {
    setOpenSheet(undefined);
    if (options.navigation.isFocused()) AppRoutePush('VOUCHERPAYMENTMENU', { submitOrder, from: route.name, param });
  }

  const payment = pay({
    ...options,
    from: route.name,
    submitOrder,
    run,
    onChooseVoucher: openVouchers,
    onGoodsRefused: () => setGoodsRefused(true),
    onNoWayBack: () => setNoWayBack(true),
  });

  const view: PaymentViewProps = {
    ...choice,
    data,
    order,
    orderDetail,
    orderVoucher,
    balance,
    isGift,
    isOrderRequestSim,
    isChangePaymentMethod,
    isCartVisible: openSheet === 'cart',
    modalDetailVoucher: openSheet === 'voucher',
    isDisableButton: areGoodsRefused || isUnlinked || !chosen || !orderDetail,
    isHideFeatureVoucher: !takesVouchers,
    hasFailed: (load.hasFailed || load.data === false) && choice.data.length === 0 && !choice.isLoadingPayment,
    onRefresh: load.reload,
    onPressBack: goBack,
    onPressCart() {
      if (openSheet !== 'cart') {
        void dispatch(paymentDataAnalytic('orderDetail', isGift));
        options.onOpenCart?.();
      }
      setOpenSheet(openSheet === 'cart' ? undefined : 'cart');
    },
    onSelectPayment(method) {
      options.onSelect?.(method);
      setGoodsRefused(false);
      choice.onSelectPayment(method);
    },
    onSelectErrorEwallet: ewallet =>
      dispatch(
        ewallet.isNeedRelink
          ? onSelectErrorEwallet({ ewallet, route, isPayment: true })
          : readWalletBalance(ewallet.prefix),
      ),
    validateOrder: () => run(payment),
    navigateToVoucherPayment: () => openVouchers(),
    onPressRemoveVoucher: () => dispatch(showPopup(removeVoucherPopup(() => run(removeVoucher(submitOrder))))),
    onPressModalDetailVoucher: () => setOpenSheet(openSheet === 'voucher' ? undefined : 'voucher'),
  };

  return { view, submitOrder, run, payment, closeCart: () => setOpenSheet(undefined) };
}
