import type { TransactionRecord } from '@/store/slices/transaction';
import { store } from '@/store/store';
import { dayjs } from '@/utils/time';
import { titlesOf } from './rules';

export const transactionReport = ({ status, items, invoice }: TransactionRecord) => ({
  user_id: store.getState().profile.id,
  status,
  package_name: titlesOf(items, ','),
  transaction_id: invoice,
  timestamp: dayjs().format('HH:mm:ss DD/MM/YYYY'),
});
