import type { RequestPayload } from '@/api/types';
import { showFailure, showNotice } from '@/components';
import {
  clearOrderDelivery,
  clearOrderDraftNonTelco,
  clearOrderIdSelected,
  noteCartOrdered,
  orderDelivery,
  setBonusPrice,
  setOrder,
  setOrderIdSelected,
  type OrderDraft,
  type PricedGroup,
} from '@/store/slices/order';
import { notePlacedOrder } from '@/store/slices/payment';
import type { RootState, Thunk } from '@/store/types';
import { complainTo } from '@/store/visits';
import { ACC_PAID, CALLED_OFF } from '@/utils/constants';
import { getIsTrue, isEmpty } from '@/utils/values';
import {
  isOrderRefused,
  isTurnedDown,
  postCreateOrder,
  postCreateOrderNewSIM,
  postCreateOrderNewSIMActiveUser,
  postCreateOrderPickup,
  postCreateOrderPickupNewSIMActive,
  postCreateOrderPickupNewSIMPreactive,
  type CreatedOrder,
} from '../actions';
import { isOfCart } from '../orderHelper';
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
import { draftLines, isSoldElsewhere, itemsTotal, subscriptionItem, type Line } from './lines';
import { goodsWeight, isCourierOutdated } from './shipping';

/** What `placeOrder` rejects with, after the generic popup, when a chosen key has no record or the plan is missing. */
export const RECORD_MISSING = 'recordMissing';

/** Resolves with the server's `data` or with its whole answer. */
export type CreateOperation = (payload: RequestPayload) => Thunk<(CreatedOrder & { data?: CreatedOrder }) | void>;

interface Recipe {
  /** The server may keep only the newest order of each shelf. */
  shelf: string;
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

const product = { shelf: 'basket', build: createOrderProduct, post: postCreateOrder };

const recipes = {
  /** From the cart, and every re-creation by the checkout and the renew page: the one kind that takes goods. */
  renew: product,
  /** A dashboard's one-tap order, or one that is bought again. */
  direct: product,
  subscription: { ...product, shelf: 'subscription' },
  redeem: { ...product, shelf: 'redeem' },
  /** Also a credit transfer. The caller names the operation. */
  gift: { ...product, shelf: 'gift', build: createOrderGift },
  joinNumber: { ...product, build: createOrderProductMsisdn, sim: 'join' },
  joinDelivery: { ...product, build: createOrderDelivery, sim: 'join' },
  joinPickup: { ...product, build: createOrderPickup, post: postCreateOrderPickup, sim: 'join' },
  simDelivery: {
    shelf: 'sim',
    build: createOrderRequestSimDelivery,
    post: byAccount(postCreateOrderNewSIM, postCreateOrderNewSIMActiveUser),
    sim: 'request',
  },
  simPickup: {
    shelf: 'sim',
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

/** The names of what only another city sells. The lists here may lack what a resumed order holds. */
function offersElsewhere(state: RootState) {
  const { detail } = state.order;
  return draftLines(state).flatMap(({ group, key, item }) => {
    if (item) return isSoldElsewhere(state, group, key) ? [item.plan_name] : [];
    const isOffer = (group === 'bundle' || group === 'addon') && getIsTrue(detail?.is_lbo);
    const held = isOffer && detail?.items.find(({ plan_id }) => String(plan_id) === key);
    return held ? [held.plan_name] : [];
  });
}

/** Another try won't help while the order holds such an offer. */
const tellOffersElsewhere: Thunk = async (dispatch, getState, visit) => {
  const offers = offersElsewhere(getState()).join(', ');
  if (!offers) return;
  complainTo(visit, () => dispatch(showNotice('orderElsewhere', { type: 'reminder', descParams: { offers } })));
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
  async (dispatch, getState, visit) => {
    const recipe: Recipe = recipes[kind];
    const note = (orderId: string | null) => dispatch(notePlacedOrder({ shelf: recipe.shelf, orderId }));
    function noteSent(orderId: string | null) {
      note(orderId);
      if (recipe.shelf === 'basket' && isOfCart(getState())) dispatch(noteCartOrdered());
    }
    const { order, payment } = getState();
    // Whoever asks for a SIM card may still hold the detail of a purchase, which stands on another shelf.
    const held = recipe.sim === 'request' ? undefined : order.detail?.order_id;
    // An order from an earlier run of the app is not noted yet.
    const former = order.orderIdSelected ?? held;
    if (former && !payment.placed.some(({ orderId }) => orderId === former)) note(former);
    await dispatch(tidyDraft(kind));

    if (recipe.sim !== 'request') {
      const state = getState();
      const lines = draftLines(state);
      const lacksPlan =
        kind === 'subscription' ? !subscriptionItem(state) : recipe.sim === 'join' && lacksPackage(state);
      if (lacksPlan || lines.some(line => !line.item)) {
        void dispatch(tellOffersElsewhere);
        dispatch(showFailure('products that an order needs'));
        throw RECORD_MISSING;
      }
      dispatch(setOrder(asOrdered(state.order.draft, lines)));
    }

    const create = (post ?? recipe.post)({ body: { ...recipe.build(getState()), ...fields } });
    const answer = await dispatch(create).catch((failure: unknown) => {
      if (!isOrderRefused(failure)) noteSent(null);
      if (!recipe.sim && isTurnedDown(failure)) void dispatch(tellOffersElsewhere);
      throw failure;
    });
    const orderId = (answer && (answer.order_id ?? answer.data?.order_id)) || undefined;
    noteSent(orderId ?? null);
    // Whoever has left may have begun another order since.
    if (!visit.isHere()) throw CALLED_OFF;
    dispatch(setOrder({ orderId }));
    dispatch(orderId ? setOrderIdSelected(orderId) : clearOrderIdSelected());
    return orderId ?? null;
  };
