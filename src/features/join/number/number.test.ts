import { getCampaignFlashSale } from '@/features/catalogue/flashSale/actions';
import { placeOrder, RECORD_MISSING } from '@/features/orders/placing/placeOrder';
import { clearDataFlashSale } from '@/store/slices/flashsale';
import { orderPackage, setOrderAddonFS, setOrderDetail, setOrderPackageFS } from '@/store/slices/order';
import { setReferral } from '@/store/slices/referral';
import { store } from '@/store/store';
import { startTestBackend } from '@test/backend';
import { sampleDetail } from '@test/orderSamples';
import { demoNumbers } from '../../../../sandbox/demoAccounts';
import { demoProducts } from '../../../../sandbox/features/catalogue/products';
import { numbersOf, searchesOf } from '../../../../sandbox/features/numbers';
import { ordersOf } from '../../../../sandbox/features/orders/state';
import { getPackageLists } from '@/features/catalogue/packageActions';
import { fetchChanceCustomNum, getCustomMsisdn, getPhoneNumber } from './actions';
import { numberRuns } from './numberText';
import { adoptOrderedNumber, fetchNumbers, orderWithNumber, toggleNumber } from './steps';

test.each([
  ['6285139507777', undefined, '0851 - 3950 - [7777]'],
  ['6285155512345', undefined, '0851 - 5551 - [2345]'],
  ['6285177773456', undefined, '0851 - [7777] - 3456'],
  ['6285115559555', undefined, '0851 - 1555 - 9[555]'],
  ['6285139501739', undefined, '0851 - 3950 - 1739'],
  ['085152170863', '1708', '0851 - 52[17] - [08]63'],
  ['6285139507777', '0851', '0851 - 3950 - [7777]'],
])('%s searched by %s reads %s', (msisdn, digits, reading) => {
  const runs = numberRuns(msisdn, digits);
  expect(runs.map(({ text, isBold }) => (isBold ? `[${text}]` : text)).join('')).toBe(reading);
});

