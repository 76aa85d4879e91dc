import type { TicketLists, TicketOrder, TicketRecord } from '@/store/slices/ticket';
import { formatTime } from '@/utils/time';

export type ServerTicketOrder = { id: string | number; payment_amount?: number | string } & Partial<
  Record<'order_id' | 'payment_trxid' | 'bss_order_id' | 'payment_type', string | null> & {
    details: { plan_name?: string; plan_price?: number | string; plan_img_addon?: string } | null;
  }
>;

export type ServerTicket = Partial<
  Record<'status' | 'display_status' | 'msisdn' | 'subject' | 'customer_name', string> &
    Record<`ticket_${'description' | 'subject'}` | `category_${'name' | 'type'}`, string> &
    Record<`${'create' | 'update'}_date`, string> & {
      ticket_id: string | number;
      orders_data: ServerTicketOrder | null;
    }
>;

export const ticketOrderOf = ({ details, ...order }: ServerTicketOrder): TicketOrder => ({
  id: String(order.id),
  orderId: order.order_id,
  paymentId: order.payment_trxid,
  bssOrderId: order.bss_order_id,
  paymentType: order.payment_type,
  paymentAmount: order.payment_amount,
  detail: details
    ? { planName: details.plan_name, planPrice: details.plan_price, planImage: { uri: details.plan_img_addon } }
    : null,
});

export function lastChangeOf(ticket: Pick<ServerTicket, 'create_date' | 'update_date'>, language: string) {
  // A ticket that nobody has touched has "-" for its update.
  const moment = (ticket.update_date?.length ?? 0) > 1 ? ticket.update_date : ticket.create_date;
  return { date: formatTime(moment, 'D MMMM YYYY', language), time: formatTime(moment, 'HH:mm', language) };
}

const isAboutSim = ({ subject }: ServerTicket) => subject === 'ChangeSIMTicket' || subject === 'ChangeSIMApps';

export function transformTicketItem(ticket: ServerTicket, language: string, isOverridden = false): TicketRecord {
  return {
    id: String(ticket.ticket_id ?? ''),
    desc: ticket.ticket_description,
    ...lastChangeOf(ticket, language),
    status: ticket.status,
    custPhone: ticket.msisdn,
    subjectParam: ticket.subject,
    createdAt: ticket.create_date,
    subject: ticket.ticket_subject,
    custName: ticket.customer_name,
    updatedAt: ticket.update_date,
    categoryName: ticket.category_name,
    categoryType: ticket.category_type,
    displayStatus: isOverridden ? 'in_progress' : (ticket.display_status ?? '').toLowerCase().replaceAll(' ', '_'),
    order: ticket.orders_data ? ticketOrderOf(ticket.orders_data) : null,
    isChangeSim: isAboutSim(ticket),
    isShouldOverrideTicketStatus: isOverridden,
  };
}

const isFinished = ({ status }: ServerTicket) => ['close', 'cancel'].includes((status ?? '').toLowerCase());

/** The server closes the ticket of a SIM request once it is approved; for the user it lasts until the card works. */
export function transformTicketList(tickets: ServerTicket[], language: string, isLineSuspended: boolean): TicketLists {
  const simTicket = isLineSuspended ? tickets.find(isAboutSim) : undefined;
  const lists: TicketLists = { open: [], closed: [] };
  for (const ticket of tickets) {
    const isOverridden = ticket === simTicket && ticket.display_status === 'Closed';
    const list = isOverridden || !isFinished(ticket) ? lists.open : lists.closed;
    list.push(transformTicketItem(ticket, language, isOverridden));
  }
  return lists;
}
