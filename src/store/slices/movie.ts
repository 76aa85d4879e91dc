import { createSlice } from '../createSlice';
import type { OpenRecord } from '../shapes';

type MovieState = {
  title: string;
  subTitle: string;
  nowPlayingText: string;
  comingSoonText: string;
  nowPlayingData: OpenRecord | [] | null;
  comingSoonData: OpenRecord[];
};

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
