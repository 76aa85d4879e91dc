import { useLoad } from '@/components';
import type { RewardItem } from '@/store/rewardRecords';
import { getRelatedReward } from '../actions';

/** Pass no reward for one that has no relatives to show. */
export function useRelatedRewards(reward: RewardItem | undefined, isRewardLoading: boolean) {
  const wanted = { category_id: reward?.categoryId ?? '', package_id: reward?.packageId ?? '' };
  const related = useLoad(getRelatedReward(wanted), { key: wanted, enabled: wanted.category_id !== '' });
  return {
    relatedReward: related.data?.data ?? [],
    isLoadingRelated: related.isLoading || related.isRefreshing || isRewardLoading,
    refresh: related.refresh,
  };
}
