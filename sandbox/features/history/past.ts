/*
 * Makes up the older transactions of the active demo account; other accounts get an empty list.
 * Each row gives an age in days, a method, the lines and any departures from the defaults, and
 * transactionOf derives the order number, time and total from these. Products and usual prices
 * come from the catalogue, so the amounts follow it unless a row sets its own plan_price.
 */
import { demoNumbers, keptFor, type Account } from '../../kit';
import { demoChargeId, findProduct } from '../catalogue/products';
import { DAY } from '../line/state';
import type { OrderLine } from '../orders/state';
import { purchased } from '../payments/purchase';
import type { Transaction } from './transactions';

/**
 * `besides` takes part in the lookup and is spread last, so a plan_price in it replaces the
 * catalogue's price. An id that the catalogue lacks throws, which would fail the whole list rather
 * than drop one row.
 */
function line(plan_type: string, plan_id: number, besides: Partial<OrderLine> = {}): OrderLine {
  const product = findProduct({ plan_type, plan_id, ...besides });
  if (!product) throw new Error(`No ${plan_type} ${plan_id} in the catalogue`);
  return { plan_type, plan_id, plan_name: product.name[0], plan_price: product.price, ...besides };
}

const pack = (id: number, besides?: Partial<OrderLine>) => line('package', id, besides);
const topping = (id: number) => line('addon', id);
const credit = (id: number) => line('credit', id);

/**
 * Both the order number and the time are computed from daysAgo, so two rows with the same age
 * would share an orderId.
 */
type Row = [daysAgo: number, method: string, lines: OrderLine[], besides?: Partial<Transaction>];

const toBima = (note: string, orderType: Transaction['orderType'] = 'gifting') => ({
  orderType,
  gift: { recipient: demoNumbers.friend, note },
});

const parcel = {
  fee: 10_000,
  airwayBill: 'JNE0123456789012',
  record: {
    shipping_type: 'jne-reg',
    shipping_receiver_name: 'Sari Wulandari',
    shipping_receiver_number: '085100000001',
    shipping_receiver_address: 'Jl. Kenanga No. 12',
    shipping_receiver_subdistrict: 'Gambir',
    shipping_receiver_district: 'Gambir',
    shipping_receiver_city: 'Jakarta Pusat',
    shipping_receiver_zipcode: '10110',
  },
};

/**
 * A function, so that the catalogue is searched when the past is first needed and not while the
 * modules are still loading.
 */
const rows = (): Row[] => [
  [14, 'pulsa', [pack(103)], toBima('Semangat ujiannya, Bim!')],
  [16, 'ovo', [credit(303)]],
  [17, 'ovo', [credit(303)], { status: 'Failed' }],
  [23, '', [topping(207)], { orderType: 'reward', total: 0 }],
  [27, 'gopay', [pack(102)]],
  [29, 'pulsa', [credit(302)], toBima('Buat nelpon Ibu', 'p2ptransfer')],
  [33, 'vabca', [pack(502, { is_nontelco: 1, variant_id: '5201' }), pack(103)], { parcel }],
  [36, 'pulsa', [pack(122)]],
  [42, 'gopay', [pack(121), topping(202)], { voucher: { title: 'GAJIAN10', amount: 10_000 } }],
  [44, 'indomaret', [pack(106)], { status: 'Canceled by System' }],
  [51, 'vamandiri', [credit(304)]],
  [54, 'pulsa', [pack(401, { is_flash_sale: 1 })]],
  [57, 'shopeepay', [pack(102)]],
  [63, 'dana', [topping(234)]],
  [72, 'dana', [pack(121)], { orderType: 'autorenewal' }],
  [80, 'linkaja', [topping(205)], { status: 'Canceled' }],
  [86, 'pulsa', [topping(218)]],
  [94, 'gopay', [pack(102)], toBima('Selamat ulang tahun!')],
  [102, 'dana', [pack(121)], { orderType: 'autorenewal' }],
  [109, 'pulsa', [topping(209)]],
  [117, 'pulsa', [pack(101)]],
  // This price has gone up since, and that of package 104.
  [132, 'gopay', [line('package-byo', 130, { charge_id: demoChargeId, plan_price: 38_000 }), topping(202)]],
  [140, 'alfamart', [credit(303)]],
  [146, 'pulsa', [pack(103)]],
  [160, 'gopay', [pack(104, { plan_price: 35_000 })]],
  [171, 'vabca', [pack(123)], { orderType: 'purchase' }],
];

const JAKARTA_OFFSET = 7 * 3_600_000;

function timeOf(daysAgo: number) {
  // Shifting by the offset before rounding down finds midnight in Jakarta instead of in UTC. At
  // 20:00 UTC it is 03:00 there on the next day, so the result is that day's midnight, 17:00 UTC.
  const midnight = Math.floor((Date.now() + JAKARTA_OFFSET) / DAY) * DAY - JAKARTA_OFFSET;
  // Spreads the times over the day, yet gives a row the same time on each run. For 14 days, 2954 %
  // 900 is 254 minutes, which makes 11:14; the results lie between 07:00 and 21:59.
  const minutesAfterSeven = (daysAgo * 211) % (15 * 60);
  return midnight - daysAgo * DAY + (7 * 60 + minutesAfterSeven) * 60_000;
}

function transactionOf([daysAgo, method, lines, besides]: Row): Transaction {
  // The sum starts from the courier's fee, so a parcel row's total includes the 10,000 for
  // delivery.
  const price = lines.reduce((sum, { plan_price }) => sum + plan_price, besides?.parcel?.fee ?? 0);
  // `besides` comes last and so overrides what is computed, as with the reward row's total of 0.
  // Order numbers fall with age: 14 days gives KV-68482.
  return {
    orderId: `KV-${69_000 - daysAgo * 37}`,
    orderType: 'vodazo',
    status: 'Success',
    at: timeOf(daysAgo),
    method,
    total: price - (besides?.voucher?.amount ?? 0),
    items: lines.map(purchased),
    lines,
    ...besides,
  };
}

/** What happened before the running plans were bought. It has left no order and no quota behind. */
export const pastOf = keptFor((account: Account): Transaction[] =>
  account.phone === demoNumbers.active ? rows().map(transactionOf) : [],
);
