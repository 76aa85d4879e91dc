import { createSlice } from '../createSlice';
import type { SongStream } from './mixtape';

export type PodcastAlbum = {
  id: string | number;
  albumTitle: string;
  podcastArtist: string;
  nameProvider: string;
  ctaProvider: string;
  publishedAt: string;
  isGuestModeContent: boolean;
  /** The music service's playlist of its episodes. */
  playlistId: string;
  albumCover: string;
  /** The picture of each episode, by its `index`. */
  addImageForShare: { url: string }[];
  /** The stamp mission of the list that the album came from: "M04" for the selection, "M03" for the top list. */
  type: string;
  /** 1 once the album's stamp mission has been earned. */
  missionStatus: number | string;
  /** The episode that the player is to present first. */
  autoPlaySongId?: string;
};

export type PodcastTrack = {
  songId: string | number;
  songName: string;
  artistName: string;
  /** In seconds. */
  playtime: number | string;
  index: number;
  title: string;
  /** `playtime` as it is shown. */
  time: string;
};

type PodcastState = {
  albumList: PodcastAlbum[];
  topPodcast: PodcastAlbum[];
  /** While the podcast page holds an album. The mixtape gives way to it. */
  podcastRunning: boolean;
  podcastSelectedAlbum: PodcastAlbum | null;
  podcastAudioPlaylist: PodcastTrack[];
  podcastAudioStream: SongStream | null;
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
