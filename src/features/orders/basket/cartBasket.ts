/*
 * Joins the cart's selections with the catalogues in the store, to reprice the cart for display
 * and to take lines out of it. One selector, cartBasket, feeds both the hooks and the removal, so
 * both see the same pairing of group and catalogue. Removal reports to analytics, then writes each
 * affected group back with its remaining keys and a newly added price.
 */
import { shallowEqual } from 'react-redux';
import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import type { BundleItem } from '@/store/catalogueRecords';
import { useAppSelector } from '@/store/hooks';
import {
  setOrderAddonFSToCart,
  setOrderAddonToCart,
  setOrderBundleFSToCart,
  setOrderBundleToCart,
  setOrderCreditToCart,
  setOrderNonTelcoToCart,
  type OrderCart,
  type SelectionMap,
} from '@/store/slices/order';
import type { AppDispatch, RootState } from '@/store/types';
import { priceOf, type Basket, type BasketLine, type Priced } from './basketLines';

/**
 * Builds a new object on every call, so a component has to compare it by its fields.
 */
const cartBasket = ({ products, flashsale, nontelco, order: { cart } }: RootState) =>
  ({
    packageData: products.known.packages,
    packageDataFS: flashsale.packageDataFS,
    addonData: products.known.toppings,
    addonDataFS: flashsale.toppingDataFS,
    creditData: products.known.credits,
    nonTelcoData: nontelco.listNonTelcoItem,
    selectedPackage: cart.bundle,
    selectedPackageFS: cart.bundleFS,
    selectedAddon: cart.addon,
    selectedAddonFS: cart.addonFS,
    selectedCredit: cart.credit,
    selectedNonTelco: cart.nontelco,
  }) satisfies Basket;

/**
 * Without shallowEqual the new object would count as a change, and the component would render
 * again after every store update.
 */
export const useCartBasket = () => useAppSelector(cartBasket, shallowEqual);

/**
 * A null selection stays null. The sale's value is read here, so only a key set to something
 * truthy gives way.
 */
const unlessOnSale = (selection: SelectionMap | null, sale: SelectionMap | null) =>
  selection && Object.fromEntries(Object.entries(selection).filter(([key]) => !sale?.[key]));

/**
 * A key without a record is priced as an empty record instead of throwing.
 */
const priceOfAll = (selection: object | null, catalogue: Record<string, Priced>) =>
  Object.keys(selection ?? {}).reduce((total, key) => total + priceOf(catalogue[key] ?? {}), 0);

/**
 * The cart for its counts, and for its totals at today's prices. A plan that is chosen on both shelves is ordered once,
 * at the sale's price.
 */
export function useCartAsOrdered(): OrderCart {
  const cart = useAppSelector(state => state.order.cart);
  const records = useCartBasket();
  // With regular packages 1 and 2 and package 1 also on sale, only 2 stays here: 40,000 + 9,000 on
  // sale is 49,000.
  const bundle = unlessOnSale(cart.bundle, cart.bundleFS);
  const addon = unlessOnSale(cart.addon, cart.addonFS);
  const price = {
    bundle: priceOfAll(bundle, records.packageData),
    bundleFS: priceOfAll(cart.bundleFS, records.packageDataFS),
    addon: priceOfAll(addon, records.addonData),
    addonFS: priceOfAll(cart.addonFS, records.addonDataFS),
    credits: priceOfAll(cart.credit, records.creditData),
    nontelco: priceOfAll(cart.nontelco, records.nonTelcoData),
  };
  // The computed prices replace those stored in the cart, which may stem from older catalogues.
  return { ...cart, bundle, addon, price };
}

export const getAnalyticBundleData = (bundle: BundleItem) => ({
  package_id: String(bundle.id),
  package_price: String(bundle.price),
  package_validity: String(bundle.validity),
  package_campaignId: String(bundle.campaignId ?? ''),
  package_variant: bundle.isBYOP ? bundle.data : bundle.displayData,
  package_promo: 'No',
});

/** A key without a record goes too: it has no line to be removed by, and no order is posted while it is there. */
function without<Value>(key: string, selection: Record<string, Value> | null, catalogue: Record<string, Priced>) {
  // The price is added up from what is kept, not reduced by the removed line, so a stale stored
  // price cannot carry over. A null selection gives no keys and a price of 0.
  const kept = Object.entries(selection ?? {}).filter(([other]) => other !== key && catalogue[other]);
  return {
    data: Object.fromEntries(kept),
    price: kept.reduce((total, [other]) => total + priceOf(catalogue[other]), 0),
  };
}

/** Takes a line out of every group of the cart that holds it. */
export const removeCartLine =
  ({ kind, key, name, price }: BasketLine) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    // Read once before any dispatch. Each setter below writes only its own group, so the snapshot
    // stays valid for the second one.
    const basket = cartBasket(getState());
    // A group that does not hold the key is not dispatched to and keeps its stored price.
    const isIn = (selection: object | null) => !!selection && Object.hasOwn(selection, key);

    if (kind === 'package') {
      const product = { id: key, name, image: 'image', price, taxonomy: ['package'] };
      insider.itemRemoveFromCart(product);
      if (isIn(basket.selectedPackageFS)) {
        dispatch(setOrderBundleFSToCart(without(key, basket.selectedPackageFS, basket.packageDataFS)));
      }
      if (isIn(basket.selectedPackage)) {
        const bundle = basket.packageData[key];
        // The analytics data needs a record to read from, but the removal below goes ahead without
        // one.
        if (bundle) Analytic.onRemovePackageVODAZO(getAnalyticBundleData(bundle));
        dispatch(setOrderBundleToCart(without(key, basket.selectedPackage, basket.packageData)));
      }
    } else if (kind === 'addon') {
      if (isIn(basket.selectedAddonFS)) {
        dispatch(setOrderAddonFSToCart(without(key, basket.selectedAddonFS, basket.addonDataFS)));
      }
      if (isIn(basket.selectedAddon)) {
        Analytic.onRemoveToppingVODAZO({
          topping_name: basket.addonData[key]?.category.name,
          topping_ID: basket.addonData[key]?.id,
          topping_variant: name,
          topping_promo: 'No',
        });
        dispatch(setOrderAddonToCart(without(key, basket.selectedAddon, basket.addonData)));
      }
    } else if (kind === 'credit') {
      // The key here is the credit catalogue's own, unlike in orderLines, where a credit goes by
      // its amount.
      Analytic.onRemoveCreditVODAZO({ credit_name: key });
      dispatch(setOrderCreditToCart(without(key, basket.selectedCredit, basket.creditData)));
    } else {
      dispatch(setOrderNonTelcoToCart(without(key, basket.selectedNonTelco, basket.nonTelcoData)));
    }
  };
