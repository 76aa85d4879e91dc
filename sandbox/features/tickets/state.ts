/*
 * Keeps each account's tickets and moves them through their life. `fileTicket` adds an open ticket
 * at the front of the list, and `endTicket` closes it and notifies the account. Both change the
 * kept list in place, so the app's list and the desk see the change at once. The demo account
 * starts with four tickets, the others with none.
 */
import { demoNumbers, keptFor, type Account } from '../../kit';
import type { Words } from '../catalogue/types';
import { pastOf } from '../history/past';
import type { Transaction } from '../history/transactions';
import { notify } from '../notifications';

const HOUR = 3_600_000;

export interface Ticket {
  id: number;
  /** For the app: "ChangeSIMTicket" marks the ticket of a SIM request. */
  subject: string;
  topic: Words;
  issue: Words;
  /** The last that the desk has said. */
  news: Words;
  /**
   * `endTicket` leaves a ticket alone unless it is 'open', so the other three states are final
   * here.
   */
  state: 'open' | 'solved' | 'closed' | 'cancelled';
  createdAt: number;
  /**
   * In milliseconds, like `createdAt`. Missing until something happens to the ticket.
   */
  updatedAt?: number;
  purchase?: Transaction;
}

/**
 * The first successful purchase paid by this method, or undefined if there is none; the ticket is
 * then sent without order data.
 */
const aboutPurchase = (account: Account, method: string) =>
  pastOf(account).find(each => each.method === method && each.status === 'Success');

/**
 * Written newest first, at 20 hours, 52 hours, 56 days and 83 days old. The times are counted back
 * from the moment the list is built, so the demo never looks stale.
 */
const demoTickets = (account: Account): Ticket[] => [
  {
    id: 3_204_118,
    subject: 'Package',
    topic: ['Kuota & Paket', 'Data & Packages'],
    issue: ['Struk pembelian belum dikirim', 'The receipt has not arrived'],
    news: [
      'Pembayaranmu udah kami temukan. Struknya lagi kami siapkan dan bakal dikirim ke emailmu.',
      'We have found your payment, and are preparing the receipt. It will arrive by e-mail.',
    ],
    state: 'open',
    createdAt: Date.now() - 20 * HOUR,
    updatedAt: Date.now() - 3 * HOUR,
    purchase: aboutPurchase(account, 'gopay'),
  },
  {
    id: 3_198_540,
    subject: 'Network',
    topic: ['Jaringan', 'Network'],
    issue: ['Sinyal hilang-timbul di rumah', 'The signal comes and goes at home'],
    news: [
      'Tim jaringan dijadwalkan mengecek menara di dekat rumahmu.',
      'Our network team is due to check the tower near your home.',
    ],
    state: 'open',
    createdAt: Date.now() - 52 * HOUR,
  },
  {
    id: 3_120_877,
    subject: 'Payment',
    topic: ['Pembayaran', 'Payments'],
    issue: ['Saldo terpotong dua kali', 'Charged twice'],
    news: [
      'Kelebihan pembayaran udah dikembalikan ke saldo ShopeePay kamu.',
      'The second payment has been refunded to your ShopeePay balance.',
    ],
    state: 'solved',
    createdAt: Date.now() - 56 * 24 * HOUR,
    updatedAt: Date.now() - 54 * 24 * HOUR,
    purchase: aboutPurchase(account, 'shopeepay'),
  },
  {
    id: 3_087_302,
    subject: 'App',
    topic: ['Aplikasi', 'The App'],
    issue: ['Game gak bisa dibuka', 'A game does not open'],
    news: ['Laporan dibatalkan karena gamenya udah normal.', 'Cancelled, since the game works again.'],
    state: 'cancelled',
    createdAt: Date.now() - 83 * 24 * HOUR,
    updatedAt: Date.now() - 82 * 24 * HOUR,
  },
];

/** Newest first. The running SIM request's ticket is not among them. */
export const ticketsOf = keptFor((account: Account) =>
  account.phone === demoNumbers.active ? demoTickets(account) : [],
);

export function fileTicket(account: Account, ticket: Pick<Ticket, 'subject' | 'topic' | 'issue' | 'news'>) {
  const tickets = ticketsOf(account);
  // Account 7 with 4 tickets gets 3,300,000 + 700 + 4 = 3,300,704, and 3,300,705 next. The count
  // only works as a serial number because tickets are never taken off the list; removing one would
  // hand out an id twice. Each account has a block of 100 ids, all above those of the demo
  // tickets.
  const id = 3_300_000 + account.id * 100 + tickets.length;
  tickets.unshift({ ...ticket, id, state: 'open', createdAt: Date.now() });
  return id;
}

/**
 * `news` replaces the ticket's last message, and `title` heads the notification.
 */
const endings: Record<'solved' | 'cancelled', { news: Words; title: Words }> = {
  solved: {
    news: ['Laporanmu udah beres. Makasih udah sabar menunggu!', 'This is solved. Thank you for your patience!'],
    title: ['Laporanmu udah beres', 'Your report is solved'],
  },
  cancelled: {
    news: ['Laporan ini dibatalkan.', 'This report was cancelled.'],
    title: ['Laporanmu dibatalkan', 'Your report was cancelled'],
  },
};

export function endTicket(account: Account, id: number, state: 'solved' | 'cancelled') {
  const ticket = ticketsOf(account).find(each => each.id === id);
  // Covers an unknown id as well as a ticket that has already ended, so pressing twice sends one
  // notification.
  if (ticket?.state !== 'open') return;
  const { news, title } = endings[state];
  Object.assign(ticket, { state, news, updatedAt: Date.now() });

  notify(account, { link: `problemTicket&ticketId=${id}`, title, content: ticket.issue });
}
