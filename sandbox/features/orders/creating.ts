/*
 * Checks and stores new orders: plans and goods through createOrder, a SIM card through
 * createSimRequest. Prices are looked up again in the catalogue and compared with the posted ones,
 * and the posted total has to match the sum worked out here. A failed check mostly throws a
 * Refusal through need, so the code after it can take the condition as met. addOrder comes after
 * the checks because it changes stored state: it retires earlier open orders of the same kind and
 * adds the new one to the account.
 */
import type { ServerOrder } from '../../../src/store/slices/order';
import { ok, Refusal, refuse, type Account, type Call, type SignedInCall, type World } from '../../kit';
import { findProduct, findVariant, isFlashSaleOpen, stockOf, type Line } from '../catalogue/products';
import { goodsFee } from '../delivery/couriers';
import { isOnOfferTo } from '../locationOffers/campaigns';
import { numberRefusal } from '../numbers';
import { outletsOf } from '../pickup';
import { settleOrder } from './paying';
import { programmeOf } from '../referral/state';
import {
  allOrders,
  amountDue,
  follow,
  itemAmount,
  moveTo,
  ordersOf,
  type Order,
  type OrderKind,
  type OrderLine,
} from './state';
import { applyVoucher } from './vouchers';

/**
 * Three hours in milliseconds, counted from the creation of the order.
 */
const TIME_TO_PAY = 3 * 3_600_000;

type Fields = Record<string, unknown>;

/**
 * The `asserts` return type lets TypeScript narrow the value after the call, as pricedLine needs
 * for `product`. Any falsy value fails, including 0 and an empty string.
 */
export function need(condition: unknown, message: string): asserts condition {
  if (!condition) throw new Refusal(refuse(message));
}

/** Name and price come from the catalogue, whatever the body says. */
export function pricedLine(world: World, inLanguage: Call['inLanguage'], line: Line): OrderLine {
  const product = findProduct(line);
  need(product, `product ${line.plan_id} not found`);
  const { merchandise } = product;
  const variant = findVariant(line);
  // Only merchandise comes in variants; a plan passes without one.
  need(!merchandise || variant, 'variant not found');
  // A package-byo line is told apart by its charge_id, which also takes the place of the
  // description. Its data and validity are copied from the product; other lines leave those two
  // fields out.
  const chargeId = product.planType === 'package-byo' ? String(line.charge_id) : null;
  return {
    plan_id: product.id,
    plan_type: product.planType,
    plan_name: inLanguage(...product.name),
    plan_price: product.price,
    plan_description: chargeId ?? inLanguage(...product.description),
    charge_id: chargeId,
    ...(chargeId && { data: product.gives.data, validity: product.gives.days }),
    is_flash_sale: product.isFlashSale ? 1 : 0,
    is_nontelco: merchandise ? 1 : 0,
    ...(merchandise &&
      variant && {
        variant_id: variant.id,
        merchandise: {
          sku: variant.sku,
          stock: stockOf(world, line),
          weight: merchandise.weight,
          merchandise_id: merchandise.id,
          variant_id: variant.id,
          attribute: merchandise.attributes
            .filter(({ id }) => variant.attributeIds.includes(id))
            .map(({ id, value }) => ({ attribute_id: id, attribute_value: inLanguage(...value) })),
        },
      }),
  };
}

function prefixOf(account: Account, kind: OrderKind) {
  // Gifts and gift requests have prefixes of their own. A SIM request from an activated account
  // gets CA, and one from any other account gets KV, like the remaining kinds.
  if (kind === 'gift') return 'GF';
  if (kind === 'giftRequest') return 'RG';
  return kind === 'simRequest' && account.account_status === 'activated' ? 'CA' : 'KV';
}

