import { createSlice, inPayload } from '../createSlice';
import type { OpenRecord } from '../shapes';

export type MixtapeSong = { songId: string | number; songName: string; albumName: string; artistName: string };

export type MixtapeSetting = {
  baseUrl: string;
  imageBg: string;
  baseIcon: string;
  imageKaset: string;
  baseApiKey: string;
  baseUserId: string;
  playlistTitle: string;
  playlist: OpenRecord[];
};

type MixtapeState = {
  selectedPlaylist: 'A' | 'B';
  currentIndex: number;
  loading: boolean;
  isRenderMixTape: boolean;
  songListA: MixtapeSong[];
  songListB: MixtapeSong[];
  trackData: OpenRecord | [];
  setting: MixtapeSetting;
  songDetail: OpenRecord | null;
  streamingData: OpenRecord | null;
};

const initial: MixtapeState = {
  selectedPlaylist: 'A',
  currentIndex: 0,
  loading: false,
  isRenderMixTape: false,
  songListA: [],
  songListB: [],
  trackData: [],
  setting: {
    baseUrl: '',
    imageBg: '',
    baseIcon: '',
    imageKaset: '',
    baseApiKey: '',
    baseUserId: '',
    playlistTitle: '',
    playlist: [],
  },
  songDetail: null,
  streamingData: null,
};

const slice = createSlice(initial, { onLogout: 'keep', personal: 'all' });
export default slice;

export const setMixTapeSetting = slice.set('SET_MIXTAPE_SETTING', 'setting');
export const setSongListA = slice.set('SET_TNX_SONGLIST_A', 'songListA');
export const setSongListB = slice.set('SET_TNX_SONGLIST_B', 'songListB');
export const setStreamingData = slice.merge('SET_STREAMING_DATA', 'streamingData');
export const setTrackData = slice.set('SET_TRACK_DATA', 'trackData');
export const clearTrackData = slice.clear('CLEAR_TRACK_DATA', 'trackData');
export const setSelectedPlaylist = slice.set('SET_SELECTED_PLAYLIST', 'selectedPlaylist');
export const setCurrentIndex = slice.set('SET_CURRENT_INDEX', 'currentIndex');
export const loadingTNX = inPayload(slice.set('LOADING_TNX', 'loading'));
export const setSongDetail = slice.set('SET_SONG_DETAIL', 'songDetail');
export const setIsRenderMixtape = slice.set('SET_IS_RENDER_MIXTAPE', 'isRenderMixTape');
