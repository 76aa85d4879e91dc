import { dataOf, isSuccessAsNumberOrText } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { setGameList, setGameSetting, type MiniGameItem } from '@/store/slices/game';
import type { Thunk } from '@/store/types';
import { miniGameGuestRecord, miniGameListGuestRecord } from './guestAnswers';
import {
  formatListMiniGames,
  transformMiniGame,
  type MiniGameSetting,
  type ServerGame,
  type ServerGameSetting,
} from './records';

type SettingAnswer = ApiResponseBody<ServerGameSetting | ServerGameSetting[] | undefined>;
type ListAnswer = ApiResponseBody<ServerGame[] | undefined>;

const loadSetting =
  (source: () => SettingAnswer | Promise<SettingAnswer>): Thunk<MiniGameSetting> =>
  async dispatch => {
    const answer = await source();
    if (!isSuccessAsNumberOrText(answer)) throw 'error';
    const setting = transformMiniGame(Array.isArray(answer.data) ? answer.data[0] : answer.data);
    dispatch(setGameSetting(setting));
    return setting;
  };

const loadList =
  (source: (language: string) => ListAnswer | Promise<ListAnswer>): Thunk<MiniGameItem[]> =>
  async (dispatch, getState) => {
    const games = formatListMiniGames(dataOf(await source(getState().profile.languagePreference)));
    dispatch(setGameList(games));
    return games;
  };

export const getMiniGame = (payload?: RequestPayload) => loadSetting(() => API.miniGame<SettingAnswer>(payload));
export const getMiniGameGuest = () => loadSetting(miniGameGuestRecord);

export const getListMiniGames = (payload?: RequestPayload) => loadList(() => API.getMiniGamesList<ListAnswer>(payload));
export const getListMiniGamesGuest = () => loadList(miniGameListGuestRecord);
