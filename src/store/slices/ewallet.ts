import { createSlice } from '../createSlice';

export type EwalletState = {
  name?: string;
  prefix?: string;
  preferred?: boolean;
  verified?: boolean;
  url?: string;
  paymentUrl?: string;
  order?: number;
  icon?: string;
  tncEn?: string;
  tncId?: string;
  intructionEn?: string;
  intructionId?: string;
  isLoading?: boolean;
  isError?: boolean;
  isNeedRelink?: boolean;
  /** null before the first read, "ERROR" after a failed one. */
  balance?: number | string | null;
};

export type EwalletRelink = {
  isCompleted: boolean;
  isRunning: boolean;
  origin: string;
  ewallet: EwalletState | null;
  email: string;
};

const unreadWallet: EwalletState = { isLoading: false, isError: false, isNeedRelink: false, balance: null };

type EwalletSliceState = {
  ewalletList: Record<string, EwalletState>;
  ewalletDetail: EwalletState | null;
  mainMethod: string | null;
  relink: EwalletRelink;
};

const initial: EwalletSliceState = {
  ewalletList: { dana: unreadWallet, linkaja: unreadWallet },
  ewalletDetail: null,
  mainMethod: null,
  relink: { isCompleted: false, isRunning: false, origin: '', ewallet: null, email: '' },
};

const withDana = (state: EwalletSliceState, fields: EwalletState) => ({
  ...state,
  ewalletList: { ...state.ewalletList, dana: { ...state.ewalletList.dana, ...fields } },
});

const slice = createSlice(initial, { onLogout: 'keep', personal: 'all' });
export default slice;

export const setEwalletList = slice.set('SET_EWALLET_LIST', 'ewalletList');
export const clearEwalletList = slice.clear('CLEAR_EWALLET_LIST', 'ewalletList');
export const setDanaBalance = slice.on<EwalletState['balance']>('SET_DANA_BALANCE', (state, balance) =>
  withDana(state, { balance }),
);
export const setProcessGetDanaBalance = slice.on('SET_PROCESS_GET_DANA_BALANCE', withDana);
export const setEwalletMainMethod = slice.set('SET_EWALLET_MAIN_METHOD', 'mainMethod');
export const setEwalletDetail = slice.set('SET_EWALLET_DETAIL', 'ewalletDetail');
export const setEwalletRelink = slice.merge('SET_EWALLET_RELINK', 'relink');
export const clearEwalletRelink = slice.clear('CLEAR_EWALLET_RELINK', 'relink');
