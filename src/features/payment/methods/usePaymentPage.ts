import { useEffect, useState } from 'react';
import { useErrand, useLoad } from '@/components';
import { getStatusOrderRequestSimCard } from '@/features/orders/simRequestStatus';
import { getFeatureStatus } from '@/features/settings/actions';
import { useSwitch } from '@/features/settings/switches';
import { getPlanRemaining } from '@/features/usage/quota/actions';
import { knownCredit } from '@/features/usage/quota/credit';
import type { RouteName } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { doNothing } from '@/store/shapes';
import type { PaymentMethod } from '@/store/slices/payment';
import { shownOrder } from '../paymentRequest';
import { useSubmitOrder, type OrderRecipe } from '../recreation';
import { paymentDataAnalytic } from '../reports';
import { basketPage } from '../basketPage';
import { useHeldPage } from '../useHeldPage';
import { onSelectErrorEwallet } from '../wallets/linkedWallet';
import { hasWalletError, mappingEwalletAndPayment } from './mappers';
import { loadPaymentPage, type PageOrder } from './pageSteps';
import { useMethodChoice } from './useMethodChoice';
import { usePageSteps } from './usePageSteps';
import type { PaymentViewProps } from './views/PaymentView';

interface Options extends PageOrder, Pick<OrderRecipe, 'create'> {
  navigation: Parameters<typeof useHeldPage>[0];
  route: { name: RouteName; params?: object };
  isDisableBack?: boolean;
  /** A payment goes on by itself: coming back into view must not empty the page under it. */
  isContinuing?: boolean;
  onSelect?: (method?: PaymentMethod) => unknown;
  onOpenCart?: () => unknown;
}

/** What the pages that draw `PaymentView` share. Spread `view` into it, and start every step with `run`. */
export function usePaymentPage(options: Options) {
  const { route, create, isBasket, isDisableBack, usesLinkedWallets, isGift } = options;
  const dispatch = useAppDispatch();
  const order = useAppSelector(state => state.order.draft);
  const orderDetail = useAppSelector(shownOrder);
  const balance = useAppSelector(knownCredit);
  const isActivated = useAppSelector(state => state.profile.isActivated);
  const wallets = useAppSelector(state => state.ewallet.ewalletList);
  const isOrderRequestSim = useAppSelector(state => getStatusOrderRequestSimCard(state.profile));
  const canLink = useSwitch('LINK_PAYMENT');
  const { chosen, ...choice } = useMethodChoice();
  const [isCartVisible, setCartVisible] = useState(false);
  const [blockedBy, setBlockedBy] = useState<'wallet' | 'page'>();
  const { goBack } = useHeldPage(options.navigation, isDisableBack);

  useErrand(route.params, isBasket ? basketPage : undefined);
  const { submitOrder, isRecreating } = useSubmitOrder({ create, reload: loadPaymentPage(options) });
  const load = useLoad(async run => isRecreating() || options.isContinuing || run(loadPaymentPage(options)), {
    reloadOnFocus: true,
  });
  const run = usePageSteps(load.reload);
  useLoad(getPlanRemaining(), { enabled: isActivated && balance === null, reloadOnFocus: true });

  useEffect(() => void dispatch(getFeatureStatus()).catch(doNothing), [dispatch]);

  const data = usesLinkedWallets && canLink ? mappingEwalletAndPayment(choice.data, wallets) : choice.data;
  const isWalletDown = data.some(({ payment }) => payment.some(hasWalletError));
  const isBlocked = blockedBy === 'page' || (blockedBy === 'wallet' && isWalletDown);

  const view: PaymentViewProps = {
    ...choice,
    data,
    order,
    orderDetail,
    balance,
    isOrderRequestSim,
    isCartVisible,
    isDisableBack,
    isDisableButton: isBlocked || !chosen || !orderDetail,
    hasFailed: (load.hasFailed || load.data === false) && choice.data.length === 0 && !choice.isLoadingPayment,
    onRefresh: load.reload,
    onPressBack: goBack,
    onPressCart() {
      if (!isCartVisible) {
        void dispatch(paymentDataAnalytic('orderDetail', isGift));
        options.onOpenCart?.();
      }
      setCartVisible(!isCartVisible);
    },
    onSelectPayment(method) {
      options.onSelect?.(method);
      setBlockedBy(method && hasWalletError(method) ? 'wallet' : undefined);
      choice.onSelectPayment(method);
    },
    onSelectErrorEwallet: ewallet => dispatch(onSelectErrorEwallet({ ewallet, route, isPayment: true })),
  };

  return {
    view,
    submitOrder,
    run,
    closeCart: () => setCartVisible(false),
    /** Until a method is tapped. */
    blockButton: () => setBlockedBy('page'),
  };
}
