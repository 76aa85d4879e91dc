import { gameOfLink } from '@/features/web/gamesPortal';
import type { Movie } from '@/store/slices/movie';
import type { PodcastAlbum } from '@/store/slices/podcast';
import { build } from '@/config/build';
import { landingOf } from './link';

const movie = { id: 1, streamUrl: 'https://films.example/watch/dawn' } as Movie;
const albums = [{ playlistId: '7' }, { playlistId: '12' }] as PodcastAlbum[];
const sections = ['video', 'kelvoskop', 'mini-games', 'podcast'].map(sectionPrefix => ({
  sectionPrefix,
  isShowSection: true,
}));
const loaded = { sections, movie, albums, portal: 'https://games.example' };
const empty = { ...loaded, movie: null, albums: [], portal: '' };

test.each([
  ['type=kelvoskop&url=watch/dawn', { kind: 'film', movie }],
  ['type=kelvoskop&url=watch/dusk', { kind: 'wait' }],
  ['type=kelvoskop', { kind: 'section', index: 1 }],
  ['type=podcast&playlistId=12&songId=3', { kind: 'podcast', album: { playlistId: '12', autoPlaySongId: '3' } }],
  ['ktainmentType=podcast&playlistId=9', { kind: 'wait' }],
  ['type=podcast', { kind: 'section', index: 3 }],
  ['type=minigame&gameUrl=https://games.example/play/cat', { kind: 'game', gameUrl: 'https://games.example/play/cat' }],
  ['type=minigame&gameUrl=%2Fplay%2Fcat', { kind: 'game', gameUrl: '/play/cat' }],
  ['type=mixtape&playlistSide=B', { kind: 'wait' }],
  ['type=mixtape', { kind: 'drop' }],
  ['type=mixtape&skipClear=1', { kind: 'wait' }],
])('"%s" lands', (query, landing) => {
  expect(landingOf(`kelvo://deeplink?${query}`, loaded)).toEqual(landing);
});

test.each(['type=kelvoskop&url=watch', 'type=podcast&playlistId=12', 'type=minigame'])(
  '"%s" waits for its content, and for its section',
  query => {
    expect(landingOf(`kelvo://deeplink?${query}`, empty)).toEqual({ kind: 'wait' });
    if (!query.includes('podcast')) {
      expect(landingOf(`kelvo://deeplink?${query}`, { ...loaded, sections: [] })).toEqual({ kind: 'wait' });
    }
  },
);

test.each([
  [`${build.URL_MINI_GAMES}/play/cat`, true],
  ['/play/cat', true],
  ['https://evil.example/play/cat', false],
  ['//evil.example', false],
])('a link may name the game %s: %s', (address, expected) => {
  expect(gameOfLink(address)).toBe(expected ? address : undefined);
});
