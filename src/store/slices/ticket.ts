import { createSlice } from '../createSlice';

export type TicketOrder = Partial<Record<'orderId' | 'paymentId' | 'bssOrderId' | 'paymentType', string | null>> & {
  id: string;
  paymentAmount?: number | string;
  detail: { planName?: string; planPrice?: number | string; planImage: { uri?: string } } | null;
};

export type TicketRecord = Record<'id' | 'date' | 'time' | 'displayStatus', string> &
  Partial<Record<'desc' | 'status' | 'subject' | 'subjectParam' | 'custName' | 'custPhone', string>> &
  Partial<Record<'createdAt' | 'updatedAt' | 'categoryName' | 'categoryType', string>> & {
    order: TicketOrder | null;
    isChangeSim: boolean;
    isShouldOverrideTicketStatus: boolean;
  };

export type TicketLists = Record<'open' | 'closed', TicketRecord[]>;

type TicketState = {
  list: TicketLists;
  selected: TicketRecord | null;
  totalOpenTicket: number;
};

const initial: TicketState = { list: { open: [], closed: [] }, selected: null, totalOpenTicket: 0 };

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setTicketList = slice.set('SET_TICKET_LIST', 'list');
export const setTicketDetail = slice.set('SET_TICKET_DETAIL', 'selected');
export const setTotalOpenTicket = slice.set('SET_TOTAL_OPEN_TICKET', 'totalOpenTicket');
export const clearTicket = slice.reset('CLEAR_TICKET');
