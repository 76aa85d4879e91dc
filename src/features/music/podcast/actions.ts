import { isSuccessAsNumberOrText } from '@/api/answers';
import { API } from '@/api/API';
import type { Operation, RequestPayload } from '@/api/types';
import type { PlainAction } from '@/store/createSlice';
import type { SongStream } from '@/store/slices/mixtape';
import {
  setPodcastAlbumList,
  setPodcastAudioPlaylist,
  setPodcastAudioStream,
  setTopPodcast,
  type PodcastAlbum,
  type PodcastTrack,
} from '@/store/slices/podcast';
import type { Thunk } from '@/store/types';
import { APP_CODE_PODCAST_SELECTION, APP_CODE_PODCAST_TOP } from '@/utils/constants';
import { handleAsync } from '@/utils/values';
import type { SongListRequest, SongNotifyRequest, SongStreamRequest } from '../musicService';
import { transformPodcastAlbumList, transformPodcastPlaylist, type ServerAlbum, type ServerEpisode } from './records';

export type AlbumRequest = RequestPayload & { isGuestMode?: boolean };

type ServerAlbums = (ServerAlbum | null)[];

/** The content service sends a bare list, the backend its usual body. */
type AlbumAnswer = ServerAlbums | { status?: number | string; data?: ServerAlbums | null } | undefined;

function albumsOf(answer: AlbumAnswer) {
  const body = Array.isArray(answer) && answer.length > 0 ? { status: 1, data: answer } : answer;
  if (!body || Array.isArray(body) || !isSuccessAsNumberOrText(body)) throw answer;
  return (body.data ?? []).filter(album => album !== null);
}

/** An album's pictures belong to its episodes by their places, so they come with their nulls. */
const readAlbums = async (operation: Operation, payload: AlbumRequest | undefined, type: string) =>
  albumsOf(await operation<AlbumAnswer>({ ...payload, keepsNulls: true })).map(album =>
    transformPodcastAlbumList(album, type),
  );

const albumLoader =
  (type: string, keep: (albums: PodcastAlbum[]) => PlainAction) =>
  (operation: Operation, payload?: AlbumRequest): Thunk<PodcastAlbum[]> =>
  async dispatch => {
    const albums = await readAlbums(operation, payload, type);
    dispatch(keep(albums));
    return albums;
  };

const loadSelection = albumLoader(APP_CODE_PODCAST_SELECTION, setPodcastAlbumList);
const loadTop = albumLoader(APP_CODE_PODCAST_TOP, setTopPodcast);

const selectionFor = (isGuestMode?: boolean) => (isGuestMode ? API.getPodcastsStrapi : API.getPodcasts);

export const getPodcastAlbumlist = (payload?: AlbumRequest) =>
  loadSelection(selectionFor(payload?.isGuestMode), payload);

/** Stores nothing, since the lists are other pages'. */
export const findPodcastAlbum =
  (id: PodcastAlbum['id'], isGuestMode: boolean): Thunk<PodcastAlbum | undefined> =>
  async () =>
    (await readAlbums(selectionFor(isGuestMode), { params: { id } }, APP_CODE_PODCAST_SELECTION)).at(0);

export const getPodcastAlbumlistGuest = (payload?: AlbumRequest) => loadSelection(API.getPodcastsStrapiGuest, payload);

export const getTopPodcast = (payload?: AlbumRequest) => loadTop(API.getPodcasts, payload);

export const getTopPodcastGuest = (payload?: AlbumRequest) => loadTop(API.getPodcastsStrapiGuest, payload);

export const getPodcastAudioList =
  (request: SongListRequest): Thunk<PodcastTrack[]> =>
  async dispatch => {
    const answer = await API.songList<{ dataList?: ServerEpisode[] | null } | undefined>(request);
    if (!answer?.dataList?.length) throw answer;
    const episodes = answer.dataList.map(transformPodcastPlaylist);
    dispatch(setPodcastAudioPlaylist(episodes));
    return episodes;
  };

export const getPodcastAudioStream =
  (request: SongStreamRequest): Thunk<SongStream | undefined> =>
  async dispatch => {
    const [stream, failure] = await handleAsync(API.songStream<SongStream | undefined>(request));
    if (failure) throw new Error(String(failure));
    if (!stream) return undefined;
    if (!stream.songId) throw new Error('Song id not found');
    dispatch(setPodcastAudioStream(stream));
    return stream;
  };

/** Nobody waits for it, and its failure is nobody's concern. */
export const sendPodcastNotify =
  (request: SongNotifyRequest): Thunk<void> =>
  async () => {
    void handleAsync(API.podcastAudioNotify(request));
  };