describe('with the backend', () => {
  let backend: Awaited<ReturnType<typeof startTestBackend>>;
  const { dispatch, getState } = store;
  const account = () => backend.accounts.get(demoNumbers.registered);

  beforeEach(async () => {
    backend = await startTestBackend();
    await backend.signIn(demoNumbers.registered);
  });

  async function chooseAll() {
    await dispatch(getPackageLists());
    dispatch(orderPackage({ data: { [demoProducts.weekly]: true }, price: 25_000 }));
    await dispatch(fetchNumbers(''));
    await dispatch(toggleNumber(getState().phone.numberList[0].msisdn, false));
  }

  test('an offer that is no number is left out, and one sent as a figure is read', async () => {
    backend.failOnce('getPhoneNumberData', { body: { status: 1, data: [null, { id: 1, msisdn: 6285139507777 }, {}] } });
    await dispatch(fetchNumbers(''));
    expect(getState().phone.numberList.map(({ msisdn }) => msisdn)).toEqual(['6285139507777']);
  });

  test('the two known refusals resolve and keep the results; any other rejects in silence', async () => {
    await dispatch(getCustomMsisdn({ path: '1708' }));
    const found = getState().phone;
    await dispatch(getCustomMsisdn({ path: '0000' }));
    expect(getState().phone).toEqual({ ...found, attempCustomNumber: 4 });
    expect(await dispatch(fetchChanceCustomNum())).toBe(4);

    searchesOf(account()).left = 0;
    await dispatch(getCustomMsisdn({ path: '1234' }));
    expect(getState().phone).toEqual({ ...found, attempCustomNumber: 0 });
    expect(await dispatch(fetchChanceCustomNum())).toBe(0);

    backend.fail('customNumber', { body: { status: 0 } });
    backend.fail('getPhoneNumberData', { body: { status: 0 } });
    await expect(dispatch(getCustomMsisdn({ path: '1234' }))).rejects.toMatchObject({ status: 0 });
    await expect(dispatch(getPhoneNumber())).rejects.toBeUndefined();
    expect(getState().popup.isShow).toBe(false);
  });

  test('a number whose reservation has run out is refused, and the popup asks for new ones', async () => {
    await chooseAll();
    // The detail of an order that has lapsed would keep every other number from being chosen.
    dispatch(setOrderDetail(sampleDetail({ msisdn: getState().order.draft.phone?.msisdn })));
    numbersOf(backend.world).reservations[0].endsAt = Date.now();
    const renewList = jest.fn();
    expect(await dispatch(orderWithNumber(false, renewList))).toBe('failed');
    expect(getState().popup).toMatchObject({ isShow: true, onPressLeft: renewList });
    expect(getState().order.detail).toBeNull();
  });

  test('an order keeps its number until it expires', async () => {
    await chooseAll();
    await dispatch(orderWithNumber(false, jest.fn()));
    numbersOf(backend.world).reservations[0].endsAt = Date.now();
    expect(await dispatch(adoptOrderedNumber())).toBe(true);
    expect(await dispatch(orderWithNumber(false, jest.fn()))).toBe('created');

    for (const order of ordersOf(account())) order.expiresAt = Date.now();
    expect(await dispatch(adoptOrderedNumber())).toBe(false);
    await dispatch(fetchNumbers(''));
    expect(getState().order).toMatchObject({ detail: null, draft: { phone: null } });
  });

  test.each([
    ['void', 'NOBODY', { carried: undefined, isTold: true }],
    ['good', 'SARI851', { carried: 'SARI851', isTold: false }],
  ])('an invitation that nobody could check before is checked before the order: %s', async (_, code, outcome) => {
    await chooseAll();
    dispatch(setReferral({ code, claimedCode: code }));
    await dispatch(orderWithNumber(false, jest.fn()));
    const carried = backend.requests('createOrder')[0].body.referral_code;
    expect({ carried, isTold: getState().popup.isShow }).toEqual(outcome);
  });

  test('no order goes out once the package has left with the sale', async () => {
    await chooseAll();
    await dispatch(getCampaignFlashSale());
    dispatch(orderPackage({ data: {}, price: 0 }));
    dispatch(setOrderPackageFS({ data: { [demoProducts.salePackage]: true }, price: 45_000 }));
    dispatch(clearDataFlashSale());

    expect(await dispatch(orderWithNumber(false, jest.fn()))).toBe('noPackage');
    expect(getState().popup.title).toBe('flashsale.popupTimeUp.title');
    await expect(dispatch(placeOrder('joinNumber'))).rejects.toBe(RECORD_MISSING);
    expect(backend.requests('createOrder')).toEqual([]);
  });

  test('a withdrawn sale item leaves alone, and the user is told before anything is ordered', async () => {
    await chooseAll();
    await dispatch(getCampaignFlashSale());
    dispatch(setOrderPackageFS({ data: { [demoProducts.salePackage]: true }, price: 45_000 }));
    dispatch(setOrderAddonFS({ data: { 999: true }, price: 9_000 }));

    expect(await dispatch(orderWithNumber(false, jest.fn()))).toBe('failed');
    expect(getState().popup.title).toBe('flashsale.popupSoldOut.title');
    expect(getState().order.draft).toMatchObject({ addonFS: {}, price: { bundleFS: 45_000, addonFS: 0 } });
    expect(backend.requests('createOrder')).toEqual([]);
    expect(await dispatch(orderWithNumber(false, jest.fn()))).toBe('created');
  });

  test('what is from a sale waits for its answer, and leaves once that says that the sale is over', async () => {
    await chooseAll();
    const addonFS = { [demoProducts.saleTopping]: true };
    dispatch(setOrderAddonFS({ data: addonFS, price: 9_000 }));
    const lift = backend.fail('getCampaignFlashSale', { cutOff: 'before' });
    expect(await dispatch(orderWithNumber(false, jest.fn()))).toBe('failed');
    expect(getState().order.draft.addonFS).toEqual(addonFS);

    lift();
    backend.fail('getCampaignFlashSale', { body: { status: 0 } });
    expect(await dispatch(orderWithNumber(false, jest.fn()))).toBe('failed');
    expect(getState().popup.title).toBe('flashsale.popupTimeUp.title');
    expect(getState().order.draft.addonFS).toEqual({});
    expect(backend.requests('createOrder')).toEqual([]);
    expect(await dispatch(orderWithNumber(false, jest.fn()))).toBe('created');
  });
});
