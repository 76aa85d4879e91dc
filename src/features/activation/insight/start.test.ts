import { demoNumbers, startTestBackend, type TestBackend } from '@test/backend';
import { noteOpenPayment, settleSeenPayment } from '@/features/payment/openPayments';
import { getStatus } from '@/features/settings/actions';
import { AppRouteNavigate, AppRouteReset } from '@/navigation/reference';
import { INSIGHT, setInsightType } from '@/store/slices/insight';
import { setOrderAddonToCart } from '@/store/slices/order';
import { notePlacedOrder } from '@/store/slices/payment';
import { setProfile } from '@/store/slices/profile';
import { store } from '@/store/store';
import { appSettingsOf } from '../../../../sandbox/features/appSettings';
import { holdOrder } from '../../../../sandbox/features/orders/held';
import { pay } from '../../../../sandbox/features/payments/bank';
import { startRoduzDashboard } from './start';
import { createActivationWait } from './wait';
import { navigateToActivateSIM, navigateToRoduz } from './steps';

jest.mock('@/navigation/reference');

let backend: TestBackend;
beforeEach(async () => {
  jest.clearAllMocks();
  backend = await startTestBackend();
});
afterEach(() => jest.restoreAllMocks());

async function start(who: keyof typeof demoNumbers) {
  await backend.signIn(demoNumbers[who]);
  await store.dispatch(startRoduzDashboard({}, () => {}));
}

const resetTo = () => jest.mocked(AppRouteReset).mock.lastCall?.[0].routes.map(({ name }) => name);

it.each([
  ['registered', 'PENDING_REGISTRATION'],
  ['ordered', 'PENDING_REGISTRATION'],
  ['pendingPayment', 'PENDING_PAYMENT'],
  ['paid', 'ACTIVATE_SIM'],
  ['paidPickup', 'PAID_PICKUP'],
  ['paidEcommerce', 'PAID_ECOMMERCE'],
  ['missedIndomaret', 'EXPIRED_PICKUP_INDOMARET'],
  ['missedAlfamart', 'EXPIRED_PICKUP_ALFAMART'],
  ['simReplaced', 'MAX_REQUEST_NEW_SIM'],
  ['pendingActivation', 'PENDING_ACTIVATION'],
  ['neverOnNetwork', 'EXPIRED_ACCOUNT_NO_NETWORK'],
  ['neverActivated', 'EXPIRED_ACCOUNT_NOT_ACTIVATED'],
  ['unsubscribed', 'UNSUBSCRIBE'],
  ['legacy', 'ACTIVATE_SIM'],
  ['legacyPaid', 'PENDING_ACTIVATION_RODUZ_LEGACY'],
  ['undecided', 'DEFAULT'],
] as const)('the account "%s" starts on %s', async (who, type) => {
  await start(who);
  expect(store.getState().insight.type).toBe(INSIGHT[type]);
  expect(store.getState().modal.isShow).toBe(false);
});

it.each([
  ['a pickup that has lapsed', INSIGHT.PAID_PICKUP, 'D20', true],
  ['a pickup that still waits', INSIGHT.PAID_PICKUP, 'P05', false],
  ['a failed activation', INSIGHT.FAILED_ACTIVATION, 'D20', false],
])('an open home page begins anew for %s: %#', async (_, type, status, isNews) => {
  const as = demoNumbers.paid;
  const order = holdOrder(backend.world, { kind: 'join', as, state: 'paid', by: 'alfamart' });
  await backend.signIn(as);
  const wait = createActivationWait(() => {});
  await store.dispatch(startRoduzDashboard({}, wait.resume));
  expect(store.getState().insight.type).toBe(INSIGHT.PAID_PICKUP);
  store.dispatch(setInsightType(type));
  Object.assign(order.shipping!, { status });
  expect(await store.dispatch(wait.findNews())).toBe(isNews);
});

it('hands an activated line on without asking for an order', async () => {
  await start('active');
  expect(resetTo()).toEqual(['DASHBOARD']);
  expect(backend.requests('getOrderDetail')).toEqual([]);
});

it('does not wait for the status', async () => {
  const answer = backend.hold('getStatus');
  await start('registered');
  expect(store.getState().insight.type).toBe(INSIGHT.PENDING_REGISTRATION);
  answer();
});

it('goes by the held profile when no new one comes', async () => {
  backend.fail('getProfile', { cutOff: 'after' });
  await start('pendingPayment');
  expect(store.getState().insight.type).toBe(INSIGHT.PENDING_PAYMENT);
});

it('takes no package that an earlier line has bought for the order of the SIM card', async () => {
  const as = demoNumbers.registered;
  holdOrder(backend.world, { as, state: 'paid' });
  backend.accounts.get(as).account_status = 'paid';
  const { orderId } = holdOrder(backend.world, { kind: 'join', as });
  await start('registered');
  expect(store.getState().order.detail?.order_id).toBe(orderId);
});

