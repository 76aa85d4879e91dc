import { waitFor } from '@testing-library/react-native';
import { demoNumbers, startTestBackend } from '@test/backend';
import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { getRatingContent } from '@/features/loyalty/greetings';
import { getNotificationInbox, getNotifPendingTrx } from '@/features/notifications/inboxActions';
import { isSuccessInAppReview } from '@/features/rating/inAppReview';
import { AppRouteReset, isInFront } from '@/navigation/reference';
import { INSIGHT, setInsightType } from '@/store/slices/insight';
import { setLoading } from '@/store/slices/modal';
import { setOrder } from '@/store/slices/order';
import { clearPopUp, setPopUp } from '@/store/slices/popup';
import { store } from '@/store/store';
import { inboxOf } from '../../../../sandbox/features/notifications';
import { holdOrder } from '../../../../sandbox/features/orders/held';
import { simRequestOf } from '../../../../sandbox/features/simRequest/state';
import { initDashboardHandler, loadSale, postInitDashboardHandler } from './chain';
import { validateSpecialPackage } from './rating';

jest.mock('@/navigation/reference');
jest.mock('@/features/rating/inAppReview');

beforeEach(() => void jest.mocked(isInFront).mockReturnValue(true));
afterEach(() => jest.restoreAllMocks());

const state = () => store.getState();
const start = (accountExpired = false, isInView = true) =>
  store.dispatch(initDashboardHandler({ accountExpired, isInView: () => isInView }));

async function signedIn(phone?: string) {
  const backend = await startTestBackend();
  return { backend, ...(await backend.signIn(phone)) };
}

test.each([
  [false, 'J-1'],
  [true, ''],
])('an account that is not activated is handed on (expired: %s)', async (accountExpired, orderId) => {
  const { backend } = await signedIn(demoNumbers.registered);
  store.dispatch(setOrder({ orderId: 'J-1' }));
  expect(await start(accountExpired)).toBe(false);
  expect(AppRouteReset).toHaveBeenLastCalledWith({ routes: [{ name: 'DASHBOARDIJOIN' }] });
  expect(state().order.draft.orderId ?? '').toBe(orderId);
  expect(backend.requests('getOrderDetail')).toEqual([]);
});

test('the order of a gift is asked for as one, though its draft is cleared first', async () => {
  const { backend } = await signedIn();
  const { orderId } = holdOrder(backend.world, { kind: 'gift', state: 'pending' });
  store.dispatch(setOrder({ orderId }));
  await start();
  expect(state().order.detail?.order_id).toBe(orderId);
  expect(state().insight.type).toBe(INSIGHT.PENDING_PAYMENT);
});

test.each(['getFeatureStatus', 'getOrderDetail'] as const)(
  'an order begun during %s is left alone, with its cover',
  async operation => {
    const { backend } = await signedIn();
    holdOrder(backend.world, { kind: 'renew', state: 'paid' });
    const release = backend.hold(operation);
    const chain = start();
    while (backend.requests(operation).length === 0) await new Promise(resolve => setTimeout(resolve, 5));
    store.dispatch(setOrder({ orderId: 'NEW-1' }));
    store.dispatch(setLoading(true));
    release();
    await chain;
    expect(state().order).toMatchObject({ draft: { orderId: 'NEW-1' }, detail: null });
    expect(state().modal.isShow).toBe(true);
  },
);

test('a dashboard that starts beneath the shop leaves its order alone', async () => {
  const { backend } = await signedIn();
  holdOrder(backend.world, { kind: 'renew', state: 'pending' });
  store.dispatch(setOrder({ orderId: 'EDITED-1' }));
  await start(false, false);
  expect(state().order).toMatchObject({ draft: { orderId: 'EDITED-1' }, detail: null });
  expect(state().insight.type).toBe(INSIGHT.PENDING_PAYMENT);
});

test('failing steps still end in an insight type and lift the cover, without the load event', async () => {
  const { backend, account } = await signedIn();
  const loaded = jest.spyOn(insider, 'onLoadDashboardVodazo');
  simRequestOf(account).status = 6;
  backend.fail('getSettingPage', { cutOff: 'before' });
  backend.fail('getOrderDetail', { cutOff: 'before' });
  store.dispatch(setLoading(true));
  expect(await start()).toBe(true);
  expect(state().insight.type).toBe(INSIGHT.ACTIVATE_SIM);
  expect(state().modal.isShow).toBe(false);
  expect(loaded).not.toHaveBeenCalled();
});

