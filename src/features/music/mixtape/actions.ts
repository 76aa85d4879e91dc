import { API } from '@/api/API';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import {
  loadingTNX,
  setMixTapeSetting,
  setSongListA,
  setSongListB,
  type MixtapeSetting,
  type MixtapeSong,
  type SongStream,
} from '@/store/slices/mixtape';
import type { Thunk } from '@/store/types';
import { handleAsync } from '@/utils/values';
import type { SongListRequest, SongNotifyRequest, SongStreamRequest } from '../musicService';
import { songTransformer, transformSettingMixTape, type ServerMixtapeSetting, type ServerSong } from './records';

type SettingAnswer = ApiResponseBody<ServerMixtapeSetting | null | undefined>;

const loadSetting =
  (request: () => Promise<SettingAnswer>): Thunk<MixtapeSetting> =>
  async dispatch => {
    const [answer] = await handleAsync(request());
    if (!answer?.data) throw undefined;
    const setting = transformSettingMixTape(answer.data);
    dispatch(setMixTapeSetting(setting));
    return setting;
  };

export const getMixTapeSetting = (payload?: RequestPayload) =>
  loadSetting(() => API.settingTunevo<SettingAnswer>(payload));

export const getMixTapeSettingGuest = (payload?: RequestPayload) =>
  loadSetting(() => API.settingStrapiTunevo<SettingAnswer>(payload));

export const getSongList =
  (request: SongListRequest): Thunk<MixtapeSong[]> =>
  async dispatch => {
    const answer = await API.songList<{ dataList?: ServerSong[] | null } | undefined>(request);
    if (!answer?.dataList?.length) throw answer;
    const songs = answer.dataList.map(songTransformer);
    dispatch(request.type === 'A' ? setSongListA(songs) : setSongListB(songs));
    return songs;
  };

/** The music service has answered without a stream. */
export const SONG_REFUSED = 'getSongStream err';

export const getSongStream =
  (request: SongStreamRequest): Thunk<SongStream> =>
  async dispatch => {
    dispatch(loadingTNX(true));
    try {
      const answer = await API.songStream<SongStream | undefined>(request);
      if (!answer?.songId) throw SONG_REFUSED;
      return answer;
    } finally {
      dispatch(loadingTNX(false));
    }
  };

/** Nobody waits for it, and its failure is nobody's concern. */
export const sendTNXNotify =
  (request: SongNotifyRequest): Thunk<void> =>
  async () => {
    void handleAsync(API.songNotify(request));
  };
