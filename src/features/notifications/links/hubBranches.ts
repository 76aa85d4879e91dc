import { CONST } from '@/config/CONST';
import { openPodcast } from '@/features/music/podcast/opening';
import { gameAt, visitGames } from '@/features/stamps/games/visit';
import { gameOfLink, getUriMiniGame } from '@/features/web/gamesPortal';
import { AppRoutePushStack } from '@/navigation/reference';
import { keepDeeplinkForHub } from '@/store/slices/deeplink';
import { store } from '@/store/store';
import { isOnHostOf } from '@/utils/addresses';
import { handleAsync } from '@/utils/values';
import { hasSwitch } from './conditions';
import type { LinkRun } from './types';

const hasMusic = (name: 'MIXTAPE' | 'PODCAST') => CONST.featureVisible.tunevo && hasSwitch(name);

/** The page knows what the link is after once it has loaded it, so the link waits there. */
export function openPlayTab({ link }: Pick<LinkRun, 'link'>) {
  AppRoutePushStack([{ name: 'KTAINMENTDETAIL', params: { screen: 'ENTERTAINMENT' } }]);
  store.dispatch(keepDeeplinkForHub(link));
}

export const openMixtape = (run: LinkRun) => hasMusic('MIXTAPE') && openPlayTab(run);

/** The album whose page is open, where the link is about that one: it plays on, and finds another episode by itself. */
function openAlbumWith(key: 'id' | 'playlistId', value?: string) {
  const { podcastRunning, podcastSelectedAlbum: album } = store.getState().podcast;
  return podcastRunning && album && String(album[key]) === value ? album : undefined;
}

export function openPodcasts(run: LinkRun) {
  if (!hasMusic('PODCAST')) return;
  const { playlistId, songId } = run.params;
  const album = openAlbumWith('playlistId', playlistId);
  return album ? run.dispatch(openPodcast({ ...album, autoPlaySongId: songId })) : openPlayTab(run);
}

export function openPodcastDetail({ params, dispatch }: LinkRun) {
  if (!hasMusic('PODCAST')) return;
  const album = openAlbumWith('id', params.id);
  if (album) return dispatch(openPodcast({ ...album, autoPlaySongId: undefined }));
  AppRoutePushStack([{ name: 'PODCAST', params: { podcastId: params.id } }]);
}

export async function openMiniGame(run: LinkRun) {
  if (!hasSwitch('MINI_GAMES')) return;
  const { baseUrl } = run.params;
  const game = gameOfLink(run.params.gameUrl);
  // The address gets the session's token.
  if (!isOnHostOf(baseUrl, CONST.minigames.url)) return openPlayTab(run);
  const address = getUriMiniGame({ minigameUrl: baseUrl, gameUrlParam: game });
  const [hasVisited] = await handleAsync(run.dispatch(visitGames(address, gameAt(game))));
  // The tab has a window of its own for phones without an in-app browser.
  if (!hasVisited) openPlayTab(run);
}

export function openVideos({ params, profile }: LinkRun) {
  if (profile.isActivated) AppRoutePushStack([{ name: 'VIDEO', params }]);
}