/** An earlier order of the kind whose payment has begun stays payable: the money may be on its way. */
export function addOrder(world: World, account: Account, kind: OrderKind, fields: Partial<Order>) {
  // Counted over the orders of all accounts, so the first is 70001 and the next 70002. Removing an
  // order from the lists would make a later id repeat.
  const id = 70_001 + allOrders(world).length;
  const now = Date.now();
  const orders = ordersOf(account);
  // Several friends may ask for a gift at a time.
  for (const earlier of kind === 'giftRequest' ? [] : orders) {
    // Runs before the new order is added, so that it does not retire itself. A pending order is
    // left alone, as are orders of other kinds.
    if (earlier.kind === kind && ['open', 'failed'].includes(earlier.state)) moveTo(earlier, 'superseded');
  }
  const order: Order = {
    id,
    orderId: `${prefixOf(account, kind)}-${id}`,
    kind,
    state: 'open',
    items: [],
    payments: [],
    trxId: null,
    bssOrderId: null,
    bonusAmount: 0,
    deliveryCost: 0,
    voucher: null,
    referralCode: null,
    gift: null,
    record: {},
    shipping: null,
    adminFee: 0,
    isPaymentChanged: false,
    isReserved: false,
    createdAt: now,
    updatedAt: now,
    expiresAt: now + TIME_TO_PAY,
    paidAt: null,
    ...fields,
  };
  // Added at the end: askedOrder takes the last match as the latest, and the pending list is
  // reversed for the same reason.
  orders.push(order);
  follow(account, order, 'ordered');
  return order;
}

/**
 * `store_sla` is read as a number of days, so "2 days" gives 2, and text without a leading number,
 * or 0, counts as one day. The pickup date is a UTC date, as toISOString gives it.
 */
export const storeShipping = (store_code: string, store_sla: string | number) => ({
  store_code,
  store_sla,
  status: null,
  pin: null,
  pickup_date: new Date(Date.now() + (parseInt(String(store_sla), 10) || 1) * 86_400_000).toISOString().slice(0, 10),
});

/**
 * Names that begin with shipping_ or booth_ are kept, and pay_on_premise only as a whole name. The
 * store code and the delivery cost are left out because handOver returns them in fields of their
 * own.
 */
const KEPT_FIELDS = /^(shipping_|booth_|pay_on_premise$)/;

/** From the body of a SIM's order, or from the `shipping_information` of goods. */
function handOver(fields: Fields): Pick<Order, 'record' | 'deliveryCost' | 'shipping'> {
  if (!fields.shipping_type) return { record: {}, deliveryCost: 0, shipping: null };
  // The presence of either field marks a pickup, even when its value is empty. An empty store code
  // is then refused, and not taken for a home delivery.
  const isPickup = 'store_code' in fields || 'shipping_from_name' in fields;
  need(isPickup ? fields.store_code : fields.shipping_receiver_address, 'the store or the address is missing');
  const record: Partial<ServerOrder> = Object.fromEntries(
    Object.entries(fields).filter(([name]) => KEPT_FIELDS.test(name)),
  );
  return {
    record,
    deliveryCost: Number(fields.delivery_cost) || 0,
    shipping: fields.store_sla ? storeShipping(String(fields.store_code), String(fields.store_sla)) : null,
  };
}

/**
 * Throws by itself instead of using need, because this refusal carries an error code beside its
 * message. An order without a store code passes, unless that very text is listed as sold out.
 */
function needStock(world: World, { store_code }: Fields) {
  if (outletsOf(world).soldOut.includes(String(store_code))) {
    throw new Refusal(refuse('out of stock', { error_code: '21' }));
  }
}

/** The posted items at the catalogue's prices, which must be those that the caller has seen. */
export function postedItems({ world, account, body, inLanguage }: SignedInCall) {
  // Anything but an array counts as no items, and each caller decides whether an empty order is
  // allowed.
  const posted = (Array.isArray(body.item) ? body.item : []) as (Line & Fields)[];
  need(String(body.user_id) === String(account.id), 'user_id is not the caller');
  const items = posted.map(line => pricedLine(world, inLanguage, line));
  need(
    items.every((item, index) => item.plan_price === posted[index].plan_price),
    'a price has changed',
  );
  return { posted, items };
}

