import { keptFor, type Account } from '../../kit';
import type { Words } from '../catalogue/types';
import { ordersOf } from '../orders/state';
import { ticketsOf, type Ticket } from '../tickets/state';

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

const SIM_SUBJECT = 'ChangeSIMTicket';

export const ticketNumberOf = (account: Account) =>
  4_100_000 + account.id * 10 + ticketsOf(account).filter(({ subject }) => subject === SIM_SUBJECT).length;

const news: Record<number, Words> = {
  [Status.inReview]: ['Dokumen kamu lagi kami periksa.', 'Your documents are being checked.'],
  [Status.approved]: [
    'Disetujui. Sekarang pilih cara terima SIM barumu.',
    'Approved. Now choose how to get your card.',
  ],
  [Status.withCourier]: ['SIM barumu lagi di jalan.', 'Your new card is on its way.'],
  [Status.atOutlet]: ['SIM barumu bisa diambil.', 'Your new card is ready for you.'],
};

/** The request among the tickets. The approval closes it there, though the card has yet to come. */
export function simTicketOf(account: Account): Ticket | undefined {
  const { status, filedAt, comment } = simRequestOf(account);
  if (status < Status.inReview) return undefined;
  const ended = status === Status.rejected ? 'cancelled' : 'closed';
  return {
    id: ticketNumberOf(account),
    subject: SIM_SUBJECT,
    topic: ['Ganti SIM Card', 'SIM card replacement'],
    issue: ['Ganti SIM Card', 'SIM card replacement'],
    news: news[status] ?? [comment, comment],
    state: status === Status.inReview ? 'open' : ended,
    createdAt: filedAt,
  };
}

/** The ended request stays among the tickets, so the next one gets a number of its own. */
export function endRequest(account: Account, next: Partial<SimRequest>) {
  const ticket = simTicketOf(account);
  if (ticket) ticketsOf(account).unshift(ticket);
  Object.assign(kept(account), next);
}

/** With a comment the request is rejected. */
export function review(account: Account, comment?: string) {
  const status = comment === undefined ? Status.approved : Status.rejected;
  Object.assign(kept(account), { status, comment: comment ?? '', papers: null });
}
