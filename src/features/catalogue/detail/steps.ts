import { wholeAmount } from '@/features/orders/amounts';
import { keyCount } from '@/features/orders/basket/basketLines';
import type { ProductId } from '@/store/catalogueRecords';
import type { NonTelcoAttribute } from '@/store/nonTelcoRecords';
import { setPopUpVariant, setSelectedVariant } from '@/store/slices/nontelco';
import { setOrderBundleToCart, type OrderCart, type SelectionMap } from '@/store/slices/order';
import { forceCloseProductDetail, type ShownProduct } from '@/store/slices/products';
import type { Thunk } from '@/store/types';
import { NONTELCO } from '@/utils/constants/orders';

const CART_DELAY = 500;

export const countCartItems = ({ bundle, addon, credit, bundleFS, addonFS, nontelco }: OrderCart) =>
  keyCount(bundle, addon, credit, bundleFS, addonFS, nontelco);

/** An order takes one line of goods, so any such line stands in the way of the next. */
export const isInCart = ({ type, data }: ShownProduct, cart: OrderCart) =>
  type === NONTELCO ? keyCount(cart.nontelco) > 0 : data?.id !== undefined && cart.bundle?.[data.id] === true;

export const pricedGroup = (data: SelectionMap, records: Record<string, { price: number } | undefined>) => ({
  data,
  price: Object.keys(data).reduce((sum, id) => sum + wholeAmount(records[id]?.price), 0),
});

export const pressButton =
  (button: 'onPressPrimary' | 'onPressSecondary', isFullScreen: boolean): Thunk =>
  async (dispatch, getState) => {
    const { [button]: callback, type, closeOnPress, forceClose } = getState().products.detail;
    if (!callback || forceClose) return;
    const work = callback();
    if (closeOnPress || (!isFullScreen && type !== NONTELCO)) dispatch(forceCloseProductDetail());
    await work;
  };

export const pressCart = (): Thunk => async (dispatch, getState) => {
  const { onPressCart, forceClose } = getState().products.detail;
  if (!onPressCart || forceClose) return;
  dispatch(forceCloseProductDetail());
  // The cart opens once the sheet has gone, so this timer must outlive it.
  setTimeout(() => onPressCart(), CART_DELAY);
};

export const seeAllVariants = (): Thunk => async (dispatch, getState) => {
  const request = getState().products.detail;
  if (request.type !== NONTELCO || request.forceClose) return;
  if (request.onPressSecondary) return void (await request.onPressSecondary());
  const onPressButton = () => dispatch(forceCloseProductDetail());
  dispatch(setPopUpVariant({ isVisible: true, data: request.data, onPressButton }));
};

export const toggleSuggestion =
  (id: ProductId): Thunk =>
  async (dispatch, getState) => {
    const { order, products } = getState();
    const { [id]: held, ...others } = order.cart.bundle ?? {};
    dispatch(setOrderBundleToCart(pricedGroup(held ? others : { ...others, [id]: true }, products.known.packages)));
  };

export const chooseAttribute =
  (itemId: ProductId, type: string, attribute: NonTelcoAttribute | null): Thunk =>
  async (dispatch, getState) => {
    const choice = { ...getState().nontelco.selectedVariant[itemId] };
    if (attribute) choice[type] = { ...attribute, type };
    else delete choice[type];
    dispatch(setSelectedVariant({ [itemId]: choice }));
  };
