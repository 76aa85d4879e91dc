import type { LoyaltyProfile, LoyaltyTier } from '@/store/slices/loyalty';

type Member = Pick<LoyaltyProfile, 'level' | 'exp' | 'startCoin' | 'endCoin'>;
type Band = Pick<LoyaltyTier, 'level' | 'startCoin' | 'endCoin'>;

const percent = (steps: number, tiers: Band[]) =>
  tiers.length > 1 ? Math.min(100, Math.max(0, (100 * steps) / (tiers.length - 1) || 0)) : 100;

function stepsFilled(exp: number, tiers: Band[]) {
  const band = tiers.find(({ startCoin = NaN, endCoin = NaN }) => startCoin <= exp && exp <= endCoin);
  if (!band) return exp > 0 ? tiers.length : 0;
  const { level, startCoin = 0, endCoin = 0 } = band;
  return level - 1 + (endCoin > startCoin ? (exp - startCoin) / (endCoin - startCoin) : 0);
}

/** How far the fill and the hatched goal reach, in percent of the track; the band of a level lies after its marker. */
export function trackOf({ level, exp = 0, startCoin = 0, endCoin = 0 }: Member, tiers: Band[]) {
  const isTop = level === tiers.length;
  const isExpReseted = exp < startCoin;
  const aimsAtOwnLevel = isExpReseted || isTop;
  return {
    progress: isTop && !isExpReseted ? 100 : percent(stepsFilled(exp, tiers), tiers),
    goal: percent(aimsAtOwnLevel ? level - 1 : level, tiers),
    endExp: aimsAtOwnLevel ? startCoin : endCoin,
    isExpReseted,
  };
}

/** What the line under the track says of the tier in view. */
export function tierStatus({ level, exp = 0 }: Member, tier: Band) {
  const missing = Math.max(0, (tier.startCoin ?? 0) - exp);
  if (!(tier.level <= level)) return { text: 'perkora.text.nextLevel', missing } as const;
  if (missing > 0) return { text: 'perkora.text.toStay', missing } as const;
  return { text: tier.level === level ? 'perkora.text.currentLevel' : 'perkora.text.prevLevel' } as const;
}
