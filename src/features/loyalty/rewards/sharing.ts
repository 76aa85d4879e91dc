import { CONST } from '@/config/CONST';
import { share } from '@/libraries';
import type { RewardItem } from '@/store/rewardRecords';
import { DL_SLUG_REWARDS } from '@/utils/constants';
import { handleAsync } from '@/utils/values';

export async function shareRewards(path: string) {
  const link = `${CONST.url.website}/${path}`;
  const message = `Ada reward menarik nih dari Kelvo! klik ${link} atau langsung buka aplikasi Kelvo sekarang 💙💛💚`;
  await handleAsync(share({ message }));
}

export function rewardPath(reward: Pick<RewardItem, 'slug' | 'isLBO'> & { campaignLocation?: string }) {
  const place = reward.isLBO && reward.campaignLocation;
  const location = place ? `&location=${encodeURIComponent(place)}` : '';
  return `${DL_SLUG_REWARDS}?detail=${encodeURIComponent(reward.slug)}${location}`;
}

export function categoryPath(id: string | number | null | undefined, name: string) {
  if (!id) return DL_SLUG_REWARDS;
  const category = name ? `${id}-${name.toLowerCase().replaceAll(' ', '-')}` : id;
  return `${DL_SLUG_REWARDS}?category=${encodeURIComponent(category)}`;
}

export const brandPath = (slug: string) => `${DL_SLUG_REWARDS}?brand=${encodeURIComponent(slug)}`;
