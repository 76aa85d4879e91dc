import { createSlice } from '../createSlice';

export type PhoneNumberOffer = { id: string | number; msisdn: string; display_msisdn: string };

type PhoneState = {
  numberList: PhoneNumberOffer[];
  sessionId: string;
  numberListCustom: PhoneNumberOffer[];
  customSessionId: string;
  /** Custom searches left; the server may not say. */
  attempCustomNumber?: number;
  nextRequest?: number;
};

const initial: PhoneState = {
  numberList: [],
  sessionId: '',
  numberListCustom: [],
  customSessionId: '',
  attempCustomNumber: 5,
  nextRequest: 0,
};

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setPhoneNumber = slice.mergeAll('SET_PHONE_NUMBER');
export const clearPhoneNumber = slice.reset('CLEAR_PHONE_NUMBER');
