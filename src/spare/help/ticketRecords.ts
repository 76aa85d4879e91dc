/*
 * Wraps the ticket transformers of the tickets feature, filling in the language and, for lists,
 * the suspended state of the line, both read from the store at each call.
 */
import { isLineSuspended } from '@/features/orders/simRequestStatus';
import * as records from '@/features/tickets/records';
import { store } from '@/store/store';

const language = () => store.getState().profile.languagePreference;

export const transformTicketItem = (ticket: records.ServerTicket, isOverridden = false) =>
  records.transformTicketItem(ticket, language(), isOverridden);

export const transformTicketDetail = (ticket: records.ServerTicket) => transformTicketItem(ticket);

export const transformTicketList = (tickets: records.ServerTicket[]) =>
  records.transformTicketList(tickets, language(), isLineSuspended(store.getState()));
