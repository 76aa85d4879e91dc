import { Analytic } from '@/analytics/Analytic';
import type { Thunk } from '@/store/types';
import { getTransactionHistory } from './actions';
import { recordsOf } from './records';

const PAGE_SIZE = 20;

/** Resolves with whether the history ends here. */
export const loadTransactionPage =
  (page: number): Thunk<boolean> =>
  async (dispatch, getState) => {
    const before = page > 1 ? getState().transaction.history : null;
    const history = await dispatch(getTransactionHistory({ params: { per_page: PAGE_SIZE, page } }));
    Analytic.onLoadTransactionList({ total_transaction: history.total });
    return page >= history.lastPage || recordsOf(history).length === (before ? recordsOf(before).length : 0);
  };
