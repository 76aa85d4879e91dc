import { demoNumbers, startTestBackend } from '@test/backend';
import { API } from '@/api/API';
import type { ApiResponseBody } from '@/api/types';
import type { PaymentMethod } from '@/store/slices/payment';
import { pathOfOperation } from '../../core/routes';
import { demoProducts, flashSaleOf } from '../catalogue/products';
import { lineOf } from '../line/state';
import { holdOrder, type HeldOrder } from '../orders/held';
import type { Order } from '../orders/state';
import { demoVouchers, vouchersOf } from '../orders/vouchers';
import { bankOf, cancel, chargesOf, letExpire, pay, waitingPayments } from './bank';
import { danaOf } from './linkedWallet';

async function start(phone = demoNumbers.active) {
  const backend = await startTestBackend();
  const { account, token } = await backend.signIn(phone);
  const ask = ({ orderId }: Order, path: string, headers = {}) =>
    API.getPaymentUrl<Record<string, unknown>>({
      url: `http://localhost:4010${pathOfOperation('getPaymentUrl')}/${path}`,
      headers: { order_id: orderId, ...headers },
    });
  return { backend, world: backend.world, account, token, ask };
}

test.each<[string, HeldOrder, string[], string[]]>([
  ['a package', {}, ['pulsa', 'vabca', 'jenius'], ['offline']],
  ['a small amount', { products: [demoProducts.daily] }, ['gopay'], ['vabca', 'alfamart']],
  ['credit', { products: [demoProducts.credit] }, ['ovo'], ['pulsa']],
  ['a subscription', { kind: 'autorenewal' }, ['pulsa', 'dana'], ['ovo', 'vabca']],
  ['a SIM at a booth', { as: demoNumbers.registered, kind: 'join', by: 'booth' }, ['offline'], ['pulsa']],
])('the methods fit %s', async (_, held, offered, withheld) => {
  const { world } = await start(held.as);
  const headers = { order_id: holdOrder(world, held).orderId, type: 'category' };
  const { data } = await API.getPaymentList<ApiResponseBody<{ payment: PaymentMethod[] }[]>>({ headers });
  const types = data.flatMap(group => group.payment.map(method => method.type));
  expect(types).toEqual(expect.arrayContaining(offered));
  expect(types.filter(type => withheld.includes(type))).toEqual([]);
});

test('credit is taken once, and only after the code of that order', async () => {
  const { backend, world, account, ask } = await start();
  account.otp_setting = 1;
  const order = holdOrder(world);
  const headers = { order_id: order.orderId };
  expect(await ask(order, 'pulsa')).toMatchObject({ status: 0 });

  await API.reqOtpPulsa({ headers });
  const token = /\d{6}/.exec(backend.consoleLines[0])?.[0];
  expect(await API.reqValidateOtpPulsa({ headers: { ...headers, token: '000000' } })).toMatchObject({
    error_code: '3004',
  });
  await API.reqValidateOtpPulsa({ headers: { ...headers, token } });

  expect(await ask(order, 'pulsa')).toMatchObject({ status: 1 });
  expect(await ask(order, 'pulsa')).toMatchObject({ status: 0 });
  expect(chargesOf(world)).toEqual([{ orderId: order.orderId, channel: 'pulsa', amount: 25_000 }]);
  expect(lineOf(account).credit).toBe(225_000);
  expect(lineOf(account).plans.map(plan => plan.id)).toContain(demoProducts.weekly);
});

test('an order paid through two channels is charged twice and provisioned once', async () => {
  const { world, account, ask } = await start();
  const order = holdOrder(world, { products: [demoProducts.credit] });
  const { payment_code: code } = await ask(order, 'vabca');
  expect(await ask(order, 'vabca')).toMatchObject({ payment_code: code });
  await ask(order, 'gopay');

  for (const payment of waitingPayments(world)) pay(world, payment);
  expect(chargesOf(world).map(charge => charge.channel)).toEqual(['vabca', 'gopay']);
  expect(order.payments.at(-1)).toEqual({ payment_type: 'vabca', payment_code: code });
  expect(lineOf(account).credit).toBe(275_000);
});

test('a replaced order that is paid late is charged', async () => {
  const { world, ask } = await start();
  const order = holdOrder(world);
  await ask(order, 'shopeepay/app');
  order.state = 'superseded';
  const status = () => API.getPaymentStatusShopeepay({ path: order.trxId ?? '' });
  expect(await status()).toMatchObject({ payment_status: null });

  pay(world);
  expect(chargesOf(world)).toHaveLength(1);
  expect(await status()).toMatchObject({ payment_status: '00' });
});

test.each([
  ['approved', pay, { status: 1 }, 'paid'],
  ['declined', cancel, { status: 0 }, 'failed'],
  ['left alone', letExpire, { status: 0, message: 'timeout' }, 'failed'],
])('an OVO request stays open until it is %s', async (_, deed, answer, state) => {
  const { world, ask } = await start();
  const order = holdOrder(world);
  const asked = ask(order, 'ovo', { msisdn: '081234567890' });
  while (waitingPayments(world).length === 0) await new Promise(resolve => setTimeout(resolve, 10));
  deed(world);
  expect(await asked).toMatchObject(answer);
  expect(order.state).toBe(state);
});

test('maintenance and a sold-out item start no payment', async () => {
  const { world, ask } = await start();
  bankOf(world).maintenance = ['indomaret'];
  expect(await ask(holdOrder(world), 'minimarket')).toMatchObject({ error_code: 'ERRIND001' });

  const order = holdOrder(world, { products: [demoProducts.salePackage] });
  flashSaleOf(world).stock[demoProducts.salePackage] = 0;
  expect(await ask(order, 'vabni')).toMatchObject({
    error_code: 'ERRFS-0009',
    data: { campaigns: [{ packages: [{ id: demoProducts.salePackage, status: 'FAILURE' }] }] },
  });
  expect(waitingPayments(world)).toEqual([]);
});

test('a voucher that ran out meanwhile refuses the payment, also after a code was asked for', async () => {
  const { world, ask } = await start();
  const order = holdOrder(world, { voucher: demoVouchers.fixed });
  vouchersOf(world)[0].left = 0;
  await API.reqOtpPulsa({ headers: { order_id: order.orderId } });
  expect(await ask(order, 'pulsa', { voucher_code: demoVouchers.fixed })).toMatchObject({ error_code: 'VOUCH003' });
  expect(chargesOf(world)).toEqual([]);
});

test('a lapsed DANA link works again after a new login', async () => {
  const { backend, account, token } = await start();
  Object.assign(danaOf(account), { isLinked: true, lapsedTokens: [token] });
  expect(await API.leaPaymentDanaBalance()).toMatchObject({ message: 'please relog' });
  await backend.signIn();
  expect(await API.leaPaymentDanaBalance()).toMatchObject({ data: [{ resourceType: 'BALANCE', value: 150_000 }] });
});
