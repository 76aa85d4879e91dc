import type { ApiResponseBody } from '@/api/types';
import type { SimRequestTicket, StatusRequestSIM } from '@/store/slices/simcard';
import { STATUS_TICKET_IN_REVIEW } from '@/utils/constants';
import { formatTime } from '@/utils/time';

type ServerTicketOrder = Record<'order_id' | 'payment_trxid' | 'bss_order_id' | 'payment_type', string> & {
  id: number | string;
  payment_amount: number;
  details?: { plan_name: string; plan_price: number; plan_img_addon: string } | null;
};

type ServerTicket = Partial<
  Record<'desc' | 'status' | 'ticket_subject' | 'customer_name' | 'msisdn' | 'create_date' | 'update_date', string> & {
    id: number | string;
    orders_data: ServerTicketOrder | null;
  }
>;

type StatusData = Partial<{
  countdown: number | null;
  description: string;
  comment: string;
  status: string;
  ticket_data: ServerTicket | null;
}>;

export type StatusAnswer = ApiResponseBody<StatusData | null | undefined> & { status_code: number };

const toOrder = ({ details, ...order }: ServerTicketOrder): SimRequestTicket['order'] => ({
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

function toTicket(ticket: ServerTicket, language: string, displayStatus: string): SimRequestTicket {
  const changedAt = ticket.update_date && ticket.update_date.length > 1 ? ticket.update_date : ticket.create_date;
  return {
    id: ticket.id,
    desc: ticket.desc,
    date: formatTime(changedAt, 'D MMMM YYYY', language),
    time: formatTime(changedAt, 'HH:mm', language),
    status: ticket.status,
    subject: ticket.ticket_subject,
    custName: ticket.customer_name,
    custPhone: ticket.msisdn,
    createdAt: ticket.create_date,
    updatedAt: ticket.update_date,
    displayStatus: displayStatus.toLowerCase().replaceAll(' ', '_'),
    order: ticket.orders_data ? toOrder(ticket.orders_data) : null,
  };
}

export function transformStatusRequestNewSim({ status_code, data, reqLanguage }: StatusAnswer): StatusRequestSIM {
  const status = Number(status_code) || 0;
  if (status === STATUS_TICKET_IN_REVIEW)
    return { status, data: toTicket(data?.ticket_data ?? {}, reqLanguage, data?.status ?? '') };
  return { status, data: { countdown: data?.countdown, description: data?.description, comment: data?.comment } };
}
