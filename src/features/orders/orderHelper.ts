/*
 * Keeps the draft of an order and the cart in step, and clears them up when an order ends or its
 * items sell out. Selections are copied whole, group by group, each with its price. `isOfCart`
 * compares the two sides to decide whether the cart may be touched, so it has to be asked before
 * the draft changes. A refusal by the server becomes a list of marked items, which thins the draft
 * and, through the sync, the cart.
 */
import { Analytic } from '@/analytics/Analytic';
import { isRecord } from '@/api/answers';
import { showPopup, type TitledPopup } from '@/components';
import { AppRouteReset } from '@/navigation/reference';
import { homeRouteOf } from '@/navigation/routes';
import {
  clearCart,
  clearOrder,
  orderAddOn,
  orderCredit,
  orderNonTelco,
  orderPackage,
  setOrderAddonFS,
  setOrderAddonFSToCart,
  setOrderAddonToCart,
  setOrderBundleFSToCart,
  setOrderBundleToCart,
  setOrderCreditToCart,
  setOrderNonTelcoToCart,
  setOrderPackageFS,
  type OrderCart,
  type OrderDetail,
  type OrderDetailItem,
  type SelectionMap,
} from '@/store/slices/order';
import { store } from '@/store/store';
import type { AppDispatch, RootState, Thunk } from '@/store/types';
import { ADDON, PACKAGE } from '@/utils/constants/orders';
import { isEmpty, ownEntry } from '@/utils/values';
import { wholeAmount } from './amounts';

/**
 * A null group counts as empty. A key that stands in two groups comes out twice.
 */
const keysOf = (...groups: (object | null)[]) => groups.flatMap(group => Object.keys(group ?? {}));

/**
 * Compares as text, so null differs from an empty map, and the same keys in another order may
 * count as a change, which only costs one more write.
 */
const differ = (a: object | null, b: object | null) => JSON.stringify(a) !== JSON.stringify(b);

export const syncDraftToCart = (): Thunk => async (dispatch, getState) => {
  const { draft, cart } = getState().order;
  const selections = [
    ['addon', cart.addon, setOrderAddonToCart],
    ['addonFS', cart.addonFS, setOrderAddonFSToCart],
    ['bundle', cart.bundle, setOrderBundleToCart],
    ['bundleFS', cart.bundleFS, setOrderBundleFSToCart],
    ['credits', cart.credit, setOrderCreditToCart],
  ] as const;
  for (const [group, inCart, toCart] of selections) {
    // The price goes along with a changed selection, and is 0 where the draft has none for the
    // group.
    if (differ(draft[group], inCart)) dispatch(toCart({ data: draft[group], price: draft.price?.[group] ?? 0 }));
  }
  // Removing the last line leaves an empty map. Null means that this order was never about the cart's goods.
  if (draft.nontelco && differ(draft.nontelco, cart.nontelco)) {
    dispatch(setOrderNonTelcoToCart({ data: draft.nontelco, price: draft.price?.nontelco ?? 0 }));
  }
};

/**
 * Passes on all six groups, empty ones too, so that the draft doesn't keep a selection that the
 * cart lacks. The cart's `credit` has its price under `credits`.
 */
export const submitCartToDraft = (): Thunk => async (dispatch, getState) => {
  const { cart } = getState().order;
  dispatch(orderAddOn({ data: cart.addon, price: cart.price?.addon ?? 0 }));
  dispatch(orderCredit({ data: cart.credit, price: cart.price?.credits ?? 0 }));
  dispatch(orderPackage({ data: cart.bundle, price: cart.price?.bundle ?? 0 }));
  dispatch(setOrderAddonFS({ data: cart.addonFS, price: cart.price?.addonFS ?? 0 }));
  dispatch(setOrderPackageFS({ data: cart.bundleFS, price: cart.price?.bundleFS ?? 0 }));
  dispatch(orderNonTelco({ data: cart.nontelco, price: cart.price?.nontelco ?? 0 }));
};

