import { startTestBackend, type TestBackend } from '@test/backend';
import { waitFor } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { getOfferData } from '@/features/loyalty/offerwall';
import { store } from '@/store/store';
import { ok } from '../../../../sandbox/kit';
import { openMission, openOfferVideo } from './rewardedVideo';

const popup = () => store.getState().popup;
const pressCard = () => openOfferVideo({ confirm: false, showMaxPopup: true });
const openRewardedVideo = jest.fn();

let backend: TestBackend;

beforeEach(async () => {
  backend = await startTestBackend();
  await backend.signIn();
  NativeModules.KvMobileappPabbl = { openRewardedVideo: openRewardedVideo.mockReset(), getOffers: async () => '{}' };
});

test('a video that failed is tried again for the same coins', async () => {
  openRewardedVideo.mockRejectedValueOnce(new Error('no fill')).mockResolvedValueOnce(true);
  await pressCard();
  expect(popup().title).toBe('modalPabbl.errorTitle');

  await popup().onPressLeft?.();
  expect(popup()).toMatchObject({ title: 'modalPabbl.coinTitle', titleParams: { coin: 5 } });
  await waitFor(() => expect(backend.requests('zozeSaveStatus')).toMatchObject([{ body: { add_kcoin: true } }]));
});

test.each([
  ['before', 'modalPabbl.creditTitle', 2],
  ['after', 'modalPabbl.coinTitle', 1],
] as const)('coins whose booking broke off %s it are announced once they are booked', async (cutOff, title, sent) => {
  openRewardedVideo.mockResolvedValueOnce(true);
  backend.failOnce('zozeSaveStatus', { cutOff });
  await pressCard();
  expect(popup().title).toBe(title);
  if (sent > 1) await popup().onPressLeft?.();
  expect(popup().title).toBe('modalPabbl.coinTitle');
  expect(backend.requests('zozeSaveStatus')).toHaveLength(sent);
});

test('coins that nobody can tell of yet are asked for again, apart from those of the next video', async () => {
  openRewardedVideo.mockResolvedValue(true);
  const sent = () => backend.requests('zozeSaveStatus').length;
  const release = backend.hold('zozeSaveStatus', { acts: true, notJson: true });
  const watching = pressCard();
  await waitFor(() => expect(sent()).toBe(1));
  const restoreLine = backend.fail('getLoyaltyHistory', { cutOff: 'before' });
  release();
  await watching;
  expect(popup().title).toBe('popup.title.stillChecking');
  const retry = popup().onPressLeft;

  restoreLine();
  await pressCard();
  expect(sent()).toBe(2);
  await retry?.();
  expect(popup().title).toBe('modalPabbl.coinTitle');
  expect(sent()).toBe(2);
});

test.each([
  [1, 'modalPabbl.coinTitle'],
  [2, 'modalPabbl.creditedTitle'],
])('a video whose worth was lost %i times pays once, also when the booking gets no answer', async (times, title) => {
  openRewardedVideo.mockResolvedValueOnce(true);
  for (let lost = 0; lost < times; lost++) backend.failOnce('zozeCheckKcoin', { cutOff: 'before' });
  backend.failOnce('zozeSaveStatus', { cutOff: 'after' });
  await pressCard();
  expect(popup().title).toBe(title);
  expect(backend.requests('zozeSaveStatus')).toHaveLength(1);
});

test('two taps play one video, which earns nothing when it is closed early', async () => {
  openRewardedVideo.mockImplementation(() => new Promise(resolve => setTimeout(resolve, 500, false)));
  await Promise.all([pressCard(), pressCard()]);
  expect(openRewardedVideo).toHaveBeenCalledTimes(1);
  expect([popup().isShow, backend.requests('zozeSaveStatus')]).toEqual([false, []]);
});

test.each([pressCard, openMission])('%p at the limit says so', async open => {
  backend.failOnce('zozeCheckKcoin', { body: ok({ is_max_kcoin: true }) });
  await open();
  expect(popup().title).toBe('popup.title.maxVideo');
  expect(openRewardedVideo).not.toHaveBeenCalled();
});

test.each([pressCard, openMission])('%p fails in a build without the partner, which invites nobody', async open => {
  NativeModules.KvMobileappPabbl = undefined;
  await openOfferVideo();
  expect(popup().isShow).toBe(false);
  await open();
  expect(popup().title).toBe('modalPabbl.errorTitle');
  expect(await getOfferData()).toBeUndefined();
});
