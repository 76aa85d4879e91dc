import { createSlice, inPayload } from '../createSlice';
import type { Bilingual, OpenRecord } from '../shapes';

export type SettingPage = OpenRecord & {
  pagePrefix: string;
  /** A picture key in the defaults, an address from the server. */
  bannerImage: string | { uri: string };
  bannerColor: string;
  pageTitle: Bilingual;
};

type DashboardList = 'insightLatest' | 'beyondTelcoShortcuts';

const defaultPages = ['k-plan', 'updates', 'k-tainment', 'mixtape', 'reward', 'discover', 'space'].map(pagePrefix => ({
  pagePrefix,
  bannerImage: 'img-banner-base',
  bannerColor: '#00BCF1',
  pageTitle: { en: '', id: '' },
}));

type DashboardState = {
  setting: SettingPage[];
  insightLatest: OpenRecord[];
  bannerKtainment: OpenRecord[];
  loading: Record<DashboardList, boolean>;
  beyondTelcoShortcuts: OpenRecord[];
};

const initial: DashboardState = {
  setting: defaultPages,
  insightLatest: [],
  bannerKtainment: [],
  loading: { insightLatest: false, beyondTelcoShortcuts: false },
  beyondTelcoShortcuts: [],
};

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

const changeLoading = inPayload(slice.setKeyed('SET_DASHBOARD_LOADING', 'loading'));

export const setDashboardBanner = slice.set('SET_DASHBOARD_BANNER', 'setting');
export const setDashboardInsightLatest = slice.set('SET_DASHBOARD_INSIGHT_LATEST', 'insightLatest');
export const setDashboardBannerKtainment = slice.set('SET_DASHBOARD_BANNER_KTAINMENT', 'bannerKtainment');
export const setDashboardBeyondTelcoShortcuts = slice.set(
  'SET_DASHBOARD_BEYOND_TELCO_SHORTCUTS',
  'beyondTelcoShortcuts',
);
export const setDashboardLoading = (key: DashboardList, value: boolean) => changeLoading({ key, value });
