import { AppRoutePushStack, AppRouteReset } from '@/navigation/reference';
import { runtimeRoute, type RouteEntry } from '@/navigation/routes';
import { hasSwitch, isSubscriber, knownSwitches } from './conditions';
import type { LinkRun } from './types';

/** What the opened list shows as soon as it has it. Nothing is handed over for a link that names none. */
const wanted = (key: 'articleId' | 'comicId' | 'campaignType', { params }: LinkRun) =>
  params[key] ? { [key]: params[key] } : undefined;

const homeOnHub: RouteEntry = { name: runtimeRoute('DASHBOARD'), params: { screen: 'KTAINMENT' } };

export const openDiscover = (run: LinkRun) =>
  AppRoutePushStack([{ name: 'KTAINMENTDETAIL', params: { screen: 'DISCOVER', params: wanted('articleId', run) } }]);

export const openArticle = ({ params }: LinkRun) =>
  AppRoutePushStack([{ name: 'DISCOVERDETAIL', params: { article_id: params.id } }]);

export function openComics(run: LinkRun) {
  const comics: RouteEntry = {
    name: runtimeRoute('DISCOVERALL'),
    params: { screen: 'COMICLIST', params: wanted('comicId', run) },
  };
  if (run.option.page === 'NOTIFICATION') AppRoutePushStack([comics]);
  else AppRouteReset({ routes: [homeOnHub, comics] });
}

export const openComic = ({ params }: LinkRun) =>
  AppRoutePushStack([{ name: runtimeRoute('COMICPREVIEW'), params: { comic_id: params.comic_id } }]);

export const openComicChapter = ({ params }: LinkRun) =>
  AppRoutePushStack([
    { name: runtimeRoute('COMICDETAIL'), params: { comic_id: params.comic_id, chapter_id: params.chapter_id } },
  ]);

export const openCampaigns = (run: LinkRun) =>
  AppRoutePushStack([{ name: runtimeRoute('CAMPAIGNLIST'), params: wanted('campaignType', run) }]);

/** The switch is missing on servers that have always had stamps. */
export function openStamps({ profile }: LinkRun) {
  if (knownSwitches()?.KSTAMP_MISSION && !hasSwitch('KSTAMP_MISSION')) return;
  // That home page sends everybody else to their own.
  if (isSubscriber(profile)) AppRouteReset({ routes: [homeOnHub, { name: 'KSTAMP' }] });
  else AppRoutePushStack([{ name: 'KSTAMP' }]);
}
