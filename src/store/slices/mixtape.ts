/*
 * Keeps the state of the two-sided mixtape player: its setting with the playlists, the songs of
 * side A and side B, and what is being played. The stream data, the track and the song detail are
 * stored by separate actions, so for a moment they may describe different songs. Stream data is
 * merged and may be partial, whereas the track is replaced as a whole. The state is kept on logout
 * but marked as personal throughout.
 */
import { createSlice, inPayload } from '../createSlice';

export type MixtapeSong = { songId: string | number; songName: string; albumName: string; artistName: string };

/** One side of the mixtape. */
export type MixtapePlaylist = {
  id: string | number;
  /** "A" or "B". */
  playlistSide: string;
  playlistTitle: string;
  playlistSubtitle: string;
  playlistId: string | number;
  startTime: string;
  endTime: string;
  appCode: string;
  /** 1 once the side's stamp mission has been earned. */
  missionStatus: number | string;
  isGuestModeContent: boolean;
};

export type MixtapeSetting = {
  baseUrl: string;
  imageBg: string;
  baseIcon: string;
  imageKaset: string;
  baseApiKey: string;
  /** Empty until the setting has been loaded. */
  baseUserId: string;
  playlistTitle: string;
  playlist: MixtapePlaylist[];
};

/** The music service's answer for one song or episode. */
export type SongStream = { songId: string | number; streamingUrl: string; notifyUrl: string; sessionId: string };

export type MixtapeTrack = {
  id: string | number;
  url: string;
  title: string;
  album: string;
  artist: string;
  /** Else the lock screen would keep the cover of the podcast before. */
  artwork?: string;
};

/** What is playing, and the last song heard on each side. */
export type SongDetail = {
  artist: string;
  songId: string | number;
  songTitle: string;
  songIdSideA: string | number;
  songIdSideB: string | number;
};

type MixtapeState = {
  /**
   * Starts as "A", the same letters that playlistSide uses.
   */
  selectedPlaylist: string;
  currentIndex: number;
  loading: boolean;
  isRenderMixTape: boolean;
  songListA: MixtapeSong[];
  songListB: MixtapeSong[];
  /**
   * An empty array stands for no track. It is truthy, so a plain truth test does not tell it from
   * a track; use Array.isArray before reading url.
   */
  trackData: MixtapeTrack | [];
  setting: MixtapeSetting;
  songDetail: SongDetail | null;
  /**
   * Null before the first answer and possibly partial afterwards, so check streamingUrl itself and
   * not just the object.
   */
  streamingData: Partial<SongStream> | null;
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
/**
 * Wrapped in inPayload, unlike the other setters here, so look at that helper before changing how
 * this one is called.
 */
export const loadingTNX = inPayload(slice.set('LOADING_TNX', 'loading'));
export const setSongDetail = slice.set('SET_SONG_DETAIL', 'songDetail');
export const setIsRenderMixtape = slice.set('SET_IS_RENDER_MIXTAPE', 'isRenderMixTape');
