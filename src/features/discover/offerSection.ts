import type { LboBannerConfig } from '@/store/slices/lbo';

export type OfferSection = 'permission' | 'gps' | 'offers' | 'empty';

type Facts = {
  isLocationGranted?: boolean;
  isGpsEnabled?: boolean;
  campaignList?: readonly unknown[];
  currentLocation?: { mocked?: boolean };
  bannerConfig?: LboBannerConfig | null;
};

function contentOf({ isLocationGranted, isGpsEnabled, campaignList, currentLocation }: Facts): OfferSection {
  if (!isLocationGranted) return 'permission';
  if (!isGpsEnabled) return 'gps';
  return campaignList?.length && !currentLocation?.mocked ? 'offers' : 'empty';
}

/** The server's switches come with the first lookup, so until then everything shows. */
export function offerSectionOf(facts: Facts) {
  const { bannerConfig } = facts;
  const section = contentOf(facts);
  const isOn = bannerConfig === undefined || bannerConfig?.[section === 'empty' ? 'showInactive' : 'showActive'];
  return isOn ? section : null;
}
