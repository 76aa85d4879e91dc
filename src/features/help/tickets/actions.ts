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

let lastAsked = 0;
let lastStored = 0;

/** A link puts two pages on the stack that both ask, so an older answer must not replace a newer one. */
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
    const { open, closed } = await dispatch(
      getTicketList({ headers: { msisdn: phone }, ...(isFresh && { params: { requestNew: 1 } }) }),
    );
    const asked = ticketToOpen && [...open, ...closed].find(({ id }) => id === ticketToOpen);
    if (asked) await dispatch(openTicket(asked));
  };

/** Resolves with the transaction that the ticket is about, if there is one. */
export const findTicketTransaction =
  ({ isChangeSim, order }: Pick<TicketRecord, 'isChangeSim' | 'order'>): Thunk<TransactionRecord | undefined> =>
  async dispatch => {
    if (isChangeSim) await handleAsync(dispatch(refreshSimRequestStatus()));
    return order?.bssOrderId ? dispatch(findTransaction(order.bssOrderId)) : undefined;
  };
