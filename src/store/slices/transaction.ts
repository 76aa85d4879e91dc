import { createSlice } from '../createSlice';
import type { OpenRecord } from '../shapes';

export type TransactionRecord = OpenRecord;

export type TransactionHistory = {
  /** Months as "MM-YYYY", in the order shown. */
  key: string[];
  data: Record<string, OpenRecord[]>;
  total: number;
  lastPage: number;
};

type TransactionState = {
  history: TransactionHistory | null;
  rawHistory: Record<string, TransactionRecord> | null;
  lastThree: TransactionRecord[];
  selected: TransactionRecord | null;
};

const initial: TransactionState = { history: null, rawHistory: null, lastThree: [], selected: null };

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setTransactionHistory = slice.set('SET_TRANSACTION_HISTORY', 'history');
export const setRawTransactionHistory = slice.set('SET_RAW_TRANSACTION_HISTORY', 'rawHistory');
export const setLastThreeTransaction = slice.set('SET_LAST_THREE_TRANSACTION', 'lastThree');
export const clearLastThreeTransaction = slice.clear('CLEAR_LAST_THREE_TRANSACTION', 'lastThree');
export const setSelectedTransaction = slice.set('SET_SELECTED_TRANSACTION', 'selected');
export const clearSelectedTransaction = slice.clear('CLEAR_SELECTED_TRANSACTION', 'selected');
