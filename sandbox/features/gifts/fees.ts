import type { Account } from '../../kit';
import { ordersOf, type Order } from '../orders/state';

const DAY = 86_400_000;
const KELVO_FEE = 1_000;
const DAILY_LIMIT = 1_000_000;

/** What has to stay on a line that sends credit away. The app reads it as "transfer_pulsa". */
const LEAST_CREDIT = 5_000;

/** For credit that goes to another Kelvo number. */
export const kelvoFee = () => KELVO_FEE;

export const solvaraFee = (amount: number) => (amount <= 10_000 ? 1_500 : 2_500);

const sellsCredit = (order: Order) => order.items.some(item => item.plan_type === 'credit');

/** Credit that is paid with credit costs a fee, which a transfer to Solvara has named in its order. */
export function chargeTransfer(order: Order) {
  if (order.gift && sellsCredit(order)) order.gift.admin_fee ??= KELVO_FEE;
}

export const creditToKeep = (order: Order) => (order.gift?.is_credit_transfer ? LEAST_CREDIT : 0);

export function isOverDailyLimit(account: Account, amount: number) {
  const sent = ordersOf(account)
    .filter(order => order.gift?.is_credit_transfer && order.paidAt && order.paidAt > Date.now() - DAY)
    .reduce((sum, order) => sum + (order.gift?.denomination ?? 0), 0);
  return sent + amount > DAILY_LIMIT;
}

export const leastCredit = LEAST_CREDIT;
