/*
 * Puts ready-made orders into a demo world by driving the same steps as a real order, so that the
 * bank, the account and the order agree with each other. Catalogue ids become priced lines, a
 * hand-over supplies the shipping part of the record, and the order is then created. A payment is
 * opened for it and, where the state asks for that, paid or cancelled. The order of these steps
 * matters, since the bank takes the amount from the order as it stands when the payment is opened.
 */
import { demoNumbers, type Account, type World } from '../../kit';
import { demoChargeId, demoProducts, findProduct, type Line } from '../catalogue/products';
import { cancel, pay, openPayment } from '../payments/bank';
import type { ChannelCode } from '../payments/channels';
import { demoBooth } from '../pickup';
import { addOrder, pricedLine, simLine, storeShipping } from './creating';
import { settleOrder } from './paying';
import type { Order, OrderKind, OrderState } from './state';
import { applyVoucher } from './vouchers';

export const demoAddress = {
  name: 'Sari Wulandari',
  phone: '085100000001',
  address: 'Jl. Tebet Raya No. 12',
  latlong: '-6.2261,106.8532',
  zipCode: '12820',
  district: 'Tebet',
  subDistrict: 'Tebet Timur',
  city: 'Jakarta Selatan',
};

/**
 * The two amounts go different ways: deliveryCost is what amountDue adds to the price, while
 * shippingFee only fills shipping_fee in the record.
 */
export const demoCourier = { type: 'jne-reg', shippingFee: 9_000, deliveryCost: 9_000 };

const store = (shipping_type: string, shipping_from_name: string) => ({
  shipping_type,
  shipping_from_name,
  shipping_from_number: '02150001234',
  shipping_from_address: 'Jl. Casablanca Raya No. 88, Jakarta Selatan',
  shipping_from_longlat: '-6.2243,106.8429',
  shipping_from_zipcode: '12870',
});

/**
 * Functions rather than plain objects, so that storeShipping runs when an order is made and not
 * when the module loads.
 */
const handOvers = {
  courier: (): Partial<Order> => ({
    deliveryCost: demoCourier.deliveryCost,
    record: {
      shipping_type: demoCourier.type,
      shipping_fee: demoCourier.shippingFee,
      shipping_receiver_name: demoAddress.name,
      shipping_receiver_number: demoAddress.phone,
      shipping_receiver_address: demoAddress.address,
      shipping_receiver_longlat: demoAddress.latlong,
      shipping_receiver_zipcode: demoAddress.zipCode,
      shipping_receiver_district: demoAddress.district,
      shipping_receiver_subdistrict: demoAddress.subDistrict,
      shipping_receiver_city: demoAddress.city,
    },
  }),
  booth: (): Partial<Order> => ({
    record: {
      ...store('pickup_booth', demoBooth.name),
      booth_id: demoBooth.id,
      booth_type: demoBooth.booth_type,
      pay_on_premise: demoBooth.pay_on_premise,
    },
  }),
  // This shipping type does not match courierOf, so a paid order gets no air waybill; settleOrder
  // gives it a pin if its shipping has a store_code.
  indomaret: (): Partial<Order> => ({
    record: store('indomaret-point', 'Indomaret Casablanca'),
    shipping: storeShipping('TD41', 3),
  }),
  alfamart: (): Partial<Order> => ({
    record: store('alfatrex-hub', 'Alfamart Casablanca'),
    shipping: storeShipping('KF12', 2),
  }),
};

export interface HeldOrder extends Partial<Omit<Order, 'state' | 'voucher'>> {
  /** A demo number: the registered one for a join order, else the active one. */
  as?: string;
  /**
   * A superseded order cannot be asked for: holdOrder opens a payment for any state but open and
   * expired, so it would come out as pending.
   */
  state?: Exclude<OrderState, 'superseded'>;
  /** Ids of the catalogue; the weekly package by default. Goods come in their first variant. */
  products?: string[];
  /** The payment method of an order that is not open; "vabca" by default. */
  method?: ChannelCode;
  /**
   * Checked as for a real order: an unknown, ended or used-up code throws a Refusal. A code below
   * its minimum is kept with discount 0, as "BESAR25" is on items of 50.000.
   */
  voucher?: string;
  /** A courier by default, wherever something is shipped. */
  by?: keyof typeof handOvers;
}

