import { isAutorenewalOffered } from '@/features/history/rules';
import type { EntryPoints } from '@/store/slices/setting';
import type { TransactionRecord } from '@/store/slices/transaction';
import { PAYMENT_CANCELED, PAYMENT_CANCELED_BY_SYSTEM } from '@/utils/constants';

export const HISTORY_SECTION = 'history_transaction';

export function mayShowButton({ orderType, status }: TransactionRecord, entryPoints?: Partial<EntryPoints> | null) {
  if (orderType === 'autorenewal') return isAutorenewalOffered(entryPoints);
  return orderType !== 'purchase' || (status !== PAYMENT_CANCELED && status !== PAYMENT_CANCELED_BY_SYSTEM);
}
