import { demoNumbers, startTestBackend } from '@test/backend';
import { setOrderIdSelected } from '@/store/slices/order';
import { setStatusRequestNewSim } from '@/store/slices/simcard';
import { store } from '@/store/store';
import { holdOrder } from '../../../../sandbox/features/orders/held';
import { trackGoods, trackSimCard, type TrackingLoad } from './loading';
import { dialLink, fromInstantCourier, guideSteps, guideText, initTrackingList, NOTHING_TRACKED } from './rules';

async function shownBy(load: TrackingLoad) {
  const state = { ...NOTHING_TRACKED };
  const [end] = await Promise.allSettled([store.dispatch(load(change => Object.assign(state, change)))]);
  return { ...state, end: end.status };
}

test('the timeline shows the last five steps, the latest first', () => {
  const steps = Object.freeze([...'1234567'].map(message => ({ message, date: 'today' })));
  expect(initTrackingList(steps).map(({ message }) => message)).toEqual([...'76543']);
});

test.each([
  ['<p>One|<b\nclass="x">Two</b></p>', ['One', 'Two']],
  ['&lt;p&gt;One&lt;/p&gt;|&lt;p&gt;Two&lt;/p&gt;|', ['One', 'Two', '']],
  ['', []],
])('the guide %j', (delivery_desc, steps) => {
  expect(guideSteps(guideText({ delivery_desc }))).toEqual(steps);
});

test.each([
  ['+62 812-3456', 'tel:+628123456'],
  ['*123*1#;x', 'tel:1231'],
  ['-', ''],
])('the number %j is dialled as %j', (phone, link) => expect(dialLink(phone)).toBe(link));

test("the instant courier's latest entry names the driver, and an empty answer changes nothing", () => {
  const first = { date: '1', status: 'Allocated', driver_name: 'Agus', driver_phone: '0812' };
  expect(fromInstantCourier({ tracking: [first, { date: '2', driver_phone: null }] })).toMatchObject({
    driverPhone: '',
    latestStatus: 'In Progress',
    trackingLink: '',
  });
  expect(fromInstantCourier({ tracking: [], link_track: 'https://a.example' })).toEqual({});
});

test('a replacement SIM is tracked by its order number, and keeps its waybill when the courier is silent', async () => {
  const backend = await startTestBackend();
  await backend.signIn();
  const { orderId, shipping } = holdOrder(backend.world, { kind: 'simRequest', state: 'paid' });
  store.dispatch(setStatusRequestNewSim({ status: 6, data: null }));
  backend.failOnce('getTracking', { httpStatus: 500 });

  expect(await shownBy(trackSimCard(true))).toMatchObject({
    orderId,
    phone: demoNumbers.active,
    trackingId: shipping?.air_way_bills,
    isTracked: false,
    end: 'rejected',
  });
  expect(backend.requests('getTracking')[0].body).toEqual({ order_id: orderId });
  expect(store.getState().modal.isShow).toBe(false);
});

test('a first SIM whose order the operator has yet to take on has no steps', async () => {
  const backend = await startTestBackend();
  await backend.signIn(demoNumbers.registered);
  const { orderId } = holdOrder(backend.world, { kind: 'join', state: 'paid', bssOrderId: null });
  expect(await shownBy(trackSimCard(false))).toMatchObject({
    orderId,
    trackingList: [],
    isTracked: true,
    end: 'fulfilled',
  });
});

test('goods from the history are tracked whichever order was placed last', async () => {
  const backend = await startTestBackend();
  await backend.signIn();
  store.dispatch(setOrderIdSelected(holdOrder(backend.world).orderId));

  const state = await shownBy(trackGoods('KV-67779'));
  expect(state).toMatchObject({ orderId: 'KV-67779', trackingId: 'JNE0123456789012', shippingType: 'jne' });
  expect(state.trackingList).toHaveLength(6);
  expect(store.getState().order.detail).toBeNull();
});
