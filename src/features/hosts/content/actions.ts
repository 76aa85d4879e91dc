import { isSuccess, isSuccessAsNumberOrText } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import {
  setDashboardBanner,
  setDashboardBannerKtainment,
  setDashboardBeyondTelcoShortcuts,
  setDashboardInsightLatest,
  setDashboardLoading,
  type BeyondTelcoShortcut,
  type InsightLatestItem,
  type SettingPage,
} from '@/store/slices/dashboard';
import type { Thunk } from '@/store/types';
import {
  ILP_DEEPLINK,
  ILP_EXTERNAL,
  ILP_GUEST_MODE,
  ILP_INCOMPLETE_NIKNOKK,
  ILP_KTAINMENT_V2,
  ILP_LBP_BANNER,
  ILP_NEW_UPDATE,
  ILP_NONE,
  ILP_PACKAGE_PROMO,
  ILP_PENDING_PAYMENT,
  ILP_RAMALAN,
  ILP_REFERRAL_BANNER,
  ILP_REGULER,
  ILP_TOPPING_PROMO,
  ILP_WEBVIEW,
} from '@/utils/constants';
import { guestPages, guestShortcuts, guestUpdates } from './guestAnswers';
import {
  cardOrder,
  formatBeyondTelcoShortcut,
  formatDashboardInsightLatest,
  formatSettingPage,
  type ServerPage,
  type ServerShortcut,
  type ServerUpdateCard,
} from './records';

type Answer<Data> = Pick<ApiResponseBody<Data>, 'status' | 'data'>;
type Source<Data> = (language: string) => Answer<Data> | Promise<Answer<Data>>;

export type DataUpdates = { insightLatest: InsightLatestItem[]; bannerKtainment: InsightLatestItem[] };

const updateKinds: string[] = [
  ILP_NONE,
  ILP_REGULER,
  ILP_WEBVIEW,
  ILP_RAMALAN,
  ILP_EXTERNAL,
  ILP_DEEPLINK,
  ILP_NEW_UPDATE,
  ILP_PACKAGE_PROMO,
  ILP_TOPPING_PROMO,
  ILP_PENDING_PAYMENT,
  ILP_INCOMPLETE_NIKNOKK,
  ILP_REFERRAL_BANNER,
  ILP_LBP_BANNER,
];

const ascending = (a: unknown, b: unknown) => Number(a) - Number(b) || 0;

const loadCards =
  (source: Source<ServerUpdateCard[]>, kinds: string[]): Thunk<DataUpdates> =>
  async (dispatch, getState) => {
    dispatch(setDashboardLoading('insightLatest', true));
    try {
      const answer = await source(getState().profile.languagePreference);
      if (!isSuccess(answer)) return await Promise.reject();
      const cards = [...answer.data]
        .sort((a, b) => ascending(cardOrder(a), cardOrder(b)))
        .map((card, index) => formatDashboardInsightLatest(card, index + 1));
      const insightLatest = cards.filter(card => kinds.includes(card.type));
      const bannerKtainment = cards.filter(card => card.type === ILP_KTAINMENT_V2);
      dispatch(setDashboardInsightLatest(insightLatest));
      dispatch(setDashboardBannerKtainment(bannerKtainment));
      return { insightLatest, bannerKtainment };
    } finally {
      dispatch(setDashboardLoading('insightLatest', false));
    }
  };

export const getDataUpdates = (payload: RequestPayload = {}) =>
  loadCards(() => API.getDataUpdate<Answer<ServerUpdateCard[]>>(payload), [...updateKinds, ILP_GUEST_MODE]);

export const getDataUpdatesGuest = () => loadCards(guestUpdates, updateKinds);

const loadPages =
  (source: Source<ServerPage[]>): Thunk<SettingPage[]> =>
  async (dispatch, getState) => {
    const answer = await source(getState().profile.languagePreference);
    if (!isSuccessAsNumberOrText(answer)) return Promise.reject();
    const pages = answer.data.map(formatSettingPage);
    dispatch(setDashboardBanner(pages));
    return pages;
  };

export const getPageSetting = (payload?: RequestPayload) =>
  loadPages(() => API.getSettingPage<Answer<ServerPage[]>>(payload));

export const getPageSettingGuest = () => loadPages(guestPages);

const loadShortcuts =
  (source: Source<ServerShortcut[] | null>): Thunk<BeyondTelcoShortcut[]> =>
  async (dispatch, getState) => {
    dispatch(setDashboardLoading('beyondTelcoShortcuts', true));
    try {
      const answer = await source(getState().profile.languagePreference);
      if (!isSuccess(answer)) return await Promise.reject();
      const shortcuts = (answer.data ?? []).map(formatBeyondTelcoShortcut).sort((a, b) => ascending(a.order, b.order));
      dispatch(setDashboardBeyondTelcoShortcuts(shortcuts));
      return shortcuts;
    } finally {
      dispatch(setDashboardLoading('beyondTelcoShortcuts', false));
    }
  };

export const getBeyondTelcoShortcuts = () =>
  loadShortcuts(() => API.getBeyondTelcoShortcuts<Answer<ServerShortcut[] | null>>());

export const getBeyondTelcoShortcutsGuest = () => loadShortcuts(guestShortcuts);
