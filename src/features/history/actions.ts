import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { isServerFault, ownAnswer } from '@/api/failures';
import { markSession } from '@/api/staleRequests';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { showFailure } from '@/components';
import {
  setLastThreeTransaction,
  setRawTransactionHistory,
  setTransactionHistory,
  type TransactionHistory,
  type TransactionRecord,
} from '@/store/slices/transaction';
import type { RootState, Thunk } from '@/store/types';
import { keepingUp } from '@/store/upToDate';
import { ownEntry } from '@/utils/values';
import {
  byOrderId,
  recordsOf,
  toHistoryPage,
  transformTransaction,
  withPage,
  type ServerHistory,
  type ServerTransaction,
} from './records';

type Request = Pick<RequestPayload, 'headers'>;
type PageRequest = Request & { params: { per_page: number; page: number } };

/** What a load rejects with when no readable answer came. A refusal, which may mean "nothing bought", has no value. */
export const HISTORY_UNREADABLE = 'getTransactionHistory_err';

const headersOf = ({ profile }: RootState, { headers }: Request) => ({
  msisdn: profile.phone,
  ...headers,
  'Api-Version': 2,
});

const fetchPage =
  (request: PageRequest): Thunk<TransactionHistory> =>
  async (dispatch, getState) => {
    const hasSessionEnded = markSession();
    let answer: (ApiResponseBody & ServerHistory) | undefined;
    try {
      answer = await API.transactionHistory<typeof answer>({
        ...request,
        headers: headersOf(getState(), request),
        failsOn: isServerFault,
      });
      if (isSuccess(answer)) return toHistoryPage(answer, answer.reqLanguage);
    } catch (failure) {
      if (!hasSessionEnded()) dispatch(showFailure('purchase history', failure));
      throw HISTORY_UNREADABLE;
    }
    return Promise.reject(answer?.status === undefined ? HISTORY_UNREADABLE : undefined);
  };

export const getTransactionHistory =
  (request: PageRequest): Thunk<TransactionHistory> =>
  async (dispatch, getState) => {
    const page = await dispatch(fetchPage(request));
    const earlier = request.params.page > 1 ? getState().transaction : undefined;
    const history = earlier?.history ? withPage(earlier.history, page) : page;
    dispatch(setTransactionHistory(history));
    dispatch(setRawTransactionHistory({ ...earlier?.rawHistory, ...byOrderId(recordsOf(page)) }));
    return history;
  };

const WHOLE_HISTORY = { per_page: 999_999, page: 1 };

/** Looks through the whole history, of which the store may hold only the newest purchases. */
export const findTransaction =
  (orderId: string): Thunk<TransactionRecord | undefined> =>
  async (dispatch, getState) => {
    const findStored = () => ownEntry(getState().transaction.rawHistory, orderId);
    const stored = findStored();
    if (stored) return stored;
    try {
      const history = await dispatch(fetchPage({ params: WHOLE_HISTORY }));
      dispatch(setRawTransactionHistory(byOrderId(recordsOf(history))));
    } catch (failure) {
      if (failure !== undefined) throw failure;
    }
    return findStored();
  };

export const getLastThreeTransaction = (request: Request = {}): Thunk =>
  keepingUp('lastPurchases', async (dispatch, getState) => {
    const headers = headersOf(getState(), request);
    const answer = ownAnswer(
      await API.lastThreeTransaction<ApiResponseBody<ServerTransaction[]>>({ headers, failsOn: isServerFault }),
    );
    if (!isSuccess(answer) || !Array.isArray(answer.data)) return Promise.reject();
    dispatch(setLastThreeTransaction(answer.data.map(sent => transformTransaction(sent, answer.reqLanguage))));
  });
