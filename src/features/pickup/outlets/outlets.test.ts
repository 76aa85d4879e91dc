import { waitFor } from '@testing-library/react-native';
import { demoNumbers, startTestBackend } from '@test/backend';
import { recordMoves } from '@test/paying';
import { getProfile } from '@/features/account/actions';
import { getPackages } from '@/features/catalogue/packageActions';
import { orderPickup, reorderWithNumber } from '@/features/delivery/joining/steps';
import { setPickupLocation } from '@/store/slices/location';
import { orderDelivery, setOrder } from '@/store/slices/order';
import { store } from '@/store/store';
import * as location from '@/utils/location';
import { simRequestOf, Status } from '../../../../sandbox/features/simRequest/state';
import { appSettingsOf } from '../../../../sandbox/features/appSettings';
import { demoBooth } from '../../../../sandbox/features/pickup';
import { getBoothAlfamart } from '../actions';
import { confirmOutlet, orderSimPickup } from './ordering';
import { alfamartArea, arrangeOutlets, offeredFilters, type OutletFilter, type OutletMode } from './rules';
import { searchOutlets } from './search';

const gambir = { latitude: -6.1754, longitude: 106.8272 };

afterEach(() => jest.restoreAllMocks());

describe('the list', () => {
  const TYPES: Record<string, string> = { H: 'indomaret-hub', P: 'indomaret-point', A: 'alfatrex-hub' };
  /** A letter for the type, "$" being a booth that takes payments, and the kilometres. */
  const outlets = (names: string, letters = 'HPAB$') =>
    names
      .split(' ')
      .filter(name => letters.includes(name[0]))
      .map(name => ({
        name,
        type: TYPES[name[0]] ?? 'booth',
        distance: name.slice(1),
        pay_on_premise: +(name[0] === '$'),
      }));

  test.each<[OutletMode, OutletFilter, string, string]>([
    ['joinTab', 'all', 'P2.5 B1.9 P1.2 B0.8 H0.5', 'B0.8 P1.2 H0.5 B1.9 P2.5'],
    ['joinTab', 'nearest', 'P2.5 B1.9 P1.2 B0.8 H0.5', 'H0.5 B0.8 P1.2 B1.9 P2.5'],
    ['simRequest', 'all', 'H0.3 B1.2 P2 B10', 'B1.2 H0.3 P2 B10'],
    ['join', 'all', 'A0.3 B1.2', 'A0.3 B1.2'],
    ['join', 'all', 'B3 A3 H3', 'H3 A3 B3'],
    ['join', 'readyStock', 'H1 A2 P3 B4', 'P3 B4'],
    ['join', 'preorder', 'H1 A2 P3 B4', 'H1 A2'],
    ['join', 'indomaret', 'H1 A2 P3 B4', 'H1 P3'],
    ['nearby', 'all', 'P0.1 A0.2 B3 $1', '$1 B3'],
    ['payAt', 'all', 'P0.1 B0.2 $1', '$1'],
  ])('%s with "%s" shows %s as %s', (mode, filter, names, shown) => {
    const found = { booths: outlets(names, 'B$'), indomaret: outlets(names, 'HP'), alfamart: outlets(names, 'A') };
    expect(arrangeOutlets(mode, found, gambir, filter).map(({ name }) => name)).toEqual(shown.split(' '));
  });

  test.each([
    ['B1', 'readyStock booth'],
    ['A1 P1', 'readyStock preorder indomaret alfamart'],
  ])('%s can be filtered by %s', (names, filters) => {
    expect(offeredFilters(outlets(names)).join(' ')).toBe(`all nearest ${filters}`);
  });

  test.each([
    ['Kecamatan Tanah Abang', 'tanah abang'],
    ['Kec. Tebet', 'tebet'],
    ['Pulo Gadung', 'pulo gadung'],
    ['', '12820'],
  ])('Alfamart is asked for the district "%s" as "%s"', (district, area) => {
    expect(alfamartArea({ district, postalcode: '12820' })).toBe(area);
  });
});

