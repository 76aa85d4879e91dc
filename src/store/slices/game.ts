import { createSlice } from '../createSlice';
import type { OpenRecord } from '../shapes';

type GameState = {
  title: string;
  subTitle: string;
  bannerImg: string;
  bannerTitle: string;
  bannerDesc: string;
  gameUrl: string;
  list: OpenRecord[];
};

const initial: GameState = {
  title: '',
  subTitle: '',
  bannerImg: '',
  bannerTitle: '',
  bannerDesc: '',
  gameUrl: '',
  list: [],
};

const slice = createSlice(initial, { onLogout: 'keep' });
export default slice;

export const setGameSetting = slice.copy(
  'SET_GAME_SETTING',
  'title',
  'subTitle',
  'bannerImg',
  'bannerTitle',
  'bannerDesc',
  'gameUrl',
);
export const setGameList = slice.set('SET_GAME_LIST', 'list');
