import type { MixtapePlaylist, MixtapeSetting, MixtapeSong, MixtapeTrack, SongStream } from '@/store/slices/mixtape';
import { APP_CODE_MIXTAPE_A, APP_CODE_MIXTAPE_B } from '@/utils/constants';

type Id = string | number | null | undefined;

/** The side that was chosen last: the second entry for "B", whatever side that names. */
export const chosenSide = ({ playlist }: MixtapeSetting, selected: string): MixtapePlaylist | undefined =>
  playlist[selected === 'B' ? 1 : 0] ?? playlist[0];

export const sideNamed = ({ playlist }: MixtapeSetting, side?: string) =>
  playlist.find(({ playlistSide }) => playlistSide === side);

/** The place after this song, or the first one when the song is unknown. */
export const placeAfter = (songs: readonly MixtapeSong[], id: Id) =>
  songs.findIndex(({ songId }) => parseInt(String(songId), 10) === parseInt(String(id), 10)) + 1;

/** Nothing for a song that lacks what the lock screen has to show. */
export function toTrack(song: MixtapeSong, stream: SongStream, artwork: string): MixtapeTrack | undefined {
  const { songId, streamingUrl, songName, albumName, artistName } = { ...song, ...stream };
  if (!songName || !albumName || !artistName) return undefined;
  return { id: songId, url: streamingUrl, title: songName, album: albumName, artist: artistName, artwork };
}

const missions = new Map([
  ['A', APP_CODE_MIXTAPE_A],
  ['B', APP_CODE_MIXTAPE_B],
] as const);

export const missionOfSide = (side: string) => missions.get(side as 'A' | 'B');