describe('the search', () => {
  async function start(userGroup: string | null = null, withAlfamart = true) {
    const backend = await startTestBackend();
    backend.accounts.get(demoNumbers.registered).user_group = userGroup;
    appSettingsOf(backend.world).switches.PICKUP_ALFAMART = withAlfamart;
    await backend.signIn(demoNumbers.registered);
    await store.dispatch(getProfile());
    const locating = jest.spyOn(location, 'requestGetLocation').mockResolvedValue({ coords: gambir } as never);
    const queries = () =>
      (['getPickupLocation', 'getPickupIndomaret', 'getPickupAlfamart'] as const).map(
        name => backend.requests(name).at(0)?.url.split('?')[1],
      );
    return { backend, locating, queries };
  }
  const search = (mode: OutletMode, text = '') =>
    store.dispatch(searchOutlets({ mode, text, onLocated() {}, onPlaceFound() {} }));
  const at = 'lat=-6.1754&long=106.8272';
  const near = 'coordinate=-6.1754,106.8272';

  test.each<[OutletMode, string, string | null, boolean, (string | undefined)[]]>([
    ['joinTab', '', null, true, [at, near, `data=gambir&${near}`]],
    ['join', 'a &b', null, true, [`radius=5&${at}&text=a%20%26b`, `${near}&data=a%20%26b`, `data=a%20%26b&${near}`]],
    ['joinTab', '', null, false, [at, near, undefined]],
    ['joinTab', '', 'indomaret', true, [undefined, near, undefined]],
    ['payAt', '', null, true, [`radius=5&${at}&type=payment_outlet`, undefined, undefined]],
  ])('%s for "%s", user group %s, Alfamart %s', async (mode, text, userGroup, withAlfamart, expected) => {
    const { queries } = await start(userGroup, withAlfamart);
    await search(mode, text);
    expect(queries()).toEqual(expected);
    expect(Object.values(store.getState().pickup).filter(list => list.isLoading)).toEqual([]);
  });

  test('outlets are found however long the permission dialog has been open', async () => {
    const { locating } = await start();
    for (let stall = 0; stall < 6; stall++) locating.mockRejectedValueOnce('stuck_in_await');
    await search('join');
    const { pickup, popup } = store.getState();
    expect([pickup.pickupList.data.length > 0, popup.isShow]).toEqual([true, false]);
  });

  test('only Alfamart waits for the address of the position, and for the switch that allows it', async () => {
    const { backend, queries } = await start();
    const releases = [backend.hold('getAddressFromLatLng'), backend.hold('getFeatureStatus')];
    const searching = search('joinTab');
    await waitFor(() => {
      const { pickupList, indomaretList, alfamartList } = store.getState().pickup;
      expect([pickupList, indomaretList, alfamartList].map(list => list.isLoading)).toEqual([false, false, true]);
    });
    expect(queries()).toEqual([at, near, undefined]);
    releases.forEach(release => release());
    await searching;
    expect(queries()[2]).toBe(`data=gambir&${near}`);
  });

  test('a radius cuts the Alfamart list', async () => {
    await start();
    const asked = { headers: { order_type: 'roduz' }, params: { coordinate: '-6.1754,106.8272' } };
    expect(await store.dispatch(getBoothAlfamart({ ...asked, radius: 1 }))).toHaveLength(4);
    expect(await store.dispatch(getBoothAlfamart({ ...asked, radius: 1, coords: gambir }))).toMatchObject([
      { id: 'KF10110' },
    ]);
  });
});

