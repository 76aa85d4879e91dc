import { useEffect, useEffectEvent, useRef } from 'react';
import { useErrand, useLoad, useScreenCalls } from '@/components';
import { clearEndedOffers, useSaleInBasket } from '@/features/catalogue/flashSale/endedSale';
import { basketLines, totalOfPositive } from '@/features/orders/basket/basketLines';
import { removeCartLine, useCartAsOrdered, useCartBasket } from '@/features/orders/basket/cartBasket';
import { pageOverShop } from '@/features/payment/basketPage';
import { AppRouteNavigate, isRouteOpen } from '@/navigation/reference';
import type { RouteName, ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useLanguage } from '@/store/hooks';
import { openOrder } from '../openOrder';
import { loadCartPrices, submitCart } from '../submitCart';
import { CartView } from '../views/CartView';

declare module '@/navigation/routes' {
  interface RouteParams {
    VODAZOCART: { isEdit?: boolean; isFromFlashSale?: boolean; isDeeplink?: boolean };
  }
}

const shopTabs = { package: 'VODAZOPACKAGE', addon: 'VODAZOTOPPING', credit: 'VODAZOCREDIT' } as const;

export function VodazoCart({ navigation, route }: ScreenProps<'VODAZOCART'>) {
  const isEdit = route.params?.isEdit ?? false;
  const isFromFlashSale = route.params?.isFromFlashSale ?? false;
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const basket = useCartBasket();
  const total = totalOfPositive(useCartAsOrdered().price);
  const { send } = useScreenCalls();
  useErrand(undefined, pageOverShop(route.params));
  useLoad(loadCartPrices, { isGiven: true });
  useSaleInBasket(false, clearEndedOffers);

  /** Takes the pages beneath along, down to that one. A sale's page may have closed by itself. */
  function leave(lowest: RouteName) {
    if (!navigation.isFocused()) return;
    const { routes } = navigation.getState();
    const at = routes.findLastIndex(({ name }) => name === lowest);
    navigation.pop(at < 0 ? 1 : routes.length - at);
  }

  const lastTotal = useRef(total);
  const leaveEmptied = useEffectEvent(() => leave(isEdit ? 'TOPUPPAGE' : 'VODAZOCART'));
  useEffect(() => {
    if (total === 0 && lastTotal.current > 0) leaveEmptied();
    lastTotal.current = total;
  }, [total]);

  function openShop(kind: keyof typeof shopTabs) {
    // Links open a cart without the shop beneath, and one that starts afresh would empty it.
    const keeping = !isRouteOpen('TOPUPPAGE') && { isFromNonTelco: true };
    AppRouteNavigate('TOPUPPAGE', { screen: shopTabs[kind], ...keeping });
  }

  const submit = () =>
    send(submitCart({ isEdit }), {
      onDone: page => {
        leave(isFromFlashSale ? 'VODAZOFLASHSALE' : 'VODAZOCART');
        openOrder(page, { isEdit });
      },
    });

  return (
    <CartView
      lines={basketLines(basket, language)}
      total={total}
      goBack={() => leave('VODAZOCART')}
      onPressEdit={openShop}
      onRemoveLine={line => dispatch(removeCartLine(line))}
      onSubmitOrder={submit}
    />
  );
}
