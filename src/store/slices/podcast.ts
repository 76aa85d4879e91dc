import { createSlice } from '../createSlice';
import type { OpenRecord } from '../shapes';

type PodcastState = {
  albumList: OpenRecord[];
  topPodcast: OpenRecord[];
  podcastRunning: boolean;
  podcastSelectedAlbum: OpenRecord | null;
  podcastAudioPlaylist: OpenRecord[];
  podcastAudioStream: OpenRecord | null;
};

const initial: PodcastState = {
  albumList: [],
  topPodcast: [],
  podcastRunning: false,
  podcastSelectedAlbum: null,
  podcastAudioPlaylist: [],
  podcastAudioStream: null,
};

const slice = createSlice(initial, { onLogout: 'keep', personal: 'all' });
export default slice;

export const setPodcastAlbumList = slice.set('SET_PODCAST_ALBUMLIST', 'albumList');
export const clearPodcastAlbumList = slice.clear('CLEAR_PODCAST_ALBUMLIST', 'albumList');
export const setTopPodcast = slice.set('SET_TOP_PODCAST', 'topPodcast');
export const setPodcastAudioPlaylist = slice.set('SET_PODCAST_AUDIO_PLAYLIST', 'podcastAudioPlaylist');
export const setPodcastAudioStream = slice.set('SET_PODCAST_AUDIO_STREAM', 'podcastAudioStream');
export const setPodcastSelectedAlbum = slice.set('SET_PODCAST_SELECTED_ALBUM', 'podcastSelectedAlbum');
export const setPodcastRunning = slice.set('SET_PODCAST_RUNNING', 'podcastRunning');
