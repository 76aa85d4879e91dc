import { isSuccessAsNumberOrText } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { setGameSetting } from '@/store/slices/game';
import type { Thunk } from '@/store/types';

type Field = 'title' | 'sub_title' | 'banner_title' | 'banner_desc' | 'banner_img' | 'game_url';
type ServerGameSetting = Partial<Record<Field, string | null>>;

export const transformMiniGame = (record?: ServerGameSetting | null) => ({
  title: record?.title ?? '',
  subTitle: record?.sub_title ?? '',
  bannerTitle: record?.banner_title ?? '',
  bannerDesc: record?.banner_desc ?? '',
  bannerImg: record?.banner_img ?? '',
  gameUrl: record?.game_url ?? '',
});

export type MiniGameSetting = ReturnType<typeof transformMiniGame>;

export const getMiniGame =
  (payload?: RequestPayload): Thunk<MiniGameSetting> =>
  async dispatch => {
    const answer = await API.miniGame<ApiResponseBody<ServerGameSetting | ServerGameSetting[] | undefined>>(payload);
    if (!isSuccessAsNumberOrText(answer)) throw 'error';
    const setting = transformMiniGame(Array.isArray(answer.data) ? answer.data[0] : answer.data);
    dispatch(setGameSetting(setting));
    return setting;
  };
