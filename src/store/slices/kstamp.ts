import { createSlice } from '../createSlice';
import { doNothing, type OpenRecord } from '../shapes';

export type KstampProfile = {
  totalKstamp: number;
  todayKstamp: number;
  validUntil: string;
  kCoin: number;
  dailyMaxKstamp: number;
};

export type KstampHistory = {
  currentPage: number;
  perPage: number | null;
  to: number;
  total: number;
  data: OpenRecord[];
};

export type MissionPopup = {
  data?: OpenRecord;
  totalStamp?: number;
  amountStamp?: number;
  isSuccess?: boolean;
  selectedMission?: OpenRecord;
  isReachDailyMax?: boolean;
  isMissionCompleted?: boolean;
  onRedeem?: () => unknown;
};

type KstampState = {
  profile: KstampProfile;
  mission: OpenRecord[];
  history: KstampHistory;
  merchandise: { special: OpenRecord[]; colabs: OpenRecord[] };
  popup: MissionPopup;
};

const initial: KstampState = {
  profile: { totalKstamp: 0, todayKstamp: 0, validUntil: '', kCoin: 0, dailyMaxKstamp: 0 },
  mission: [],
  history: { currentPage: 1, perPage: null, to: 0, total: 0, data: [] },
  merchandise: { special: [], colabs: [] },
  popup: {
    data: {},
    totalStamp: 0,
    amountStamp: 0,
    isSuccess: false,
    selectedMission: {},
    isReachDailyMax: false,
    isMissionCompleted: false,
    onRedeem: doNothing,
  },
};

const slice = createSlice(initial, { onLogout: 'keep', personal: 'all' });
export default slice;

export const setKstampProfile = slice.merge('SET_KSTAMP_PROFILE', 'profile');
export const setKstampMission = slice.set('SET_KSTAMP_MISSION', 'mission');
export const setKstampHistory = slice.merge('SET_KSTAMP_HISTORY', 'history');
export const clearKstampHistory = slice.clear('CLEAR_KSTAMP_HISTORY', 'history');
export const setKstampMerchandise = slice.setPicked('SET_KSTAMP_MERCHANDISE', 'merchandise', 'special', 'colabs');
export const setPopupKstampMission = slice.set('SET_KSTAMP_POPUP_MISSION', 'popup');
export const clearPopupKstampMission = slice.clear('CLEAR_KSTAMP_POPUP_MISSION', 'popup');
