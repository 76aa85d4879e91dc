import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { underCover } from '@/api/underCover';
import { useScreenCalls } from '@/components';
import { countCartItems } from '@/features/catalogue/detail/steps';
import { openOrder } from '@/features/checkout/openOrder';
import { submitCart } from '@/features/checkout/submitCart';
import { useAppDispatch } from '@/store/hooks';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import type { SheetFlags } from '../page/useSheetFlags';
import { BasketBar } from './BasketBar';

export const sendDataCartInsider = (): Thunk => async (_, getState) => {
  const { order, products, profile } = getState();
  const { packages, toppings, credits } = products.known;
  const chosen = <Item,>(selection: object | null, records: Record<string, Item>) =>
    Object.keys(selection ?? {}).flatMap(key => records[key] ?? []);
  const lines = [
    ...chosen(order.cart.bundle, packages).map(({ id, title, img, price }) => ({
      id,
      name: title,
      taxonomy: ['package'],
      image: img,
      price,
    })),
    ...chosen(order.cart.addon, toppings).map(({ id, title, image, price }) => ({
      id,
      name: title[profile.languagePreference],
      taxonomy: ['topping'],
      image,
      price,
    })),
    ...chosen(order.cart.credit, credits).map(({ id, product_name: name, value }) => ({
      id,
      name,
      taxonomy: ['credit'],
      image: 'image',
      price: value,
    })),
  ];
  for (const line of lines) insider.visitCartPage([await insider.createProduct(line, false, 'vodazo')]);
};

const orderBasket =
  (isEdit: boolean): ReturnType<typeof submitCart> =>
  async dispatch => {
    dynatrace.userSubmitOrderVodazo();
    return dispatch(underCover(submitCart({ isEdit })));
  };

export function useBasket({ modalVisible, setModalVisible }: SheetFlags, isEdit: boolean, onSubmit: () => void) {
  const dispatch = useAppDispatch();
  const { send } = useScreenCalls();

  function navigateToCart() {
    void dispatch(sendDataCartInsider());
    setModalVisible('toppingCategory', false);
    setModalVisible('lbo', false);
    setModalVisible('cart', true);
  }

  function submitOrder() {
    if (countCartItems(store.getState().order.cart) === 0) return;
    onSubmit();
    for (const name of ['cart', 'toppingRegion', 'toppingCategory', 'lbo'] as const) setModalVisible(name, false);
    send(orderBasket(isEdit), { onDone: page => openOrder(page, { isEdit }) });
  }

  const footer = modalVisible.cart ? null : <BasketBar onSubmit={submitOrder} onOpen={navigateToCart} />;
  return { navigateToCart, submitOrder, footer };
}
