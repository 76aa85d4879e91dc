import type { RootState } from '@/store/types';

/** What has happened around the mixtape that concerns it. */
export function changesBetween(before: RootState, now: RootState) {
  const hasSetting = now.mixtape.setting.baseUserId !== '';
  const isBack = /inactive|background/.test(before.setting.appState) && now.setting.appState === 'active';
  return {
    podcastStarted: now.podcast.podcastRunning && !before.podcast.podcastRunning,
    needsSetting: isBack && now.profile.isActivated && !hasSetting,
    settingArrived: hasSetting && now.mixtape.setting !== before.mixtape.setting,
    linkArrived: now.deeplink.url !== before.deeplink.url,
  };
}