/**
 * Takes the cart from the caller, not from the state, and leaves the goods in the store's cart
 * alone.
 */
export const putPlansInCart = (cart: OrderCart) => (dispatch: AppDispatch) => {
  dispatch(setOrderBundleToCart({ data: cart.bundle, price: cart.price?.bundle ?? 0 }));
  dispatch(setOrderBundleFSToCart({ data: cart.bundleFS, price: cart.price?.bundleFS ?? 0 }));
  dispatch(setOrderAddonToCart({ data: cart.addon, price: cart.price?.addon ?? 0 }));
  dispatch(setOrderAddonFSToCart({ data: cart.addonFS, price: cart.price?.addonFS ?? 0 }));
  dispatch(setOrderCreditToCart({ data: cart.credit, price: cart.price?.credits ?? 0 }));
};

/** Whether the order is of the cart's plans and credit. The cart of one that was bought in one tap is about others. */
export function isOfCart({ order: { draft, cart } }: RootState) {
  // Regular and flash-sale keys are joined, made unique and sorted, so a plan matches even if it
  // is in `bundle` on one side and in `bundleFS` on the other. Prices and goods are not compared,
  // and two empty sides match.
  const chosen = (...groups: (object | null)[]) => String([...new Set(keysOf(...groups))].sort());
  return (
    chosen(draft.bundle, draft.bundleFS) === chosen(cart.bundle, cart.bundleFS) &&
    chosen(draft.addon, draft.addonFS) === chosen(cart.addon, cart.addonFS) &&
    chosen(draft.credits) === chosen(cart.credit)
  );
}

/** True when the cart would take the user over the limit of active plans. */
export function validateItemsOrder({ order: { cart }, planRemaining } = store.getState()) {
  const { listItem, totalAllowedItem } = planRemaining;
  const chosen = keysOf(cart.addon, cart.bundle, cart.addonFS, cart.bundleFS);
  // Plans that are active already take no new place. With four active, a limit of five and a cart
  // of one active and two new plans, 4 + 2 = 6 is over the limit. An empty cart never is.
  const added = chosen.filter(key => !listItem.includes(key));
  return chosen.length > 0 && listItem.length + added.length > totalAllowedItem;
}

export const getTotalSelectedItems = (draft = store.getState().order.draft) =>
  keysOf(draft.addon, draft.bundle, draft.credits, draft.addonFS, draft.bundleFS, draft.nontelco).length;

/** Tells why the order cannot be paid any more, and leads home. */
const endOrder =
  (popup: TitledPopup): Thunk =>
  async (dispatch, getState) => {
    function onPressLeft() {
      // Looks at the state when the button is pressed, not when the popup opens. This has to come
      // before `clearOrder`, since the comparison needs the draft.
      if (isOfCart(getState())) dispatch(clearCart());
      dispatch(clearOrder());
      AppRouteReset({ routes: [{ name: homeRouteOf(getState().profile) }] });
    }
    dispatch(showPopup({ ...popup, onPressLeft }));
  };

export const expiredOrderHandler = () =>
  endOrder({ type: 'unknown', title: 'popup.title.expiredOrder', desc: 'popup.desc.expiredOrder' });

export const tellSimPaid = () =>
  endOrder({ type: 'reminder', title: 'popup.title.simPaid', desc: 'popup.desc.simPaid' });

export type SoldOutCampaign = { packages?: { id: string | number; status?: string; plan_name?: string }[] };

export type SoldOutItem = OrderDetailItem & { isSold: boolean };

export type SoldOutFlashSaleList = { packages: SoldOutItem[] };

/**
 * Goes through the order's items, so a campaign's package that was not ordered is left out, and an
 * item that the campaign doesn't name counts as available. Without a detail the list is empty.
 */
