import { dataOf } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { setGameList, type MiniGameItem } from '@/store/slices/game';
import type { Thunk } from '@/store/types';
import { miniGameListGuestRecord } from './guestAnswers';
import { formatListMiniGames, type ServerGame } from './records';

type ListAnswer = ApiResponseBody<ServerGame[] | undefined>;

const loadList =
  (source: (language: string) => ListAnswer | Promise<ListAnswer>): Thunk<MiniGameItem[]> =>
  async (dispatch, getState) => {
    const games = formatListMiniGames(dataOf(await source(getState().profile.languagePreference)));
    dispatch(setGameList(games));
    return games;
  };

export const getListMiniGames = (payload?: RequestPayload) => loadList(() => API.getMiniGamesList<ListAnswer>(payload));
export const getListMiniGamesGuest = () => loadList(miniGameListGuestRecord);
