/*
 * Holds the texts of the movie section and its films, the one playing now and those to come, side
 * by side in one flat state. Texts and films arrive through separate actions, and setMoviePlaylist
 * names just its own two fields.
 */
import { createSlice } from '../createSlice';

export type Movie = {
  id: string | number;
  title: string;
  start: unknown;
  genre: unknown;
  /** HTML. */
  summary: string;
  /** In minutes. */
  duration: number;
  showDate: string;
  showDateDay: string;
  showDateMonth: string;
  streamUrl: string;
  movieCover: string;
  movieCoverFirst: string;
  companyUrl: string;
  companyName: string;
  companyIcon: string;
  isGuestModeContent: boolean;
};

export type MovieSectionSetting = Record<'title' | 'subTitle' | 'nowPlayingText' | 'comingSoonText', string>;

/** What plays now is an empty list once an empty play list has been loaded. */
export type MoviePlaylist = { nowPlayingData: Movie | [] | null; comingSoonData: Movie[] };

type MovieState = MovieSectionSetting & MoviePlaylist;

/**
 * Null for nowPlayingData means nothing has been loaded, an empty array that nothing plays; the
 * array is truthy, so test for both.
 */
const initial: MovieState = {
  title: '',
  subTitle: '',
  nowPlayingText: '',
  comingSoonText: '',
  nowPlayingData: null,
  comingSoonData: [],
};

const slice = createSlice(initial, { onLogout: 'keep' });
export default slice;

export const setMovieSection = slice.mergeAll('SET_MOVIE_SECTION');
export const setMoviePlaylist = slice.copy('SET_MOVIE_PLAYLIST', 'nowPlayingData', 'comingSoonData');
