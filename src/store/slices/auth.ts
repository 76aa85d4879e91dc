import { CLEAR_PERSONAL_DATA, createSlice, LOGOUT, SWITCH_USER } from '../createSlice';

const initial = {
  authId: '',
  provider: '',
  socmedUrl: '',
  redirectUrl: '',
  accessToken: '',
  refreshToken: '',
  msisdnTokenId: '',
};

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setProvider = slice.set('CIAM_SET_PROVIDER', 'provider');
export const setCiamAuthId = slice.set('CIAM_SET_AUTH_ID', 'authId');
export const setCiamSocmedUrl = slice.set('CIAM_SET_SOCMED_URL', 'socmedUrl');
/** Goes on with an attempt from an earlier run. */
export const takeUpAttempt = slice.copy('CIAM_TAKE_UP_ATTEMPT', 'authId', 'provider', 'socmedUrl');
export const setCiamRedirectUrl = slice.set('CIAM_SET_REDIRECT_URL', 'redirectUrl');
export const setMsisdnTokenId = slice.set('CIAM_SET_MSISDN_TOKEN_ID', 'msisdnTokenId');
export const setAccessToken = slice.copy('CIAM_SET_ACCESS_TOKEN', 'accessToken', 'refreshToken');
export const resetAuthReducer = slice.reset('RESET_AUTH_REDUCER');

export const setLogout = () => ({ type: LOGOUT });

/** Empties what the slices that survive `LOGOUT` hold of the user. */
export const clearPersonalData = () => ({ type: CLEAR_PERSONAL_DATA });

/** Both of the above in the middle of a login, which keeps its tokens, the server's settings and a waiting link. */
export const switchUser = () => ({ type: SWITCH_USER });
