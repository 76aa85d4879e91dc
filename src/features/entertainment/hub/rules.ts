import { sortingArticleByHighlightAndOrderId } from '@/features/discover/articles/records';
import type { RewardCategoryGroup } from '@/store/rewardRecords';
import type { DiscoverSection } from '@/store/slices/news';

export const HUB_SECTIONS = ['mixtape', 'mini-games', 'discover', 'video', 'space', 'reward'];

const whole = (order: string | number) => parseInt(String(order), 10) || 0;

export const highlightedRewards = (groups: RewardCategoryGroup[]) =>
  groups
    .flatMap(({ listReward }) => listReward ?? [])
    .filter(reward => reward.isHighlight)
    .sort((a, b) => whole(a.order) - whole(b.order));

const FROM_EACH_SECTION = 2;

export const hubArticles = (feed: DiscoverSection[]) =>
  feed
    .flatMap(({ listArticles }) => listArticles.slice(0, FROM_EACH_SECTION))
    .sort(sortingArticleByHighlightAndOrderId);
