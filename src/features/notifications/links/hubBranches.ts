import { CONST } from '@/config/CONST';
import { getUriMiniGame } from '@/features/dashboard/shortcuts';
import { gameOfLink } from '@/features/entertainment/games/visit';
import { openPodcast } from '@/features/entertainment/openContent';
import { isSwitchOn } from '@/features/settings/switches';
import { AppRoutePushStack } from '@/navigation/reference';
import { keepDeeplinkForHub } from '@/store/slices/deeplink';
import type { FlagSwitchName } from '@/store/slices/setting';
import { store } from '@/store/store';
import { isOnHostOf } from '@/utils/addresses';
import { openInAppBrowser } from '@/utils/webPages';
import type { LinkRun } from './types';

const isOn = (name: FlagSwitchName) => isSwitchOn(store.getState().setting.featureStatus, name);
const hasMusic = (name: 'MIXTAPE' | 'PODCAST') => CONST.featureVisible.tunevo && isOn(name);

/** The page knows what the link is after once it has loaded it, so the link waits there. */
export function openPlayTab({ link }: Pick<LinkRun, 'link'>) {
  AppRoutePushStack([{ name: 'KTAINMENTDETAIL', params: { screen: 'ENTERTAINMENT' } }]);
  store.dispatch(keepDeeplinkForHub(link));
}

export const openMixtape = (run: LinkRun) => hasMusic('MIXTAPE') && openPlayTab(run);

/** An album that is open finds the episode itself. Its page may lie above the play tab, which would close it. */
export function openPodcasts(run: LinkRun) {
  if (!hasMusic('PODCAST')) return;
  const { playlistId, songId } = run.params;
  const { podcastRunning, podcastSelectedAlbum: album } = store.getState().podcast;
  if (!podcastRunning || !album || String(album.playlistId) !== playlistId) return openPlayTab(run);
  return run.dispatch(openPodcast({ ...album, autoPlaySongId: songId }));
}

export const openPodcastDetail = ({ params }: LinkRun) =>
  hasMusic('PODCAST') && AppRoutePushStack([{ name: 'PODCAST', params: { podcastId: params.id } }]);

export async function openMiniGame(run: LinkRun) {
  if (!isOn('MINI_GAMES')) return;
  const { baseUrl, gameUrl } = run.params;
  // The address gets the session's token.
  if (!isOnHostOf(baseUrl, CONST.minigames.url)) return openPlayTab(run);
  await openInAppBrowser(getUriMiniGame({ minigameUrl: baseUrl, gameUrlParam: gameOfLink(gameUrl) }));
}

export function openVideos({ params, profile }: LinkRun) {
  if (profile.isActivated) AppRoutePushStack([{ name: 'VIDEO', params }]);
}
