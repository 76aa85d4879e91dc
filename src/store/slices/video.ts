import { createSlice } from '../createSlice';
import type { LoadState, OpenRecord } from '../shapes';

type VideoState = {
  listVideo: LoadState<OpenRecord[]>;
  banners: OpenRecord[];
  highlight: OpenRecord[];
  nonBanners: OpenRecord[];
  selectedVideo: OpenRecord | null;
};

const initial: VideoState = {
  listVideo: { isLoading: false, isError: false, data: [] },
  banners: [],
  highlight: [],
  nonBanners: [],
  selectedVideo: null,
};

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setListVideo = slice.merge('SET_LIST_VIDEO', 'listVideo');
export const clearListVideo = slice.clear('CLEAR_LIST_VIDEO', 'listVideo');
export const setHighlightVideo = slice.set(',SET_HIGHLIGH_VIDEO', 'highlight');
export const setVideoBanners = slice.set('SET_VIDEO_BANNERS', 'banners');
export const setNonVideoBanners = slice.set('SET_NON_VIDEO_BANNERS', 'nonBanners');
export const setSelectedVideo = slice.set('SET_SELECTED_VIDEO', 'selectedVideo');
