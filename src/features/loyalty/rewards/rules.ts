import type { Language, TextKey } from '@/languages/types';
import type { RewardCategoryGroup, RewardItem } from '@/store/rewardRecords';
import type { RootState } from '@/store/types';
import { isPaymentAwaited, isUpToDate } from '@/store/upToDate';

const SHELF_SIZE = 5;

export function sectionsOf(groups: RewardCategoryGroup[], language: Language) {
  const promoGroup = groups.find(group => group.categoryType === 'promo');
  const categories = groups.filter(group => group !== promoGroup);
  return {
    promo: promoGroup?.listReward.at(0),
    hasCategories: categories.length > 0,
    shelves: categories
      .map(({ categoryId, categoryName, listReward }) => ({
        categoryId,
        name: categoryName[language],
        rewards: listReward.slice(0, SHELF_SIZE),
      }))
      .filter(shelf => shelf.name !== ''),
  };
}

const whole = (amount?: string | number) => parseInt(String(amount || 0), 10);

/** Why the reward cannot be redeemed, or "". While the balance is unknown, the server decides. */
export function getValueButton(reward: RewardItem | undefined, balance: number | null): TextKey | '' {
  if (!reward?.isAvailable) return 'loyalty.button.rewardEmpty';
  if (balance !== null && balance < whole(reward.kcoin)) return 'loyalty.button.isNotEnough';
  return reward.isBought ? 'loyalty.button.isBought' : '';
}

export const holdsPackage = (quota: RootState['planRemaining']['totalQuota']) =>
  !!quota && [quota.data, quota.addon].some(held => Number(held.total) > 0 || held.isUnlimited || held.isAutorenewal);

/** While the quota is unknown, or a purchase may have changed it, the server decides. */
export function lacksPackage(state: RootState) {
  const { totalQuota } = state.planRemaining;
  if (!totalQuota || !isUpToDate(state, 'quota') || isPaymentAwaited(state)) return false;
  return !holdsPackage(totalQuota);
}

export const isNonTelcoReward = ({ offerType }: RewardItem) => ['10', '11'].includes(String(offerType));
