import { isSuccessAsNumberOrText } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { underCover } from '@/api/underCover';
import { CONST } from '@/config/CONST';
import { sitePicture } from '@/features/settings/sitePicture';
import { setGameSetting } from '@/store/slices/game';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { isOnHostOf } from '@/utils/addresses';
import { createEncryptedUriForMiniGameParam } from '@/utils/partnerPages';

type SettingField = 'title' | 'sub_title' | 'banner_title' | 'banner_desc' | 'banner_img' | 'game_url';
type ServerGameSetting = Partial<Record<SettingField, string | null>>;
type SettingAnswer = ApiResponseBody<ServerGameSetting | ServerGameSetting[] | undefined>;

const transformMiniGame = (record?: ServerGameSetting | null) => ({
  title: record?.title ?? '',
  subTitle: record?.sub_title ?? '',
  bannerTitle: record?.banner_title ?? '',
  bannerDesc: record?.banner_desc ?? '',
  bannerImg: record?.banner_img ?? '',
  gameUrl: record?.game_url ?? '',
});

const loadSetting =
  (source: () => SettingAnswer | Promise<SettingAnswer>): Thunk<ReturnType<typeof transformMiniGame>> =>
  async dispatch => {
    const answer = await source();
    if (!isSuccessAsNumberOrText(answer)) throw 'error';
    const setting = transformMiniGame(Array.isArray(answer.data) ? answer.data[0] : answer.data);
    dispatch(setGameSetting(setting));
    return setting;
  };

const guestAnswer = (): SettingAnswer => ({
  status: 1,
  message: 'success',
  reqLanguage: 'en',
  data: {
    title: "Let's Play Games!",
    sub_title: "It's time to break the record for the highest score",
    banner_title: 'Mini Games',
    banner_desc: "Dare to high score in Kelvo game? Let's play now!",
    banner_img: sitePicture('home-minigame'),
    game_url: CONST.minigames.url,
  },
});

export const getMiniGame = (payload?: RequestPayload) => loadSetting(() => API.miniGame<SettingAnswer>(payload));
export const getMiniGameGuest = () => loadSetting(guestAnswer);

export type MiniGameRequest = { minigameUrl?: string | null; gameUrlParam?: string | null };

export function getUriMiniGame({ minigameUrl, gameUrlParam }: MiniGameRequest) {
  if (!minigameUrl) return '';
  const bearer = `Bearer ${store.getState().profile.bearerToken}`;
  return createEncryptedUriForMiniGameParam(minigameUrl, bearer, gameUrlParam);
}

/**
 * The portal, or one of its games, with the user's sealed token. Ask for it at the press, since the seal is good for a
 * minute, and keep it out of logs. Rejects where the portal is unknown.
 */
export const gamesAddress =
  (gameUrlParam?: string): Thunk<string> =>
  async (dispatch, getState) => {
    const minigameUrl = getState().game.gameUrl || (await dispatch(underCover(getMiniGame()))).gameUrl;
    if (!minigameUrl) throw new Error('The games have no address');
    return getUriMiniGame({ minigameUrl, gameUrlParam });
  };

/** Anybody can write a link, and the portal trusts what the app has sealed: a link names games of the portal alone. */
export const gameOfLink = (gameUrl?: string) =>
  isOnHostOf(gameUrl, CONST.minigames.url) || /^\/[\w-]/.test(gameUrl ?? '') ? gameUrl : undefined;
