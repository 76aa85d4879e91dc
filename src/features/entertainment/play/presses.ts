import type { PodcastAlbum } from '@/store/slices/podcast';
import type { VideoItem } from '@/store/slices/video';

/** What the tab's view calls beside the cinema's own handlers. */
export interface PlayPresses {
  /** `content` is what decides whether a guest may share it. */
  onPressShare: (picture: string | undefined, message: string, content?: { isGuestModeContent?: boolean }) => unknown;
  onPressPlayFromTop: (album: PodcastAlbum) => unknown;
  onPressPlayFromSelection: (album: PodcastAlbum) => unknown;
  navigatePodcastSelection: () => unknown;
  onPressMiniGame: () => unknown;
  onPressCloseMiniGame: () => unknown;
  onPressVideo: (video: VideoItem) => unknown;
  navigateToVideoPage: () => unknown;
  onPressVideoAuthor: (video: VideoItem) => unknown;
}
