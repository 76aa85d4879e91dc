import { View } from 'react-native';
import { dynatrace } from '@/analytics/dynatrace';
import { underCover } from '@/api/underCover';
import { sheet, useHasFocus, useScreenCalls } from '@/components';
import { clearEndedOffers, useSaleInBasket } from '@/features/catalogue/flashSale/endedSale';
import { openOrder } from '@/features/checkout/openOrder';
import { submitCart } from '@/features/checkout/submitCart';
import { pageOverShop, useChoosingErrand } from '@/features/payment/basketPage';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { BasketBar } from '../basket/BasketBar';
import { sendDataCartInsider } from '../basket/useBasket';
import { useOwnCatalogue } from '../page/ownCatalogue';
import { useSheetFlags } from '../page/useSheetFlags';
import { useToppingCatalogue } from '../toppings/loading';
import { ToppingSheets } from '../toppings/ToppingSheets';
import { useFavourites } from '../toppings/useFavourites';
import { useToppingSheets } from '../toppings/useToppingSheets';
import { ListTopping } from '../views/ListTopping';

declare module '@/navigation/routes' {
  interface RouteParams {
    PERSONALIZETOPPING: { isEdit?: boolean; autoEdit?: boolean; isDeeplink?: boolean };
  }
}

const orderCart =
  (isEdit: boolean): ReturnType<typeof submitCart> =>
  async dispatch => {
    const page = await dispatch(underCover(submitCart({ isEdit })));
    dynatrace.userSubmitOrderVodazo();
    return page;
  };

export function PersonalizeTopping({ navigation, route }: ScreenProps<'PERSONALIZETOPPING'>) {
  const isEdit = route.params?.isEdit ?? false;
  const dispatch = useAppDispatch();
  const isInFront = useHasFocus();
  const { send } = useScreenCalls();
  const catalogue = useToppingCatalogue({ isActive: useOwnCatalogue(), isEdit: true });
  const favourites = useFavourites(route.params?.autoEdit ?? false);
  const flags = useSheetFlags();
  const sheets = useToppingSheets(flags, { isPersonal: true });
  const { setModalVisible } = flags;
  useChoosingErrand(pageOverShop(route.params));
  useSaleInBasket(false, clearEndedOffers);

  function navigateToCart() {
    void dispatch(sendDataCartInsider());
    setModalVisible('toppingCategory', false);
    AppRouteNavigate('VODAZOCART', { isEdit });
  }

  function submitOrder() {
    setModalVisible('toppingCategory', false);
    send(orderCart(isEdit), { onDone: page => openOrder(page, { isEdit }) });
  }

  const footer = <BasketBar onSubmit={submitOrder} onOpen={navigateToCart} />;
  return (
    <View testID="screen-PersonalizeTopping" style={styles.page}>
      <ListTopping
        load={catalogue.toppings}
        isEdit={favourites.isEdit}
        myTopping={favourites.mine}
        moreTopping={favourites.others}
        navigationBack={navigation.goBack}
        handlerAddTopping={favourites.add}
        handlerRemoveTopping={favourites.remove}
        handlerEditListTopping={favourites.editOrSave}
        selectToppingGroupHandler={sheets.selectToppingGroupHandler}
      />
      <ToppingSheets sheets={sheets} isInFront={isInFront} catalogue={catalogue} footer={footer} />
      {footer}
    </View>
  );
}

const styles = sheet({
  page: { flex: 1 },
});