export function createOrder(call: SignedInCall) {
  const { world, account, body } = call;
  needStock(world, body);
  const { posted, items } = postedItems(call);
  // An order may come without items if it buys just the referral bonus: it then needs a referral
  // code and a bonus_amount equal to the programme's price.
  const buysBonus = Boolean(body.referral_code && body.bonus_amount) && body.bonus_amount === programmeOf(world).price;
  need(posted.length > 0 || buysBonus, 'the order has no item');
  need(isFlashSaleOpen(world) || !items.some(item => item.is_flash_sale), 'flash sale has ended');

  const kind = body.msisdn ? 'join' : body.is_autorenewal ? 'autorenewal' : 'renew';
  // Only an account that is not yet activated can join, and only an activated one can renew. Both
  // sides being equal means that the kind and the account do not fit.
  need((kind === 'join') !== (account.account_status === 'activated'), 'this account cannot place such an order');
  // A newcomer asks for offers before there is an account to remember the place by.
  need(kind === 'join' || items.every(item => isOnOfferTo(account, item.plan_id)), 'not on offer at your location');
  const refusal = kind === 'join' && numberRefusal(world, account, String(body.msisdn), String(body.session_id));
  if (refusal) return refuse(refusal);
  const goods = posted.find(line => line.is_nontelco);
  need(!goods || kind === 'renew', 'goods come with a renew order only');
  // Goods bring their own address, which is used in place of the fields of the body.
  const parcel = goods?.shipping_information as Fields | undefined;
  const { record, ...delivery } = handOver(parcel ?? body);
  // Weight counts for merchandise only; plans add 0. The sum has to be ready before the next
  // check, since the fee for goods depends on it.
  const grams = items.reduce((sum, item) => sum + Number(item.merchandise?.weight ?? 0), 0);
  need(!parcel?.shipping_type || delivery.deliveryCost === goodsFee(call, parcel, grams), 'delivery_cost is wrong');
  const bonusAmount = Number(body.bonus_amount) || 0;
  // The voucher is not part of this sum, so the caller posts the amount before any discount. Items
  // of 50,000, a bonus of 10,000 and delivery at 9,000 need exactly 69,000.
  need(body.payment_amount === itemAmount({ items }) + bonusAmount + delivery.deliveryCost, 'payment_amount is wrong');

  const referralCode = body.referral_code ? String(body.referral_code) : null;
  const voucher = body.voucher_code ? applyVoucher(world, account, String(body.voucher_code), { items }) : null;
  // Is false for other kinds, and spreading false adds nothing. For a newcomer it puts the number
  // into the order's record, where orderersOf looks to see whether a number is taken.
  const number = kind === 'join' && { msisdn: String(body.msisdn), session_id: String(body.session_id ?? '') };
  const fields = { items, bonusAmount, voucher, referralCode, ...delivery, record: { ...record, ...number } };
  return ok({ order_id: addOrder(world, account, kind, fields).orderId });
}

export const simLine = (price: number): OrderLine => ({
  plan_id: 1,
  plan_type: 'simcard',
  plan_name: 'SIM Card',
  plan_price: price,
});

export function createSimRequest({ world, account, body }: SignedInCall) {
  // The SIM's line is made here by simLine, so the list must be present but empty.
  need(Array.isArray(body.item) && body.item.length === 0, 'a SIM request takes no item');
  need(body.shipping_type, 'shipping_type is missing');
  needStock(world, body);
  const delivery = handOver(body);
  need(body.payment_amount === delivery.deliveryCost, 'payment_amount is wrong');
  const items = [simLine(Number(body.sim_card_price) || 0)];
  const order = addOrder(world, account, 'simRequest', { ...delivery, items });
  // Set after addOrder, so that a refused request leaves the account unmarked.
  account.is_order_request_sim = true;
  // With nothing to pay, no payment would ever come to move the order on, so it is settled at
  // once. Otherwise it stays open until it is paid or expires.
  if (amountDue(order) === 0) settleOrder(world, account, order, 'paid');
  return ok({ order_id: order.orderId, payment_amount: amountDue(order) });
}
