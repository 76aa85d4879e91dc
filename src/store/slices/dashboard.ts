import { createSlice, inPayload } from '../createSlice';
import type { Bilingual } from '../shapes';

export type SettingSection = {
  isShowAction: boolean;
  isShowSection: boolean;
  sectionOrder: number;
  sectionRoute: string;
  actionTitle: Bilingual;
  sectionName: string;
  sectionPrefix: string;
  sectionTitle: Bilingual;
  sectionDesc: Bilingual;
  cardingTitle: Bilingual;
  contentSharing: string[];
};

/** Until the server has answered, a page has a picture key and `pageTitle`, and neither `title` nor `sections`. */
export type SettingPage = {
  pagePrefix: string;
  bannerImage: string | { uri: string };
  bannerColor: string;
  pageTitle?: Bilingual;
  bgColor?: string;
  pageName?: string;
  title?: Bilingual;
  sections?: SettingSection[];
};

/** An update card. For "nothing" the server sends an empty text in some fields and false in others. */
export type InsightLatestItem = {
  id: string;
  icon: string;
  desc: string | false;
  type: string;
  title: string;
  order: number | undefined;
  image: string;
  planId: number | string;
  category: string;
  fullImage: string;
  fontColor: string;
  destination: string | false;
  campaignDesc: string;
  analyticEvent: string;
  campaignBanner: string;
  campaignButton: string;
  backgroundColor: string;
  campaignEndDate: string;
  isFullImageView: boolean | '';
};

export type BeyondTelcoShortcut = {
  label: string;
  labelIcon: string;
  labelColor: string;
  image: string;
  destination: string;
  order: number | string;
  title: string;
  desc: string;
  type: string;
  isNew: boolean;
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
  insightLatest: InsightLatestItem[];
  bannerKtainment: InsightLatestItem[];
  loading: Record<DashboardList, boolean>;
  beyondTelcoShortcuts: BeyondTelcoShortcut[];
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

export const clearGuestDashboard = slice.reset('CLEAR_GUEST_DASHBOARD');
export const setDashboardBanner = slice.set('SET_DASHBOARD_BANNER', 'setting');
export const setDashboardInsightLatest = slice.set('SET_DASHBOARD_INSIGHT_LATEST', 'insightLatest');
export const setDashboardBannerKtainment = slice.set('SET_DASHBOARD_BANNER_KTAINMENT', 'bannerKtainment');
export const setDashboardBeyondTelcoShortcuts = slice.set(
  'SET_DASHBOARD_BEYOND_TELCO_SHORTCUTS',
  'beyondTelcoShortcuts',
);
export const setDashboardLoading = (key: DashboardList, value: boolean) => changeLoading({ key, value });
