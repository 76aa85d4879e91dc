import type { PageSection } from '@/features/hosts/sections';
import type { MiniGameItem } from '@/store/slices/game';
import type { Movie } from '@/store/slices/movie';
import type { PodcastAlbum } from '@/store/slices/podcast';
import { DL_KELVOSKOP, DL_MINIGAME, DL_PODCAST_DETAIL, DL_PODCAST_LANDING } from '@/utils/constants';
import { getParamsFromLinking } from '@/utils/links';

type Loaded = {
  sections: PageSection[];
  movie: Movie | [] | null;
  albums: PodcastAlbum[];
  portal: string;
};

export type Landing =
  | { kind: 'wait' | 'drop' }
  | { kind: 'film'; movie: Movie }
  | { kind: 'section'; index: number }
  | { kind: 'podcast'; album: PodcastAlbum }
  | { kind: 'game'; gameUrl?: MiniGameItem['gameUrl'] };

const wait: Landing = { kind: 'wait' };

/** What a link that was kept for this tab leads to, with what has been loaded so far. */
export function landingOf(link: string, { sections, movie, albums, portal }: Loaded): Landing {
  const params = getParamsFromLinking(link);
  if (!params) return { kind: 'drop' };
  const { type, ktainmentType, playlistId } = params;
  const isAbout = (kind: string) => type === kind || ktainmentType === kind;
  const placeOf = (...prefixes: string[]) =>
    sections.findIndex(section => section.isShowSection === true && prefixes.includes(section.sectionPrefix));
  const isShown = (prefix: string) => placeOf(prefix) >= 0;

  if (isAbout(DL_KELVOSKOP)) {
    const film = movie && 'streamUrl' in movie ? movie : undefined;
    if (!film || !isShown('kelvoskop')) return wait;
    // The link that the cinema shares names no film.
    if (!params.url) return { kind: 'section', index: placeOf('kelvoskop') };
    return film.streamUrl.includes(params.url) ? { kind: 'film', movie: film } : wait;
  }

  if (type === DL_PODCAST_DETAIL || isAbout(DL_PODCAST_LANDING)) {
    if (!playlistId) {
      const index = placeOf('toppodcast', 'podcast');
      return index < 0 ? wait : { kind: 'section', index };
    }
    const album = albums.find(entry => String(entry.playlistId) === playlistId);
    return album ? { kind: 'podcast', album: { ...album, autoPlaySongId: params.songId } } : wait;
  }

  if (isAbout(DL_MINIGAME)) {
    return portal && isShown('mini-games') ? { kind: 'game', gameUrl: params.gameUrl } : wait;
  }

  // A side of the mixtape is the player's to find.
  return params.playlistSide || params.skipClear === '1' ? wait : { kind: 'drop' };
}
