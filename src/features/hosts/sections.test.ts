import type { SettingPage, SettingSection } from '@/store/slices/dashboard';
import type { DiscoverSection } from '@/store/slices/news';
import { discoverSetting, playSetting, spaceSetting, type Chip } from './sections';

const titled = (name: string) => ({ id: name.toUpperCase(), en: '-' });

const pageOf = (...sections: [prefix: string, order: number, isShown?: boolean][]) =>
  ({
    sections: sections.map(
      ([sectionPrefix, sectionOrder, isShowSection = true]) =>
        ({ sectionPrefix, sectionOrder, isShowSection, sectionTitle: titled(sectionPrefix) }) as SettingSection,
    ),
  }) as SettingPage;

const feedOf = (...sections: [id: string, discoverType: string, order: number, articles: number][]) =>
  sections.map(
    ([id, discoverType, order, length]) =>
      ({
        id,
        discoverType,
        order,
        sectionName: titled(id),
        listArticles: Array.from({ length }, () => ({})),
      }) as DiscoverSection,
  );

const play = pageOf(['mini-games', 10], ['video', 2, false], ['mixtape', 9], ['kelvoskop', 11]);

test.each<[string, { chips: Chip[] }, string[]]>([
  ['no page', spaceSetting(undefined, 'id'), []],
  [
    'the community',
    spaceSetting(pageOf(['leaderboard', 3], ['badges', 1], ['banner', 2, false]), 'en'),
    ['top_profile:', 'badges:', 'leaderboard:LEADERBOARD'],
  ],
  [
    'play without games',
    playSetting(play, 'id', { hasMusic: true, hasFilms: true, hasGames: false }),
    ['mixtape:MIXTAPE', 'mini-games:', 'kelvoskop:KELVOSKOP'],
  ],
  [
    'play without music and films',
    playSetting(play, 'id', { hasMusic: false, hasFilms: false, hasGames: true }),
    ['mixtape:', 'mini-games:MINI-GAMES', 'kelvoskop:'],
  ],
  [
    'discover',
    discoverSetting(
      feedOf(
        ['b', 'article', 2, 1],
        ['bare', 'article', 0, 0],
        ['c', 'comic', 9, 0],
        ['d', 'comic', 3, 1],
        ['a', 'article', 1, 1],
      ),
      'en',
    ),
    ['tab_panel:Trending Articles', 'c:C', 'a:A', 'b:B'],
  ],
])('the chips of %s', (_, { chips }, expected) => {
  expect(chips.map(({ id, title }) => `${id}:${title}`)).toEqual(expected);
});
