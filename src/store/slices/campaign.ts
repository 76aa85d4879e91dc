import { createSlice } from '../createSlice';
import type { OpenRecord } from '../shapes';
import type { InsightLatestItem } from './dashboard';

type CampaignState = {
  list: Record<string, OpenRecord> | null;
  banner: OpenRecord | null;
  detail: InsightLatestItem | null;
};

const initial: CampaignState = { list: null, banner: null, detail: null };

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setCampaignList = slice.set('SET_CAMPAIGN_LIST', 'list');
export const setCampaignBanner = slice.set('SET_CAMPAIGN_BANNER', 'banner');
export const setCampaignDetail = slice.set('SET_CAMPAIGN_DETAIL', 'detail');
export const clearCampaignDetail = slice.clear('CLEAR_CAMPAIGN_DETAIL', 'detail');
