import { clearRewardPromoAfterVodazo, getRewardPromoAfterVodazo } from '@/utils/storage';

/** The reward for which the user went to buy a package. */
export type RewardPromo = { packageId?: unknown; isOffered?: boolean };

export async function readRewardPromo(): Promise<RewardPromo> {
  const promo = await getRewardPromoAfterVodazo();
  return promo && typeof promo === 'object' ? promo : {};
}

/** Once it is redeemed, nothing needs to lead back to it. */
export async function forgetRewardPromo(redeemed: RewardPromo) {
  const { packageId } = await readRewardPromo();
  if (packageId === redeemed.packageId) await clearRewardPromoAfterVodazo();
}
