import { startTestBackend } from '@test/backend';
import { getPosition } from '@/libraries/position';
import { PositionError } from '@/libraries/position/failures';
import { store } from '@/store/store';
import { withVisit } from '@/store/visits';
import { session } from '../../../sandbox/features/session';
import { ok } from '../../../sandbox/kit';
import { periodOf } from './lboTransformers';
import { activateGPSLocation } from './locationOffers';
import { offerSectionOf } from './offerSection';

jest.mock('@/libraries/position', () => ({ getPosition: jest.fn() }));
jest.mock('@/libraries/permissions', () => ({ requestAndroidPermission: async () => true }));

const position = jest.mocked(getPosition);
const coords = { latitude: -6.9, longitude: 107.6 };
const lbo = () => store.getState().lbo;

const campaign = {
  campaign_description: 'For {days} days',
  campaign_validity: 7,
  campaign_image: ' a.png ',
  campaign_is_active: true,
  items: {
    packages: [{ id: 'p1', price: 25_000, is_active: false }],
    toppings: [{ id: 't1', price: '5000.00', voice_quota: '0', sms_quota: 100, title: 'SMS', title_id: 'Pesan' }],
    rewards: [{ slug: 'kopi', is_adsora: true, adsora_url: 'https://a.example', voucher_code: 'X' }],
  },
};

async function startInBandung() {
  const answer = () => ok({ city: 'Bandung', is_lbo: true, campaigns: [campaign] });
  const offers = { open: { getLboCampaignVodazo: answer, getLboCampaignRoduz: answer } };
  position.mockResolvedValue({ coords });
  return startTestBackend({ features: [session, offers] });
}

test.each([
  ['vodazo', 'getLboCampaignVodazo'],
  ['roduz', 'getLboCampaignRoduz'],
] as const)('the offers of the journey %s reach the caller, the slice and the catalogue', async (type, operation) => {
  const backend = await startInBandung();
  const offers = await activateGPSLocation({ type, exam: '' });

  expect(backend.requests(operation)).toMatchObject([
    { body: { lat: -6.9, long: 107.6 }, headers: { 'api-version': '2' } },
  ]);
  expect(offers).toMatchObject({
    packageList: [{ id: 'p1', campaignDescription: 'For 7 days', campaignImage: 'a.png', isActive: false }],
    toppingList: [{ data: { t1: { price: 5000, quota: 100, title: { id: 'Pesan', en: 'SMS' } } } }],
    rewardsList: [{ slug: 'kopi', voucherCode: 'https://a.example', campaignValidity: 7 }],
  });
  expect(lbo()).toMatchObject({ ...offers, isLoading: false, permission: { gps: true } });
  expect(store.getState().products).toMatchObject({ bundleData: { p1: { price: 25_000 } }, addonData: { t1: {} } });
});

test('a place without offers stores its city and what is on there, and drops the offers of the last one', async () => {
  const backend = await startInBandung();
  await activateGPSLocation();
  const nearby = { lbp_title: { id: 'Hai', en: 'Hi' }, lbp_desc: { id: '', en: '' }, lbp_image: 'b.png' };
  const event = { id: 1, event_name: 'Musik', event_date: '2025-03-07' };
  const campaigns = [
    { campaign_location: 'Kota', campaign_list: [{ start_date: '2025-03-03', end_date: '2025-03-17' }] },
  ];
  const data = { city: 'Bogor', is_lbo: false, campaigns, events: [event], ...nearby };
  backend.failOnce('getLboCampaignVodazo', { body: ok(data) });

  await expect(activateGPSLocation()).resolves.toBeUndefined();
  expect(lbo()).toMatchObject({
    currentLocation: { city: 'Bogor' },
    packageList: [],
    lbpCampaignList: [
      { location: 'Kota', campaignList: [{ date: '03 - 17 Mar 2025', locationLink: '', packageId: '' }] },
    ],
    nearbyOffering: { lbpTitle: { en: 'Hi' }, events: [{ eventName: 'Musik', eventDate: '7 Mar 2025' }] },
  });

  await activateGPSLocation();
  expect(lbo()).toMatchObject({ lbpCampaignList: [], nearbyOffering: { events: [], lbpImage: '' } });
});

