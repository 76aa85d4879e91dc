import { demoNumbers, startTestBackend } from '@test/backend';
import { getPackages } from '@/features/catalogue/packageActions';
import { formatLogisticData } from '@/features/orders/couriers/records';
import { setLocDelivery } from '@/store/slices/location';
import { setOrder } from '@/store/slices/order';
import { store } from '@/store/store';
import { simRequestOf, Status } from '../../../../sandbox/features/simRequest/state';
import { validateDeliveryOrder, validityAfter } from './checks';
import { addressToSave, locationOf } from './savedAddress';
import { orderCourier } from './steps';

const recipient = { name: 'Sari 2', phone: '08123456', address: 'Jl. Tebet Raya 12, RT 1/2' };
const logisticData = { 'jne-reg': formatLogisticData({ value: 'jne-reg', title: 'JNE' }) };

test.each([
  [{}, undefined],
  [{ name: '', phone: '', address: '' }, 'recipientName,recipientPhone,recipientAddress'],
  [{ phone: '0812345' }, 'recipientPhone'],
  [{ isNameValid: false, zipCode: '' }, 'recipientNameFormat'],
  [{ zipCode: '' }, 'addressInformation'],
  [{ address: 'Blok #4' }, 'addressInformation'],
  [{ address: 'Blok #4\nTebet' }, undefined],
  [{ type: '' }, 'logisticInformation'],
  [{ type: 'constructor' }, 'logisticInformation'],
])('a delivery with %j fails with %s', async (change, fault) => {
  const { type, isNameValid, ...address } = {
    ...recipient,
    zipCode: '12820',
    type: 'jne-reg',
    isNameValid: true,
    ...change,
  };
  const check = validateDeliveryOrder({ address, logistic: { type }, validation: { name: isNameValid }, logisticData });
  expect(await check.catch((error: Error) => error.message)).toBe(fault);
});

test('a malformed name stays marked when another check fails', () => {
  expect(validityAfter('recipientPhone', { ...recipient, name: 'Adé' })).toEqual({
    name: false,
    phone: false,
    address: true,
  });
});

const incoming = { latlong: '1,2', zipCode: '12820', titleLatLong: 'Toko A, Lantai 2', addressLatLong: 'Tebet' };

test.each([
  ['an untouched pin', { address: '' }, 'Toko A, Lantai 2', 'Tebet'],
  ['a new pin', { latlong: '3,4', address: 'Pasar , Jl. Raya, Tebet' }, 'Pasar', 'Jl. Raya, Tebet'],
  ['a pin without a comma', { latlong: '3,4', address: ' Pasar ' }, '', 'Pasar'],
  ['a pin that a new area has voided', { latlong: '' }, '', ''],
])('%s is saved', (_, change, titleLatLong, addressLatLong) => {
  const saved = addressToSave(recipient, { ...locationOf(incoming), ...change }, incoming);
  expect(saved).toMatchObject({ ...recipient, titleLatLong, addressLatLong });
});

describe('ordering', () => {
  const logistic = { type: 'jne-reg', shippingFee: 16_000, deliveryCost: 10_000 };

  async function startJoining(voucher_code?: string) {
    const backend = await startTestBackend();
    await backend.signIn(demoNumbers.registered);
    await store.dispatch(getPackages());
    const [key] = Object.keys(store.getState().products.bundleData);
    const phone = { msisdn: '6285177001234', sessionId: 's1' };
    store.dispatch(setOrder({ bundle: { [key]: true }, phone, voucher: { data: { voucher_code } } }));
    return backend;
  }

  test.each([
    ['HEMAT5', 2],
    [undefined, 1],
  ])('a join order that is refused for its voucher %s goes out %i times', async (voucher_code, times) => {
    const backend = await startJoining(voucher_code);
    backend.fail('createOrder', { body: { status: 0, message: 'invalid voucher' } });

    await expect(store.dispatch(orderCourier('join', recipient, logistic))).rejects.toMatchObject({ status: 0 });
    expect(backend.requests('createOrder')).toHaveLength(times);
    expect(backend.requests('voucherRemove')).toHaveLength(times - 1);
    expect(store.getState().popup.isShow).toBe(false);
  });

  test.each([
    ['HEMAT5', true],
    [undefined, false],
  ])('a join order leaves out the voucher %s, and says so: %p', async (voucher_code, isTold) => {
    const backend = await startJoining(voucher_code);
    await store.dispatch(orderCourier('join', recipient, logistic));
    expect(backend.requests('createOrder')).toMatchObject([{ body: { voucher_code: null } }]);
    const { popup, order } = store.getState();
    expect([popup.title === 'popup.title.voucherTakenOff', order.draft.voucher]).toEqual([isTold, null]);
  });

  test.each([
    ['join', demoNumbers.registered, 0],
    ['simRequest', demoNumbers.paid, 1],
    ['replacement', demoNumbers.active, 1],
  ] as const)('an expired order stops only a first SIM: %s', async (mode, number, orders) => {
    const backend = await startTestBackend();
    await backend.signIn(number);
    simRequestOf(backend.accounts.get(number)).status = Status.approved;
    store.dispatch(setLocDelivery({ zipCode: '40111' }));
    backend.fail('getOrderDetail', { body: { status: 3 } });

    await store.dispatch(orderCourier(mode, recipient, logistic));
    const operations = ['createOrder', 'createOrderNewSIM', 'createOrderNewSIMActiveUser'] as const;
    expect(operations.flatMap(operation => backend.requests(operation))).toHaveLength(orders);
    expect(store.getState().popup.title === 'popup.title.expiredOrder').toBe(orders === 0);
  });
});
