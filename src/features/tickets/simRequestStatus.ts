import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { setStatusRequestNewSim, type SimRequestTicket, type StatusRequestSIM } from '@/store/slices/simcard';
import type { Thunk } from '@/store/types';
import { STATUS_TICKET_IN_REVIEW } from '@/utils/constants';
import { lastChangeOf, ticketOrderOf, type ServerTicketOrder } from './records';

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

function toTicket(ticket: ServerTicket, language: string, displayStatus: string): SimRequestTicket {
  return {
    id: ticket.id,
    desc: ticket.desc,
    ...lastChangeOf(ticket, language),
    status: ticket.status,
    subject: ticket.ticket_subject,
    custName: ticket.customer_name,
    custPhone: ticket.msisdn,
    createdAt: ticket.create_date,
    updatedAt: ticket.update_date,
    displayStatus: displayStatus.toLowerCase().replaceAll(' ', '_'),
    order: ticket.orders_data ? ticketOrderOf(ticket.orders_data) : null,
  };
}

export function transformStatusRequestNewSim({ status_code, data, reqLanguage }: StatusAnswer): StatusRequestSIM {
  const status = Number(status_code) || 0;
  if (status === STATUS_TICKET_IN_REVIEW)
    return { status, data: toTicket(data?.ticket_data ?? {}, reqLanguage, data?.status ?? '') };
  return { status, data: { countdown: data?.countdown, description: data?.description, comment: data?.comment } };
}

/** Resolves with the stored status, or with the server's refusal. */
export const refreshSimRequestStatus =
  (payload?: RequestPayload): Thunk<unknown> =>
  async dispatch => {
    const answer = await API.checkStatusChangeSIM<StatusAnswer>(payload);
    return isSuccess(answer) ? dispatch(setStatusRequestNewSim(transformStatusRequestNewSim(answer))).value : answer;
  };
