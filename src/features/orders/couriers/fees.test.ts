/*
 * Checks how courier answers become options, prices and choices, from the raw price list up to
 * what the user can pick. The tables feed plain records through the formatters first, so keys such
 * as 'jne-reg' are made the way the selectors expect them.
 */
import { courierChoices, openingLines } from './choices';
import { logisticPriceSelector, logisticsIsPromo } from './fees';
import { formatLogisticData, formatPaymentCondition, formatPriceList, type ServerCourier } from './records';

const option = (value: string, fields?: Partial<ServerCourier>) =>
  formatLogisticData({ value, title: value, ...fields });

test('the price answer becomes one entry for each service that can be had', () => {
  // JNE's 'NA' and 'OF' services are dropped, and so are the bare numbers of TIKI and Other.
  // GoSend's bare 'OF' is kept, as both price and duration.
  expect(
    formatPriceList([
      { JNE: { REG: { price: '9000.00', duration: '2-3' }, YES: { price: 'NA' }, OKE: { price: 'OF' } }, TIKI: 5 },
      {},
      { 'Pos Indonesia': { 'Next Day': { price: 21_000 } } },
      { Other: 12_000 },
      { GoSend: 'OF' },
    ]),
  ).toEqual({
    'jne-reg': { price: 9_000, duration: '2-3' },
    'pos indonesia-nextday': { price: 21_000 },
    'gosend-instant': { price: 'OF', duration: 'OF' },
  });
});

// A discount needs a partner condition to count: 15,000 - 5,000 is 10,000, and a flat 8,000 -
// 3,000 is 5,000. One that eats up the whole amount, 15,000 of 15,000 or 9,000 of 8,000, leaves
// the list price.
test.each([
  [undefined, {}, 15_000],
  ['transparent', { discount_price: 5_000 }, 15_000],
  ['discount', { discount_price: 5_000 }, 15_000],
  ['free', {}, 0],
  ['flat', { flat_price: '0' }, 0],
  ['flat', { flat_price: '20000' }, 20_000],
  ['flat', {}, 15_000],
  ['transparent|discount', { discount_price: '5000' }, 10_000],
  ['discount|transparent', { discount_price: 15_000 }, 15_000],
  ['discount|transparent', {}, 15_000],
  ['flat|discount', { flat_price: 8_000, discount_price: '3000' }, 5_000],
  ['discount|flat', { flat_price: 8_000, discount_price: 9_000 }, 15_000],
  ['discount|flat', { discount_price: 3_000 }, 15_000],
])('a list price of 15000 under %s with %j costs %i', (condition, fields, cost) => {
  const terms = {
    data: option('jne-yes', fields),
    priceListData: { 'jne-yes': { price: 15_000 } },
    paymentCondition: condition ? formatPaymentCondition({ JNE: { YES: condition } }) : null,
  };
  expect(logisticPriceSelector(terms)).toBe(cost);
  expect(logisticPriceSelector({ ...terms, type: 'shippingFee' })).toBe(15_000);
  // For an active user's SIM request the condition is ignored, even 'free'.
  expect(logisticPriceSelector({ ...terms, isReqSimActiveUser: true })).toBe(15_000);
  // Only a cost of 0 makes a promo, and the unpriced option before it is passed over.
  expect(logisticsIsPromo({ ...terms, data: [option('unpriced'), terms.data] })).toBe(
    cost === 0 ? terms.data : undefined,
  );
});

test.each<[Record<string, string>, number]>([
  [{}, 7_000],
  [{ 'jne-reg': 'free' }, 0],
  [{ 'jne-reg': 'free', 'jne-ctc': 'flat' }, 4_000],
])('the city service stands in for the regular one, under %j at %i', (paymentCondition, deliveryCost) => {
  // Fee and duration come from the city service, 7,000 and '1'. Its own condition goes before the
  // regular one's: 'flat' beats 'free', at the regular option's 4,000.
  const priceListData = { 'jne-reg': { price: 9_000, duration: '2-3' }, 'jne-ctc': { price: 7_000, duration: '1' } };
  const catalogue = { 'jne-reg': option('jne-reg', { flat_price: 4_000 }) };
  expect(courierChoices(catalogue, { priceListData, paymentCondition })).toMatchObject([
    { value: 'jne-reg', shippingFee: 7_000, duration: '1', deliveryCost },
  ]);
});

// The regular option has no price here and never becomes a choice. A bare number is no estimate,
// so the duration is left empty.
test.each([
  [20_000, [{ deliveryCost: 20_000, duration: '' }]],
  ['NA', []],
  ['OF', []],
])('a bare instant price of %s', (gosend, choices) => {
  const catalogue = { 'jne-reg': option('jne-reg'), 'gosend-instant': option('gosend-instant') };
  expect(courierChoices(catalogue, { priceListData: formatPriceList([{ gosend }]) })).toMatchObject(choices);
});

test('opening hours skip a segment without exactly one colon', () => {
  // Sabtu splits into three parts and Tutup into one, so only Senin remains.
  expect(openingLines('Senin:08.00-17.00|Sabtu:08:00|Tutup')).toEqual([['Senin', '08.00-17.00']]);
});
