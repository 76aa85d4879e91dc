import { useEffect } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { showNotice, useHasFocus } from '@/components';
import { pricedGroup } from '@/features/catalogue/detail/steps';
import { toppingOnSale } from '@/features/catalogue/flashSale/endedSale';
import { getAnalyticBundleData } from '@/features/orders/basket/cartBasket';
import { isSoldElsewhere } from '@/features/orders/placing/lines';
import { transformSetLboAddon } from '@/store/catalogueMaps';
import type { BundleItem, CreditItem, ProductId } from '@/store/catalogueRecords';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  setOrderAddonFSToCart,
  setOrderAddonToCart,
  setOrderBundleToCart,
  setOrderCreditToCart,
  type SelectionMap,
} from '@/store/slices/order';
import type { AppDispatch, RootState, Thunk } from '@/store/types';
import { PACKAGE, PACKAGE_BYO } from '@/utils/constants/orders';
import { ownEntry } from '@/utils/values';

const creditPrices = ({ products }: RootState) =>
  Object.fromEntries(Object.entries(products.known.credits).map(([key, { value }]) => [key, { price: value }]));

const groups = {
  bundle: { write: setOrderBundleToCart, recordsOf: (state: RootState) => state.products.known.packages },
  addon: { write: setOrderAddonToCart, recordsOf: (state: RootState) => state.products.known.toppings },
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

export const chosenItems = (state: RootState) =>
  (Object.keys(groups) as Group[]).flatMap(group => keysOf(state, group).map(key => `${group} ${key}`));

function flip(state: RootState, group: Group, id: ProductId) {
  const others = keysOf(state, group).filter(key => key !== String(id));
  return writeGroup(group, isChosen(state, group, id) ? others : [...others, String(id)]);
}

/** The list of toppings leaves out what the user's city offers besides. */
export const toppingsHere = ({ products, lbo }: RootState) => transformSetLboAddon(products.addonData, lbo.toppingList);

const isSold = {
  bundle({ products }: RootState, key: string) {
    const record = ownEntry(products.known.packages, key);
    return record !== undefined && !record.isGone;
  },
  addon({ products }: RootState, key: string) {
    // The list lacks the offers nearby, which have no category. They leave once the user is found elsewhere.
    const isOffer = ownEntry(products.known.toppings, key)?.category.name === '';
    return isOffer || Object.hasOwn(products.addonData, key);
  },
  credit: ({ products }: RootState, key: string) => Object.hasOwn(products.creditData, key),
};

/** For a catalogue that has just loaded: what it no longer sells leaves the basket. */
export const settleGroup =
  (group: keyof typeof isSold): Thunk =>
  async (dispatch, getState) => {
    const keys = keysOf(getState(), group);
    if (keys.length === 0) return;
    const sold = keys.filter(key => isSold[group](getState(), key));
    dispatch(writeGroup(group, sold));
  };

const groupsElsewhere = (state: RootState) =>
  (['bundle', 'addon'] as const).filter(group => keysOf(state, group).some(key => isSoldElsewhere(state, group, key)));

const dropOffersElsewhere = (): Thunk => async (dispatch, getState) => {
  const groups = groupsElsewhere(getState());
  if (groups.length === 0) return;
  for (const group of groups) {
    const kept = keysOf(getState(), group).filter(key => !isSoldElsewhere(getState(), group, key));
    dispatch(writeGroup(group, kept));
  }
  dispatch(showNotice('offerElsewhere', { type: 'reminder' }));
};

/** The user may have been found in another city. While another page lies on top, nothing leaves and nothing is told. */
export function useOffersInBasket() {
  const dispatch = useAppDispatch();
  const hasOffer = useAppSelector(state => groupsElsewhere(state).length > 0);
  const isDue = useHasFocus() && hasOffer;
  useEffect(() => {
    if (isDue) void dispatch(dropOffersElsewhere());
  }, [dispatch, isDue]);
}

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
      const added = { ...product, taxonomy: [item.isBYOP ? PACKAGE_BYO : PACKAGE] };
      insider.itemAddToCart(added, 'vodazo');
      insider.onItemAddedToCartVodazo(added);
      Analytic.onSelectPackageVODAZO(record);
    }
    dispatch(flip(getState(), 'bundle', item.id));
  };

/** Where the topping lies, or else where it goes: at the sale's price while that sells it. */
export function toppingGroupOf(state: RootState, id: ProductId, takesSale = true) {
  if (!takesSale || isChosen(state, 'addon', id)) return 'addon';
  return isChosen(state, 'addonFS', id) || toppingOnSale(state, id) ? 'addonFS' : 'addon';
}

export const toggleTopping =
  (id: ProductId, { takesSale = true } = {}): Thunk =>
  async (dispatch, getState) => {
    const state = getState();
    const group = toppingGroupOf(state, id, takesSale);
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
