import { useEffect, useEffectEvent, useRef } from 'react';
import { useScreenCalls } from '@/components';
import { basketLines, totalOfPositive } from '@/features/orders/basket/basketLines';
import { removeCartLine, useCartAsOrdered, useCartBasket } from '@/features/orders/basket/cartBasket';
import { AppRouteNavigate, isRouteOpen } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useLanguage } from '@/store/hooks';
import { openOrder } from '../openOrder';
import { submitCart } from '../submitCart';
import { CartView } from '../views/CartView';

declare module '@/navigation/routes' {
  interface RouteParams {
    VODAZOCART: { isEdit?: boolean; isFromFlashSale?: boolean };
  }
}

const shopTabs = { package: 'VODAZOPACKAGE', addon: 'VODAZOTOPPING', credit: 'VODAZOCREDIT' } as const;

/** The cart, the page that opened it and the shop lie over the order that is being edited. */
const PAGES_OVER_EDITED_ORDER = 3;

export function VodazoCart({ navigation, route }: ScreenProps<'VODAZOCART'>) {
  const isEdit = route.params?.isEdit ?? false;
  const isFromFlashSale = route.params?.isFromFlashSale ?? false;
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const basket = useCartBasket();
  const total = totalOfPositive(useCartAsOrdered().price);
  const { send } = useScreenCalls();

  function leave(pages: number) {
    if (navigation.isFocused()) navigation.pop(pages);
  }

  // The sale's screen removes itself at the sale's end.
  const hasSaleClosed = () => isFromFlashSale && navigation.getState().routes.at(-2)?.name !== 'VODAZOFLASHSALE';

  const lastTotal = useRef(total);
  const leaveEmptied = useEffectEvent(() => leave(isEdit ? PAGES_OVER_EDITED_ORDER - Number(hasSaleClosed()) : 1));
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
        leave(isFromFlashSale && !hasSaleClosed() ? 2 : 1);
        openOrder(page, { isEdit });
      },
    });

  return (
    <CartView
      lines={basketLines(basket, language)}
      total={total}
      goBack={() => leave(1)}
      onPressEdit={openShop}
      onRemoveLine={line => dispatch(removeCartLine(line))}
      onSubmitOrder={submit}
    />
  );
}
