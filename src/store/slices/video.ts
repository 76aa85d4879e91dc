import { createSlice } from '../createSlice';
import type { Bilingual, LoadState } from '../shapes';

export type VideoTag = { name: string; title: Bilingual; fontColor: string; bgColor: string };

export type VideoItem = {
  id: string | number;
  title: Bilingual;
  description: Bilingual;
  /** The title of the section that holds it. */
  section: Bilingual;
  isGuestModeContent?: boolean;
  image: string;
  url: string;
  authorName: string;
  authorImage: string;
  authorUrl: string;
  /** In minutes. */
  duration: number;
  slug: string;
  tags: VideoTag[];
};

export type VideoSectionItem = {
  id: string | number;
  name: string;
  order: number;
  isBanner: boolean;
  isHighlight: boolean;
  isGuestModeContent: boolean;
  title: Bilingual;
  videos: VideoItem[];
};

type VideoState = {
  listVideo: LoadState<VideoSectionItem[]>;
  banners: VideoItem[];
  highlight: VideoItem[];
  nonBanners: VideoSectionItem[];
  selectedVideo: VideoItem | null;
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
