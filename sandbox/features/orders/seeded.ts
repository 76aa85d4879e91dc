/*
 * Gives certain demo numbers an order on their first visit, by looking the phone number up in a
 * table and passing the entry to holdOrder. An account that is activated or has any order, even an
 * expired one, is left alone, so repeated calls add nothing.
 */
import { demoNumbers, type Account, type World } from '../../kit';
import { demoOffers } from '../locationOffers/campaigns';
import { storeShipping } from './creating';
import { holdOrder, type HeldOrder } from './held';
import { ordersOf } from './state';

const paid = { state: 'paid' } as const;

/**
 * A seed's shipping replaces the one from its hand-over as a whole, so it has to name the same
 * store.
 */
const uncollected = (store: string, status: string) => ({ ...storeShipping(store, -12), status });

/**
 * Built anew on each call, so that the store shipping is made at the visit.
 */
const seeds = (): Record<string, HeldOrder | undefined> => ({
  [demoNumbers.ordered]: {},
  [demoNumbers.pendingPayment]: { state: 'pending' },
  [demoNumbers.paid]: paid,
  [demoNumbers.pendingActivation]: paid,
  [demoNumbers.paidPickup]: { ...paid, by: 'booth' },
  [demoNumbers.paidEcommerce]: { ...paid, record: { shipping_type: 'ecommerce' } },
  [demoNumbers.paidLocationBound]: { ...paid, products: [demoOffers.package] },
  [demoNumbers.missedIndomaret]: { ...paid, by: 'indomaret', shipping: uncollected('TD41', 'RTS') },
  [demoNumbers.missedAlfamart]: { ...paid, by: 'alfamart', shipping: uncollected('KF12', 'D20') },
  [demoNumbers.simReplaced]: { ...paid, kind: 'simRequest' },
});

/** Gives a demo newcomer the order that the account's status speaks of. Late, so that its time to pay starts at the visit. */
export function seedOrder(world: World, account: Account) {
  const seed = seeds()[account.phone];
  // Kept because follow may move the status of a joining account while the order is built; it is
  // put back at the end.
  const status = account.account_status;
  if (!seed || status === 'activated' || ordersOf(account).length > 0) return;
  // The seed is spread last, so the SIM replacement's own kind wins over "join".
  holdOrder(world, { kind: 'join', as: account.phone, ...seed });
  account.account_status = status;
}
