import { createSlice } from '../createSlice';
import type { OpenRecord } from '../shapes';

type TicketState = {
  list: { open: OpenRecord[]; closed: OpenRecord[] };
  selected: OpenRecord | null;
  totalOpenTicket: number;
};

const initial: TicketState = { list: { open: [], closed: [] }, selected: null, totalOpenTicket: 0 };

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setTicketList = slice.set('SET_TICKET_LIST', 'list');
export const setTicketDetail = slice.set('SET_TICKET_DETAIL', 'selected');
export const setTotalOpenTicket = slice.set('SET_TOTAL_OPEN_TICKET', 'totalOpenTicket');
export const clearTicket = slice.reset('CLEAR_TICKET');
