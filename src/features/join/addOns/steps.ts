/*
 * Carries a join order's extras between the draft and the cart, and reports the taps on them. A
 * tap or a link replaces a whole group in the cart, its selection together with its price, so the
 * two stay in step. restoreSelection copies the draft's extras into the cart when a page opens on
 * them, and submitExtras copies the cart's back into the draft. Until then the draft keeps its
 * earlier extras. The remaining functions load the add-ons, or read the state for a decision, a
 * report or a price.
 */
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { pricedGroup } from '@/features/catalogue/detail/steps';
import { getTopping, getToppingCategoryV1 } from '@/features/catalogue/toppingActions';
import { totalOfPositive } from '@/features/orders/basket/basketLines';
import type { ProductId, ToppingItem } from '@/store/catalogueRecords';
import { setIsRoduzSelectedLbo } from '@/store/slices/lbo';
import {
  orderAddOn,
  orderCredit,
  setOrderAddonFS,
  setOrderAddonFSToCart,
  setOrderAddonToCart,
  setOrderCreditToCart,
  type OrderCart,
  type OrderPrice,
  type SelectionMap,
} from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import { CREDIT, TOPPING } from '@/utils/constants/orders';
import { isEmpty, ownEntry } from '@/utils/values';

export const findAddOn = ({ products: { addonData } }: RootState, id?: ProductId): ToppingItem | undefined =>
  ownEntry(addonData, id);

/**
 * Prices come from known.toppings, whereas findAddOn looks in addonData. The whole selection is
 * priced anew, not just the add-on that changed.
 */
const pricedAddOns = ({ products }: RootState, selection: SelectionMap) =>
  pricedGroup(selection, products.known.toppings);

/** The categories tell which of them are bought once. */
export const loadToppings = (): Thunk<ToppingItem[]> => async dispatch => {
  // The promise is handed on without an await here, so that getTopping can itself wait for the
  // categories.
  const categories = dispatch(getToppingCategoryV1());
  return Object.values(await dispatch(getTopping({ after: categories })));
};

/** The offers of the place lie among them, but have no category. */
export const hasToppings = ({ products }: RootState) =>
  !isEmpty(products.toppingCategory) && Object.values(products.addonData).some(({ category }) => category.name);

/** An order's edit starts from the order alone: what the cart still holds may have been taken out of it since. */
export const restoreSelection =
  (isEdit: boolean): Thunk =>
  async (dispatch, getState) => {
    // Outside an edit, a group that the draft lacks is left alone: a credit of 25000 tapped before
    // stays in the cart. In an edit the same group is overwritten with the draft's empty value and
    // a price of 0.
    const { addon, addonFS, credits, price } = getState().order.draft;
    if (addon || isEdit) dispatch(setOrderAddonToCart({ data: addon, price: price?.addon ?? 0 }));
    if (addonFS || isEdit) dispatch(setOrderAddonFSToCart({ data: addonFS, price: price?.addonFS ?? 0 }));
    if (credits || isEdit) dispatch(setOrderCreditToCart({ data: credits, price: price?.credits ?? 0 }));
  };

export const addLinkedAddOn =
  (id: ProductId): Thunk =>
  async (dispatch, getState) => {
    const state = getState();
    // This adds and does not toggle: following the link again with the add-on in the cart gives
    // the same selection and price.
    dispatch(setOrderAddonToCart(pricedAddOns(state, { ...state.order.cart.addon, [id]: true })));
  };

/** Such an add-on is taken on its own page, under its terms. */
export function needsDetail(state: RootState, id: ProductId) {
  const category = state.products.toppingCategory?.[findAddOn(state, id)?.category.name ?? ''];
  // An add-on already in the cart needs no page, so a tap can take it out.
  return Boolean(category?.isSinglePurchase) && !state.order.cart.addon?.[id];
}

