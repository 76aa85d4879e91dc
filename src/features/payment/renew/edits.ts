import { fetchRenewSale } from '@/features/catalogue/flashSale/actions';
import { canPayRest } from '@/features/catalogue/flashSale/stock';
import { priceOf, type LineKind, type Priced } from '@/features/orders/basket/basketLines';
import {
  dropSoldOut,
  getTotalSelectedItems,
  isOfCart,
  syncDraftToCart,
  type SoldOutItem,
} from '@/features/orders/orderHelper';
import { isSwitchOn } from '@/features/settings/switches';
import { AppGoBack, AppRoutePush, AppRouteReset } from '@/navigation/reference';
import type { RouteParams } from '@/navigation/routes';
import { doNothing } from '@/store/shapes';
import { setOrder, setOrderPayment, type OrderDraft, type PricedGroup } from '@/store/slices/order';
import { store } from '@/store/store';
import type { RootState, Thunk } from '@/store/types';
import { sendDataAnalyticContinuePayment, sendDataAnalyticSoldOutFSItem } from '../methods/soldOutReports';
import type { EditedGroup } from '../methods/views/PaymentView';
import { keepDraftOf } from '../keepDraft';
import { askToPayRest } from '../orderSteps';
import type { SubmitOrder } from '../routeParams';

const shopOf = (group?: string) =>
  group === 'addon' ? 'VODAZOTOPPING' : group === 'credit' ? 'VODAZOCREDIT' : 'VODAZOPACKAGE';

const hasItems = ({ order }: RootState) => getTotalSelectedItems(order.draft) > 0;

function groupOf(kind: LineKind, key: string, draft: OrderDraft): PricedGroup {
  if (kind === 'package') return draft.bundleFS?.[key] ? 'bundleFS' : 'bundle';
  if (kind === 'addon') return draft.addonFS?.[key] ? 'addonFS' : 'addon';
  return kind === 'credit' ? 'credits' : kind;
}

const cataloguesOf = ({ products, flashsale, nontelco }: RootState): Record<PricedGroup, Record<string, Priced>> => ({
  bundle: products.known.packages,
  bundleFS: flashsale.packageDataFS,
  addon: products.known.toppings,
  addonFS: flashsale.toppingDataFS,
  credits: products.known.credits,
  nontelco: nontelco.listNonTelcoItem,
});

const openShop = (params: RouteParams['TOPUPPAGE']) =>
  AppRouteReset({ routes: [{ name: 'DASHBOARD' }, { name: 'TOPUPPAGE', params }] });

/** For an order that can't be paid any more, in any way. The basket may be about something else, and stays. */
export const chooseOther = () => openShop({ screen: 'VODAZOPACKAGE', isFromNonTelco: true });

/** Resolves with whether the page now shows the order without the item. */
export const removeOrderItem =
  (kind: LineKind, key: string, submitOrder: SubmitOrder): Thunk<boolean> =>
  async (dispatch, getState, visit) => {
    const before = getState();
    const isCarts = isOfCart(before);
    const { draft } = before.order;
    const group = groupOf(kind, key, draft);
    const catalogue = cataloguesOf(before)[group];
    const kept = Object.entries(draft[group] ?? {}).filter(([other]) => other !== key);
    const price = kept.reduce((total, [other]) => total + priceOf(catalogue[other] ?? {}), 0);
    dispatch(setOrder({ [group]: Object.fromEntries(kept), price: { ...draft.price, [group]: price } }));
    if (isCarts) await dispatch(syncDraftToCart());

    if (!hasItems(getState())) {
      const basket = isCarts ? { isEdit: true, isFlashSale: true } : { isFromNonTelco: true };
      if (visit.isHere()) openShop({ screen: shopOf(kind), ...basket });
      return false;
    }

    const sent = getState();
    const recreation = await submitOrder();
    if (dispatch(keepDraftOf(before, recreation, sent)) && isCarts) await dispatch(syncDraftToCart());
    return recreation === 'created';
  };

// Past the step's own dispatch: the answer is for the page that the user goes back to.
function refreshSale() {
  if (!isSwitchOn(store.getState().setting.featureStatus, 'FLASHSALE', 'vodazo')) return;
  store.dispatch(fetchRenewSale()).catch(doNothing);
}

const backToSale = (): Thunk => async (dispatch, _, visit) => {
  refreshSale();
  if (visit.isHere()) AppGoBack();
};

/** `soldOut` is given when the edit comes from the sold-out sheet. */
export const editInShop =
  (group: EditedGroup | undefined, submitOrder: SubmitOrder, soldOut?: SoldOutItem[]): Thunk =>
  async (dispatch, getState, visit) => {
    if (soldOut) {
      sendDataAnalyticSoldOutFSItem(soldOut, group);
      await dispatch(dropSoldOut(soldOut));
      if (hasItems(getState())) await submitOrder();
    }

    const isFlashSale = group === 'bundleFS' || group === 'addonFS';
    if (isFlashSale && !hasItems(getState())) return dispatch(backToSale());
    const params = { screen: shopOf(group), isEdit: true, ...(isFlashSale && { isFlashSale }) } as const;
    if (visit.isHere()) AppRoutePush('TOPUPPAGE', params);
  };

export const continueWithoutSoldOut =
  (items: SoldOutItem[], submitOrder: SubmitOrder, onPay: () => unknown): Thunk =>
  async (dispatch, getState) => {
    sendDataAnalyticContinuePayment(items);
    await dispatch(dropSoldOut(items));
    if (!hasItems(getState())) return dispatch(backToSale());

    const { type, url } = getState().order.draft.payment ?? {};
    if ((await submitOrder()) !== 'created') return;
    // Whatever the reload has made of it: only what the user has chosen is charged.
    dispatch(setOrderPayment({ type, url }));
    const isOffered = getState().payment.categories.some(({ payment }) => payment.some(other => other.type === type));
    if (canPayRest(items) && isOffered) await dispatch(askToPayRest(onPay));
  };

export const dismissSoldOut = (): Thunk => async (dispatch, getState) => {
  if (hasItems(getState())) refreshSale();
  else await dispatch(backToSale());
};
