import { createSlice } from '../createSlice';

export type MiniGameItem = Record<
  'title' | 'gameUrl' | 'description' | 'publishedAt' | 'coverImg' | 'thumbnailImg',
  string
> &
  Record<'isLike' | 'isRating' | 'totalLiked' | 'totalPlayed' | 'totalRating', number> & {
    id: string | number;
    tag: Record<'title' | 'icon', string>;
    descriptionImg: string[];
    userRating: string | number;
    /** App code → whether that mission has been earned on this game. */
    isHasSubmitMission: Partial<Record<string, boolean>>;
  };

type GameState = {
  title: string;
  subTitle: string;
  bannerImg: string;
  bannerTitle: string;
  bannerDesc: string;
  gameUrl: string;
  list: MiniGameItem[];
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

const slice = createSlice(initial, { onLogout: 'keep', personal: ['list'] });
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
