import { useEffect, useEffectEvent } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { useLoad, useScreenCalls } from '@/components';
import { fetchSale } from '@/features/catalogue/flashSale/actions';
import { clockUntil, useFlashSaleCountdown } from '@/features/catalogue/flashSale/countdown';
import { clearEndedOffers, endSale, useSaleInBasket } from '@/features/catalogue/flashSale/endedSale';
import { SaleShelf } from '@/features/catalogue/flashSale/SaleShelf';
import { hasNotice } from '@/features/catalogue/flashSale/stock';
import { showPackageNotice } from '@/features/catalogue/packageNotice';
import { useCartAsOrdered } from '@/features/orders/basket/cartBasket';
import { CardPrice } from '@/features/orders/views/CardPrice';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import type { FlashSaleItem } from '@/store/slices/flashsale';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { extrasReport, joinPrices, submitExtras } from '../addOns/steps';
import { reportItemPress, selectAddonHandler, selectSalePackage } from '../flashSale/steps';
import { changeOrder, editParamsOf, leaveShop, navigateABTesting, type EditParams } from '../onward';

declare module '@/navigation/routes' {
  interface RouteParams {
    CHOOSEFLASHSALE: EditParams & { isTopping?: boolean };
  }
}

export function ChooseFlashSale({ navigation, route: { params } }: ScreenProps<'CHOOSEFLASHSALE'>) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const { isEdit, submitOrder } = editParamsOf(params);
  const isTopping: boolean = params?.isTopping ?? false;
  const items = useAppSelector(({ flashsale }) => (isTopping ? flashsale.toppingDataFS : flashsale.packageDataFS));
  const draftPrice = useAppSelector(state => state.order.draft.price);
  const cart = useCartAsOrdered();
  const { send } = useScreenCalls();
  const renewal = useLoad(fetchSale(), { isGiven: true });

  const goBack = () => navigation.isFocused() && navigation.goBack();
  const sale = useFlashSaleCountdown({
    refetch: renewal.renew,
    onEnd() {
      goBack();
      void dispatch(endSale());
    },
  });
  useSaleInBasket(false, clearEndedOffers);

  const report = useEffectEvent(() => {
    const onLoad = isTopping ? Analytic.onLoadFSRoduzTopping : Analytic.onLoadFSRoduzPackage;
    onLoad({ end_time: clockUntil(sale?.endFSTime) });
  });
  useEffect(() => report(), []);

  function goOn(change: Thunk, next: () => void) {
    if (!navigation.isFocused()) return;
    if (!isEdit) {
      void dispatch(change);
      return next();
    }
    send(changeOrder(change, submitOrder));
    // Past the page that has the sale's card, to the one that shows the order.
    navigation.pop(2);
  }

  function onPressItem(item: FlashSaleItem) {
    reportItemPress(item, isTopping, sale);
    const select = () => goOn(selectSalePackage(item.id), navigateABTesting);
    if (isTopping) void dispatch(selectAddonHandler(item.id));
    else if (hasNotice(item)) dispatch(showPackageNotice(item, select));
    else select();
  }

  function navigateToAuthMenu() {
    Analytic.onSubmitItemRODUZ(extrasReport(store.getState()));
    goOn(submitExtras(), leaveShop);
  }

  return (
    <SaleShelf
      listItem={Object.values(items)}
      dataFlashSale={sale}
      activeLanguage={language}
      isSingle={!isTopping}
      isSelected={({ id }) => isTopping && Boolean(cart.addonFS?.[id])}
      onPressBack={goBack}
      onPressItem={onPressItem}
      bar={isTopping && <CardPrice price={joinPrices(cart, draftPrice)} onPress={navigateToAuthMenu} />}
    />
  );
}
