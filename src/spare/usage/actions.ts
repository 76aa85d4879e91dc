import { transformTransaction } from '@/features/history/records';
import { setLastThreeTransaction } from '@/store/slices/transaction';
import type { Thunk } from '@/store/types';
import { guestTransactions } from './guestTransactions';

export const getLastThreeTransactionGuest = (): Thunk => async (dispatch, getState) => {
  const language = getState().profile.languagePreference;
  dispatch(setLastThreeTransaction(guestTransactions(language).map(sent => transformTransaction(sent, language))));
};
