import type { RequestPayload } from '@/api/types';
import type { MixtapeSetting, SongStream } from '@/store/slices/mixtape';

type Id = string | number;
type Keyed<Params> = RequestPayload & { headers: { apikey: string }; params: Params };

/** `type` is the side whose list it fills; podcasts leave it out. */
export type SongListRequest = Keyed<{ playlistId: Id; userId: string }>;
export type SongStreamRequest = Keyed<{ L_UID: string; bitrate: string; songId: Id }>;
export type SongNotifyRequest = Keyed<{
  urlNotify: string;
  sessionId: string;
  channelCd: string;
  listeningRate: number;
}>;

/** Less than this is no listening. */
const LEAST_SECONDS = 10;

const keyOf = ({ baseApiKey }: MixtapeSetting) => ({ apikey: baseApiKey });

export const songListRequest = (setting: MixtapeSetting, playlistId: Id, side?: string): SongListRequest => ({
  headers: keyOf(setting),
  params: { playlistId, userId: setting.baseUserId },
  ...(side && { type: side }),
});

export const songStreamRequest = (setting: MixtapeSetting, songId: Id): SongStreamRequest => ({
  headers: keyOf(setting),
  params: { L_UID: setting.baseUserId, bitrate: 'BR0096', songId },
});

type Heard = { position?: number; duration?: number };

/** Nothing for a song that was hardly heard. */
export function songNotifyRequest(
  setting: MixtapeSetting,
  stream: SongStream | null | undefined,
  { position = 0, duration = 0 }: Heard,
): SongNotifyRequest | undefined {
  if (!stream || !(position > LEAST_SECONDS) || !(duration > 0)) return undefined;
  return {
    headers: keyOf(setting),
    params: {
      urlNotify: stream.notifyUrl,
      sessionId: stream.sessionId,
      channelCd: 'CH0025',
      listeningRate: Math.round((position / duration) * 100),
    },
  };
}
