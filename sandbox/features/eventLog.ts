/*
 * Logs order events for each account and refuses a pair of order and event that it already holds.
 * The same event is accepted again for another order or another account.
 */
import { keptFor, ok, refuse, type Account, type Feature } from '../kit';

const entriesOf = keptFor((_: Account) => new Set<string>());

export const eventLog: Feature = {
  signedIn: {
    logEvent({ account, body: { order_id, event_name } }) {
      if (!order_id || !event_name) return refuse('order_id and event_name are required');
      const entry = `${order_id} ${event_name}`;
      if (entriesOf(account).has(entry)) return refuse('already logged');
      entriesOf(account).add(entry);
      return ok({ order_id, event_name });
    },
  },
};
