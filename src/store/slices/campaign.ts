import { createSlice } from '../createSlice';
import type { Bilingual } from '../shapes';
import type { InsightLatestItem } from './dashboard';

type Picture = { uri: string } | '';
/** Null stands for the theme's own. */
type Colours = Record<'contentColor' | 'backgroundColor', string | null>;

export type CampaignItem = Record<'name' | 'desc' | 'summary' | 'button' | 'subtitle', Bilingual> &
  Record<'endDate' | 'destination' | 'navBarTitle' | 'campaignType' | 'analyticEvent', string> &
  Record<'imageLarge' | 'imageThumbnail', Picture> &
  Colours & { order: number };

export type CampaignBanner = Record<'name' | 'desc' | 'pageTitle', Bilingual> &
  Record<'navTitle' | 'analyticEvent', string> &
  Colours & { image: Picture };

type CampaignState = {
  /** By their `analyticEvent`. */
  list: Record<string, CampaignItem> | null;
  banner: CampaignBanner | null;
  detail: CampaignItem | InsightLatestItem | null;
};

const initial: CampaignState = { list: null, banner: null, detail: null };

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setCampaignList = slice.set('SET_CAMPAIGN_LIST', 'list');
export const setCampaignBanner = slice.set('SET_CAMPAIGN_BANNER', 'banner');
export const setCampaignDetail = slice.set('SET_CAMPAIGN_DETAIL', 'detail');
export const clearCampaignDetail = slice.clear('CLEAR_CAMPAIGN_DETAIL', 'detail');
