/*
 * Runs the join steps through the app's store against a test backend, so that thunks, reducers and
 * requests are tested together. Each test starts signed in, with the package lists loaded, the
 * weekly package selected and a number ordered. The tests then dispatch steps and compare the
 * store, or the body of the request sent, with what should be left. failOnce prepares one failing
 * answer for a named request, which is how refusals and their undoing are provoked.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { fetchSale } from '@/features/catalogue/flashSale/actions';
import { getPricePackageBYOP, storeOwnPackage } from '@/features/catalogue/ownPackage';
import { getTopping, getToppingCategoryV1 } from '@/features/catalogue/toppingActions';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { placeJoinOrder } from '@/features/payment/join/catalogue';
import { saveCartEdit } from '@/features/payment/join/order';
import { useJoinPayment } from '@/features/payment/join/useJoinPayment';
import type { Recreation } from '@/features/payment/routeParams';
import { beginErrand, errandInView, takeUpErrand } from '@/store/errands';
import { doNothing } from '@/store/shapes';
import {
  orderAddOn,
  orderNumber,
  setOrderAddonFS,
  setOrderCreditToCart,
  setOrderIdSelected,
} from '@/store/slices/order';
import { store } from '@/store/store';
import { startTestBackend } from '@test/backend';
import { startFocus } from '@test/focus';
import { demoNumbers } from '../../../sandbox/demoAccounts';
import { demoProducts } from '../../../sandbox/features/catalogue/products';
import { holdOrder } from '../../../sandbox/features/orders/held';
import { addLinkedAddOn, needsDetail, restoreSelection, toggleAddOn } from './addOns/steps';
import { changeOrder } from './onward';
import { linkedPackage, selectPackage } from './packages/steps';
import { getPackageLists } from '@/features/catalogue/packageActions';

const { weekly, monthly, promo, buildYourOwn, topping, saleTopping, voiceTopping, subscription } = demoProducts;
const { dispatch, getState } = store;
/**
 * The record is looked up at the call, so the package lists must be in the store by then.
 */
const select = (id: string) => selectPackage(getState().products.bundleData[id]);
/**
 * The shared setup does not load add-ons. Tests that tap or price them call this first, since
 * toggleAddOn does nothing for an id it cannot find.
 */
const loadAddOns = () => Promise.all([dispatch(getTopping()), dispatch(getToppingCategoryV1())]);
let backend: Awaited<ReturnType<typeof startTestBackend>>;

// The order matters: the lists are fetched after signing in, and selecting the weekly package
// reads its record from them.
beforeEach(async () => {
  backend = await startTestBackend();
  await backend.signIn(demoNumbers.registered);
  await dispatch(getPackageLists());
  await dispatch(select(weekly));
  dispatch(orderNumber({ msisdn: '6285155518894', sessionId: 'held' }));
});

// Each row gives the link's type, its plan, the account's status and the package expected. An
// add-on link on an ordered account answers with the weekly package that the setup selected, not
// with the add-on.
test.each([
  ['request_roduz_package', promo, 'registered', promo],
  ['request_roduz_package', buildYourOwn, 'registered', undefined],
  ['request_roduz_topping', topping, 'ordered', weekly],
  ['flashsale', undefined, 'registered', undefined],
  ['signup', monthly, 'ordered', undefined],
])('the link %s for %s chooses for the %s account: %s', (type, planId, accountStatus, chosen) => {
  // The account status is changed in a copy, which works because linkedPackage takes the state as
  // an argument. The store itself keeps its profile.
  const state = { ...getState(), profile: { ...getState().profile, accountStatus } };
  expect(linkedPackage(state, type, planId)?.id.toString()).toBe(chosen);
});

test("a list that fails to load again keeps the record of the draft's package", async () => {
  // The setup has already loaded the lists once, so this failure hits a reload, and the weekly
  // record with its price of 25000 must survive it.
  backend.failOnce('getPredefinedpackages', { body: { status: 0 } });
  await expect(dispatch(getPackageLists())).rejects.toBeDefined();
  expect(getState().products.bundleData[weekly]).toMatchObject({ price: 25_000 });
});

/**
 * Sends a real order that the backend refuses, checks the rejection, and then answers 'failed' as
 * a value. The callers thus see an outcome and not an exception.
 */
async function refused(): Promise<Recreation> {
  backend.failOnce('createOrder', { body: { status: 0 } });
  await expect(dispatch(placeOrder('joinNumber'))).rejects.toBe('failedCreateOrder');
  return 'failed';
}

// A created order keeps the monthly package, and the other outcomes go back to weekly. In the last
// row promo is chosen during the submission, and the undo must not overwrite it.
test.each<[Recreation, string | undefined, string]>([
  ['created', undefined, monthly],
  ['failed', undefined, weekly],
  ['unchecked', undefined, weekly],
  ['failed', promo, promo],
])('after a change that ends as "%s" (chosen meanwhile: %s) the draft holds %s', async (outcome, chosen, held) => {
  async function submit() {
    // The request is refused in every row; the outcome from the table is what changeOrder gets to
    // act on.
    await refused();
    if (chosen) await dispatch(select(chosen));
    return outcome;
  }
  await dispatch(changeOrder(select(monthly), submit));
  expect(getState().order.draft.bundle).toEqual({ [held]: true });
});

