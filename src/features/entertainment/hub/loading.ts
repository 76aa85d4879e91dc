import type { RequestPayload } from '@/api/types';
import { getHighlightThread, getHighlightThreadGuest } from '@/features/community/actions';
import { getDiscoverSection, getDiscoverSectionGuest } from '@/features/discover/articles/actions';
import { getComic, getComicGuest } from '@/features/discover/comics/actions';
import { getRewardList, getRewardListGuest } from '@/features/loyalty/actions';
import { getMixTapeSetting, getMixTapeSettingGuest } from '@/features/music/mixtape/actions';
import {
  getPodcastAlbumlist,
  getPodcastAlbumlistGuest,
  getTopPodcast,
  getTopPodcastGuest,
} from '@/features/music/podcast/actions';
import { isSwitchOn } from '@/features/settings/switches';
import { loadStamps } from '@/features/stamps/loadStamps';
import { getMiniGame, getMiniGameGuest } from '@/features/web/gamesPortal';
import type { RootState, Thunk } from '@/store/types';
import { getListMiniGames, getListMiniGamesGuest } from '@/features/stamps/games/actions';
import { loadParts, type Part, type PartLoads } from '../loadParts';
import { loadMissingMembership } from '../membership';
import { getMoviePlayList, getMoviePlayListGuest, getMovieSection, getMovieSectionGuest } from '../movies/actions';
import { getListVideo, getListVideoGuest } from '../video/actions';

const films = { params: { _sort: 'show_date:ASC' } };
const feed = { params: { _sort: 'order_discover:ASC' } };
const newComics = { params: { _sort: 'createdAt:DESC', _start: 0, _limit: 5 } } as const;
const selection = { params: { top4: 0, _sort: 'Order_Podcast_Pilihan_7_Content:ASC' } };
const topAlbums = { params: { top4: 1, _sort: 'Order_Podcast_Paling_Top_4_Content:ASC' } };
const guest = { isGuestMode: true };

const games =
  (request?: RequestPayload): Thunk =>
  async dispatch => {
    const setting = dispatch(getMiniGame(request));
    await dispatch(getListMiniGames({ after: setting }));
  };

const gamesGuest: Thunk = async dispatch => {
  await dispatch(getMiniGameGuest());
  await dispatch(getListMiniGamesGuest());
};

/** What the entertainment tab and the hub's both show. */
export const playLoads = (isGuest: boolean): PartLoads =>
  isGuest
    ? {
        films: getMoviePlayListGuest(films),
        filmTexts: getMovieSectionGuest(),
        podcast: getPodcastAlbumlistGuest({ ...selection, ...guest }),
        toppodcast: getTopPodcastGuest({ ...topAlbums, ...guest }),
        video: getListVideoGuest(),
      }
    : {
        films: getMoviePlayList(films),
        filmTexts: getMovieSection(),
        podcast: getPodcastAlbumlist(selection),
        toppodcast: getTopPodcast(topAlbums),
        video: getListVideo(),
      };

const rewards =
  (isGuest: boolean, onRewards?: () => void): Thunk =>
  async dispatch => {
    const list = dispatch(isGuest ? getRewardListGuest() : getRewardList()).then(onRewards);
    await Promise.all([list, dispatch(loadMissingMembership(isGuest))]);
  };

/** Each section fills when its own answer has come. */
export const hubLoads =
  (onRewards: () => void) =>
  ({ setting, profile }: RootState): PartLoads => ({
    reward: isSwitchOn(setting.featureStatus, 'KELVO_LOYALTY') && rewards(false, onRewards),
    mixtape: isSwitchOn(setting.featureStatus, 'MIXTAPE') && getMixTapeSetting(),
    stamps: loadStamps(false),
    article: getDiscoverSection(feed),
    comic: getComic(newComics),
    games: games(),
    space: profile.isJoinVanilla && getHighlightThread(true),
    ...playLoads(false),
  });

export const guestHubLoads = ({ setting, profile }: RootState): PartLoads => ({
  reward: isSwitchOn(setting.featureStatus, 'KELVO_LOYALTY') && rewards(true),
  mixtape: isSwitchOn(setting.featureStatus, 'MIXTAPE') && getMixTapeSettingGuest(),
  stamps: loadStamps(true),
  article: getDiscoverSectionGuest(feed),
  comic: getComicGuest(newComics),
  games: gamesGuest,
  space: profile.isJoinVanilla && getHighlightThreadGuest(true),
  ...playLoads(true),
});

/** A video list that fails leaves games and mixtape as they were. */
export const refreshHub =
  (onRewards: () => void): Thunk<Part[]> =>
  (dispatch, getState) => {
    const { featureStatus } = getState().setting;
    const videos = dispatch(getListVideo());
    return dispatch(
      loadParts({
        reward: isSwitchOn(featureStatus, 'KELVO_LOYALTY') && rewards(false, onRewards),
        stamps: loadStamps(false),
        article: getDiscoverSection(feed),
        films: getMoviePlayList(films),
        video: () => videos,
        games: games({ after: videos }),
        mixtape: isSwitchOn(featureStatus, 'MIXTAPE') && getMixTapeSetting({ after: videos }),
      }),
    );
  };
