import { useEffect, useState } from 'react';
import { useLoad, useScreenCalls } from '@/components';
import { getStatusOrderRequestSimCard } from '@/features/orders/simRequestStatus';
import { getFeatureStatus } from '@/features/settings/actions';
import { useSwitch } from '@/features/settings/switches';
import type { RouteName } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { doNothing } from '@/store/shapes';
import type { PaymentMethod } from '@/store/slices/payment';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { useSubmitOrder, type OrderRecipe } from '../recreation';
import { paymentDataAnalytic } from '../reports';
import { useHeldPage } from '../useHeldPage';
import { onSelectErrorEwallet } from '../wallets/linkedWallet';
import { hasWalletError, mappingEwalletAndPayment } from './mappers';
import { loadPaymentPage, type PageOrder } from './pageSteps';
import { useMethodChoice } from './useMethodChoice';
import type { PaymentViewProps } from './views/PaymentView';

interface Options extends PageOrder, Pick<OrderRecipe, 'create'> {
  navigation: Parameters<typeof useHeldPage>[0];
  route: { name: RouteName };
  isDisableBack?: boolean;
  onSelect?: (method?: PaymentMethod) => unknown;
  onOpenCart?: () => unknown;
}

/** What the pages that draw `PaymentView` share. Spread `view` into it, and start every step with `run`. */
export function usePaymentPage(options: Options) {
  const { route, create, isDisableBack, usesLinkedWallets } = options;
  const dispatch = useAppDispatch();
  const order = useAppSelector(state => state.order.draft);
  const orderDetail = useAppSelector(state => state.order.detail);
  const balance = useAppSelector(state => state.planRemaining.credits);
  const wallets = useAppSelector(state => state.ewallet.ewalletList);
  const isOrderRequestSim = useAppSelector(state => getStatusOrderRequestSimCard(state.profile));
  const canLink = useSwitch('LINK_PAYMENT');
  const choice = useMethodChoice();
  const [isCartVisible, setCartVisible] = useState(false);
  const [isBlocked, setBlocked] = useState(false);
  const { goBack } = useHeldPage(options.navigation, isDisableBack);
  const { send } = useScreenCalls();

  const loadPage = loadPaymentPage(options);
  const { submitOrder, isRecreating } = useSubmitOrder({ create, reload: loadPage });
  const load = useLoad(async own => isRecreating() || own(loadPage), { reloadOnFocus: true });

  useEffect(() => void dispatch(getFeatureStatus()).catch(doNothing), [dispatch]);

  // A re-creation that fails leaves the list empty.
  const restoreMethods = () => store.getState().payment.categories.length === 0 && load.reload();
  const isOffered = choice.data.some(({ payment }) => payment.some(({ type }) => type === choice.orderPayment?.type));

  const view: PaymentViewProps = {
    ...choice,
    data: usesLinkedWallets && canLink ? mappingEwalletAndPayment(choice.data, wallets) : choice.data,
    order,
    orderDetail,
    balance,
    isOrderRequestSim,
    isCartVisible,
    isDisableBack,
    isDisableButton: isBlocked || !isOffered,
    hasFailed: (load.hasFailed || load.data === false) && choice.data.length === 0 && !choice.isLoadingPayment,
    onRefresh: load.reload,
    onPressBack: goBack,
    onPressCart() {
      if (!isCartVisible) {
        void dispatch(paymentDataAnalytic('orderDetail'));
        options.onOpenCart?.();
      }
      setCartVisible(!isCartVisible);
    },
    onSelectPayment(method) {
      options.onSelect?.(method);
      setBlocked(!!method && hasWalletError(method));
      choice.onSelectPayment(method);
    },
    onSelectErrorEwallet: ewallet => dispatch(onSelectErrorEwallet({ ewallet, route, isPayment: true })),
  };

  return {
    view,
    submitOrder,
    run: (step: Thunk<unknown>) => send(step, { onDone: restoreMethods }),
    closeCart: () => setCartVisible(false),
    /** Until a method is tapped. */
    blockButton: () => setBlocked(true),
  };
}
