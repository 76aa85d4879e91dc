import { getGiftOrderFee } from '@/features/gifting/actions';
import { getOrderDetail } from '@/features/orders/actions';
import { restoreStoredState } from '@/features/start/storedState';
import { setOrderIdSelected } from '@/store/slices/order';
import { notePaidOrder } from '@/store/slices/paymentChanges';
import { store } from '@/store/store';
import { numberWithSeparator } from '@/utils/numbers';
import { startPaying } from '@test/paying';
import { resetStore } from '@test/resetStore';
import { demoProducts } from '../../../../sandbox/features/catalogue/products';
import { holdOrder } from '../../../../sandbox/features/orders/held';
import { chargesOf } from '../../../../sandbox/features/payments/bank';
import { noteOpenPayment } from '../openPayments';
import { offerSentCode } from './afterRestart';
import { CODE_LIFETIME } from './codeTime';
import { confirmAndPay, getFirstCode } from './steps';

const mockAway = jest.fn();
jest.mock('@/features/settings/atHome', () => ({
  showAtHome: (_: string, step: unknown) => (mockAway(), step),
}));

const { dispatch, getState } = store;
const actions = { clearCode() {}, requestCode() {} };
type Scene = Awaited<ReturnType<typeof startPaying>>;

afterEach(() => jest.restoreAllMocks());

it.each<[string, (scene: Scene) => unknown, boolean]>([
  ['is offered at the next start', () => {}, true],
  ['is not once a newer order has replaced its own', ({ backend }) => holdOrder(backend.world), false],
  [
    'is not once a payment was begun in another way',
    () => dispatch(noteOpenPayment({ orderId: 'other', shownAs: 'other' })),
    false,
  ],
  [
    'is not once the user comes home from having paid in another way',
    ({ order: { orderId } }) =>
      mockAway.mockImplementationOnce(() => dispatch(notePaidOrder({ orderId, stage: 'paid', since: Date.now() }))),
    false,
  ],
  [
    'is not once it was taken, though the payment was refused',
    async ({ backend, method }) => {
      backend.failOnce('reqValidateOtpPulsa', { body: { status: 1 } });
      backend.failOnce('getPaymentUrl', { body: { status: 0, error_code: 'GFERR003' } });
      await expect(dispatch(confirmAndPay('123456', method.url, actions, { current: '' }))).rejects.toBeTruthy();
    },
    false,
  ],
  [
    'is not while its amount is not known',
    ({ backend }) => backend.failOnce('getOrderDetail', { without: ['data.order.payment_amount'] }),
    false,
  ],
  [
    'is not once it has run out',
    () => {
      const later = Date.now() + CODE_LIFETIME;
      jest.spyOn(Date, 'now').mockReturnValue(later);
    },
    false,
  ],
])('a code for a payment by credit %s', async (_, happens, isOffered) => {
  const scene = await startPaying('pulsa');
  const openUntil = Date.now() + 1_800_000;
  await dispatch(noteOpenPayment({ orderId: 'earlier', shownAs: 'earlier', openUntil }));
  await dispatch(getFirstCode());
  await happens(scene);
  resetStore({ profile: getState().profile });
  await restoreStoredState();
  await dispatch(offerSentCode());
  expect(getState().popup.isShow).toBe(isOffered);
});

test('for credit that goes to a friend it names all that is taken', async () => {
  const { backend, method } = await startPaying('pulsa');
  const lines = jest.spyOn(backend.world, 'log');
  dispatch(setOrderIdSelected(holdOrder(backend.world, { kind: 'gift', products: [demoProducts.credit] }).orderId));
  await dispatch(getOrderDetail({ headers: { order_type: 'gift' } }));
  await dispatch(getGiftOrderFee());
  await dispatch(getFirstCode());
  const code = / code (\d{6}) /.exec(String(lines.mock.calls.at(-1)))?.[1] ?? '';
  resetStore({ profile: getState().profile });
  await restoreStoredState();
  await dispatch(offerSentCode());

  const { descParams, onPressLeft } = getState().popup;
  await onPressLeft?.();
  await dispatch(confirmAndPay(code, method.url, actions, { current: '' }));
  expect(chargesOf(backend.world).map(({ amount }) => numberWithSeparator(amount))).toEqual([descParams?.amount]);
});

test('for what a friend has asked for it is offered too, though another friend has asked since', async () => {
  const { backend } = await startPaying('pulsa');
  dispatch(setOrderIdSelected(holdOrder(backend.world, { kind: 'giftRequest' }).orderId));
  await dispatch(getOrderDetail({ headers: { order_type: 'request_gift' } }));
  await dispatch(getFirstCode());
  holdOrder(backend.world, { kind: 'giftRequest' });
  resetStore({ profile: getState().profile });
  await restoreStoredState();
  await dispatch(offerSentCode());
  expect(getState().popup).toMatchObject({ isShow: true, title: 'popup.title.codeWaits' });
});
