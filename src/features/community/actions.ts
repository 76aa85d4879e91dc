import { dataOf, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody } from '@/api/types';
import { showingFailure } from '@/components';
import type { PlainAction } from '@/store/createSlice';
import {
  setBadgesInfo,
  setBannerKelvoSpace,
  setContentTnCKelvoSpace,
  setDataLeaderboard,
  setHighlightThread,
  setKstampInfo,
  setPopulerThread,
  setProfileVanilla,
  setTrendinngThreadDashboard,
  type ForumProfile,
  type SpaceInfo,
} from '@/store/slices/kelvospace';
import { setIsJoinVanillaStatus } from '@/store/slices/profile';
import type { Thunk } from '@/store/types';
import { guestAnswers } from './guestAnswers';
import {
  transformBannerSpace,
  transformKelvoSpaceInfo,
  transformLeaderBoard,
  transformProfileVanilla,
  transformThread,
  type ServerBanner,
  type ServerForumProfile,
  type ServerLeaderboard,
  type ServerSpaceInfo,
  type ServerThread,
} from './records';

/** The server, or a guest's built-in answer. */
type Source<Data> = (language: string) => ApiResponseBody<Data> | Promise<ApiResponseBody<Data>>;

const load =
  <Data, Value>(
    source: Source<Data>,
    build: (data: Data) => Value,
    keep: (value: Value) => PlainAction,
  ): Thunk<Value> =>
  async (dispatch, getState) => {
    const value = build(dataOf(await source(getState().profile.languagePreference)));
    dispatch(keep(value));
    return value;
  };

const loadInfo = (source: Source<ServerSpaceInfo[]>, keep: (info: SpaceInfo) => PlainAction) =>
  load(
    async language => {
      const answer = await source(language);
      if (!isSuccess(answer)) throw undefined;
      return answer;
    },
    ([first]: ServerSpaceInfo[]) => transformKelvoSpaceInfo(first),
    keep,
  );

const loadProfile = (source: Source<ServerForumProfile>) =>
  showingFailure<ForumProfile>('forum profile', async (dispatch, getState) => {
    const profile = transformProfileVanilla(dataOf(await source(getState().profile.languagePreference)));
    dispatch(setIsJoinVanillaStatus(true));
    dispatch(setProfileVanilla(profile));
    return profile;
  });

const toThreads = (threads: ServerThread[]) => threads.map(transformThread);

const toBanners = (banners: ServerBanner[]) =>
  Object.fromEntries(banners.map(transformBannerSpace).map(banner => [banner.prefix, banner]));

function toTerms(terms: ServerSpaceInfo[]) {
  // There is no joining without them.
  if (terms.length === 0) throw 'terms_missing';
  return Object.fromEntries(terms.map(transformKelvoSpaceInfo).map(info => [info.type, info]));
}

const keepHighlights = (isTrending: boolean) => (isTrending ? setTrendinngThreadDashboard : setHighlightThread);

export const getContentTnCKelvoSpace = () =>
  load(() => API.getTnCKelvoSpace<ApiResponseBody<ServerSpaceInfo[]>>(), toTerms, setContentTnCKelvoSpace);

/** Asking is what makes the user a member, so it comes after the terms. */
export const getProfileVanilla = () => loadProfile(() => API.getProfileVanilla<ApiResponseBody<ServerForumProfile>>());
export const getProfileVanillaGuest = () => loadProfile(guestAnswers.profile);

export const getUrlLoginVanilla = () =>
  showingFailure<string>('forum address', async () => dataOf(await API.getUrlLoginVanilla<ApiResponseBody<string>>()));

export const getKstampInfo = () =>
  loadInfo(() => API.getKstampInfo<ApiResponseBody<ServerSpaceInfo[]>>(), setKstampInfo);
export const getKstampInfoGuest = () => loadInfo(guestAnswers.kstampInfo, setKstampInfo);

export const getBadgesInfo = () =>
  loadInfo(() => API.getBadgesInfo<ApiResponseBody<ServerSpaceInfo[]>>(), setBadgesInfo);
export const getBadgesInfoGuest = () => loadInfo(guestAnswers.badgesInfo, setBadgesInfo);

export const getHighlightThread = (isTrending = false) =>
  load(() => API.getHighlightThread<ApiResponseBody<ServerThread[]>>(), toThreads, keepHighlights(isTrending));
export const getHighlightThreadGuest = (isTrending = false) =>
  load(guestAnswers.highlight, toThreads, keepHighlights(isTrending));

export const getListPopulerThread = () =>
  load(() => API.getTopThread<ApiResponseBody<ServerThread[]>>(), toThreads, setPopulerThread);
export const getListPopulerThreadGuest = () => load(guestAnswers.popular, toThreads, setPopulerThread);

export const getBannerSpace = () =>
  load(() => API.getBannerSpace<ApiResponseBody<ServerBanner[]>>(), toBanners, setBannerKelvoSpace);
export const getBannerSpaceGuest = () => load(guestAnswers.banners, toBanners, setBannerKelvoSpace);

export const getDataLeaderboard = () =>
  load(() => API.getDataLeaderboard<ApiResponseBody<ServerLeaderboard>>(), transformLeaderBoard, setDataLeaderboard);
export const getDataLeaderboardGuest = () => load(guestAnswers.leaderboard, transformLeaderBoard, setDataLeaderboard);
