import { createSlice } from '../createSlice';
import { doNothing, type Bilingual } from '../shapes';

export type KstampProfile = {
  totalKstamp: number;
  todayKstamp: number;
  validUntil: string;
  kCoin: number;
  dailyMaxKstamp: number;
};

export type KstampMission = { missionId: string; missionName: Bilingual; applicationCode: string; amount: number };

export type KstampMissionCategory = {
  categoryId: string;
  category: string;
  categoryDescription: Bilingual;
  maxDaily: number;
  /** 0 once the category is done for today. On a content item it is the other way round: 1 is earned. */
  missionStatus: number | string;
  missionConfig: KstampMission[];
};

export type KstampMerchandise = {
  merchandiseId: string | number;
  merchandiseType: string;
  merchandiseName: Bilingual;
  merchandiseImage: string;
  redeemAmount: number;
  initialStock: number;
  availableStock: number;
  description: Partial<Bilingual>;
};

export type KstampHistoryEntry = {
  /** "redeem" for a trade; all else is earned. */
  type: string;
  category: string;
  categoryItemId: string;
  name: Partial<Bilingual>;
  amount?: number | string;
  transactionDate?: string;
};

export type KstampHistoryGroup = { group: string; dataGroup: KstampHistoryEntry[] };

export type KstampHistory = {
  currentPage: number;
  perPage: number | null;
  /** The number of the last page. */
  to: number;
  total: number;
  data: KstampHistoryGroup[];
};

export type MissionPopup = {
  data?: { totalKstamp?: number; todayEarnKstamp?: number; earnedStamp?: number };
  totalStamp?: number;
  amountStamp?: number;
  isSuccess?: boolean;
  selectedMission?: Partial<KstampMissionCategory>;
  isReachDailyMax?: boolean;
  isMissionCompleted?: boolean;
  onRedeem?: () => unknown;
};

type KstampState = {
  profile: KstampProfile;
  mission: KstampMissionCategory[];
  history: KstampHistory;
  merchandise: { special: KstampMerchandise[]; colabs: KstampMerchandise[] };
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
export const clearGuestKstamp = slice.clear('CLEAR_GUEST_KSTAMP', 'profile', 'mission');
