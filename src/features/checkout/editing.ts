import { dynatrace } from '@/analytics/dynatrace';
import { markSession } from '@/api/staleRequests';
import { mappCartToSelectedVariant } from '@/features/catalogue/goods/variants';
import { wholeAmount } from '@/features/orders/amounts';
import {
  isOfCart,
  putPlansInCart,
  sendDataAnalitycOnSubmitOrderVodazo,
  submitCartToDraft,
} from '@/features/orders/orderHelper';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { placeChanged } from '@/features/payment/placeChanged';
import { clearReserveStockData, setPopUpVariant, setSelectedVariant } from '@/store/slices/nontelco';
import {
  clearCart,
  clearCartNonTelco,
  clearOrderDraftNonTelco,
  setOrder,
  setOrderNonTelcoToCart,
  type ChosenGoods,
  type OrderCart,
  type OrderDetailItem,
} from '@/store/slices/order';
import { setSelectedVoucherPaymentDraft } from '@/store/slices/voucher';
import type { AppDispatch, RootState, Thunk } from '@/store/types';
import { ADDON, CREDIT, PACKAGE } from '@/utils/constants/orders';
import { makeChangedOrder } from './changedOrder';
import { cartKeyOf, GOODS, groupTypeOf, type CheckoutItem } from './items';

/** What the user has changed and not saved, by `lineOf`. */
export type Edits = { removed: string[]; variants: Record<string, ChosenGoods> };

export const NO_EDITS: Edits = { removed: [], variants: {} };

/** Equal credits are one line, and leave together. */
export const lineOf = (item: OrderDetailItem) => `${groupTypeOf(item)}-${cartKeyOf(item)}`;

export const withEdits = (items: CheckoutItem[], { removed, variants }: Edits): CheckoutItem[] =>
  items
    .filter(item => !removed.includes(lineOf(item)))
    .map(item => ({ ...item, merchandise: variants[lineOf(item)] ?? item.merchandise }));

function cartOf(items: OrderDetailItem[], { order: { draft }, flashsale }: RootState): OrderCart {
  function groupOf(item: OrderDetailItem) {
    const type = groupTypeOf(item);
    const key = cartKeyOf(item);
    // A plan may be on both shelves, and stays on the one that it was taken from.
    const shelf = (group: 'bundle' | 'addon', sale: object) =>
      draft[`${group}FS`]?.[key] || (key in sale && !draft[group]?.[key]) ? `${group}FS` : group;
    if (type === PACKAGE) return shelf('bundle', flashsale.packageDataFS);
    return type === ADDON ? shelf('addon', flashsale.toppingDataFS) : type;
  }

  function goodsLine({ plan_id: id, merchandise }: OrderDetailItem) {
    const drafted = draft.nontelco?.[id]?.selected;
    const selected =
      !merchandise || String(merchandise.variant_id) === String(drafted?.variant_id) ? drafted : merchandise;
    return selected ? [[id, { id, selected }] as const] : [];
  }

  const of = (group: string) => items.filter(item => groupOf(item) === group);
  const sum = (group: string) => of(group).reduce((total, item) => total + wholeAmount(item.plan_price), 0);
  const keys = (group: string) =>
    of(group).length ? Object.fromEntries(of(group).map(item => [cartKeyOf(item), true])) : null;

  return {
    bundle: keys('bundle'),
    bundleFS: keys('bundleFS'),
    addon: keys('addon'),
    addonFS: keys('addonFS'),
    credit: keys(CREDIT),
    nontelco: of(GOODS).length ? Object.fromEntries(of(GOODS).flatMap(goodsLine)) : null,
    price: {
      bundle: sum('bundle'),
      bundleFS: sum('bundleFS'),
      addon: sum('addon'),
      addonFS: sum('addonFS'),
      credits: sum(CREDIT),
      nontelco: sum(GOODS),
    },
  };
}

const putGoods = ({ nontelco, price }: Pick<OrderCart, 'nontelco' | 'price'>) =>
  setOrderNonTelcoToCart({ data: nontelco, price: price?.nontelco ?? 0 });

/** Goods in the cart that are no part of this order stay there, and out of it. */
const isAboutGoods = ({ order }: RootState) => Boolean(order.detail?.isAvailNonTelco);

/** Orders these items in place of the held order. Puts everything back unless the new one `isMade`. */
export const saveOrder =
  (items: OrderDetailItem[], reload?: Thunk<unknown>): ReturnType<typeof makeChangedOrder> =>
  async (dispatch, getState) => {
    const before = getState();
    const hasSessionEnded = markSession();
    const cart = cartOf(items, before);
    sendDataAnalitycOnSubmitOrderVodazo(cart);
    dynatrace.userSubmitOrderVodazo();

    const create: Thunk = async () => {
      dispatch(putPlansInCart(cart));
      if (isAboutGoods(before)) dispatch(putGoods(cart));
      await dispatch(submitCartToDraft());
      if (!isOfCart(before)) dispatch(putPlansInCart(before.order.cart));
      if (!isAboutGoods(before)) dispatch(clearOrderDraftNonTelco());
      const sent = getState().order.cart;
      try {
        await dispatch(placeChanged(placeOrder('renew')));
      } catch (failure) {
        if (hasSessionEnded()) throw failure;
        // Whoever has gone back to the shop meanwhile may have chosen something else.
        if (getState().order.cart === sent) {
          dispatch(putPlansInCart(before.order.cart));
          if (isAboutGoods(before)) dispatch(putGoods(before.order.cart));
        }
        dispatch(setOrder(before.order.draft));
        dispatch(setSelectedVoucherPaymentDraft(before.voucher.selectedVoucherPaymentDraft));
        throw failure;
      }
    };
    return dispatch(makeChangedOrder(create, reload));
  };

/** The variant picker writes into the cart at once. */
export const takeBackVariants = (): Thunk => async (dispatch, getState) => {
  dispatch(putGoods(getState().order.draft));
};

export const emptyCart = (): Thunk => async (dispatch, getState) => {
  dispatch(clearReserveStockData());
  if (isOfCart(getState())) dispatch(clearCart());
  if (isAboutGoods(getState())) dispatch(clearCartNonTelco());
};

export const openVariantPicker =
  ({ plan_id, detail, merchandise }: CheckoutItem, onPicked: (variant: ChosenGoods) => void) =>
  (dispatch: AppDispatch) => {
    const shown = { dataCart: merchandise?.attribute ?? [], attributes: detail?.merchandiseData.attributes };
    dispatch(setSelectedVariant({ [plan_id]: mappCartToSelectedVariant(shown) }));
    dispatch(
      setPopUpVariant({
        isVisible: true,
        data: detail,
        type: 'buy',
        isEdit: true,
        onPressButton: ({ selected }) => onPicked(selected),
      }),
    );
  };