export const toggleAddOn =
  (id: ProductId): Thunk =>
  async (dispatch, getState) => {
    const state = getState();
    const addOn = findAddOn(state, id);
    // An unknown id changes nothing and reports nothing, so the add-ons must be loaded before a
    // tap can count.
    if (!addOn) return;
    const name = addOn.title.id;
    const product = {
      id: String(id),
      name,
      topping: name,
      price: addOn.price,
      pulsa: 0,
      image: 'image',
      taxonomy: [TOPPING],
    };
    // Taking the id out of a copy leaves the stored selection untouched. With one add-on of 10000
    // held, a tap on another of 7000 gives both at 17000; a second tap on it leaves the first at
    // 10000.
    const { [id]: isHeld, ...others } = state.order.cart.addon ?? {};
    insider.chooseToppingRoduz(product);
    if (isHeld) insider.itemRemoveFromCart(product);
    else insider.itemAddToCart(product, 'roduz');
    const group = pricedAddOns(state, isHeld ? others : { ...others, [id]: true });
    dynatrace.userSelectTopping({ topping: group.data, price: group.price });
    dispatch(setOrderAddonToCart(group));
  };

/** One amount at most. */
export const toggleCredit =
  (value: number): Thunk =>
  async (dispatch, getState) => {
    const amount = String(value);
    const product = {
      id: amount,
      name: amount,
      topping: '',
      price: value,
      pulsa: amount,
      image: 'image',
      taxonomy: [CREDIT],
    };
    const isHeld = getState().order.cart.credit?.[amount];
    if (isHeld) insider.itemRemoveFromCart(product);
    else {
      insider.itemAddToCart(product, 'roduz');
      insider.chooseToppingRoduz(product);
    }
    // The new group does not build on the old one: a tap on 50000 while 25000 is held leaves 50000
    // alone, and a tap on the held amount leaves an empty group at price 0.
    const group = isHeld ? { data: {}, price: 0 } : { data: { [amount]: true }, price: Number(value) };
    dynatrace.userSelectCredit({ credits: group.data, price: group.price });
    dispatch(setOrderCreditToCart(group));
  };

export const submitExtras = (): Thunk => async (dispatch, getState) => {
  // The cart calls the group credit, its price and the draft say credits. Empty groups are passed
  // on as well, so an extra removed from the cart also leaves the draft.
  const { credit, addon, addonFS, price } = getState().order.cart;
  dispatch(orderCredit({ data: credit, price: price?.credits ?? 0 }));
  dispatch(orderAddOn({ data: addon, price: price?.addon ?? 0 }));
  dispatch(setOrderAddonFS({ data: addonFS, price: price?.addonFS ?? 0 }));
};

/** The login fetches a location's offers again when the package is one of them. */
export const notePackageOrigin = (): Thunk => async (dispatch, getState) => {
  const { order, lbo } = getState();
  // Selections are keyed by id, and object keys are strings, hence the String(id) in the
  // comparison. Without a package or a list the flag keeps its value.
  const chosen = Object.keys(order.draft.bundle ?? {}).at(0);
  if (chosen && lbo.packageList?.length) {
    dispatch(setIsRoduzSelectedLbo(lbo.packageList.some(({ id }) => String(id) === chosen)));
  }
};

export function extrasReport({ order: { draft, cart } }: RootState) {
  // A group of { 5: true, 9: true } becomes "5,9", and an absent group an empty text.
  const keys = (group: SelectionMap | null) => Object.keys(group ?? {}).join(',');
  const total_price = totalOfPositive({ ...draft.price, addon: cart.price?.addon });
  if (total_price === 0) return undefined;
  return { pulsa: keys(draft.credits), package: keys(draft.bundle), topping: keys(draft.addon), total_price };
}

/** The package is in the draft already, the rest still in the cart. */
export const joinPrices = ({ price }: OrderCart, draftPrice: OrderPrice | null): OrderPrice => ({
  addon: (price?.addon ?? 0) + (price?.addonFS ?? 0),
  bundle: draftPrice?.bundle,
  bundleFS: draftPrice?.bundleFS,
  credits: price?.credits,
});
