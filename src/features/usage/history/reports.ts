import { Analytic } from '@/analytics/Analytic';
import type { TransactionRecord } from '@/store/slices/transaction';
import { store } from '@/store/store';
import { dayjs } from '@/utils/time';
import { idsOf, titlesOf } from './rules';

export const transactionReport = ({ status, items, invoice }: TransactionRecord) => ({
  user_id: store.getState().profile.id,
  status,
  package_name: titlesOf(items, ','),
  transaction_id: invoice,
  timestamp: dayjs().format('HH:mm:ss DD/MM/YYYY'),
});

export function sendAnalyticsDetailTrx(kind: 'init' | 'report' = 'init') {
  const { selected } = store.getState().transaction;
  if (!selected) return;
  const { date, totalPrice, invoice, items } = selected;
  const report = { date, price: totalPrice, transaction_id: invoice, package_id: idsOf(items) };
  if (kind === 'init') Analytic.onLoadTransactionDetail(report);
  if (kind === 'report') Analytic.onClickTransactionDetail(report);
}
