/*
 * Finds a gift for its receiver and turns an order into the record that the app shows. For
 * requests the record also carries an id and a status, taken from the gift if it was declined and
 * from the order's state otherwise.
 */
import type { ServerGift } from '../../../src/store/slices/order';
import type { SignedInCall, World } from '../../kit';
import { allOrders, type Order, type OrderState } from '../orders/state';

/**
 * States that are not listed here are reported as open.
 */
const requestStatuses: Partial<Record<OrderState, string>> = { pending: 'pending', paid: 'paid', expired: 'expired' };

/** A gift stands among the payer's orders. This one is for the caller. */
export const receivedGift = ({ world, account }: SignedInCall, field: 'id' | 'orderId' | 'bssOrderId', value: string) =>
  allOrders(world).find(({ order }) => order.gift?.b_party_msisdn === account.phone && String(order[field]) === value)
    ?.order;

/** As both parties get it. */
export function giftRecord(world: World, { gift, kind, state, orderId, items }: Order): ServerGift {
  if (!gift) return {};
  const nameOf = (phone = '') => world.accounts.find(phone)?.name ?? '';
  // The gift is spread first, so the fields below win over any of the same name in it. Both msisdn
  // and phone are the payer's number, also when the receiver is the one reading.
  return {
    ...gift,
    a_party_name: nameOf(gift.a_party_msisdn),
    b_party_name: nameOf(gift.b_party_msisdn),
    msisdn: gift.a_party_msisdn,
    phone: gift.a_party_msisdn,
    package_id: items[0]?.plan_id,
    ...(kind === 'giftRequest' && {
      request_id: orderId,
      request_status: gift.request_status ?? requestStatuses[state] ?? 'open',
    }),
  };
}