export function mappingListSoldoutItem(
  campaign?: SoldOutCampaign,
  detail = store.getState().order.detail,
): SoldOutFlashSaleList {
  const packages = (detail?.items ?? []).map(item => {
    // Either id may be a number or a text.
    const offer = campaign?.packages?.find(({ id }) => String(id) === String(item.plan_id));
    return {
      ...item,
      isSold: offer?.status?.toUpperCase() === 'FAILURE',
      plan_name: item.plan_name || (offer?.plan_name ?? ''),
    };
  });
  // The list comes after the spread to replace the campaign's own packages.
  return { ...campaign, packages };
}

/**
 * Accepts a failure of any shape. If it holds no campaign, the items all come back as not sold
 * out.
 */
export function soldOutItemsOf(refusal: unknown, detail: OrderDetail | null) {
  const campaigns = isRecord(refusal) && isRecord(refusal.data) && refusal.data.campaigns;
  const campaign = Array.isArray(campaigns) ? (campaigns[0] as SoldOutCampaign) : undefined;
  return mappingListSoldoutItem(campaign, detail).packages;
}

export const deleteDataOutOfStock =
  (list: SoldOutItem[], keepPackages = false): Thunk =>
  async (dispatch, getState) => {
    // One snapshot serves all the steps below, so the groups are judged by the draft as it was at
    // the start.
    const { order, flashsale } = getState();
    const { bundle, bundleFS, addonFS, price } = order.draft;
    const sold = (type: string) => list.filter(item => item.isSold && item.plan_type === type);

    // Leaves out the sold keys and sums the rest by the given offers: of 401 at 45000 and a sold
    // 402, the result is 401 alone for 45000.
    function available(selection: SelectionMap | null, type: string, offers: typeof flashsale.packageDataFS) {
      const gone = sold(type).map(item => String(item.plan_id));
      const keys = keysOf(selection).filter(key => !gone.includes(key));
      return {
        data: Object.fromEntries(keys.map(key => [key, true])),
        price: keys.reduce((sum, key) => sum + wholeAmount(offers[key]?.price), 0),
      };
    }

    // The draft of an order that was taken up again has a sale's packages among the others.
    const soldAmongOthers = sold(PACKAGE).filter(item => ownEntry(bundle, String(item.plan_id)));
    if (!keepPackages && soldAmongOthers.length > 0) {
      // Only the keys are used, so no offers are needed. The price is the draft's total less what
      // the sold items cost in the order: 100000 with one sold at 45000 leaves 55000.
      const { data } = available(bundle, PACKAGE, {});
      const less = soldAmongOthers.reduce((sum, item) => sum + wholeAmount(item.plan_price), 0);
      dispatch(orderPackage({ data, price: (price?.bundle ?? 0) - less }));
    }
    if (!keepPackages && !isEmpty(bundleFS)) {
      dispatch(setOrderPackageFS(available(bundleFS, PACKAGE, flashsale.packageDataFS)));
    }
    // Toppings are thinned out even when packages are kept.
    if (!isEmpty(addonFS)) dispatch(setOrderAddonFS(available(addonFS, ADDON, flashsale.toppingDataFS)));
  };

/** From the order, and from the cart where the order is of that. */
export const dropSoldOut =
  (items: SoldOutItem[]): Thunk =>
  async (dispatch, getState) => {
    // Has to be read first. Once the sold keys have left the draft, it would no longer match the
    // cart, and the cart would keep them.
    const isCarts = isOfCart(getState());
    await dispatch(deleteDataOutOfStock(items));
    if (isCarts) await dispatch(syncDraftToCart());
  };

/**
 * Reports the cart, not the draft, so by default it has to run while the cart still holds what was
 * ordered.
 */
export function sendDataAnalitycOnSubmitOrderVodazo(cart = store.getState().order.cart) {
  Analytic.onSubmitDataToppingVODAZO({
    package: keysOf(cart.bundle, cart.bundleFS).join(','),
    topping: keysOf(cart.addon, cart.addonFS).join(','),
  });
  if (cart.credit) Analytic.onSubmitCreditVODAZO({ credits: keysOf(cart.credit).join(',') });
}
