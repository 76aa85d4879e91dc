import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { navigateToJoinKelvo } from '@/features/account/guestModeHelper';
import type { FeedSection } from '@/features/hosts/sections';
import { openWebsite } from '@/features/web/outsideLinks';
import { AppRouteNavigate } from '@/navigation/reference';
import { setSelectComic, type Comic } from '@/store/slices/comic';
import { setSelectedNewsPartner, type DiscoverArticle } from '@/store/slices/news';
import { store } from '@/store/store';
import { DISCOVER_TYPE_COMIC, DISCOVER_TYPE_TRENDING } from '@/utils/constants';
import { articleReport, openArticle } from '../articles/opening';

type OnArticle = (article: DiscoverArticle) => unknown;
type OnComic = (comic: Comic) => unknown;

/** "Headline" is the panel on top of the feed. */
export type FeedPresses = Record<
  'onPressArticle' | 'onPressBrand' | 'onPressArticleHeadline' | 'onPressBrandHeadline',
  OnArticle
> &
  Record<'onPressComic' | 'onPressComicCompany' | 'onPressComicHeadline' | 'onPressComicCompanyHeadline', OnComic> & {
    onPressSection: (section: FeedSection) => unknown;
    onPressAllArticle: () => unknown;
    onPressAllComic: () => unknown;
  };

const sections = () => store.getState().news.discoverSection;
const sectionNameOf = ({ categoryId }: DiscoverArticle) =>
  sections().find(({ id }) => id === categoryId)?.sectionName.id;
const comicSectionName = () =>
  sections().find(({ discoverType }) => discoverType === DISCOVER_TYPE_COMIC)?.sectionName.id || 'Komik Populer';

const comicReport = ({ id, title, company }: Comic) => ({
  comic_id: id,
  comic_title: title,
  comic_author: company.name,
});

function openComic(comic: Comic, params = {}) {
  store.dispatch(setSelectComic(comic));
  AppRouteNavigate('COMICPREVIEW', params);
}

const openAll = (screen: 'COMICLIST' | 'DISCOVERALLNEWS') => AppRouteNavigate('DISCOVERALL', { screen });

export const memberPresses: FeedPresses = {
  onPressArticle(article) {
    const name = sectionNameOf(article);
    openArticle(article, { source: 'discover' });
    Analytic.onPressItemDiscoverSection(name, articleReport(article));
    insider.onClickDiscoverSection({ articleId: article.id, userId: store.getState().profile.id, name });
  },
  onPressBrand(article) {
    Analytic.onPressAuthorDiscoverSection(sectionNameOf(article), articleReport(article));
    return openWebsite(article.website);
  },
  onPressSection({ id, discoverType, sectionName }) {
    const isComic = discoverType === DISCOVER_TYPE_COMIC;
    if (!isComic) store.dispatch(setSelectedNewsPartner(id));
    Analytic.onPressSeeAllDiscoverSection(sectionName.id);
    openAll(isComic ? 'COMICLIST' : 'DISCOVERALLNEWS');
  },
  onPressComic(comic) {
    Analytic.onPressItemDiscoverSection(comicSectionName(), comicReport(comic));
    openComic(comic);
  },
  onPressComicCompany(comic) {
    Analytic.onPressAuthorDiscoverSection(comicSectionName(), comicReport(comic));
    return openWebsite(comic.company.url);
  },
  onPressArticleHeadline(article) {
    Analytic.onPressItemHeadlineDiscover('article', { ...articleReport(article), article_author: article.author });
    openArticle(article, { source: 'discover' });
  },
  onPressBrandHeadline(article) {
    Analytic.onPressAuthorHeadlineDiscover('article', articleReport(article));
    return openWebsite(article.website);
  },
  onPressComicHeadline(comic) {
    Analytic.onPressItemHeadlineDiscover('comic', comicReport(comic));
    openComic(comic);
  },
  onPressComicCompanyHeadline(comic) {
    Analytic.onPressAuthorHeadlineDiscover('comic', comicReport(comic));
    return openWebsite(comic.company.url);
  },
  onPressAllArticle() {
    Analytic.onPressSeeAllHeadlineDiscover('article');
    const trending = sections().find(({ discoverType }) => discoverType === DISCOVER_TYPE_TRENDING);
    if (!trending?.id) return;
    store.dispatch(setSelectedNewsPartner(trending.id));
    openAll('DISCOVERALLNEWS');
  },
  onPressAllComic() {
    Analytic.onPressSeeAllHeadlineDiscover('comic');
    openAll('COMICLIST');
  },
};

const openGuestArticle: OnArticle = article => openArticle(article, { source: 'discover', isGuest: true });
const openGuestComic: OnComic = comic =>
  comic.isGuestModeContent ? openComic(comic, { isGuestMode: true }) : navigateToJoinKelvo();
const openArticleSite: OnArticle = ({ website }) => openWebsite(website);
const openComicSite: OnComic = ({ company }) => openWebsite(company.url);

export const guestPresses: FeedPresses = {
  onPressArticle: openGuestArticle,
  onPressArticleHeadline: openGuestArticle,
  onPressBrand: openArticleSite,
  onPressBrandHeadline: openArticleSite,
  onPressComic: openGuestComic,
  onPressComicHeadline: openGuestComic,
  onPressComicCompany: openComicSite,
  onPressComicCompanyHeadline: openComicSite,
  onPressSection: navigateToJoinKelvo,
  onPressAllArticle: navigateToJoinKelvo,
  onPressAllComic: navigateToJoinKelvo,
};
