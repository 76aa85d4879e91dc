import { sampleDetail, sampleGoodsLine, sampleItem } from '@test/orderSamples';
import { resetStore } from '@test/resetStore';
import { noteOpenPayment } from '@/features/payment/openPayments';
import { setOrderNonTelcoToCart, type OrderDetail } from '@/store/slices/order';
import { store } from '@/store/store';
import { clearDataOrder } from './exits';
import { planOrderFetch, planPaymentCheck, type Known } from './orderQuery';
import { choosePage, mayPayAgain } from './pageChoice';

type Fields = Partial<OrderDetail>;

const by = (...types: string[]): Fields => ({ payment: types.map(payment_type => ({ payment_type })) });
const state = (payment_status: string | null, payment_description: string | null): Fields => ({
  ...by('vabca'),
  payment_status,
  payment_description,
});
const paid = state('00', 'Success');
const pending = state(null, 'pending');
const booth = { shipping_type: 'pickup_booth' };
const me = '6285100000001';

describe('the page for an order', () => {
  const cases: [string, Fields, { isNew?: boolean; isSim?: boolean; isReported?: boolean }?][] = [
    ['dana', { ...state(null, 'failed'), payment_type: 'Dana' }, { isReported: true }],
    ['processing', { ...state(null, null), ...by('dana'), payment_type: 'Dana' }],
    ['failed', state('01', 'failed')],
    ['failed', state(null, null)],
    ['loading', by('vabca')],
    ['loading', { ...state(null, null), ...by('jenius') }],
    ['loading', state('02', 'success')],
    ['loading', { ...pending, payment: [] }],
    ['virtualAccount', { ...pending, ...booth }],
    ['payAtLocation', { ...pending, ...booth, ...by('offline') }],
    ['indomaret', { ...pending, ...by('vabca', 'Indomaret'), payment_type: 'vabca' }],
    ['outlet', { ...pending, ...by('outlet') }, { isSim: true }],
    ['renew', { ...paid, bss_order_id: null }],
    ['renew', { ...paid, msisdn: me }],
    ['join', { ...paid, msisdn: me }, { isNew: true }],
    ['pickUpAlfamart', { ...paid, shipping_type: 'alfatrex-hub' }],
    ['monthversary', { ...paid, shipping_type: 'indomaret-hub', items: [sampleItem({ plan_type: 'monthversary' })] }],
    ['reward', { ...paid, payment_type: 'Referral' }],
    ['monthversary', { ...paid, payment: [], items: [sampleItem({ plan_type: 'package-monthversary' })] }],
    ['pickUpBooth', { ...paid, ...booth, order_id: 'GF-1' }],
    ['giftSent', { ...paid, order_id: 'GF-1', gift: { b_party_msisdn: '6285100000002' } }],
    ['giftReceived', { ...paid, gift: { gift_type: 'Request', b_party_msisdn: me } }],
    ['simDelivery', { payment: [] }, { isSim: true }],
    ['simBooth', { ...paid, ...booth }, { isSim: true }],
    ['simDelivery', { ...paid, order_id: 'CA-1' }],
    ['loading', { payment: [], order_id: 'CA-1' }],
    ['simPreActiveBooth', { ...paid, ...booth, payment: [] }, { isNew: true }],
    ['simIndomaret', { ...paid, shipping_type: 'indomaret-point' }, { isNew: true, isSim: true }],
  ];

  test.each(cases.map(([expected, fields, who]) => ({ expected, fields, who })))(
    '$expected (case $#)',
    ({ expected, fields, who }) => {
      const isActivated = !who?.isNew;
      const viewer = { phone: me, accountStatus: isActivated ? 'activated' : 'paid', isActivated };
      const { kind, page } = choosePage(sampleDetail(fields), viewer, {
        isSimRequest: who?.isSim ?? false,
        isReportedPaid: who?.isReported ?? false,
      });
      expect(page ?? kind).toBe(expected);
    },
  );

  test.each<[Fields, boolean]>([
    [{}, true],
    [{ order_id: 'GF-1' }, false],
    [{ order_id: 'RG-1' }, false],
    [{ is_autorenewal: 1 }, false],
  ])('a failed %j may be paid again: %s', (fields, expected) => {
    expect(mayPayAgain(sampleDetail(fields))).toBe(expected);
  });
});