/**
 * A plan id alone does not say its type, so eight combinations are tried: four types, each first
 * without and then with the flash sale. The first that the catalogue knows wins, so a plan sold
 * both ways comes at its regular offer. If none matches, the bare id is used. Merchandise must
 * have at least one variant.
 */
function lineOf(plan_id: string): Line {
  const candidates = ['package', 'addon', 'credit', 'package-byo'].flatMap(plan_type =>
    [0, 1].map(is_flash_sale => ({ plan_id, plan_type, is_flash_sale, charge_id: demoChargeId })),
  );
  const line = candidates.find(findProduct) ?? { plan_id };
  return { ...line, variant_id: findProduct(line)?.merchandise?.variants[0].id };
}

/**
 * The account is the a-party in both directions; only gift_type tells sending from asking. The
 * other side is the friend's number, or the active one when the friend is the account, so nobody
 * deals with themselves.
 */
function giftOf(kind: OrderKind, { phone }: Account) {
  const other = phone === demoNumbers.friend ? demoNumbers.active : demoNumbers.friend;
  if (kind === 'gift') return { gift_type: 'Send', a_party_msisdn: phone, b_party_msisdn: other, note: 'Buat kamu!' };
  if (kind !== 'giftRequest') return null;
  return { gift_type: 'Request', a_party_msisdn: phone, b_party_msisdn: other, note: 'Minta kuota dong' };
}

/** Makes the backend hold an order of any kind and state. A pending one waits on the desk, a paid one is provisioned. */
export function holdOrder(world: World, held: HeldOrder = {}) {
  // The record is taken out because it is merged with the hand-over, while whatever stays in
  // fields replaces the order's values outright. Goods, voucher and hand-over are worked out from
  // products, so an items list passed in fields comes too late to affect them.
  const { as, kind = 'renew', state = 'open', products, method = 'vabca', voucher, by, record, ...fields } = held;
  const account = world.accounts.get(as ?? (kind === 'join' ? demoNumbers.registered : demoNumbers.active));
  // There is no request here to take the language from, so the account's setting stands in. It is
  // generic because openPayment also calls it with booleans, to set isEnglish.
  const inLanguage = <Text>(id: Text, en: Text) => (account.language_setting === 'en' ? en : id);

  const plans = (products ?? [demoProducts.weekly]).map(id => pricedLine(world, inLanguage, lineOf(id)));
  const rewards = plans.map(plan => ({ ...plan, plan_type: 'package-referral' }));
  const items = kind === 'simRequest' ? [simLine(0)] : kind === 'redeem' ? rewards : plans;
  const hasGoods = items.some(item => item.is_nontelco);
  // A given hand-over is used even if nothing needs shipping. A plain renewal without one gets an
  // empty object, and so no shipping_type.
  const handOver = by || hasGoods || kind === 'join' || kind === 'simRequest' ? handOvers[by ?? 'courier']() : {};
  // False for other kinds, which spreads into the record as nothing.
  const number = kind === 'join' && { msisdn: account.phone, session_id: `session-${account.id}` };

  // The merged record has to follow the hand-over's spread, which carries a record of its own. The
  // caller's fields come last: with shipping_type "ecommerce" the default courier's receiver
  // address stays but "jne-reg" is gone, so bookCourier finds nothing to book.
  const order = addOrder(world, account, kind, {
    items,
    gift: giftOf(kind, account),
    voucher: voucher ? applyVoucher(world, account, voucher, { items }) : null,
    isReserved: hasGoods && state !== 'open',
    ...handOver,
    record: { ...handOver.record, ...number, ...record },
  });
  if (kind === 'simRequest') account.is_order_request_sim = true;
  // Has to happen before the payment, because amountDue reads fields such as deliveryCost and
  // bonusAmount, and settling builds on the shipping given here.
  Object.assign(order, fields);

  // Settled directly, without a payment, so this adds no payment row and nothing to the bank.
  if (state === 'expired') settleOrder(world, account, order, state);
  else if (state !== 'open') {
    // Opening the payment makes the order pending and gives it the trxId that cancel compares
    // before it lets the order fail. A pending order stops here, with its payment still waiting.
    const payment = openPayment({ world, account, inLanguage }, order, method);
    if (state === 'paid') pay(world, payment);
    if (state === 'failed') cancel(world, payment);
  }
  // Once more, since paying writes some of them: `bssOrderId: null` is an order that is not provisioned yet.
  return Object.assign(order, fields);
}