test('the start waits neither for the entry points nor for the pages', async () => {
  const { backend } = await signedIn();
  const releases = [backend.hold('getGlobalConfigs'), backend.hold('getSettingPage')];
  expect(await start()).toBe(true);
  releases.forEach(release => release());
});

test('the first start after an activation reports the registration, the next does not', async () => {
  await signedIn();
  const completed = jest.spyOn(Analytic, 'CompleteRegistration');
  store.dispatch(setInsightType(INSIGHT.PENDING_ACTIVATION));
  await start();
  await start();
  expect(completed).toHaveBeenCalledTimes(1);
});

test('a failed step stops none of the others', async () => {
  const { backend } = await signedIn();
  await start();
  backend.fail('inAppRatingContent', { body: { status: 0 } });
  await Promise.all([store.dispatch(loadSale()), store.dispatch(postInitDashboardHandler(() => true))]);
  expect(state().flashsale.banner).toHaveLength(1);
  expect(state().notification.isUnreadNotification).toBe(true);
  expect(state().popup.isShow).toBe(false);
});

test('only an order that can still be paid marks the bell', async () => {
  const { backend } = await signedIn();
  const order = holdOrder(backend.world, { kind: 'renew', state: 'pending' });
  await store.dispatch(getNotifPendingTrx());
  expect(state().notification.isUnreadNotification).toBe(true);
  order.expiresAt = Date.now() - 60_000;
  await store.dispatch(getNotifPendingTrx());
  expect(state().notification).toMatchObject({
    isUnreadNotification: false,
    notificationTransaction: { data: [{ isExpired: true }] },
  });
});

test('an unclaimed birthday in the inbox raises the greeting, where it is asked for', async () => {
  const { account } = await signedIn();
  Object.assign(inboxOf(account)[0], { link: 'birthday', isBirthday: true });
  await store.dispatch(getRatingContent());
  await store.dispatch(getNotificationInbox());
  expect(state().rating.popupBirthday.visible).toBe(false);
  await store.dispatch(getNotificationInbox({ withBirthdayReward: true }));
  expect(state().rating.popupBirthday.visible).toBe(true);
});

test('a paid order is reported once, also beneath another page and when the server has lost its mark', async () => {
  const { backend } = await signedIn();
  const purchase = jest.spyOn(Analytic, 'onDidMountPaymentConfirmationPage').mockResolvedValue(undefined);
  const { record } = holdOrder(backend.world, { kind: 'renew', state: 'paid' });
  await start(false, false);
  await waitFor(() => expect(purchase).toHaveBeenCalledTimes(1));
  record.is_adjust_event = 0;
  await start();
  await waitFor(() => expect(backend.requests('getOrderAdjustEvent')).toHaveLength(2));
  expect(purchase).toHaveBeenCalledTimes(1);
});

test.each([
  { isSpecial: true, isReviewed: false, showsPopup: true },
  { isSpecial: true, isReviewed: true, showsPopup: false },
  { isSpecial: false, isReviewed: false, showsPopup: false },
])('a rating is asked for once: %j', async ({ isSpecial, isReviewed, showsPopup }) => {
  const { backend } = await signedIn();
  const review = jest.mocked(isSuccessInAppReview).mockReset().mockResolvedValue(isReviewed);
  holdOrder(backend.world, { kind: 'renew', state: 'paid' }).items[0].is_special_package = String(isSpecial);
  await start();
  store.dispatch(setPopUp({ isShow: true, title: 'Another' }));
  await store.dispatch(validateSpecialPackage());
  await new Promise(resolve => setTimeout(resolve, 50));
  expect([review.mock.calls.length, state().popup.title]).toEqual([0, 'Another']);

  store.dispatch(clearPopUp());
  await waitFor(() =>
    expect([review.mock.calls.length, state().popup.isShow]).toEqual([Number(isSpecial), showsPopup]),
  );

  store.dispatch(clearPopUp());
  await store.dispatch(validateSpecialPackage());
  await new Promise(resolve => setTimeout(resolve, 50));
  expect([review.mock.calls.length, state().popup.isShow]).toEqual([Number(isSpecial), false]);
});
