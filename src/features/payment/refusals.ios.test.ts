import { startPaying } from '@test/paying';
import type { OperationName } from '@/api/endpoints';
import { fetchOrderDetail } from '@/features/orders/actions';
import * as links from '@/libraries/links';
import { setFeatureStatus } from '@/store/slices/setting';
import { store } from '@/store/store';
import { EXPIRED_ORDER } from '@/utils/constants';
import { danaOf } from '../../../sandbox/features/payments/linkedWallet';
import { pay } from './paying';
import { getEwalletList } from './wallets/actions';

const { dispatch, getState } = store;

it.each<[OperationName, string, object, string]>([
  ['getPaymentUrl', 'vabca', { error_code: 'VOUCH003' }, 'popup.title.voucherEmpty'],
  ['reqOtpPulsa', 'pulsa', { error_code: '6001' }, 'otp.popup.threeTimesSubmitTitle'],
  ['leaPaymentPay', 'dana', { message: 'please relog' }, 'linkPayment.popup.relinkEwalletEntryPoint.title'],
])('tells why %s was refused with an HTTP error, for %s', async (operation, method, refusal, title) => {
  jest.spyOn(links, 'canOpenLink').mockResolvedValue(true);
  const { backend, account } = await startPaying(method);
  account.otp_setting = 1;
  Object.assign(danaOf(account), { isLinked: true, lapsedTokens: [getState().profile.bearerToken] });
  dispatch(setFeatureStatus({ LINK_PAYMENT: { ios: true }, ESB_OTP_PURCHASE: { ios: true } } as never));
  await dispatch(getEwalletList());
  backend.fail(operation, { httpStatus: 400, body: { status: 0, ...refusal } });

  const submitOrder = async () => 'created' as const;
  await dispatch(pay({ from: 'PAYMENTVODAZO', submitOrder, run() {}, onChooseVoucher() {} }));
  expect(getState().popup).toMatchObject({ isShow: true, title });
});

it('hears that an order has expired, also with an HTTP error', async () => {
  const { backend } = await startPaying('vabca');
  backend.fail('getOrderDetail', { httpStatus: 400, body: { status: 3, is_expired: 1 } });
  await expect(dispatch(fetchOrderDetail())).rejects.toBe(EXPIRED_ORDER);
});