describe('ordering', () => {
  async function startJoining() {
    const backend = await startTestBackend();
    const { account } = await backend.signIn(demoNumbers.registered);
    await store.dispatch(getPackages());
    const [key] = Object.keys(store.getState().products.bundleData);
    store.dispatch(setOrder({ bundle: { [key]: true }, phone: { msisdn: '6285177001234', sessionId: 's1' } }));
    store.dispatch(setPickupLocation(demoBooth));
    return { backend, account, moves: recordMoves() };
  }

  test('a pickup that is refused for its voucher is sent again, and the user reads that it came off', async () => {
    const { backend, moves } = await startJoining();
    store.dispatch(setOrder({ voucher: { data: { voucher_code: 'HEMAT5' } } }));
    backend.failOnce('voucherRemove', { body: { status: 1, data: {} } });
    backend.failOnce('postCreateOrderPickup', { body: { status: 0, message: 'invalid voucher' } });

    await store.dispatch(orderPickup());
    expect(backend.requests('postCreateOrderPickup').map(({ body }) => body.voucher_code)).toEqual([null, null]);
    expect(moves).toMatchObject([{ name: 'PAYMENTIJOIN' }]);
    expect(store.getState().popup).toMatchObject({ isShow: true, title: 'popup.title.voucherTakenOff' });
  });

  test('who takes another outlet after a sold-out one reads that the voucher came off, too', async () => {
    const { backend } = await startJoining();
    store.dispatch(setOrder({ voucher: { data: { voucher_code: 'HEMAT5' } } }));
    backend.failOnce('postCreateOrderPickup', { body: { status: 0, error_code: '21' } });
    await expect(store.dispatch(orderPickup())).rejects.toMatchObject({ error_code: '21' });
    expect(store.getState().popup.isShow).toBe(false);

    await store.dispatch(orderPickup());
    expect(store.getState().popup).toMatchObject({ isShow: true, title: 'popup.title.voucherTakenOff' });
  });

  test('an order that has run out is not made anew, and the user reads so before the way home', async () => {
    const { backend, account, moves } = await startJoining();
    account.account_status = 'expired_order';
    await store.dispatch(orderPickup());
    const { popup } = store.getState();
    expect([popup.title, moves]).toEqual(['popup.title.expiredOrder', []]);
    popup.onPressLeft?.();
    expect(moves).toMatchObject([{ type: 'RESET', name: 'DASHBOARDIJOIN' }]);
    expect(backend.requests('postCreateOrderPickup')).toEqual([]);
  });

  test.each([
    ['an accepted order', 'createOrder', undefined, 'created', undefined],
    ['a lost connection', 'createOrder', { cutOff: 'before' }, 'failed', 'popup.title.default'],
    [
      'a refusal',
      'createOrder',
      { body: { status: 0, message: 'a price has changed' } },
      'failed',
      'popup.title.default',
    ],
    [
      'a number that has gone',
      'createOrder',
      { body: { status: 0, message: 'fail to release number' } },
      'failed',
      'popup.title.expiredOrder',
    ],
    ['a lost detail', 'getOrderDetail', { cutOff: 'before' }, 'created', undefined],
    ['an expired detail', 'getOrderDetail', { body: { status: 3 } }, 'failed', 'popup.title.expiredOrder'],
  ] as const)('changed add-ons are ordered without the delivery: %s', async (_, lost, fault, outcome, title) => {
    const { backend } = await startJoining();
    store.dispatch(orderDelivery({ price: 9000, delivery: { logistic: { type: 'jne-reg', deliveryCost: 9000 } } }));
    if (fault) backend.fail(lost, fault);

    expect(await store.dispatch(reorderWithNumber())).toBe(outcome);
    const { popup, order } = store.getState();
    expect(popup.isShow ? popup.title : undefined).toBe(title);
    expect(backend.requests('createOrder')[0].body.payment_amount).toBe(order.draft.price?.bundle);
  });

  test.each([
    [demoNumbers.paid, 0, 'PAYMENTCONFIRMATION'],
    [demoNumbers.active, 10_000, 'PAYMENTREQSIM'],
  ])('%s picks up a SIM that costs %i, and goes on to %s', async (number, sim_card_price, name) => {
    const backend = await startTestBackend();
    await backend.signIn(number);
    simRequestOf(backend.accounts.get(number)).status = Status.approved;
    store.dispatch(setPickupLocation({ ...demoBooth, sim_card_price }));
    const moves = recordMoves();
    await store.dispatch(confirmOutlet(orderSimPickup()));
    expect(moves).toMatchObject([{ name }]);
  });
});
