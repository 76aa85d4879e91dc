/*
 * Answers the app's ticket list and gathers the pages for the desk and the rating form. The ticket
 * of a running SIM request is kept elsewhere, so it is put in front of the account's own tickets,
 * and both kinds go through `ticketSent`, which picks the language and turns times into server
 * format.
 */
import { ok, refuse, serverTime, type Feature, type SignedInCall } from '../../kit';
import { mediaPicture } from '../media';
import { simTicketOf } from '../simRequest/state';
import { deskPages } from './desk';
import { ratingPages } from './ratingForm';
import { ticketsOf, type Ticket } from './state';

/**
 * 'solved' and 'closed' share the status 'Close'; only `display_status` tells them apart.
 */
const states = {
  open: { status: 'Open', display_status: 'In Progress' },
  solved: { status: 'Close', display_status: 'Completed' },
  closed: { status: 'Close', display_status: 'Closed' },
  cancelled: { status: 'Cancel', display_status: 'Cancel' },
};

/**
 * Null for a ticket that isn't about a purchase. The plan's name and price come from the first
 * item, while `payment_amount` is the total of the whole purchase.
 */
function orderOf(call: SignedInCall, { purchase }: Ticket) {
  if (!purchase) return null;
  const [item] = purchase.items;
  return {
    id: purchase.orderId,
    order_id: purchase.orderId,
    payment_trxid: `TRX-${purchase.orderId}`,
    bss_order_id: purchase.orderId,
    payment_type: purchase.method,
    payment_amount: purchase.total,
    details: {
      plan_name: call.inLanguage(item.title.id, item.title.en),
      plan_price: item.price,
      plan_img_addon: mediaPicture(call, 'pay-pulsa'),
    },
  };
}

/**
 * The issue serves as both subject line and category name. A ticket that was never updated sends
 * '-' as its update date.
 */
const ticketSent = (call: SignedInCall, ticket: Ticket) => ({
  ticket_id: ticket.id,
  ...states[ticket.state],
  subject: ticket.subject,
  ticket_subject: call.inLanguage(...ticket.issue),
  ticket_description: call.inLanguage(...ticket.news),
  category_name: call.inLanguage(...ticket.issue),
  category_type: ticket.subject === 'ChangeSIMTicket' ? 'Change IMSI' : call.inLanguage(...ticket.topic),
  create_date: serverTime(ticket.createdAt),
  update_date: ticket.updatedAt ? serverTime(ticket.updatedAt) : '-',
  msisdn: call.account.phone,
  customer_name: call.account.name,
  orders_data: orderOf(call, ticket),
});

export const tickets: Feature = {
  signedIn: {
    getTicketList(call) {
      const { account, headers } = call;
      // The number in the header has to match the signed-in account exactly, or no list is sent.
      if (headers.msisdn !== account.phone) return refuse("msisdn is not the account's");
      const simTicket = simTicketOf(account);
      return ok([...(simTicket ? [simTicket] : []), ...ticketsOf(account)].map(ticket => ticketSent(call, ticket)));
    },
  },
  pages: { ...deskPages, ...ratingPages },
};
