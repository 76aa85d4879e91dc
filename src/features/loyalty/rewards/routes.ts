import { AppRoutePush, AppRouteReset } from '@/navigation/reference';
import type { OpenRoute, RouteEntry, ScreenProps } from '@/navigation/routes';
import type { RewardItem } from '@/store/rewardRecords';

type Origin = Pick<ScreenProps['navigation'], 'isFocused'>;

/** The second tap of a double tap finds its page covered, and opens nothing. */
export const pushFrom =
  (origin: Origin): OpenRoute =>
  (name, ...params) => {
    if (origin.isFocused()) AppRoutePush(name, ...params);
  };

export const rewardLinks = (origin: Origin) => ({
  onPressBrand({ slug }: { slug: string }) {
    if (slug) pushFrom(origin)('DETAILBRAND', { slug });
  },
  onPressReward({ packageId }: RewardItem) {
    if (packageId !== '') pushFrom(origin)('DETAILLOYALTYREWARD', { packageId: String(packageId) });
  },
});

export const resetOverHome = (...routes: RouteEntry[]) => AppRouteReset({ routes: [{ name: 'DASHBOARD' }, ...routes] });
