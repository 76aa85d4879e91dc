/*
 * Opens the comic pages that a link names, but only while the DISCOVER switch, read from the store
 * on each call, is on.
 */
import { isSwitchOn } from '@/features/settings/switches';
import { AppRouteNavigate, AppRoutePushStack, AppRouteReset } from '@/navigation/reference';
import type { RouteEntry } from '@/navigation/routes';
import { store } from '@/store/store';
import type { LinkRun } from './types';

const hasDiscover = () => isSwitchOn(store.getState().setting.featureStatus, 'DISCOVER');

/** The list opens the comic that the link names. Back from it lies the inbox, or else the hub. */
export function openComics({ params: { comicId }, option }: LinkRun) {
  if (!hasDiscover()) return;
  const list: RouteEntry = { name: 'DISCOVERALL', params: { screen: 'COMICLIST', params: { comicId } } };
  // The reset replaces whatever was open, while the push leaves the inbox beneath the list.
  if (option.page === 'NOTIFICATION') AppRoutePushStack([list]);
  else AppRouteReset({ routes: [{ name: 'DASHBOARD', params: { screen: 'KTAINMENT' } }, list] });
}

/**
 * The parameter is comic_id here and comicId for the list; neither function reads the other's
 * spelling.
 */
export function openComicPreview({ params: { comic_id } }: LinkRun) {
  if (hasDiscover()) AppRouteNavigate('COMICPREVIEW', { comic_id });
}

export function openComicChapter({ params: { comic_id, chapter_id } }: LinkRun) {
  if (hasDiscover()) AppRouteNavigate('COMICDETAIL', { comic_id, chapter_id });
}
