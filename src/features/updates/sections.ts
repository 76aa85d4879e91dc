import type { BundleMap } from '@/store/catalogueRecords';
import type { InsightLatestItem } from '@/store/slices/dashboard';
import type { RootState } from '@/store/types';
import { filterInsightLatest } from '@/utils/insights';
import type { Promotions } from './promotions';

type Lbo = RootState['lbo'];

const MOST_CARDS = 3;

export const isFirstLookup = ({ isLoading, isLost }: Lbo) => isLoading && isLost === undefined;

/** The offers for renewals, or null when their card is hidden. Without a position it shows, and asks for one. */
export function locationOffersOf(lbo: Lbo) {
  const { packageList = [], permission, currentLocation, bannerConfig } = lbo;
  const offers = packageList.filter(offer => offer.isVodazo);
  if (currentLocation.mocked || (bannerConfig.update && !bannerConfig.update.showActive)) return null;
  return offers.length === 0 && !isFirstLookup(lbo) && permission.location && permission.gps ? null : offers;
}

export function hasNearbyPromotions({ lbpCampaignList, permission, currentLocation, bannerConfig: { update } }: Lbo) {
  if (lbpCampaignList.length === 0 || !permission.gps || !permission.location || !update?.showActive) return false;
  return !currentLocation.mocked || update.showInactive;
}

export const belowTheLineCards = (cards: InsightLatestItem[], packagePromo: BundleMap | null) =>
  Object.values(packagePromo ?? {})
    .filter(offer => offer.isBTL)
    .flatMap(offer => cards.filter(({ planId }) => String(planId) === String(offer.id)));

export const getFilteredInsightItems = (
  data: InsightLatestItem[],
  circumstances: Promotions & { profile: { isCompleteNikNokk?: unknown }; isLBPHide: boolean },
) => filterInsightLatest({ data, ...circumstances }).slice(0, MOST_CARDS);
