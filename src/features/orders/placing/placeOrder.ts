import type { RequestPayload } from '@/api/types';
import { showFailure } from '@/components';
import {
  clearOrderDelivery,
  clearOrderDraftNonTelco,
  clearOrderIdSelected,
  orderDelivery,
  setBonusPrice,
  setOrder,
  setOrderIdSelected,
  type OrderDraft,
  type PricedGroup,
} from '@/store/slices/order';
import { setBasketOrder } from '@/store/slices/payment';
import type { RootState, Thunk } from '@/store/types';
import { ACC_PAID } from '@/utils/constants';
import { isEmpty } from '@/utils/values';
import {
  postCreateOrder,
  postCreateOrderNewSIM,
  postCreateOrderNewSIMActiveUser,
  postCreateOrderPickup,
  postCreateOrderPickupNewSIMActive,
  postCreateOrderPickupNewSIMPreactive,
  type CreatedOrder,
} from '../actions';
import {
  createOrderDelivery,
  createOrderGift,
  createOrderPickup,
  createOrderProduct,
  createOrderProductMsisdn,
  createOrderRequestSimDelivery,
  createOrderRequestSimPickUp,
  pendingReferralCode,
} from './builders';
import { draftLines, itemsTotal, subscriptionItem, type Line } from './lines';
import { goodsWeight, isCourierOutdated } from './shipping';

/** What `placeOrder` rejects with, after the generic popup, when a chosen key has no record or the plan is missing. */
export const RECORD_MISSING = 'recordMissing';

/** Resolves with the server's `data` or with its whole answer. */
export type CreateOperation = (payload: RequestPayload) => Thunk<(CreatedOrder & { data?: CreatedOrder }) | void>;

interface Recipe {
  build: (state: RootState) => object;
  post: CreateOperation;
  /** A SIM is sent or picked up, and the draft's delivery is about that. */
  sim?: 'join' | 'request';
}

const byAccount =
  (paid: CreateOperation, active: CreateOperation): CreateOperation =>
  payload =>
  (dispatch, getState) =>
    dispatch((getState().profile.accountStatus === ACC_PAID ? paid : active)(payload));

export const postSimPickupOrder = byAccount(postCreateOrderPickupNewSIMPreactive, postCreateOrderPickupNewSIMActive);

const product = { build: createOrderProduct, post: postCreateOrder };

const recipes = {
  /** From the cart, and every re-creation by the checkout and the renew page: the one kind that takes goods. */
  renew: product,
  /** A dashboard's one-tap order, or one that is bought again. */
  direct: product,
  subscription: product,
  redeem: product,
  /** Also a credit transfer. The caller names the operation. */
  gift: { ...product, build: createOrderGift },
  joinNumber: { build: createOrderProductMsisdn, post: postCreateOrder, sim: 'join' },
  joinDelivery: { build: createOrderDelivery, post: postCreateOrder, sim: 'join' },
  joinPickup: { build: createOrderPickup, post: postCreateOrderPickup, sim: 'join' },
  simDelivery: {
    build: createOrderRequestSimDelivery,
    post: byAccount(postCreateOrderNewSIM, postCreateOrderNewSIMActiveUser),
    sim: 'request',
  },
  simPickup: {
    build: createOrderRequestSimPickUp,
    post: postSimPickupOrder,
    sim: 'request',
  },
} satisfies Record<string, Recipe>;

export type OrderKind = keyof typeof recipes;

const GROUPS: PricedGroup[] = ['bundle', 'bundleFS', 'addon', 'addonFS', 'credits', 'nontelco'];

/** A new SIM comes with a package, which may be the one that a referral sells as its bonus. */
export const lacksPackage = ({ order: { draft } }: RootState) =>
  isEmpty(draft.bundle) && isEmpty(draft.bundleFS) && !draft.price?.bonus;

/** Each key in one group, and each group at the price of its items: the screens add these prices up. */
function asOrdered(draft: OrderDraft, lines: Line[]): Partial<OrderDraft> {
  const linesOf = (group: PricedGroup) => lines.filter(line => line.group === group);
  const selection = (group: 'bundle' | 'addon') =>
    draft[group] && Object.fromEntries(linesOf(group).map(({ key }) => [key, true]));
  const prices = GROUPS.map(group => [group, itemsTotal(linesOf(group).map(({ item }) => item))] as const);
  return {
    bundle: selection('bundle'),
    addon: selection('addon'),
    price: { ...draft.price, ...Object.fromEntries(prices) },
  };
}

/** Takes out of the draft what earlier errands left in it and an order of this kind must not carry. The cart stays. */
const tidyDraft =
  (kind: OrderKind): Thunk =>
  async (dispatch, getState) => {
    const { sim }: Recipe = recipes[kind];
    const before = getState().order.draft;
    if (kind !== 'renew' && before.nontelco) dispatch(clearOrderDraftNonTelco());
    if (kind !== 'subscription' && before.autorenewal) dispatch(setOrder({ autorenewal: undefined }));
    const hasBonus = sim === 'join' || kind === 'redeem' || pendingReferralCode(getState());
    if (!hasBonus && before.price?.bonus) dispatch(setBonusPrice(0));
    if (sim) return;

    const { draft } = getState().order;
    if (isEmpty(draft.nontelco)) {
      if (draft.delivery || draft.price?.logistic) dispatch(clearOrderDelivery());
    } else if (isCourierOutdated(draft)) {
      const delivery = { logistic: { weight: goodsWeight(draft.nontelco) }, address: draft.delivery?.address };
      dispatch(orderDelivery({ delivery, price: 0 }));
    }
  };

interface Placing {
  /** In place of the kind's own create operation. */
  post?: CreateOperation;
  /** Laid over the body, such as a credit transfer's fee. */
  fields?: object;
}

type PlaceArguments =
  [kind: Exclude<OrderKind, 'gift'>, placing?: Placing] | [kind: 'gift', placing: Placing & { post: CreateOperation }];

/**
 * The one way to create or re-create an order from the draft. Resolves with the id that is now selected, null when
 * the answer names none, and rejects as the create operation does. Fetching the detail is left to the caller.
 */
export const placeOrder =
  (...[kind, { post, fields } = {}]: PlaceArguments): Thunk<string | null> =>
  async (dispatch, getState) => {
    const recipe: Recipe = recipes[kind];
    await dispatch(tidyDraft(kind));

    if (recipe.sim !== 'request') {
      const state = getState();
      const lines = draftLines(state);
      const lacksPlan =
        kind === 'subscription' ? !subscriptionItem(state) : recipe.sim === 'join' && lacksPackage(state);
      if (lacksPlan || lines.some(line => !line.item)) {
        dispatch(showFailure('products that an order needs'));
        throw RECORD_MISSING;
      }
      dispatch(setOrder(asOrdered(state.order.draft, lines)));
    }

    const answer = await dispatch((post ?? recipe.post)({ body: { ...recipe.build(getState()), ...fields } }));
    const orderId = (answer && (answer.order_id ?? answer.data?.order_id)) || undefined;
    dispatch(setOrder({ orderId }));
    if (orderId && (recipe.sim === 'join' || kind === 'renew' || kind === 'direct')) dispatch(setBasketOrder(orderId));
    dispatch(orderId ? setOrderIdSelected(orderId) : clearOrderIdSelected());
    return orderId ?? null;
  };
