import type { DiscoverArticle } from '@/store/slices/news';
import type { NonTelcoItem } from '@/store/nonTelcoRecords';
import type { RewardItem } from '@/store/rewardRecords';
import type { Comic } from '@/store/slices/comic';
import type { InsightLatestItem } from '@/store/slices/dashboard';
import type { MiniGameItem } from '@/store/slices/game';
import type { ForumThread } from '@/store/slices/kelvospace';
import type { PodcastAlbum } from '@/store/slices/podcast';
import type { VideoItem } from '@/store/slices/video';

type Press<Item> = (item: Item) => unknown;

/** What the hub's view calls. A member's open the content, a guest's mostly ask to join. */
export interface HubPresses {
  /** From a section's header, or with the target alone from the menu. */
  onPressSectionAction: (target: string, sectionPrefix?: string, page?: string) => unknown;
  onPressChip?: (page: string) => unknown;
  onPressShortcut: Press<Partial<InsightLatestItem>>;
  onPressKStamp: () => unknown;
  onPressNews: Press<DiscoverArticle>;
  onPressBrand: Press<DiscoverArticle>;
  onPressComic: Press<Comic>;
  onPressComicCompany: Press<Comic>;
  onPressPlayPodcast: Press<PodcastAlbum>;
  onPressVideo: Press<VideoItem>;
  onPressVideoAuthor: Press<VideoItem>;
  onPressKelvoSpace: Press<ForumThread>;
  onPressGames: Press<MiniGameItem>;
  onClickReward: Press<RewardItem>;
  onPressCardNonTelco?: Press<NonTelcoItem>;
}