it.each([
  ['at once', 0, 0, false],
  ['hours later', 2, 2, false],
  ['hours later, and found when the newer one has lapsed', 2, 12, false],
  ['hours later, and whose result was seen days ago', 2, 72, true],
  ['hours later, and found once the card has come', 2, 72, false],
])(
  'takes up the order that was paid %s, after a newer one had replaced it',
  async (...[, paidAfter, foundAfter, isSeen]) => {
    const begin = Date.now();
    const pass = (hours: number) => jest.spyOn(Date, 'now').mockReturnValue(begin + hours * 3_600_000);
    const as = demoNumbers.registered;
    const ofLapsedLine = holdOrder(backend.world, { kind: 'join', as, state: 'paid' });
    backend.accounts.get(as).account_status = 'registered';
    const [former, latest] = (['pending', 'open'] as const).map(state =>
      holdOrder(backend.world, { kind: 'join', as, state }),
    );
    await backend.signIn(as);
    await store.dispatch(settleSeenPayment({ orderId: ofLapsedLine.orderId, shownAs: ofLapsedLine.orderId }));
    await store.dispatch(noteOpenPayment({ orderId: former.orderId, shownAs: latest.orderId }));
    pass(paidAfter);
    pay(backend.world);
    if (isSeen) await store.dispatch(settleSeenPayment({ orderId: former.orderId, shownAs: former.orderId }));
    pass(foundAfter);
    await store.dispatch(startRoduzDashboard({}, () => {}));
    expect(store.getState().order.detail).toMatchObject({ order_id: former.orderId, bss_order_id: former.bssOrderId });
  },
);

it.each(['getProfile', 'getOrderDetail'] as const)('stops for the maintenance that %s tells of', async operation => {
  backend.failOnce(operation, { body: { status: 10099 } });
  await expect(start('paidPickup')).rejects.toBe('maintenance');
  expect(backend.requests('getReferralContent')).toEqual([]);
});

it.each([
  ['that the start has brought', 0, 'ordered'],
  ['that the start has lost', 1, 'ordered'],
  ['that is newer than the profile', 0, 'registered'],
])('resumes an open order at its delivery, %s', async (_, losses, accountStatus) => {
  for (let loss = 0; loss < losses; loss++) backend.failOnce('getOrderDetail', { cutOff: 'before' });
  await start('ordered');
  store.dispatch(setProfile({ accountStatus }));
  // Ticked on an earlier way through the journey, and never ordered.
  store.dispatch(setOrderAddonToCart({ data: { 202: true }, price: 10_000 }));
  await store.dispatch(navigateToRoduz());
  expect(resetTo()).toEqual(['DASHBOARDIJOIN', 'CHOOSEPACKAGE', 'CHOOSEADDON', 'CHOOSENUMBER', 'DELIVERYOPTION']);
  expect(store.getState().order.cart.addon).toBeNull();
  expect(store.getState().order.draft.phone?.msisdn).toBe(demoNumbers.ordered);
});

it('does not begin another order while it cannot ask for the open one', async () => {
  backend.fail('getOrderDetail', { cutOff: 'before' });
  await start('ordered');
  await expect(store.dispatch(navigateToRoduz())).rejects.toBe('failed');
  expect(AppRouteNavigate).not.toHaveBeenCalled();
});

it('lets somebody whose first order was lost choose anew, whatever the server says of it', async () => {
  await start('registered');
  store.dispatch(notePlacedOrder({ shelf: 'basket', orderId: null }));
  backend.fail('getOrderDetail', { body: { status: 0 } });
  await store.dispatch(navigateToRoduz());
  expect(AppRouteNavigate).toHaveBeenCalledWith('CHOOSEPACKAGE');
});

it('says that a closed journey is closed though the server has sent no notice', async () => {
  const status = [{ platform: 'android', code: 10104 }];
  backend.fail('getStatus', { body: { status: 1, data: { status, version: [] } } });
  await start('registered');
  await store.dispatch(navigateToRoduz());
  expect(store.getState().popup.isShow).toBe(true);
  expect(AppRouteNavigate).not.toHaveBeenCalled();
});

it.each([
  ['10100', []],
  ['10101', ['CHOOSEPACKAGE', 'ACTIVATESIMCARD']],
  ['10102', ['ACTIVATESIMCARD']],
  ['10103', ['CHOOSEPACKAGE']],
  ['10104', ['ACTIVATESIMCARD']],
])('maintenance %s leaves open %j', async (code, routes) => {
  appSettingsOf(backend.world).maintenanceCode = code;
  await backend.signIn(demoNumbers.paid);
  await store.dispatch(getStatus());
  await store.dispatch(navigateToRoduz());
  await store.dispatch(navigateToActivateSIM());
  expect((AppRouteNavigate as jest.Mock).mock.calls.map(([name]) => name)).toEqual(routes);
  expect(store.getState().setting.partialMaintenancePopup.visible).toBe(code !== '10101' && code !== '10103');
});

it('opens the activation once its maintenance is over', async () => {
  appSettingsOf(backend.world).maintenanceCode = '10103';
  await backend.signIn(demoNumbers.paid);
  await store.dispatch(getStatus());
  appSettingsOf(backend.world).maintenanceCode = '200';
  await store.dispatch(navigateToActivateSIM());
  expect(AppRouteNavigate).toHaveBeenCalledWith('ACTIVATESIMCARD', {});
});
