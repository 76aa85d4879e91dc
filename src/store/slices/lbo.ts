import type { LboCampaign, LboPackage, ProductId, ToppingGroup } from '../catalogueRecords';
import { createSlice } from '../createSlice';
import type { RewardItem } from '../rewardRecords';
import type { Bilingual } from '../shapes';

export type CurrentLocation = {
  city: string | null;
  latitude: string | number;
  longitude: string | number;
  mocked?: boolean;
};

export type LboReward = LboCampaign & RewardItem;

export type LbpCampaign = Record<'campaignId' | 'packageId', ProductId> &
  Record<'campaignName' | 'campaignLocation' | 'locationLink' | 'campaignImage' | 'packageName', string> &
  Record<'startDate' | 'endDate' | 'date', string>;

export type LbpCampaignGroup = { location: string; campaignList: LbpCampaign[] };

export type LbpEvent = { eventId: string | number } & Record<
  'eventName' | 'location' | 'locationLink' | 'eventImage' | 'eventDate' | 'detailLink',
  string
>;

export type NearbyOffering = { events: LbpEvent[]; lbpTitle: Bilingual; lbpDescription: Bilingual; lbpImage: string };

export type LboBannerConfig = { showActive: boolean; showInactive: boolean };

export type BannerPlace = 'update' | 'vodazoPackage' | 'vodazoTopping' | 'roduzPackage' | 'roduzTopping';

type LboState = {
  isLoading: boolean;
  /** The last lookup got no answer. Absent before the first has ended. */
  isLost?: boolean;
  isRoduzSelectedLboPackage: boolean;
  /** The three lists are absent until a position has been looked up. */
  packageList?: LboPackage[];
  toppingList?: ToppingGroup[];
  rewardsList?: LboReward[];
  lbpCampaignList: LbpCampaignGroup[];
  nearbyOffering: NearbyOffering;
  permission: { location: boolean; gps: boolean };
  currentLocation: CurrentLocation;
  /** The offers of earlier lookups that the last one has not found, by "bundle 601" and "addon 611". */
  elsewhere: Record<string, object>;
  bannerConfig: Partial<Record<BannerPlace, LboBannerConfig>>;
};

const initial: LboState = {
  isLoading: false,
  isRoduzSelectedLboPackage: false,
  lbpCampaignList: [],
  nearbyOffering: { events: [], lbpTitle: { id: '', en: '' }, lbpDescription: { id: '', en: '' }, lbpImage: '' },
  permission: { location: false, gps: false },
  currentLocation: { city: '', latitude: '', longitude: '' },
  elsewhere: {},
  bannerConfig: {},
};

type OfferLists = Pick<LboState, 'packageList' | 'toppingList' | 'rewardsList'>;

const offersIn = ({ packageList, toppingList }: OfferLists): [string, object][] => [
  ...(packageList ?? []).map((offer): [string, object] => [`bundle ${offer.id}`, offer]),
  ...(toppingList ?? []).flatMap(({ data }) =>
    Object.entries(data).map(([key, offer]): [string, object] => [`addon ${key}`, offer]),
  ),
];

function withLists(state: LboState, { packageList, toppingList, rewardsList }: OfferLists): LboState {
  const next = { ...state, packageList, toppingList, rewardsList };
  const here = new Map(offersIn(next));
  const known = Object.entries({ ...state.elsewhere, ...Object.fromEntries(offersIn(state)) });
  return { ...next, elsewhere: Object.fromEntries(known.filter(([offer]) => !here.has(offer))) };
}

const slice = createSlice(initial, { onLogout: 'keep', personal: ({ permission }) => ({ ...initial, permission }) });
export default slice;

export const setLboLoading = slice.set('SET_LBO_LOADING', 'isLoading');
export const setLboLost = slice.set('SET_LBO_LOST', 'isLost');
export const setCurrentLocation = slice.merge('SET_CURRENT_LOCATION', 'currentLocation');
export const setIsLocationGranted = slice.setEntry('SET_IS_LOCATION_GRANTED', 'permission', 'location');
export const setIsGpsEnabled = slice.setEntry('SET_IS_GPS_ENABLED', 'permission', 'gps');
export const setLBOCampaignList = slice.on('SET_LBO_CAMPAIGN_LIST', withLists);
export const setLboBannerConfig = slice.set('SET_LBO_BANNER_CONFIG', 'bannerConfig');
export const setLBPCampaignList = slice.set('SET_LBP_CAMPAIGN_LIST', 'lbpCampaignList');
export const setNearbyOffering = slice.setPicked(
  'SET_NEARBY_OFFERING',
  'nearbyOffering',
  'events',
  'lbpTitle',
  'lbpDescription',
  'lbpImage',
);
export const setIsRoduzSelectedLbo = slice.set('SET_IS_RODUZ_SELECTED_LBO', 'isRoduzSelectedLboPackage');

// A failed lookup leaves the offers of the last good one on show.
export const setLboResetData = slice.onSignal('SET_LBO_RESET', state => state);
