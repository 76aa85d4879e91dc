/*
 * Carries out a paid purchase: takes credit from the payer, delivers the items, grants the rewards
 * and files the purchase in the payer's history. Delivery may go to another line, but payment,
 * rewards and history stay with the payer.
 */
import type { Account } from '../../kit';
import { rewardPurchase } from '../loyalty/members';
import { DAY, lineOf, type Line, type Purchase, type PurchasedItem } from './state';

function deliver(line: Line, { id, planType, title, price, allowances }: PurchasedItem, isAutorenewal: boolean) {
  if (planType === 'credit') line.credit += price;

  const now = Date.now();
  for (const { days, ...quota } of allowances) {
    const endsAt = now + days * DAY;
    const running = line.plans.find(plan => plan.id === id && plan.kind === quota.kind && plan.endsAt > now);
    if (running) {
      // Topping up adds to the size and keeps what was used, so the remainder carries over. The
      // days do not add up: 30 days bought with 10 left end 30 days from now.
      running.size += quota.size;
      running.endsAt = endsAt;
      running.isAutorenewal ||= isAutorenewal;
    } else {
      line.plans.push({ ...quota, id, title, used: 0, startsAt: now, endsAt, isAutorenewal });
    }
  }
}

/** Hands out what was paid for, to `recipient` if it is a gift. A payment by credit is taken from the payer here. */
export function provision(payer: Account, purchase: Purchase, recipient: Account | null = payer) {
  const line = lineOf(payer);
  if (purchase.method === 'pulsa') line.credit -= purchase.total;
  // The default applies to undefined only; an explicit null delivers nothing, though the purchase
  // is still charged and recorded.
  for (const item of recipient ? purchase.items : [])
    deliver(lineOf(recipient ?? payer), item, purchase.orderType === 'autorenewal');
  rewardPurchase(payer, purchase);
  line.history.unshift({ ...purchase, at: Date.now() });
}
