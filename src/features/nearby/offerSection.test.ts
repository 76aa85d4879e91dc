import { offerSectionOf } from './offerSection';

const located = { isLocationGranted: true, isGpsEnabled: true, campaignList: [{}] };
const onlyEmpty = { showActive: false, showInactive: true };
const onlyOffers = { showActive: true, showInactive: false };

test.each([
  ['without permission or GPS', { isLocationGranted: false, isGpsEnabled: false }, 'permission'],
  ['with offers from before the GPS went off', { isGpsEnabled: false }, 'gps'],
  ['before any list has come', { campaignList: undefined }, 'empty'],
  ['after a lost lookup, without offers from before', { campaignList: [], isLost: true }, 'lost'],
  ['after a lost lookup, with offers from before', { isLost: true }, 'offers'],
  ['at a mocked position', { currentLocation: { mocked: true } }, 'empty'],
  ['with offers, the empty card switched off', { bannerConfig: onlyOffers }, 'offers'],
  ['without offers, the empty card switched off', { campaignList: [], bannerConfig: onlyOffers }, null],
  ['without offers, the offers switched off', { campaignList: [], bannerConfig: onlyEmpty }, 'empty'],
  ['without permission, the offers switched off', { isLocationGranted: false, bannerConfig: onlyEmpty }, null],
  ['with a switch of null', { bannerConfig: null }, null],
])('the section %s', (_, facts, section) => {
  expect(offerSectionOf({ ...located, ...facts })).toBe(section);
});
