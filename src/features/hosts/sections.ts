import type { Language } from '@/languages/types';
import type { SettingPage, SettingSection } from '@/store/slices/dashboard';
import type { DiscoverSection } from '@/store/slices/news';
import { mappingChipPages } from '@/utils/chipPages';
import { DISCOVER_TYPE_COMIC } from '@/utils/constants';
import { sortingSection } from '@/utils/lists';

export type Chip = { id: string; title: string };

/** Chip n stands for section n. One without a title is not drawn. */
export type TabSetting<Section> = { sections: Section[]; chips: Chip[] };

export type PageSection = Pick<SettingSection, 'sectionPrefix'> & Partial<SettingSection>;
export type FeedSection = Pick<DiscoverSection, 'id' | 'cardingType' | 'discoverType' | 'sectionName'> &
  Partial<DiscoverSection>;

const NOTHING = { sections: [], chips: [] };

const DEFAULT_PLAY_SECTIONS = ['mixtape', 'toppodcast', 'podcast', 'kelvoskop', 'mini-games', 'video'];

const TRENDING: FeedSection = {
  id: 'tab_panel',
  cardingType: 'tab_panel',
  discoverType: 'tab_panel',
  sectionName: { id: 'Artikel Trending', en: 'Trending Articles' },
};

const PROFILE: PageSection = {
  sectionOrder: 0,
  sectionName: 'Profile',
  sectionPrefix: 'top_profile',
  sectionTitle: { en: '', id: '' },
};

const shown = (sections: SettingSection[]) =>
  sections.filter(section => section.isShowSection === true).sort((a, b) => sortingSection(a, b, 'sectionOrder'));

/** A page that has not arrived shows the usual sections, with bars in place of their titles. */
export const shownSections = (page: SettingPage | undefined, usual: string[]): PageSection[] =>
  page?.sections ? shown(page.sections) : usual.map(sectionPrefix => ({ sectionPrefix }));

const withChips = (sections: PageSection[], lang: Language, exclude: unknown[]): TabSetting<PageSection> => ({
  sections,
  chips: mappingChipPages({ lang, data: sections, keys: { id: 'sectionPrefix', title: 'sectionTitle' }, exclude }).map(
    ({ id, title }) => ({ id: String(id), title }),
  ),
});

type PlayContents = Record<'hasMusic' | 'hasFilms' | 'hasGames', boolean> & { emptySections?: readonly string[] };

export function playSetting(
  page: SettingPage | undefined,
  lang: Language,
  { hasMusic, hasFilms, hasGames, emptySections = [] }: PlayContents,
): TabSetting<PageSection> {
  if (!page) return NOTHING;
  return withChips(shownSections(page, DEFAULT_PLAY_SECTIONS), lang, [
    !hasMusic && 'mixtape',
    !hasFilms && 'kelvoskop',
    !hasGames && 'mini-games',
    ...emptySections,
  ]);
}

export function discoverSetting(feed: DiscoverSection[], lang: Language): TabSetting<FeedSection> {
  if (feed.length === 0) return NOTHING;
  const isComic = (section: DiscoverSection) => section.discoverType === DISCOVER_TYPE_COMIC;
  const articles = feed
    .filter(section => !isComic(section) && (section.listArticles.length > 0 || section.isAwaited || section.isLost))
    .sort((a, b) => sortingSection(a, b, 'order'));
  const sections = [TRENDING, ...feed.filter(isComic).slice(0, 1), ...articles];
  const chips = mappingChipPages({ lang, data: sections, keys: { id: 'id', title: 'sectionName' } });
  return { sections, chips: chips.map(({ id, title }) => ({ id: String(id), title })) };
}

export function spaceSetting(page: SettingPage | undefined, lang: Language): TabSetting<PageSection> {
  if (!page) return NOTHING;
  return withChips([PROFILE, ...shown(page.sections ?? [])], lang, ['badges', 'banner', 'idea-banner', 'top_profile']);
}
