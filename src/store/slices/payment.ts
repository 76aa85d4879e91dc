import { createSlice } from '../createSlice';
import type { OpenRecord } from '../shapes';

type PaymentState = {
  va: OpenRecord[];
  bank: OpenRecord[];
  others: OpenRecord[];
  categories: OpenRecord[];
  isLoading: boolean;
};

const initial: PaymentState = { va: [], bank: [], others: [], categories: [], isLoading: false };

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setPaymentList = slice.mergeAll('SET_PAYMENT_LIST');
export const setPaymentListLoading = slice.set('SET_PAYMENT_LIST_LOADING', 'isLoading');
export const clearPaymentList = slice.reset('CLEAR_PAYMENT_LIST');
