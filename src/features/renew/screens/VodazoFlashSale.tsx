import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { underCover } from '@/api/underCover';
import { tellNotRefreshed, useLoad, useScreenCalls } from '@/components';
import { countCartItems } from '@/features/catalogue/detail/steps';
import { clockUntil, useFlashSaleCountdown } from '@/features/catalogue/flashSale/countdown';
import { clearEndedOffers, endSale, useSaleInBasket } from '@/features/catalogue/flashSale/endedSale';
import { openOrder } from '@/features/checkout/openOrder';
import { submitCart } from '@/features/checkout/submitCart';
import { useCartAsOrdered } from '@/features/orders/basket/cartBasket';
import { pageOverShop, useChoosingErrand } from '@/features/payment/basketPage';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { sendDataAnalyticOnLoadPage } from '../flashSale/reports';
import { pressItem, refreshSale, remindMe } from '../flashSale/steps';
import { VodazoFlashSaleView } from '../flashSale/VodazoFlashSaleView';

declare module '@/navigation/routes' {
  interface RouteParams {
    VODAZOFLASHSALE: { isEdit?: boolean; isDeeplink?: boolean };
  }
}

export function VodazoFlashSale({ navigation, route }: ScreenProps<'VODAZOFLASHSALE'>) {
  const isEdit = route.params?.isEdit ?? false;
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const cart = useCartAsOrdered();
  const packages = useAppSelector(state => state.flashsale.packageDataFS);
  const toppings = useAppSelector(state => state.flashsale.toppingDataFS);
  const items = [...Object.values(packages), ...Object.values(toppings)];
  const { send } = useScreenCalls();
  // Apart from the presses: a pull must not be lost to a permission dialog that is still open.
  const { ask } = useScreenCalls();
  const renewal = useLoad(refreshSale(), { isGiven: true });
  useChoosingErrand(pageOverShop(route.params));

  // With a target the stack takes out this screen, not the one on top.
  const leave = () => navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });

  const sale = useFlashSaleCountdown({
    whileCovered: true,
    // Without a cover: the first taps get the few pieces.
    refetch: renewal.renew,
    onEnd() {
      leave();
      void dispatch(endSale());
    },
  });

  const report = useEffectEvent(() => sale && sendDataAnalyticOnLoadPage(sale, items));
  useEffect(() => void report(), []);
  useSaleInBasket(false, clearEndedOffers);

  function onPressBack() {
    if (!navigation.isFocused()) return;
    Analytic.onClickBackFS({ end_time: clockUntil(sale?.endFSTime) });
    leave();
  }

  function refresh() {
    ask(underCover(refreshSale()), { onFail: () => dispatch(tellNotRefreshed()) });
  }

  function submitOrder() {
    if (countCartItems(cart) === 0) return;
    send(submitCart({ isEdit }), {
      onDone(page) {
        leave();
        openOrder(page, { isEdit });
      },
    });
  }

  return (
    <VodazoFlashSaleView
      cart={cart}
      listItem={items}
      dataFlashSale={sale}
      activeLanguage={language}
      onPressBack={onPressBack}
      onRefreshing={refresh}
      submitOrder={submitOrder}
      navigateToCart={() => AppRouteNavigate('VODAZOCART', { isEdit, isFromFlashSale: true })}
      onPressItem={item => dispatch(pressItem(item))}
      onPressRememberMe={item => send(remindMe(item))}
    />
  );
}
