import type { Language } from '@/languages/types';
import { createSlice } from '../createSlice';
import type { Bilingual } from '../shapes';

export type ProfileAddress = {
  receiverName: string;
  receiverNumber: string;
  receiverAddress: string;
  receiverCity: string;
  receiverDistrict: string;
  receiverSubdistrict: string;
  receiverZipcode: string;
  receiverLonglat: string;
  titleLatLong: string;
  addressLatLong: string;
};

export type ProfileRecord = {
  sub: string;
  source: string;
  userGroup?: string | null;
  createdAt: string;
  otpSetting: boolean | number;
  accountStatus: string;
  id: string;
  name: string;
  email: string;
  phone: string;
  picture: string;
  isUnbind?: boolean;
  isRatedApp: boolean;
  referralCode: string;
  referralDetail: { name: Partial<Bilingual> };
  birthdate: string;
  isActivated: boolean;
  isJoinVanilla: boolean;
  isCompleteNikNokk: boolean;
  isRequestSIM: boolean;
  languagePreference: Language;
  isOrderRequestSIM: boolean;
  isRequestSIMSuccess: boolean;
  /** null while the request is undecided. */
  isRequestSIMApproved: boolean | null;
  addressInformation: ProfileAddress;
  userConsent?: boolean | number | null;
};

export type ProfileState = Omit<ProfileRecord, 'id' | 'referralDetail' | 'addressInformation'> & {
  /** 0 or "0" while no user is known. */
  id: string | number;
  referralDetail: ProfileRecord['referralDetail'] | null;
  addressInformation: ProfileAddress | null;
  bearerToken: string | null;
  backgroundProfile: string;
  networkWatchToggle: boolean;
  isGuestMode: boolean;
};

const initial: ProfileState = {
  id: 0,
  sub: '',
  name: '',
  email: '',
  phone: '',
  source: '',
  picture: '',
  createdAt: '',
  birthdate: '',
  referralCode: '',
  accountStatus: '',
  backgroundProfile: 'uri',
  languagePreference: 'id',
  bearerToken: null,
  referralDetail: null,
  addressInformation: null,
  otpSetting: false,
  isRatedApp: false,
  isActivated: false,
  isRequestSIM: false,
  isJoinVanilla: false,
  isOrderRequestSIM: false,
  isCompleteNikNokk: false,
  networkWatchToggle: false,
  isRequestSIMSuccess: false,
  isRequestSIMApproved: false,
  isGuestMode: false,
};

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setProfile = slice.mergeAll('SET_PROFILE');
export const setLanguage = slice.set('CHANGE_LANGUAGE', 'languagePreference');
export const clearProfile = slice.onSignal('CLEAR_PROFILE', ({ languagePreference }) => ({
  ...initial,
  languagePreference,
}));
export const setBackgroundProfile = slice.set('CHANGE_BACKGROUND_PROFILE', 'backgroundProfile');
export const setAuthToken = slice.set('SET_AUTH_TOKEN', 'bearerToken');
export const setIsRated = slice.set('SET_IS_RATED', 'isRatedApp');
export const setIsJoinVanillaStatus = slice.set('SET_IS_JOIN_VANILLA', 'isJoinVanilla');
export const setNetworkToggle = slice.set('CHANGE_NETWORK_TOGGLE', 'networkWatchToggle');
export const setOtpSetting = slice.set('CHANGE_OTP_SETTING', 'otpSetting');
export const setIsGuestMode = slice.set('SET_GUEST_MODE', 'isGuestMode');
