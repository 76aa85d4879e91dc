import type { LboPackage } from '@/store/catalogueRecords';
import { store } from '@/store/store';
import type { RootState } from '@/store/types';
import { hasNearbyPromotions, locationOffersOf } from './sections';

type Lbo = RootState['lbo'];

const renewal = { id: 1, isVodazo: true } as LboPackage;
const joining = { id: 2, isVodazo: false } as LboPackage;
const place = { city: 'Bandung', latitude: '', longitude: '' };
const mocked = { currentLocation: { ...place, mocked: true } };
const switches = (showActive: boolean, showInactive: boolean) => ({
  bannerConfig: { update: { showActive, showInactive } },
});

const located: Lbo = {
  ...store.getState().lbo,
  ...switches(true, false),
  permission: { location: true, gps: true },
  currentLocation: place,
  packageList: [renewal, joining],
  lbpCampaignList: [{ location: 'Bandung', campaignList: [] }],
};

test.each<[string, Partial<Lbo>, LboPackage[] | null, boolean]>([
  ['located', {}, [renewal], true],
  ['no offer for renewals', { packageList: [joining] }, null, true],
  ['the first lookup: a frame keeps their place', { isLoading: true, packageList: undefined }, [], true],
  ['a later lookup, without offers from before', { isLoading: true, isLost: false, packageList: [] }, null, true],
  ['no permission: the card asks for it', { packageList: [], permission: { location: false, gps: true } }, [], false],
  ['no position: the card asks for it', { packageList: [], permission: { location: true, gps: false } }, [], false],
  ['switched off by the server', switches(false, true), null, false],
  ['no word from the server yet', { bannerConfig: {} }, [renewal], false],
  ['a mocked position', mocked, null, false],
  ['a mocked position where inactive banners show', { ...mocked, ...switches(true, true) }, null, true],
])('%s', (_, changes, offers, hasNearby) => {
  const lbo = { ...located, ...changes };
  expect(locationOffersOf(lbo)).toEqual(offers);
  expect(hasNearbyPromotions(lbo)).toBe(hasNearby);
});
