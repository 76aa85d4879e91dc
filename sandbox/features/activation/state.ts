import { internationalNumber, keptFor, type Account, type World } from '../../kit';
import { lineOf } from '../line/state';
import { ordersOf } from '../orders/state';
import { rewardReferral } from '../referral/state';

/** How long the network takes to switch a registered line on. */
export const switchboardOf = keptFor((_: World) => ({ seconds: 8 }));

export const activationOf = keptFor((_: Account) => ({
  /** Milliseconds; null while no registration is on its way. */
  activeAt: null as number | null,
  /** What the legacy service has against the registration, and tells at the next request. */
  legacyRefusal: null as string | null,
}));

export const paidJoinOrder = (account: Account) =>
  ordersOf(account).findLast(({ kind, state }) => kind === 'join' && state === 'paid');

export function scheduleActivation(world: World, account: Account) {
  activationOf(account).activeAt ??= Date.now() + switchboardOf(world).seconds * 1000;
}

/** Asking is what switches the line on. What was bought with the SIM runs from then. */
export function activateIfDue(world: World, account: Account) {
  const activation = activationOf(account);
  const now = Date.now();
  if (activation.activeAt === null || activation.activeAt > now) return;
  activation.activeAt = null;

  for (const plan of lineOf(account).plans)
    Object.assign(plan, { startsAt: now, endsAt: now + plan.endsAt - plan.startsAt });
  const order = paidJoinOrder(account);
  rewardReferral(world, account, order?.referralCode);
  const number = order?.record.msisdn;
  if (number) account.phone = internationalNumber(number);
  account.account_status = 'activated';
  account.is_complete_niknokk = true;
}
