import { Analytic } from '@/analytics/Analytic';
import { setLoading } from '@/store/slices/modal';
import type { Thunk } from '@/store/types';
import { getTransactionHistory } from './actions';
import { recordsOf } from './records';

const PAGE_SIZE = 20;

/** Resolves with whether the history ends here. The kit lifts the cover. */
export const loadTransactionPage =
  (page: number): Thunk<boolean> =>
  async (dispatch, getState) => {
    const before = page > 1 ? getState().transaction.history : null;
    if (page > 1) dispatch(setLoading(true));
    const history = await dispatch(getTransactionHistory({ params: { per_page: PAGE_SIZE, page } }));
    Analytic.onLoadTransactionList({ total_transaction: history.total });
    return page >= history.lastPage || recordsOf(history).length === (before ? recordsOf(before).length : 0);
  };
