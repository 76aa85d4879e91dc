/*
 * Reshapes flat server records for orders, vouchers, bonuses and gift requests into nested objects
 * with shorter names. The order transformer passes the voucher, the bonus and the two addresses to
 * the smaller functions and groups the other fields by subject. Nothing here reads the store, so
 * the language has to come in with the source.
 */
import type { OrderDetailData } from '@/features/orders/records';
import type { Language } from '@/languages/types';
import type { BonusDetail, OrderDetailItem, ServerOrder, UserVoucher } from '@/store/slices/order';
import type { RootState } from '@/store/types';

export const orderDraftSelector = (state: RootState) => state.order.draft;

/**
 * Null means that there is no voucher. A voucher without `data` still gives an object, in which
 * only the status code can be filled.
 */
export function getVoucherDetail(voucher?: UserVoucher | null) {
  if (!voucher) return null;
  const data = voucher.data ?? {};
  return {
    id: data.id,
    type: data.type,
    name: data.promo_name,
    code: data.voucher_code,
    image: data.image,
    title: data.title,
    startAt: data.start_date,
    category: data.category,
    expiredAt: data.end_date,
    discountType: data.discount_value_type,
    discountValue: data.discount_value,
    minimumPayment: data.minimum_payment,
    status: { code: voucher.code, redeem: data.redeem_status, validate: data.validate_status },
  };
}

/**
 * The language picks the field: a `lang` of 'en' reads `name_en` and `desc_en`.
 */
const bonusView = (bonus: BonusDetail, lang: Language) => ({
  id: bonus.id,
  type: bonus.type,
  name: bonus[`name_${lang}`],
  desc: bonus[`desc_${lang}`],
  price: bonus.price,
  planId: bonus.package_id,
  createdAt: bonus.created_at,
  updatedAt: bonus.updated_at,
});

/**
 * The side is part of the key, so 'from' reads `shipping_from_city` and 'receiver' reads
 * `shipping_receiver_city`. Both sides must therefore keep the same set of suffixes.
 */
const addressView = (order: ServerOrder, side: 'from' | 'receiver') => ({
  city: order[`shipping_${side}_city`],
  name: order[`shipping_${side}_name`],
  number: order[`shipping_${side}_number`],
  address: order[`shipping_${side}_address`],
  longlat: order[`shipping_${side}_longlat`],
  zipcode: order[`shipping_${side}_zipcode`],
  district: order[`shipping_${side}_district`],
  subdistrict: order[`shipping_${side}_subdistrict`],
});

type OrderSource = Pick<OrderDetailData, 'user_voucher' | 'bonus_detail' | 'order_shipping'> & {
  lang: Language;
  /**
   * Items, timer and request time are read from the order itself, while voucher, bonus and
   * shipping detail lie beside it.
   */
  order: ServerOrder & Pick<OrderDetailData, 'order_detail' | 'timer' | 'now'> & { sessionId?: string };
};

/**
 * An absent bonus, an empty benefit type and a missing or empty shipping list become null, and
 * only the first shipping entry is used. Amounts and dates pass through unconverted, so any
 * formatting is left to the reader of the result.
 */
export const orderTransformer = ({ lang, order, user_voucher, bonus_detail, order_shipping }: OrderSource) => ({
  items: order.order_detail,
  id: { kv: order.order_id, bss: order.bss_order_id },
  msisdn: { phone: order.msisdn, sessionId: order.sessionId },
  voucher: getVoucherDetail(user_voucher),
  changeStatus: { sim: order.change_sim, payment: order.change_payment, delivery: order.change_delivery },
  referral: {
    code: order.referral_code,
    bonus: bonus_detail ? bonusView(bonus_detail, lang) : null,
    benefitType: order.benefit_type || null,
  },
  time: {
    timer: order.timer,
    requestAt: order.now,
    createdAt: order.created_at,
    updatedAt: order.updated_at,
    expiredAt: order.expiration_time,
  },
  payment: {
    id: order.payment_trxid,
    type: order.payment_type,
    date: order.payment_date,
    status: order.payment_status,
    description: order.payment_description,
    amount: {
      item: order.item_amount,
      total: order.payment_amount,
      shipping: order.shipping_fee,
      delivery: order.delivery_cost,
    },
  },
  shipping: {
    type: order.shipping_type,
    date: order.shipping_date,
    detail: order_shipping?.[0] ?? null,
    payOnPremise: order.pay_on_premise,
    from: addressView(order, 'from'),
    receiver: addressView(order, 'receiver'),
  },
});

type GiftRequest = {
  request_id?: string | number;
  a_party_msisdn?: string;
  transaction_detail?: Pick<OrderDetailItem, 'plan_name' | 'plan_price'>;
};

/**
 * A request without transaction detail gives an undefined plan name and price instead of throwing.
 */
export const transformerDetailOrderRequestGift = (request: GiftRequest) => ({
  requestID: request.request_id,
  planName: request.transaction_detail?.plan_name,
  planPrice: request.transaction_detail?.plan_price,
  msisdn: request.a_party_msisdn,
});
