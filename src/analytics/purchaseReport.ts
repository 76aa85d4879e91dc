import { build } from '@/config/build';
import type { FirebasePurchase } from '@/libraries/firebaseAnalytics/types';
import type { OrderDetail } from '@/store/slices/order';
import { store } from '@/store/store';
import { getStatusRoduz } from '@/utils/orderStatus';
import { calculateLocal } from '@/utils/sealHelper';
import { formatTime } from '@/utils/time';
import { setLogEvent } from './actions';
import { getGoogleAdId, postSaleToAdjust, setAdjustTracker, trackAdjustEvent } from './attribution/adjust';
import { appsFlyerTracker } from './attribution/appsFlyerTracker';
import { send } from './events/rows';
import { analyticUserProperties } from './events/userProperties';
import { inEveryBuild, quietly } from './guards';
import { insiderCommerce } from './marketing/commerce';
import { asNumber, asText, CURRENCY, type Value } from './params';
import { reportedOrder, type ReportedOrder } from './reportedOrder';
import { SLASHED_STAMP } from './stamps';

interface Purchase {
  profile?: { id: string | number; phone?: string | null } | null;
  orderDetail?: OrderDetail | null;
  paymentType?: string | null;
}

const JOIN = {
  type: 'roduz',
  affiliation: 'rOduz',
  screen: 'Payment Success rOduz',
  event: 'purchase_rOduz',
  standardEvent: 'onPurchaseSuccessRoduz',
  adjustEvent: 'S2S_Purchase',
  adjustToken: 'ADJUST_EVENT_PURCHASE_JOIN',
} as const;

const RENEW = {
  type: 'vodazo',
  affiliation: 'vOdazo',
  screen: 'Payment Success vOdazo',
  event: 'purchase_vOdazo',
  standardEvent: 'onPurchaseSuccessVodazo',
  adjustEvent: 'S2S_PurchaseRN',
  adjustToken: 'ADJUST_EVENT_PURCHASE_RENEW',
} as const;

const journeyOf = (order: ReportedOrder) => (getStatusRoduz(order) ? JOIN : RENEW);

const rounded = (amount: Value) => Math.round(asNumber(amount));

const standardPurchase = (order: ReportedOrder): FirebasePurchase => ({
  affiliation: journeyOf(order).affiliation,
  currency: CURRENCY,
  value: rounded(order.payment_amount),
  shipping: asNumber(order.shipping_fee),
  transaction_id: asText(order.order_id),
  items: (order.items ?? []).map(line => ({
    item_id: asText(line.plan_id),
    item_name: asText(line.plan_name),
    item_variant: asText(line.plan_type === 'credit' ? line.plan_name : line.plan_description),
    price: rounded(line.plan_price),
    quantity: 1,
  })),
});

function purchaseValues(order: ReportedOrder, sealedNumber: string, paymentType: Value) {
  const listOf = (field: 'plan_id' | 'plan_price', ...types: string[]) =>
    (order.items ?? [])
      .filter(line => types.includes(line.plan_type))
      .map(line => line[field])
      .join(',');

  return {
    pulsa: listOf('plan_price', 'credit'),
    msisdn: sealedNumber,
    topping: listOf('plan_id', 'addon'),
    package: listOf('plan_id', 'package', 'package-byo'),
    user_id: asText(order.user_id),
    order_id: asText(order.order_id),
    timestamp: formatTime(order.updated_at, SLASHED_STAMP, 'en'),
    payment_method: asText(paymentType),
    total_purchase: asText(order.payment_amount),
    revenue: asNumber(order.payment_amount),
  };
}

export const sendDataPurchaseInsider = inEveryBuild(({ profile, orderDetail }: Purchase) => {
  const order = reportedOrder(orderDetail);
  if (!profile || !order) return;
  for (const { plan_id, plan_name, plan_price, plan_type } of order.items ?? []) {
    if (plan_type === 'simcard') continue;
    insiderCommerce.itemPurchased(
      { id: plan_id, name: plan_name, image: 'image url', price: rounded(plan_price), taxonomy: [plan_type] },
      journeyOf(order).type,
    );
  }
});

export const reportPurchase = (purchase: Purchase) =>
  quietly(async () => {
    const { profile, paymentType } = purchase;
    const order = reportedOrder(purchase.orderDetail);
    if (!profile || !order) return;
    const journey = journeyOf(order);

    // Several screens see the same order paid; the server's log accepts it from only one of them.
    const entry = { order_id: asText(order.order_id), event_name: journey.event };
    if (!(await store.dispatch(setLogEvent({ body: entry })))) return;

    analyticUserProperties[journey.standardEvent](standardPurchase(order));
    sendDataPurchaseInsider(purchase);

    const number = journey === JOIN ? order.msisdn : profile.phone;
    const values = purchaseValues(order, await calculateLocal({ value: number, stamp: profile.id }), paymentType);
    send(journey.event, journey.screen, values);
    appsFlyerTracker.trackEvent(journey.event, values);

    const token = build[journey.adjustToken];
    const adjustEvent = await setAdjustTracker(journey.adjustEvent, token, values);
    const advertisingId = await getGoogleAdId();
    postSaleToAdjust({ token, advertisingId, paidAt: order.updated_at, revenue: values.revenue });
    trackAdjustEvent(adjustEvent);
  });