test.each([
  ['2025-03-28', '2025-04-02', '28 Mar - 02 Apr 2025'],
  ['2025-01-10', '2026-01-05', '10 Jan 2025 - 05 Jan 2026'],
])('a promotion from %s to %s runs %s', (start, end, period) => {
  expect(periodOf(start, end, 'en')).toBe(period);
});

test('a mocked position is refused, and forgiven once it is real', async () => {
  const backend = await startInBandung();
  position.mockResolvedValue({ coords, mocked: true });
  await expect(activateGPSLocation()).rejects.toBe('mocked');
  expect(lbo()).toMatchObject({ isLoading: false, currentLocation: { city: null, mocked: true } });
  expect(backend.requests('getLboCampaignVodazo')).toEqual([]);

  position.mockResolvedValue({ coords, mocked: false });
  await activateGPSLocation();
  expect(lbo().currentLocation).toMatchObject({ city: 'Bandung', mocked: false });
});

test.each([
  ['switchedOff', false, 'no_lbo', '', 'gps'],
  ['switchedOff', true, 'denied', null, 'gps'],
  ['timeout', false, 'no_lbo', '', 'lost'],
  ['timeout', true, undefined, 'Bandung', 'offers'],
] as const)('a position that is %s, offers loaded before: %p', async (reason, hadOffers, outcome, city, section) => {
  await startInBandung();
  if (hadOffers) await activateGPSLocation();
  position.mockRejectedValue(new PositionError(reason));

  expect(await activateGPSLocation().catch(failure => failure)).toBe(outcome);
  const { isLoading, currentLocation, permission, packageList, isLost } = lbo();
  expect({ isLoading, city: currentLocation.city }).toEqual({ isLoading: false, city });
  const facts = { isLocationGranted: true, isGpsEnabled: permission.gps, campaignList: packageList, isLost };
  expect(offerSectionOf(facts)).toBe(section);
});

test.each([
  ['getLboCampaignVodazo', { body: { status: 0 } }, 'empty'],
  ['getLboCampaignVodazo', { httpStatus: 503 }, 'lost'],
  ['getMathFormula', { cutOff: 'before' }, 'lost'],
] as const)('%s with %j leaves the offers %s', async (operation, failure, section) => {
  const backend = await startInBandung();
  backend.failOnce(operation, failure);
  await expect(activateGPSLocation()).rejects.toBe('no_lbo');
  expect(offerSectionOf({ isLocationGranted: true, isGpsEnabled: true, isLost: lbo().isLost })).toBe(section);
});

test("the server's banner switches count also when it refuses the lookup", async () => {
  const backend = await startInBandung();
  const entry_points = {
    active_banner: [{ vodazo_package_update: 'yes', vodazo_package_topup: '1', vodazo_topping_topup: '0' }],
    inactive_banner: [{ roduz_package: '', roduz_topping: 2, vodazo_package: 0, vodazo_topping: '1' }],
  };
  backend.failOnce('getLboCampaignVodazo', { body: { status: 0, entry_points } });

  await expect(activateGPSLocation()).rejects.toBe('no_lbo');
  expect(lbo().bannerConfig).toEqual({
    update: { showActive: false, showInactive: false },
    vodazoPackage: { showActive: true, showInactive: false },
    vodazoTopping: { showActive: false, showInactive: true },
    roduzPackage: { showActive: true, showInactive: false },
    roduzTopping: { showActive: true, showInactive: true },
  });
});

test('offers that fail once the position has come say nothing to somebody who has left', async () => {
  const backend = await startInBandung();
  backend.fail('getLboCampaignVodazo', { httpStatus: 500 });
  await store.dispatch(withVisit({ isHere: () => false }, () => activateGPSLocation().catch(() => {})));
  expect(backend.requests('getLboCampaignVodazo')).toHaveLength(1);
  expect(store.getState().popup.isShow).toBe(false);
});
