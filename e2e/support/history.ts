import type { TransactionRecord } from '../../src/store/slices/transaction';
import type { App } from './App';

/** Loads the whole history and selects its newest match, as a tap on that card would. */
export async function selectTransaction(app: App, isWanted: (record: TransactionRecord) => unknown) {
  await app.dispatch('getTransactionHistory', { params: { per_page: 999, page: 1 } });
  const record = Object.values((await app.state()).transaction.rawHistory ?? {}).find(isWanted);
  if (!record) throw new Error('The history holds no such transaction');
  await app.dispatch('setSelectedTransaction', record);
  return record;
}
