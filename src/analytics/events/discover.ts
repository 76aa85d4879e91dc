/*
 * Reports activity in the Discover tab, the full content list, articles and comics. Fixed names
 * come from the row factories, while three local builders assemble names at press time from a
 * prefix, a capitalised name part and an ending. The builders run once when the module loads and
 * return handlers that take the content kind or section name, plus optional params. Changing
 * namePart therefore renames events across all three families.
 */
import { helperGetEventName } from '@/utils/texts';
import { inProduction } from '../guards';
import type { Fields, Params } from '../params';
import { timeFirstStamp } from '../stamps';
import { event, eventWith, send } from './rows';

type Kind = 'article' | 'comic';
type Article = 'article_id' | 'article_title' | 'article_author';
type Reading = 'id' | 'title' | 'author';
type Comic = 'comic_id' | 'comic_title' | 'comic_author';
type Chapter = Comic | 'comic_chapter';

/** "komik populer" gives "KomikPopuler". */
const namePart = (text?: string | null) =>
  helperGetEventName(text)
    .split('_')
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join('');

/**
 * The kind and the ending are joined with no separator, so endings such as 'Headline_click' start
 * with a capital and carry their own underscores. The params go through unchanged and may be
 * omitted.
 */
const headline = (ending: string) =>
  inProduction((kind: Kind, params?: Params) => send(`KTDSC_${namePart(kind)}${ending}`, 'Discover', params));

/**
 * Takes free section text instead of a fixed kind, so the endings start with an underscore: "komik
 * populer" with '_seeAll' gives KTDSC_KomikPopuler_seeAll. Section titles feed straight into event
 * names, so a retitled section reports under a new name.
 */
const section = (ending: string) =>
  inProduction((name?: string | null, params?: Params) => send(`KTDSC_${namePart(name)}${ending}`, 'Discover', params));

/**
 * Same scheme as headline, but with the DSCALL_ prefix and the DiscoverAll screen, which keeps
 * full-list events apart from those of the Discover tab even where the kind matches.
 */
const fullList = (ending: string) =>
  inProduction((kind: Kind, params?: Params) => send(`DSCALL_${namePart(kind)}${ending}`, 'DiscoverAll', params));

export const analyticDiscover = {
  onPressSeeAllOnKTainment: event('KT_Article_seeAll', 'KTainment'),
  onPressArticleKTainment: eventWith<Article>('KT_Article_click', 'KTainment'),
  onPressAuthorKTainment: eventWith<Article>('KT_ArticleAuthor_click', 'KTainment'),
  onPressKTComic: eventWith<Comic>('KT_Comic_click', 'Discover'),
  onClickSeeAllComic: inProduction((screen?: string) => send('seeAllComic_click', screen)),
  onClickAuthorComicCard: inProduction((comic: Fields<'comic_id' | 'comic_name' | 'comic_author'>, screen?: string) =>
    send('authorComic_click', screen, comic),
  ),
  onLoadKTTabDiscover: event('KT_TabDiscover', 'KT_TabDiscover'),
  // The timestamp must be taken inside the arrow function, at each press; built like its
  // neighbours at module load, it would stay frozen at start-up time. Callers pass the kind alone
  // and cannot add params.
  onPressTabHeadlineDiscover: (kind: Kind) => headline('Tab_click')(kind, { timestamp: timeFirstStamp() }),
  onPressItemHeadlineDiscover: headline('Headline_click'),
  onPressAuthorHeadlineDiscover: headline('AuthorHeadline_click'),
  onPressSeeAllHeadlineDiscover: headline('Headline_seeAll'),
  onPressSeeAllDiscoverSection: section('_seeAll'),
  onPressItemDiscoverSection: section('_click'),
  onPressAuthorDiscoverSection: section('_author'),
  onLoadDiscoverAll: event('DSCALL_load'),
  onPressTabDiscoverAll: fullList('All_load'),
  onPressItemAllContent: fullList('All_click'),
  onPressAuthorAllContent: fullList('AuthorAll_click'),
  onPressFilterDiscoverAll: fullList('Filter_click'),
  onPressFilterConfirmDiscoverAll: fullList('Filter_confirm'),
  onPressSortDiscoverAll: fullList('Sort_click'),
  onPressSortConfirmDiscoverAll: fullList('Sort_confirm'),
  onPressViewModeComicDiscoverAll: inProduction((mode: 'grid' | 'list') =>
    send(`DSCALL_ComicView_${helperGetEventName(mode)}`, 'DiscoverAll'),
  ),
  onLoadArticle: event('Article_load', 'Article'),
  onReadCompleteArticle: eventWith<Reading>('Article_read', 'Article'),
  onPressScrollToTopArticle: eventWith<Reading>('Article_scrollToTop', 'Article'),
  onLoadComicLandingPage: event('Comic_LandingPage_load', 'Comic'),
  onLoadComicChapter: event('Comic_Chapter_load', 'Comic'),
  onPressReadComicLatesChapter: eventWith<Chapter>('Comic_ChapterLatest_click', 'Comic'),
  onPressReadComicChapter: eventWith<Chapter>('Comic_Chapter_click', 'Comic'),
  onPressRatingComic: inProduction(
    (mode: 'edit' | 'rating', rating: Fields<'comic_rate' | 'comic_id' | 'comic_title'>) =>
      send(mode === 'edit' ? 'Comic_rate_edit' : 'Comic_rate', 'Comic', rating),
  ),
  onClickComicLike: eventWith<Chapter>('Comic_like', 'Comic'),
  onPressReadingModeComic: eventWith<Comic | 'orientation', 'comic_chapter'>('Comic_orientation', 'Comic'),
  onClickComicShare: eventWith<Chapter>('Comic_share', 'Comic'),
  onReadCompleteComic: eventWith<Chapter>('Comic_read', 'Comic'),
};
