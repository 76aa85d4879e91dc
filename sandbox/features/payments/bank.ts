import { randomInt } from 'node:crypto';
import { keptFor, type Account, type SignedInCall, type World } from '../../kit';
import { addPaymentRow, settleOrder } from '../orders/paying';
import { amountDue, findOrder, type Order } from '../orders/state';
import { channelOf, type ChannelCode } from './channels';
import { danaOf } from './linkedWallet';
import { provisionOrder } from './purchase';

/** A payment as its channel knows it. It outlives what becomes of the order. */
export interface Payment {
  code: string;
  trxId: string;
  orderId: string;
  accountId: number;
  channel: ChannelCode;
  amount: number;
  state: 'waiting' | 'paid' | 'cancelled' | 'expired';
  isEnglish: boolean;
  expiresAt: number;
}

export interface Charge {
  orderId: string;
  channel: ChannelCode;
  amount: number;
}

export const bankOf = keptFor((_: World) => ({
  /** Oldest first. */
  payments: [] as Payment[],
  /** Every time that money has left somebody. */
  charges: [] as Charge[],
  /** The channels that are down. */
  maintenance: [] as ChannelCode[],
  promo: 'gopay' as ChannelCode | null,
  /** How long OVO keeps a request open for the user's approval. */
  ovoSeconds: 28,
  /** Hears of each payment that the app has asked for. */
  onRequest: (_: Payment) => {},
}));

export const chargesOf = (world: World) => bankOf(world).charges;

export const payerOf = (world: World, { accountId }: Payment) =>
  world.accounts.all.find(({ id }) => id === accountId) as Account;

/** Oldest first. Asking is what lets their time run out. */
export function paymentsOf(world: World) {
  const { payments } = bankOf(world);
  for (const payment of payments) if (payment.expiresAt <= Date.now()) close(world, payment, 'expired');
  return payments;
}

export const findPayment = (world: World, code: string) =>
  paymentsOf(world).find(payment => payment.code === code || payment.trxId === code);

export const waitingPayments = (world: World) => paymentsOf(world).filter(({ state }) => state === 'waiting');

function newCode(prefix: string) {
  const digits = Array.from({ length: 16 - prefix.length }, () => randomInt(10));
  return prefix + digits.join('');
}

/** Asking twice for the same order, channel and amount gives the same payment. */
export function openPayment(
  { world, account, inLanguage }: Pick<SignedInCall, 'world' | 'account' | 'inLanguage'>,
  order: Order,
  channel: ChannelCode,
  seconds = channelOf(channel).minutes * 60,
) {
  const amount = amountDue(order);
  const running = waitingPayments(world).find(({ trxId }) => trxId === order.trxId);
  if (running?.channel === channel && running.amount === amount) return running;

  // A code that is paid later sets the order's deadline; a wallet's few minutes do not.
  const { category, fee, prefix } = channelOf(channel);
  const code = newCode(prefix);
  const setsDeadline = category === 'va' || category === 'tunai' || channel === 'jenius';
  addPaymentRow(account, order, { type: channel, code, seconds: setsDeadline ? seconds : undefined, adminFee: fee });

  const payment: Payment = {
    code,
    trxId: order.trxId as string,
    orderId: order.orderId,
    accountId: account.id,
    channel,
    amount,
    state: 'waiting',
    isEnglish: inLanguage(false, true),
    expiresAt: Date.now() + seconds * 1000,
  };
  bankOf(world).payments.push(payment);
  return payment;
}

/** For a request of the app that is accepted. */
export function startPayment(call: SignedInCall, order: Order, channel: ChannelCode, seconds?: number) {
  const payment = openPayment(call, order, channel, seconds);
  bankOf(call.world).onRequest(payment);
  return payment;
}

function close(world: World, payment: Payment, state: 'cancelled' | 'expired') {
  if (payment.state !== 'waiting') return;
  payment.state = state;
  const account = payerOf(world, payment);
  const order = findOrder(account, payment.orderId);
  if (order?.state !== 'pending' || order.trxId !== payment.trxId) return;

  const { category } = channelOf(payment.channel);
  const endsOrder = state === 'expired' && (category === 'va' || category === 'tunai');
  settleOrder(world, account, order, endsOrder ? 'expired' : 'failed');
}

function latestWaiting(world: World) {
  const payment = waitingPayments(world).at(-1);
  if (!payment) throw new Error('No payment is waiting');
  return payment;
}

/**
 * The user pays, by default what was started last. A channel knows nothing of the order: it takes the money also
 * when that was replaced, or paid in another way.
 */
export function pay(world: World, payment = latestWaiting(world)) {
  if (payment.state !== 'waiting') return;
  const { orderId, channel, amount } = payment;
  const account = payerOf(world, payment);
  payment.state = 'paid';
  bankOf(world).charges.push({ orderId, channel, amount });
  if (channel === 'dana' && danaOf(account).isLinked) danaOf(account).balance -= amount;

  const order = findOrder(account, orderId);
  if (!order || order.state === 'paid') return;
  if (order.trxId !== payment.trxId) order.payments.push({ payment_type: channel, payment_code: payment.code });
  order.trxId = payment.trxId;
  settleOrder(world, account, order, 'paid');
  provisionOrder(world, account, order, channel, amount);
}

export const cancel = (world: World, payment = latestWaiting(world)) => close(world, payment, 'cancelled');

export const letExpire = (world: World, payment = latestWaiting(world)) => close(world, payment, 'expired');

export const canAfford = (world: World, payment: Payment) => {
  const dana = danaOf(payerOf(world, payment));
  return payment.channel !== 'dana' || !dana.isLinked || dana.balance >= payment.amount;
};
