import type { OrderDetail, OrderDetailItem, OrderDraft, OrderPrice } from '@/store/slices/order';
import { store } from '@/store/store';
import type { RootState } from '@/store/types';
import { ADDON, CREDIT, PACKAGE, PACKAGE_BYO, PICKUP_BOOTH } from '@/utils/constants/orders';
import { getIsTrue, isEmpty } from '@/utils/values';
import { totalOf, wholeAmount } from './amounts';
import { totalOfLines } from './basket/basketLines';
import { orderLines } from './basket/orderLines';
import { goodsWeight, isMinimarket } from './placing/shipping';

function heldDetail({ order }: RootState) {
  if (!order.detail) throw new Error('No order is held');
  return order.detail;
}

const phoneOf = ({ msisdn, session_id }: OrderDetail) => (msisdn ? { msisdn, sessionId: session_id ?? '' } : null);

const idOf = (item: OrderDetailItem) => String(item.plan_id);

const sum = (items: OrderDetailItem[]) => items.reduce((total, item) => total + wholeAmount(item.plan_price), 0);

const orNull = <Entry>(entries: (readonly [string, Entry])[]) => (entries.length ? Object.fromEntries(entries) : null);

const selection = (items: OrderDetailItem[], keyOf = idOf) => orNull(items.map(item => [keyOf(item), true] as const));

/** For `setOrder`: the draft that describes the held order, without its shipping. */
export function mappingOrderDetailProductMsisdn(state = store.getState()) {
  const detail = heldDetail(state);
  const { draft, bonusDetail } = state.order;
  const goods = detail.items.filter(item => getIsTrue(item.is_nontelco));
  const plans = (...types: string[]) =>
    detail.items.filter(item => types.includes(item.plan_type) && !goods.includes(item));

  const isInSaleGroup = (item: OrderDetailItem) => Boolean(draft.bundleFS?.[idOf(item)]);
  const isOnSale = (item: OrderDetailItem) => !isEmpty(item.is_flash_sale);
  const packages = plans(PACKAGE, PACKAGE_BYO);
  const bundleFS = packages.filter(item => isOnSale(item) && isInSaleGroup(item));
  const bundle = packages.filter(item => !bundleFS.includes(item));
  const addonFS = plans(ADDON).filter(isOnSale);
  const addon = plans(ADDON).filter(item => !isOnSale(item));
  const credits = plans(CREDIT);
  const goodsLines = goods.flatMap(item => {
    const selected = item.merchandise ?? draft.nontelco?.[idOf(item)]?.selected;
    return selected ? [[idOf(item), { id: item.plan_id, selected }] as const] : [];
  });

  const price: OrderPrice = {
    addon: sum(addon),
    bundle: sum(bundle),
    credits: sum(credits),
    addonFS: sum(addonFS),
    bundleFS: sum(bundleFS),
    nontelco: sum(goods),
  };
  const itemsPrice = totalOf(price);
  if (bonusDetail) price.bonus = wholeAmount(bonusDetail.price);
  if (itemsPrice !== 0 && !isBonusCharged(detail, itemsPrice, price.bonus ?? 0)) price.bonus = 0;

  return {
    addon: selection(addon),
    addonFS: selection(addonFS),
    bundle: selection(bundle),
    bundleFS: selection(bundleFS),
    credits: selection(credits, item => item.plan_name),
    nontelco: orNull(goodsLines),
    phone: phoneOf(detail),
    pickup: null,
    delivery: null,
    payment: null,
    voucher: draft.voucher,
    price,
  } satisfies Partial<OrderDraft>;
}

/** What the order takes for the bonus of whoever was invited. */
export function chargedBonus(detail: OrderDetail | null | undefined) {
  const bonus = detail?.referral_code ? wholeAmount(detail.bonus_detail?.price) : 0;
  return bonus > 0 && detail && isBonusCharged(detail, totalOfLines(orderLines(detail)), bonus) ? bonus : 0;
}

/** The order does not name its bonus amount: it is what remains of the total. */
function isBonusCharged(detail: OrderDetail, itemsPrice: number, bonus: number) {
  const fees = wholeAmount(detail.delivery_cost) + wholeAmount(detail.user_simcard_price);
  const rest = wholeAmount(detail.payment_amount) - fees - itemsPrice;
  return rest >= bonus;
}

function pickupOf(detail: OrderDetail, type: string) {
  const [latitude, longitude] = (detail.shipping_from_longlat ?? '').split(',');
  const shipping = detail.order_shipping;
  return {
    type,
    name: detail.shipping_from_name ?? undefined,
    phone: detail.shipping_from_number ?? undefined,
    address: detail.shipping_from_address ?? undefined,
    zip_code: detail.shipping_from_zipcode ?? undefined,
    latitude,
    longitude,
    ...(isMinimarket(type)
      ? !isEmpty(shipping) && { id: shipping?.store_code, sla: shipping?.store_sla }
      : // Without these the order would be created again for no booth.
        { id: detail.booth_id ?? undefined, booth_type: detail.booth_type, pay_on_premise: detail.pay_on_premise }),
  };
}

const addressOf = (detail: OrderDetail) => ({
  city: detail.shipping_receiver_city ?? '',
  name: detail.shipping_receiver_name ?? '',
  phone: detail.shipping_receiver_number ?? '',
  address: detail.shipping_receiver_address ?? '',
  zipCode: detail.shipping_receiver_zipcode ?? '',
  latlong: detail.shipping_receiver_longlat ?? '',
  district: detail.shipping_receiver_district ?? '',
  subDistrict: detail.shipping_receiver_subdistrict ?? '',
});

const isForPickup = (type: string) => type === PICKUP_BOOTH || isMinimarket(type);

/** Where a courier was to bring it. */
export const courierAddressOf = (detail: OrderDetail | null) =>
  detail?.shipping_type && !isForPickup(detail.shipping_type) ? addressOf(detail) : undefined;

/** For `setOrder`: the draft that describes the held order. */
export function mappingOrderDetail(state = store.getState()): Partial<OrderDraft> {
  const draft = mappingOrderDetailProductMsisdn(state);
  const detail = heldDetail(state);
  const type = detail.shipping_type;
  if (!type) return draft;
  if (isForPickup(type)) return { ...draft, pickup: pickupOf(detail, type) };

  const logistic = {
    type,
    shippingFee: wholeAmount(detail.shipping_fee),
    deliveryCost: wholeAmount(detail.delivery_cost),
    ...(draft.nontelco && { weight: goodsWeight(draft.nontelco) }),
  };
  return {
    ...draft,
    delivery: { address: addressOf(detail), logistic },
    price: { ...draft.price, logistic: logistic.deliveryCost },
  };
}

export const mappingMsisdnToDraft = (state = store.getState()): OrderDraft => ({
  ...state.order.draft,
  phone: phoneOf(heldDetail(state)),
});
