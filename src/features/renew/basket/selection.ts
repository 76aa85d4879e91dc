import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { pricedGroup } from '@/features/catalogue/detail/steps';
import { getAnalyticBundleData } from '@/features/orders/basket/cartBasket';
import { transformSetLboAddon } from '@/store/catalogueMaps';
import type { BundleItem, CreditItem, ProductId } from '@/store/catalogueRecords';
import {
  setOrderAddonFSToCart,
  setOrderAddonToCart,
  setOrderBundleToCart,
  setOrderCreditToCart,
  type SelectionMap,
} from '@/store/slices/order';
import { setBundleData, setTopping } from '@/store/slices/products';
import type { AppDispatch, RootState, Thunk } from '@/store/types';
import { PACKAGE, PACKAGE_BYO } from '@/utils/constants/orders';

const creditPrices = ({ products }: RootState) =>
  Object.fromEntries(Object.entries(products.creditData).map(([key, { value }]) => [key, { price: value }]));

const toppingsOf = ({ products, lbo }: RootState) => transformSetLboAddon(products.addonData, lbo.toppingList);

const groups = {
  bundle: { write: setOrderBundleToCart, recordsOf: (state: RootState) => state.products.bundleData },
  addon: { write: setOrderAddonToCart, recordsOf: toppingsOf },
  addonFS: { write: setOrderAddonFSToCart, recordsOf: (state: RootState) => state.flashsale.toppingDataFS },
  credit: { write: setOrderCreditToCart, recordsOf: creditPrices },
};

type Group = keyof typeof groups;

export const isChosen = ({ order }: RootState, group: Group, key: ProductId) => order.cart[group]?.[key] === true;

const writeGroup = (group: Group, keys: string[]) => (dispatch: AppDispatch, getState: () => RootState) => {
  const selection: SelectionMap = Object.fromEntries(keys.map(key => [key, true]));
  dispatch(groups[group].write(pricedGroup(selection, groups[group].recordsOf(getState()))));
};

const keysOf = ({ order }: RootState, group: Group) => Object.keys(order.cart[group] ?? {});

function flip(state: RootState, group: Group, id: ProductId) {
  const others = keysOf(state, group).filter(key => key !== String(id));
  return writeGroup(group, isChosen(state, group, id) ? others : [...others, String(id)]);
}

/** After a group's catalogue has loaded: today's prices, and without what is no longer sold. */
export const settleGroup =
  (group: Group): Thunk =>
  async (dispatch, getState) => {
    const keys = keysOf(getState(), group);
    const records = groups[group].recordsOf(getState());
    if (keys.length > 0)
      dispatch(
        writeGroup(
          group,
          keys.filter(key => Object.hasOwn(records, key)),
        ),
      );
  };

/** A group whose records have not all arrived is left for the order step to refuse. */
export const repriceBasket = (): Thunk => async (dispatch, getState) => {
  for (const group of Object.keys(groups) as Group[]) {
    const records = groups[group].recordsOf(getState());
    if (keysOf(getState(), group).every(key => Object.hasOwn(records, key))) void dispatch(settleGroup(group));
  }
};

export const togglePackage =
  (item: BundleItem): Thunk =>
  async (dispatch, getState) => {
    const record = getAnalyticBundleData(item);
    const product = { id: String(item.id), name: item.title, image: 'image url', price: item.price };
    dynatrace.userSelectPackageVodazo(record);
    if (item.isBYOP) Analytic.onSelectBYOPVODAZO();

    if (isChosen(getState(), 'bundle', item.id)) {
      if (!item.isBYOP) Analytic.onRemovePackageVODAZO(record);
      insider.itemRemoveFromCart(product);
    } else {
      // A card may outlive its record: a location offer after gifting, a notice that is open during a reload.
      if (!getState().products.bundleData[item.id]) dispatch(setBundleData({ [item.id]: item }));
      const added = { ...product, taxonomy: [item.isBYOP ? PACKAGE_BYO : PACKAGE] };
      insider.itemAddToCart(added, 'vodazo');
      insider.onItemAddedToCartVodazo(added);
      Analytic.onSelectPackageVODAZO(record);
    }
    dispatch(flip(getState(), 'bundle', item.id));
  };

/** A topping that the campaign also holds goes in at the sale's price. */
export const toppingGroupOf = ({ flashsale }: RootState, id: ProductId) =>
  Object.hasOwn(flashsale.toppingDataFS, id) ? 'addonFS' : 'addon';

export const toggleTopping =
  (id: ProductId, { takesSale = true } = {}): Thunk =>
  async (dispatch, getState) => {
    const state = getState();
    // One that was chosen before the sale opened leaves by the group that holds it.
    const group = !takesSale || isChosen(state, 'addon', id) ? 'addon' : toppingGroupOf(state, id);
    const topping = groups[group].recordsOf(state)[id];
    if (!topping) return;

    const [name, variant] =
      'category' in topping
        ? [topping.category.name, topping.title[state.profile.languagePreference]]
        : [topping.title, topping.title];
    const record = { topping_name: name, topping_ID: topping.id, topping_variant: variant, topping_promo: 'No' };
    const product = { id: String(id), name, image: 'image', price: topping.price, taxonomy: ['topping'] };
    if (isChosen(state, group, id)) {
      insider.itemRemoveFromCart(product);
      Analytic.onRemoveToppingVODAZO(record);
    } else {
      // A location offer outlives an emptied catalogue, and the basket lists only what the catalogue holds.
      if ('category' in topping && !state.products.addonData[id]) dispatch(setTopping({ [id]: topping }));
      insider.itemAddToCart(product, 'vodazo');
      Analytic.onSelectToppingVODAZO(record);
      dynatrace.userSelectToppingVodazo(topping);
    }
    dispatch(flip(state, group, id));
  };

export const toggleCredit =
  ({ value }: CreditItem): Thunk =>
  async (dispatch, getState) => {
    const amount = String(value);
    const product = { id: amount, name: amount, image: 'image', price: value, taxonomy: ['credit'] };
    if (isChosen(getState(), 'credit', amount)) {
      insider.itemRemoveFromCart(product);
      Analytic.onRemoveCreditVODAZO({ credit_name: amount });
    } else {
      insider.itemAddToCart(product, 'vodazo');
      Analytic.onSelectCreditVODAZO({ credit_name: amount });
      dynatrace.userSelectCreditVodazo(value);
    }
    dispatch(flip(getState(), 'credit', amount));
  };
