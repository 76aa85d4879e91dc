import { dataOf } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { findTransaction } from '@/features/history/actions';
import { isLineSuspended } from '@/features/orders/simRequestStatus';
import { transformTicketList, type ServerTicket } from '@/features/tickets/records';
import { refreshSimRequestStatus } from '@/features/tickets/simRequestStatus';
import { AppRouteNavigate } from '@/navigation/reference';
import {
  setTicketDetail,
  setTicketList,
  setTotalOpenTicket,
  type TicketLists,
  type TicketRecord,
} from '@/store/slices/ticket';
import type { TransactionRecord } from '@/store/slices/transaction';
import type { Thunk } from '@/store/types';
import { handleAsync } from '@/utils/values';

const findTicket = ({ open, closed }: TicketLists, wanted?: string) =>
  [...open, ...closed].find(({ id }) => id === wanted);

let lastAsked = 0;
let lastStored = 0;

/**
 * A link puts two pages on the stack that both ask, so an older answer must not replace a newer one. The open report takes over
 * its new row; one that the list lacks, as that of a SIM from a counter, stays as it is.
 */
export const getTicketList =
  (payload: RequestPayload): Thunk<TicketLists> =>
  async (dispatch, getState) => {
    const turn = ++lastAsked;
    const tickets = dataOf(await API.getTicketList<ApiResponseBody<ServerTicket[] | null>>(payload));
    const lists = transformTicketList(
      tickets ?? [],
      getState().profile.languagePreference,
      isLineSuspended(getState()),
    );
    if (turn < lastStored) return lists;
    lastStored = turn;
    dispatch(setTicketList(lists));
    dispatch(setTotalOpenTicket(lists.open.length));
    const selected = findTicket(lists, getState().ticket.selected?.id);
    if (selected) dispatch(setTicketDetail(selected));
    return lists;
  };

export const openTicket =
  (ticket: TicketRecord): Thunk =>
  async (dispatch, _, visit) => {
    dispatch(setTicketDetail(ticket));
    if (visit.isHere()) AppRouteNavigate('TICKETDETAIL');
  };

type ListRequest = { isFresh: boolean; ticketToOpen?: string };

export const loadTickets =
  ({ isFresh, ticketToOpen }: ListRequest): Thunk =>
  async (dispatch, getState) => {
    const { phone } = getState().profile;
    const lists = await dispatch(
      getTicketList({ headers: { msisdn: phone }, ...(isFresh && { params: { requestNew: 1 } }) }),
    );
    const asked = ticketToOpen && findTicket(lists, ticketToOpen);
    if (asked) await dispatch(openTicket(asked));
  };

/** A report about a SIM card follows the state of the SIM request. */
const refreshSimRequest =
  ({ isChangeSim }: Pick<TicketRecord, 'isChangeSim'>): Thunk =>
  async dispatch =>
    void (isChangeSim && (await handleAsync(dispatch(refreshSimRequestStatus()))));

export const renewTicket =
  (ticket: TicketRecord): Thunk =>
  async dispatch => {
    await dispatch(refreshSimRequest(ticket));
    await dispatch(loadTickets({ isFresh: true }));
  };

/** Resolves with the transaction that the ticket is about, if there is one. */
export const findTicketTransaction =
  (ticket: Pick<TicketRecord, 'isChangeSim' | 'order'>): Thunk<TransactionRecord | undefined> =>
  async dispatch => {
    await dispatch(refreshSimRequest(ticket));
    return ticket.order?.bssOrderId ? dispatch(findTransaction(ticket.order.bssOrderId)) : undefined;
  };
