import type { RewardCategoryGroup } from '@/store/rewardRecords';
import type { LoyaltyProfile } from '@/store/slices/loyalty';

type Member = Pick<LoyaltyProfile, 'level' | 'maxLevel' | 'exp' | 'startCoin' | 'endCoin'>;

/** What the level header tells. Nothing for a level whose band is unknown. */
export function standingOf({ level, maxLevel, exp = 0, startCoin, endCoin }: Member) {
  if (startCoin === undefined || endCoin === undefined) return undefined;
  const isTop = level === maxLevel;
  const isReached = exp >= endCoin;

  // Experience starts at 0 with each half year, while the level lasts until the next review.
  if (exp < startCoin) {
    return {
      goal: 'stay',
      missing: startCoin - exp,
      from: 0,
      to: startCoin,
      total: startCoin,
      progress: exp,
      isReached,
    };
  }
  return {
    goal: isTop ? (isReached ? 'none' : 'stay') : 'rise',
    missing: Math.max(0, endCoin - exp),
    from: startCoin,
    to: isTop && isReached ? undefined : endCoin,
    total: isTop || isReached ? endCoin : endCoin - startCoin,
    progress: isReached ? endCoin : exp - startCoin,
    isReached,
  };
}

const placeOf = (order: string | number) => {
  const place = parseInt(String(order), 10);
  return Number.isNaN(place) ? Number.MAX_SAFE_INTEGER : place;
};

export const highlightsOf = (groups: RewardCategoryGroup[]) =>
  groups
    .flatMap(group => group.listReward.filter(reward => reward.isHighlight))
    .sort((a, b) => placeOf(a.order) - placeOf(b.order));
