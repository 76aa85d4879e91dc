import { timeAndDate } from '@/analytics/stamps';
import type { Language } from '@/languages/types';
import type { RewardItem } from '@/store/rewardRecords';

export const rewardFields = (reward: RewardItem, language: Language) => ({
  rewards_id: reward.packageId,
  rewards_cost: reward.kcoin,
  rewards_name: reward.title[language],
  rewards_category: reward.categoryName[language],
  rewards_type: reward.type,
});

export const rewardEventParams = (reward: RewardItem, language: Language) => ({
  ...rewardFields(reward, language),
  rewards_cost: reward.kcoin || 0,
  ...timeAndDate(),
});
