/*
 * Answers two signed-in calls from one merged list of transactions: the latest three, and a page
 * of the whole list grouped by month. The list joins the purchases kept on the line, orders that
 * were not paid, and a prepared past, then sorts them by time. Entries stay in their internal form
 * until the slice is taken, so sentTransaction runs only for those that are shown.
 */
import { ok, refuse, type Account, type Feature, type SignedInCall } from '../../kit';
import { lineOf } from '../line/state';
import { amountDue, findOrder, ordersOf, type Order, type OrderState } from '../orders/state';
import { purchaseOf } from '../payments/purchase';
import { pastOf } from './past';
import type { Transaction } from './transactions';
import { monthOf, sentTransaction } from './wire';

/**
 * Also serves as the filter: an order whose state has no entry here is left out of the unpaid part
 * of the list.
 */
const unpaidStatuses: Partial<Record<OrderState, Transaction['status']>> = {
  pending: 'Pending',
  failed: 'Failed',
  expired: 'Canceled by System',
  superseded: 'Canceled',
};

/**
 * Spreading a falsy value adds no key, so an order without a recipient or shipping type gets no
 * `gift` or `parcel` at all.
 */
const particularsOf = ({ items, gift, record, deliveryCost, shipping }: Order): Partial<Transaction> => ({
  lines: items,
  ...(gift?.b_party_msisdn && { gift: { recipient: gift.b_party_msisdn, note: gift.note ?? '' } }),
  ...(record.shipping_type && { parcel: { record, fee: deliveryCost, airwayBill: shipping?.air_way_bills ?? '' } }),
});

/** Newest first. An order counts from the moment that a payment for it was begun. */
export function transactionsOf(account: Account): Transaction[] {
  const paid = lineOf(account).history.map((purchase): Transaction => {
    // A purchase whose order is not found still appears, only without lines, gift or parcel.
    const order = findOrder(account, purchase.orderId);
    return { ...purchase, status: 'Success', ...(order && particularsOf(order)) };
  });
  const unpaid = ordersOf(account).flatMap((order): Transaction[] => {
    const status = unpaidStatuses[order.state];
    // The latest payment names the method; an order with no payments yields undefined here and is
    // skipped below.
    const method = order.payments.at(-1)?.payment_type;
    if (!status || !method) return [];
    return [{ ...purchaseOf(order, method, amountDue(order)), status, at: order.createdAt, ...particularsOf(order) }];
  });
  return [...paid, ...unpaid, ...pastOf(account)].sort((a, b) => b.at - a.at);
}

const inSecondVersion = (answer: (call: SignedInCall) => unknown) => (call: SignedInCall) =>
  call.headers['api-version'] === '2' ? answer(call) : refuse('this version of the API is no longer served');

export const history: Feature = {
  signedIn: {
    lastThreeTransaction: inSecondVersion(call => {
      const latest = transactionsOf(call.account).slice(0, 3);
      return ok(
        latest.map(transaction => sentTransaction(call, transaction)),
        { totalTrx: latest.length },
      );
    }),

    transactionHistory: inSecondVersion(call => {
      const [size, page] = [Number(call.query.per_page), Number(call.query.page)];
      // Written as a negation so that NaN, which a missing parameter becomes, is refused too.
      if (!(size >= 1 && page >= 1)) return refuse('per_page and page are required');
      const all = transactionsOf(call.account);
      if (all.length === 0) return refuse('transaction not found');

      // With per_page 10, page 2 takes indexes 10 to 19. A page past the end is no refusal: it
      // answers with empty data.
      const shown = all.slice((page - 1) * size, page * size);
      const data: Record<string, object[]> = {};
      // The list runs from new to old and keys such as "03-2024" keep their insertion order, so
      // `key` lists the newest month first.
      for (const transaction of shown) (data[monthOf(transaction)] ??= []).push(sentTransaction(call, transaction));
      return ok({ key: Object.keys(data), data }, { totalTrx: shown.length, lastPage: Math.ceil(all.length / size) });
    }),
  },
};
