import type { KstampMission, KstampMissionCategory } from '@/store/slices/kstamp';
import { store } from '@/store/store';
import {
  APP_CODE_ARTICLE_READ,
  APP_CODE_COMIC_LIKE,
  APP_CODE_COMIC_RATING,
  APP_CODE_COMIC_READ,
  APP_CODE_GAME_PLAY,
  APP_CODE_MIXTAPE_A,
  APP_CODE_MIXTAPE_B,
  APP_CODE_PODCAST_SELECTION,
  APP_CODE_PODCAST_TOP,
  APP_CODE_SPACE_POPULER,
  APP_CODE_SPACE_TRENDING,
  CATEGORY_MISSION_DISCOVER,
  CATEGORY_MISSION_GAMES,
  CATEGORY_MISSION_MIXTAPE,
  CATEGORY_MISSION_SPACE,
} from '@/utils/constants';
import { getIsTrue } from '@/utils/values';

export const missionCategories = {
  [APP_CODE_ARTICLE_READ]: CATEGORY_MISSION_DISCOVER,
  [APP_CODE_COMIC_RATING]: CATEGORY_MISSION_DISCOVER,
  [APP_CODE_COMIC_READ]: CATEGORY_MISSION_DISCOVER,
  [APP_CODE_COMIC_LIKE]: CATEGORY_MISSION_DISCOVER,
  [APP_CODE_GAME_PLAY]: CATEGORY_MISSION_GAMES,
  [APP_CODE_MIXTAPE_A]: CATEGORY_MISSION_MIXTAPE,
  [APP_CODE_MIXTAPE_B]: CATEGORY_MISSION_MIXTAPE,
  [APP_CODE_PODCAST_TOP]: CATEGORY_MISSION_MIXTAPE,
  [APP_CODE_PODCAST_SELECTION]: CATEGORY_MISSION_MIXTAPE,
  [APP_CODE_SPACE_POPULER]: CATEGORY_MISSION_SPACE,
  [APP_CODE_SPACE_TRENDING]: CATEGORY_MISSION_SPACE,
} as const;

export type MissionCode = keyof typeof missionCategories;
export type FoundMission = Partial<KstampMissionCategory> & { selectedMission?: Partial<KstampMission> };
export type ServerMissionFlag = { app_code: string; mission_status?: number | string | null };

/** null stands for the stored list. */
type MissionList = KstampMissionCategory[] | null;

export const getMissionConfigByAppCode = (missions: KstampMission[] = [], appCode = ''): Partial<KstampMission> =>
  missions.find(({ applicationCode }) => applicationCode === appCode) ?? {};

type Lookup = { data?: MissionList; category?: string; appCode?: string };

export function getMissionByCategory({ data = [], category = '', appCode }: Lookup): FoundMission {
  const found = (data ?? store.getState().kstamp.mission).find(entry => entry.category === category);
  if (!appCode || !found?.missionConfig.length) return found ?? {};
  return { ...found, missionConfig: [], selectedMission: getMissionConfigByAppCode(found.missionConfig, appCode) };
}

const whole = (category: string) => (data?: MissionList) => getMissionByCategory({ data, category });

const single = (appCode: MissionCode) => (data?: MissionList) =>
  getMissionByCategory({ data, category: missionCategories[appCode], appCode });

export const getMissionDiscover = whole(CATEGORY_MISSION_DISCOVER);
export const getMissionArticleRead = single(APP_CODE_ARTICLE_READ);
export const getMissionComicRating = single(APP_CODE_COMIC_RATING);
export const getMissionComicRead = single(APP_CODE_COMIC_READ);
export const getMissionComicLike = single(APP_CODE_COMIC_LIKE);
export const getMissionGames = whole(CATEGORY_MISSION_GAMES);
export const getMissionGamePlay = single(APP_CODE_GAME_PLAY);
export const getMissionMixtape = whole(CATEGORY_MISSION_MIXTAPE);
export const getMissionMixtapeA = single(APP_CODE_MIXTAPE_A);
export const getMissionMixtapeB = single(APP_CODE_MIXTAPE_B);
export const getMissionPodcastTop = single(APP_CODE_PODCAST_TOP);
export const getMissionPodcastSelection = single(APP_CODE_PODCAST_SELECTION);
export const getMissionSpace = whole(CATEGORY_MISSION_SPACE);
export const getMissionSpacePopuler = single(APP_CODE_SPACE_POPULER);
export const getMissionSpaceTrending = single(APP_CODE_SPACE_TRENDING);

export const isCompletedMission = (category?: FoundMission | null) => Number(category?.missionStatus ?? 1) === 0;

/** App code → whether it has been earned on this item. */
export const transformMissionFlag = (
  flags?: ServerMissionFlag[] | ServerMissionFlag | null,
): Partial<Record<string, boolean>> =>
  Object.fromEntries([flags ?? []].flat().map(flag => [flag.app_code, getIsTrue(flag.mission_status)]));
