import type { Account, AccountStatus } from '../../accounts';
import { DAY, lineOf, type Line, type Purchase, type PurchasedItem } from './state';

const beforeFirstPayment: AccountStatus[] = [
  'registered',
  'ordered',
  'pending_payment',
  'expired_order',
  'expired_number',
];

function deliver(line: Line, { id, planType, title, price, allowance }: PurchasedItem, isAutorenewal: boolean) {
  if (planType === 'credit') line.credit += price;
  if (!allowance) return;

  const now = Date.now();
  const { days, ...quota } = allowance;
  const running = line.plans.find(plan => plan.id === id && plan.endsAt > now);
  if (running) {
    running.size += quota.size;
    running.endsAt = now + days * DAY;
    running.isAutorenewal ||= isAutorenewal;
  } else {
    line.plans.push({ ...quota, id, title, used: 0, startsAt: now, endsAt: now + days * DAY, isAutorenewal });
  }
}

/** Hands out what was paid for, to `recipient` if it is a gift. A payment by credit is taken from the payer here. */
export function provision(payer: Account, purchase: Purchase, recipient = payer) {
  const line = lineOf(payer);
  if (purchase.method === 'pulsa') line.credit -= purchase.total;
  for (const item of purchase.items) deliver(lineOf(recipient), item, purchase.orderType === 'autorenewal');
  line.history.unshift({ ...purchase, at: Date.now() });
  if (beforeFirstPayment.includes(payer.account_status)) payer.account_status = 'paid';
}