test('an edit of the basket orders what is left, and changes nothing where it is refused', async () => {
  await Promise.all([loadAddOns(), dispatch(fetchSale())]);
  dispatch(orderAddOn({ data: { [topping]: true }, price: 10_000 }));
  dispatch(setOrderAddonFS({ data: { [saleTopping]: true }, price: 5000 }));
  const { draft } = getState().order;
  // The rounds keep both add-ons, then one, then none. Each refusal must bring the draft back, so
  // each round starts from the same two add-ons. The request lists the weekly package first and
  // then what is left; in the last round it is alone.
  for (const left of [[topping, saleTopping], [topping], []]) {
    const addons = Object.fromEntries(left.map(id => [id, true]));
    const kept = { addons, credits: {}, price_addons: 0, price_credits: 0 };
    await expect(dispatch(saveCartEdit(kept, refused))).rejects.toBe('failed');
    expect(getState().order.draft).toEqual(draft);
    // Requests of earlier rounds stay recorded, so the latest is taken from the end.
    const { item } = backend.requests('createOrder').at(-1)!.body as { item: { plan_id: string }[] };
    expect(item.map(({ plan_id }) => String(plan_id))).toEqual([weekly, ...left]);
  }
});

test('a refused edit of the basket is undone in its own order, whatever was opened meanwhile', async () => {
  await loadAddOns();
  const { orderId } = holdOrder(backend.world, { kind: 'join', products: [weekly, topping] });
  dispatch(setOrderIdSelected(orderId));
  const { navigation, wrapper } = startFocus();
  const { result } = renderHook(() => useJoinPayment(navigation, true), { wrapper });
  await waitFor(() => expect(getState().order.draft.addon).toEqual({ [topping]: true }));
  // The held order fills the draft while the hook loads. The snapshot below is taken once loading
  // has ended, so it is a settled draft that the undo has to match.
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  const errand = errandInView(getState());
  const { draft } = getState().order;

  let release = doNothing;
  // The promise runs its callback at once, so release is already the resolver when the delay is
  // handed to the backend.
  const delay = new Promise<void>(resolve => (release = resolve));
  backend.failOnce('createOrder', { body: { status: 0 }, delay });
  const saved = result.current.saveCart({ addons: {}, credits: {}, price_addons: 0, price_credits: 0 });
  // The edit must be under way before another errand begins; otherwise the refusal would not
  // arrive while a different order is in view.
  await waitFor(() => expect(backend.requests('createOrder')).toHaveLength(1));
  dispatch(beginErrand());
  release();
  await expect(saved).rejects.toBe('failed');
  // Going back to the first errand brings its draft into view, and that is where the undo must
  // have happened.
  dispatch(takeUpErrand(errand));
  expect(getState().order.draft).toEqual(draft);
});

test("an edit starts from the order's extras, and a linked add-on counts once", async () => {
  await loadAddOns();
  dispatch(orderAddOn({ data: { [topping]: true }, price: 10_000 }));
  // This credit is in the cart but not in the draft, so restoring for an edit clears it. The
  // topping comes from the draft and is linked again without counting twice; with the voice add-on
  // the group costs 17000.
  dispatch(setOrderCreditToCart({ data: { 25000: true }, price: 25_000 }));
  await dispatch(restoreSelection(true));
  await dispatch(addLinkedAddOn(topping));
  await dispatch(toggleAddOn(voiceTopping));
  expect(getState().order.cart).toMatchObject({ credit: null, price: { addon: 17_000, credits: 0 } });
});

test("a package of one's own whose price has changed is ordered at the next press", async () => {
  const priced = await dispatch(getPricePackageBYOP({ dataQuota: 10_240, validity: 30 }));
  // The stored price of 1000 differs from the one just quoted. The first press is rejected, and
  // the second goes through with the quoted price in the draft.
  await dispatch(selectPackage(await dispatch(storeOwnPackage({ ...priced, price: 1_000 }))));
  await expect(dispatch(placeJoinOrder('joinNumber'))).rejects.toBeTruthy();
  await dispatch(placeJoinOrder('joinNumber'));
  expect(getState().order.draft.price).toMatchObject({ bundle: priced.price });

  await dispatch(selectPackage(await dispatch(storeOwnPackage({ ...priced, data: 10_000, chargeId: 'gone' }))));
  await expect(dispatch(placeJoinOrder('joinNumber'))).rejects.toBeTruthy();
  expect(getState().popup).toMatchObject({ isShow: true, title: 'popup.title.packageGone' });
});

test('what was tapped stays when the package is changed', async () => {
  await loadAddOns();
  await dispatch(toggleAddOn(voiceTopping));
  dispatch(setOrderCreditToCart({ data: { 25000: true }, price: 25_000 }));
  // The draft has no extras here and this is no edit, so restoring must leave both taps in the
  // cart.
  await dispatch(restoreSelection(false));
  expect(getState().order.cart).toMatchObject({ addon: { [voiceTopping]: true }, credit: { 25000: true } });
});

test('a subscription goes in by its own page and out by a tap', async () => {
  await loadAddOns();
  // Unlike the topping, the subscription has to be taken on its own page. Once it is in the cart
  // it no longer needs that page, so a tap can remove it.
  expect([subscription, topping].map(id => needsDetail(getState(), id))).toEqual([true, false]);
  await dispatch(addLinkedAddOn(subscription));
  expect(needsDetail(getState(), subscription)).toBe(false);
});
