import { Analytic } from '@/analytics/Analytic';
import { AppRouteNavigate, AppRoutePush } from '@/navigation/reference';
import { setSelectedTransaction, type TransactionRecord } from '@/store/slices/transaction';
import type { Thunk } from '@/store/types';
import { dayjs } from '@/utils/time';
import { getSpeedTestContent } from '../speedTest/actions';
import { faqGetConfig } from './actions';

/** What the home page can do without: each fails on its own, in silence. */
export const loadExtras = (): Thunk => async dispatch => {
  await Promise.allSettled([dispatch(faqGetConfig()), dispatch(getSpeedTestContent())]);
};

const stamp = () => dayjs().format('HH:mm:ss DD/MM/YYYY');

export const openTransactionHelp =
  (record: TransactionRecord): Thunk =>
  async (dispatch, getState) => {
    dispatch(setSelectedTransaction(record));
    Analytic.onClickHelpTransaction({
      user_id: getState().profile.id,
      status: record.status,
      package_name: record.items.map(({ title }) => title).join(','),
      transaction_id: record.invoice,
      timestamp: stamp(),
    });
    AppRoutePush('TRANSACTIONHELP');
  };

export const openLastActivity = (): Thunk => async (_, getState) => {
  Analytic.onClickSeeAllTrxHelpPage({ user_id: getState().profile.id, timestamp: stamp() });
  AppRouteNavigate('LASTACTIVITY');
};