describe('what is asked for', () => {
  const known = (facts: Partial<Known>): Known => ({
    held: null,
    record: null,
    hasGiftMark: false,
    isSimRequest: false,
    ...facts,
  });
  const asking = (order_type: string, more?: object) => ({ source: 'order', headers: { order_type, ...more } });
  const subscription = sampleDetail({ is_autorenewal: 1 });
  const request = sampleDetail({ id: 5, order_id: 'RG-5', gift: { gift_type: 'Request' } });
  const record = sampleDetail({ id: 9 });

  test.each<[Partial<Known>, object]>([
    [{}, asking('')],
    [{ held: subscription }, asking('autorenewal')],
    [{ held: subscription, draftId: 'GF-1' }, asking('gift')],
    [{ hasGiftMark: true }, asking('gift')],
    [{ held: request, hasGiftMark: true }, asking('request_gift')],
    [{ held: request, isSimRequest: true }, asking('request_sim')],
    [{ held: sampleDetail(by('jenius')), draftId: 'KV-2' }, asking('', { order_id: 'KV-2' })],
    [{ held: subscription, record }, asking('autorenewal', { transaction_id: 9 })],
    [
      { record, draftId: 'GF-9' },
      { source: 'notification', transactionId: 9 },
    ],
    [{ record }, { source: 'record', record }],
  ])('on opening (case %#)', (facts, query) => {
    expect(planOrderFetch(known(facts), true).queries).toEqual([query]);
  });

  const gift = asking('gift', { transaction_id: 9 });
  test.each<[Partial<Known>, object[]]>([
    [{ record }, [asking('')]],
    [{ held: request, isSimRequest: true }, [asking('request_sim')]],
    [{ held: record, draftId: 'GF-9' }, [gift, gift]],
    [
      { held: request, record: request },
      [asking('request_gift', { transaction_id: 5 }), { source: 'notification', transactionId: 5 }],
    ],
  ])('by the countdown (case %#)', (facts, queries) => {
    expect(planPaymentCheck(known(facts)).queries).toEqual(queries);
  });
});

const goods = (plan_id: number, variant_id = `v${plan_id}`): Fields => ({
  dataNonTelco: [
    sampleItem({ plan_id, plan_price: 99_000, merchandise: { ...sampleGoodsLine(plan_id).selected, variant_id } }),
  ],
});

test.each<[string, Fields, number[], number]>([
  ['that waits for other things', pending, [7, 8], 199_000],
  ['that is paid', { ...paid, ...goods(7) }, [8], 100_000],
  ['that waits', { ...pending, ...goods(7) }, [8], 100_000],
  ['that has failed', { ...state('01', 'failed'), ...goods(7) }, [7, 8], 199_000],
  ['of another size', { ...paid, ...goods(7, 'small') }, [7, 8], 199_000],
])('an order %s takes only its own goods out of the basket', async (_, fields, left, nontelco) => {
  const data = { 7: sampleGoodsLine(7), 8: sampleGoodsLine(8) };
  store.dispatch(setOrderNonTelcoToCart({ data, price: 199_000 }));
  await store.dispatch(clearDataOrder(sampleDetail(fields)));
  const { cart } = store.getState().order;
  expect(Object.keys(cart.nontelco ?? {}).map(Number)).toEqual(left);
  expect(cart.price?.nontelco).toBe(nontelco);
});

test.each([
  ['keeps its goods in the basket while nobody has begun to pay it', false, 2],
  ['takes them out once a payment was begun', true, 1],
])('an order that the page could not load %s', async (_, isBegun, count) => {
  const detail = sampleDetail({ ...state(null, null), payment: [], ...goods(7) });
  resetStore({ order: { detail } });
  store.dispatch(setOrderNonTelcoToCart({ data: { 7: sampleGoodsLine(7), 8: sampleGoodsLine(8) }, price: 199_000 }));
  if (isBegun) await store.dispatch(noteOpenPayment({ orderId: detail.order_id, shownAs: detail.order_id }));
  await store.dispatch(clearDataOrder(null));
  expect(Object.keys(store.getState().order.cart.nontelco ?? {})).toHaveLength(count);
});
