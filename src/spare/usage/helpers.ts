import { Analytic } from '@/analytics/Analytic';
import { idsOf } from '@/features/history/rules';
import { store } from '@/store/store';

export function sendAnalyticsDetailTrx(kind: 'init' | 'report' = 'init') {
  const { selected } = store.getState().transaction;
  if (!selected) return;
  const { date, totalPrice, invoice, items } = selected;
  const report = { date, price: totalPrice, transaction_id: invoice, package_id: idsOf(items) };
  if (kind === 'init') Analytic.onLoadTransactionDetail(report);
  if (kind === 'report') Analytic.onClickTransactionDetail(report);
}
