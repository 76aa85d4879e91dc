import { keptFor, type Account } from '../../kit';
import { ordersOf } from '../orders/state';

export const Status = { none: 1, awaitsCode: 2, inReview: 3, approved: 4, rejected: 5, withCourier: 6, atOutlet: 7 };

interface SimRequest {
  status: number;
  /** All that is kept of the papers, and only until the review ends. */
  papers: { nikEnd: string; reason: string; photos: number } | null;
  /** Milliseconds. */
  codeExpiresAt: number;
  filedAt: number;
  isConfirmed: boolean;
  /** Filed since the last card was activated. */
  tickets: number;
  comment: string;
  /** Orders up to this one belong to earlier requests. */
  lastOrderId: number;
}

export const noRequest = (account: Account): SimRequest => ({
  status: Status.none,
  papers: null,
  codeExpiresAt: 0,
  filedAt: Date.now(),
  isConfirmed: false,
  tickets: 0,
  comment: '',
  lastOrderId: ordersOf(account).at(-1)?.id ?? 0,
});

const kept = keptFor(noRequest);

/** Asking is what moves an approved request on, once its card is paid for. */
export function simRequestOf(account: Account) {
  const request = kept(account);
  if (request.status !== Status.approved) return request;
  const order = ordersOf(account).find(
    ({ id, kind, state }) => id > request.lastOrderId && kind === 'simRequest' && state === 'paid',
  );
  if (order) request.status = order.record.shipping_receiver_address ? Status.withCourier : Status.atOutlet;
  return request;
}

export const ticketNumberOf = (account: Account) => 4_100_000 + account.id * 10 + kept(account).tickets;

/** With a comment the request is rejected. */
export function review(account: Account, comment?: string) {
  const status = comment === undefined ? Status.approved : Status.rejected;
  Object.assign(kept(account), { status, comment: comment ?? '', papers: null });
}
