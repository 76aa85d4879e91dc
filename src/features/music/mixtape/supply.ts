import type { AppDispatch, RootState } from '@/store/types';
import {
  setTrackData,
  type MixtapePlaylist,
  type MixtapeSong,
  type MixtapeTrack,
  type SongStream,
} from '@/store/slices/mixtape';
import { unasked } from '@/store/visits';
import { getTNXPlayIdFromLocalStorage, setTNXPlayIdToLocalStorage, type PlayedSongs } from '@/utils/storage';
import { handleAsync } from '@/utils/values';
import { songListRequest, songStreamRequest } from '../musicService';
import { getSongList, getSongStream, SONG_REFUSED } from './actions';
import { placeAfter, toTrack } from './side';

const streams = new WeakMap<object, SongStream>();

/** The playlist that a list of songs is of: the operator may give a side another one at any time. */
const playlists = new WeakMap<readonly MixtapeSong[], MixtapePlaylist['playlistId']>();

/** What the music service said of a queued track. It outlives the controller that queued it, as the track does. */
export const streamOf = (track: object | undefined) => track && streams.get(track);

/** Nothing when there is no record, or none that can be read. */
async function readRecord(): Promise<PlayedSongs> {
  const [stored] = await handleAsync(getTNXPlayIdFromLocalStorage());
  return typeof stored === 'object' ? stored : {};
}

const recordOf = (side: string) => (side === 'A' ? 'songIdSideA' : 'songIdSideB');

/** Remembers a song that has ended, for the next time its side is played. */
export async function rememberSong(side: string, songId: string | number) {
  const stored = await readRecord();
  const record = { songIdSideA: 0, songIdSideB: 0, ...stored, [recordOf(side)]: songId };
  await handleAsync(setTNXPlayIdToLocalStorage(record));
}

interface Shelf {
  dispatch: AppDispatch;
  getState: () => RootState;
}

/** The songs of one side, handed out one after the other. The player says by itself when there are none. */
export function createSupply(side: MixtapePlaylist, { dispatch, getState }: Shelf) {
  const name = side.playlistSide || 'A';
  let place = 0;
  let prepared: MixtapeTrack | undefined;
  let refused: string | number | undefined;

  function getSongs() {
    const { songListA, songListB } = getState().mixtape;
    const songs = name === 'A' ? songListA : songListB;
    return playlists.get(songs) === side.playlistId ? songs : [];
  }

  return {
    side,
    name,
    getSongs,

    async loadSongs() {
      if (getSongs().length > 0) return true;
      const [songs] = await handleAsync(
        dispatch(unasked(getSongList(songListRequest(getState().mixtape.setting, side.playlistId, name)))),
      );
      if (songs) playlists.set(songs, side.playlistId);
      return Boolean(songs);
    },

    /** Goes on after the song that was heard last, on this run or an earlier one. */
    async resume() {
      const next = placeAfter(getSongs(), (await readRecord())[recordOf(name)]);
      place = next < getSongs().length ? next : 0;
    },

    /** Goes on after a song, and answers whether it is one of this side. */
    continueAfter(songId: string | number | undefined) {
      const next = placeAfter(getSongs(), songId);
      if (next > 0) place = next;
      return next > 0;
    },

    /** Fetches the next track, if the side has one. Rejects when there is no stream, and then stays at this song. */
    async prepare() {
      while (place < getSongs().length) {
        const at = place;
        const song = getSongs()[at];
        // Counted before the wait, during which the place may be set anew.
        place += 1;
        const { setting } = getState().mixtape;
        const [stream, failure] = await handleAsync(
          dispatch(unasked(getSongStream(songStreamRequest(setting, song.songId)))),
        );
        if (!stream) {
          // Nobody would get beyond a song that is refused for good.
          if (failure === SONG_REFUSED && refused === song.songId) continue;
          if (failure === SONG_REFUSED) refused = song.songId;
          if (place === at + 1) place = at;
          throw failure;
        }
        prepared = toTrack(song, stream, setting.imageKaset);
        if (!prepared) continue;
        streams.set(prepared, stream);
        dispatch(setTrackData(prepared));
        return;
      }
    },

    isPrepared: () => prepared !== undefined,

    /** Hands the fetched track out, once. */
    take() {
      const track = prepared;
      prepared = undefined;
      return track;
    },
  };
}

export type Supply = ReturnType<typeof createSupply>;
