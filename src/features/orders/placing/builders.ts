/*
 * Builds the request bodies for the kinds of order from one snapshot of the state, and changes
 * nothing. Orders with products start from a common body of items, total and codes, to which the
 * others add a number, a courier, a pickup place or the gift's fields. Changing a SIM starts from
 * a body with no items and nothing to pay.
 */
import { store } from '@/store/store';
import type { RootState } from '@/store/types';
import { REQUEST_GIFT } from '@/utils/constants/gifting';
import { internationalNumber } from '@/utils/phoneNumbers';
import { isEmpty } from '@/utils/values';
import { draftLines, itemsTotal, subscriptionItem } from './lines';
import type { CreateOrderRequest, GiftOrderRequest, JoinOrderRequest, SimOrderRequest } from './requests';
import { isMinimarket, pickupFields, simCourierFields } from './shipping';

// These only build. Orders go out through `placeOrder`, which first brings the draft in line with the body.

/** An invitation is for the first order, while the store may keep its code for long after. */
export const pendingReferralCode = ({ profile, referral, order }: RootState) =>
  profile.isActivated ? '' : referral.code || order.bonusDetail?.referral_code || '';

function productRequest(state: RootState, { withGoods }: { withGoods: boolean }): CreateOrderRequest {
  const { price, voucher } = state.order.draft;
  // A line whose record is missing has no item, so it is in neither the body nor the total.
  const chosen = draftLines(state).flatMap(({ group, item }) =>
    item && (withGoods || group !== 'nontelco') ? [item] : [],
  );
  const bonus = price?.bonus || null;
  // Goods lines all carry the draft's one shipping choice, so its cost is taken from the first and
  // charged once: two lines at 9000 add 9000, not 18000.
  const deliveryCost = chosen.find(item => item.shipping_information)?.shipping_information?.delivery_cost ?? 0;
  const chosenAmount = itemsTotal(chosen) + (bonus ?? 0) + deliveryCost;
  // A subscription joins only when everything else comes to 0, so the payment is then its price
  // alone.
  const subscription = chosenAmount === 0 ? subscriptionItem(state) : undefined;
  const referralCode = pendingReferralCode(state);
  return {
    item: subscription ? [...chosen, subscription] : chosen,
    user_id: state.profile.id,
    bonus_amount: bonus,
    payment_amount: chosenAmount + itemsTotal([subscription]),
    voucher_code: referralCode ? null : (voucher?.data?.voucher_code ?? null),
    is_flash_sale: chosen.some(item => item.is_flash_sale),
    is_autorenewal: Boolean(subscription),
    ...(referralCode && { referral_code: referralCode }),
  };
}

export const createOrderProduct = (state = store.getState()) => productRequest(state, { withGoods: true });

/**
 * Joining needs a number with its session, and throws without one. Delivery and pickup build on
 * this and so have the same need.
 */
export function createOrderProductMsisdn(state = store.getState()): JoinOrderRequest {
  const { phone } = state.order.draft;
  if (!phone) throw new Error('The draft has no number');
  return { ...productRequest(state, { withGoods: false }), msisdn: phone.msisdn, session_id: phone.sessionId };
}

/**
 * Adds the courier's cost to the amount so far. Nothing is counted twice, because the bodies that
 * come here have no goods and so no delivery cost yet.
 */
function withCourier<Request extends { payment_amount: number }>(request: Request, state: RootState) {
  const courier = simCourierFields(state.order.draft);
  return { ...request, ...courier, payment_amount: request.payment_amount + courier.delivery_cost };
}

export const createOrderDelivery = (state = store.getState()) => withCourier(createOrderProductMsisdn(state), state);

export function createOrderPickup(state = store.getState()) {
  // Without a chosen place the body stays that of a plain join. A minimarket gets no `booth_id`.
  const { pickup } = state.order.draft;
  return {
    ...createOrderProductMsisdn(state),
    ...(pickup && pickupFields(pickup)),
    ...(pickup && !isMinimarket(pickup.type) && { booth_id: pickup.id }),
  };
}

/**
 * Needs no number in the draft. The other person's number goes into just one of two fields,
 * depending on whether the gift is asked for or given.
 */
export function createOrderGift(state = store.getState()): GiftOrderRequest {
  const { giftDetail, giftType } = state.order;
  const number = internationalNumber(giftDetail.phone);
  return {
    ...productRequest(state, { withGoods: false }),
    ...(giftType === REQUEST_GIFT ? { a_party_msisdn: number } : { b_party_msisdn: number }),
    note: giftDetail.note,
  };
}

const simRequest = ({ profile }: RootState): SimOrderRequest => ({
  item: [],
  user_id: profile.id,
  is_change_sim: true,
  payment_amount: 0,
});

/**
 * Only the courier is paid for: 0 + 9000 = 9000.
 */
export const createOrderRequestSimDelivery = (state = store.getState()) => withCourier(simRequest(state), state);

export function createOrderRequestSimPickUp(state = store.getState()) {
  const { draft, detail } = state.order;
  const { pickup } = draft;
  // Falsy unless the held order goes to a minimarket and has shipping data. Its store code and SLA
  // are spread last below, so they win over fields of the same name from the chosen place.
  const heldStore = isMinimarket(detail?.shipping_type) && !isEmpty(detail?.order_shipping) && detail?.order_shipping;
  return {
    ...simRequest(state),
    ...(pickup && {
      ...pickupFields(pickup),
      is_change_sim: pickup.is_change_sim,
      sim_card_price: pickup.sim_card_price,
      ...(heldStore && { id: heldStore.store_code, sla: heldStore.store_sla }),
    }),
  };
}
