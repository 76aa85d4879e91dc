import type { LboBannerConfig } from '@/store/slices/lbo';
import type { RootState } from '@/store/types';

export type OfferSection = 'permission' | 'gps' | 'offers' | 'lost' | 'empty';

type Facts = {
  /** Others are looked up, and none is on show. */
  isAwaited?: boolean;
  isLocationGranted?: boolean;
  isGpsEnabled?: boolean;
  /** The offers could not be looked up. */
  isLost?: boolean;
  campaignList?: readonly unknown[];
  currentLocation?: { mocked?: boolean };
  bannerConfig?: LboBannerConfig | null;
};

function contentOf({ isLocationGranted, isGpsEnabled, isLost, campaignList, currentLocation }: Facts): OfferSection {
  if (!isLocationGranted) return 'permission';
  if (!isGpsEnabled) return 'gps';
  if (currentLocation?.mocked) return 'empty';
  if (campaignList?.length) return 'offers';
  return isLost ? 'lost' : 'empty';
}

/** Those that are known stay on show while others are looked up. */
export const areOffersAwaited = ({ isLoading, permission }: RootState['lbo'], known: readonly unknown[] = []) =>
  isLoading && !(permission.gps && known.length > 0);

/** The server's switches come with the first lookup, so until then everything shows. */
export function offerSectionOf(facts: Facts) {
  const { bannerConfig } = facts;
  const section = facts.isAwaited ? 'offers' : contentOf(facts);
  const isOn = bannerConfig === undefined || bannerConfig?.[section === 'empty' ? 'showInactive' : 'showActive'];
  return isOn ? section : null;
}
