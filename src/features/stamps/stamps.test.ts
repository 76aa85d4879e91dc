import { waitFor } from '@testing-library/react-native';
import { demoNumbers, startTestBackend, type TestBackend } from '@test/backend';
import { Color } from '@/components';
import { getProfile } from '@/features/account/actions';
import { setKstampMission } from '@/store/slices/kstamp';
import { setFeatureStatus } from '@/store/slices/setting';
import { store } from '@/store/store';
import { withVisit } from '@/store/visits';
import { APP_CODE_GAME_PLAY } from '@/utils/constants';
import { DAY } from '../../../sandbox/features/line/state';
import { stampRulesOf, stampsOf } from '../../../sandbox/features/stamps/ledger';
import { merchandiseOf } from '../../../sandbox/features/stamps/merchandise';
import { ok, refuse } from '../../../sandbox/kit';
import * as stamps from './actions';
import { earnStamps } from './earnStamps';
import { anyGame, leaveGames } from './games/visit';
import { getMissionByCategory, getMissionComicRating, transformMissionFlag } from './missions';
import { missionCardOf, shortfallOf, stockColor } from './rules';
import { isStampBalanceKnown } from './selectors';
import { loadHistoryPage, startMission } from './steps';
import { trade } from './trading';

const { dispatch } = store;
const state = () => store.getState();
const switchOn = (...names: string[]) =>
  dispatch(setFeatureStatus(Object.fromEntries(names.map(name => [name, { android: true }])) as never));
const readThread = (contentId: number, isDue = true) => dispatch(earnStamps({ appCode: 'S01', contentId, isDue }));

let backend: TestBackend;

beforeEach(async () => {
  backend = await startTestBackend();
});

test('a guest looks missions up in samples, submits none, and loses them at the login', async () => {
  await backend.becomeGuest();
  switchOn('KSTAMP_MISSION');
  await dispatch(stamps.getKstampProfileGuest());
  await dispatch(stamps.getKstampConfigurationGuest());
  expect(getMissionComicRating(null)).toMatchObject({ maxDaily: 450, selectedMission: { amount: 20 } });
  expect(getMissionByCategory({ data: null, category: 'games', appCode: 'X' }).selectedMission).toEqual({});
  expect(await readThread(1)).toBe(false);
  expect(backend.requests('submitMission')).toEqual([]);

  const token = backend.accounts.issueToken(backend.accounts.get(demoNumbers.active));
  await dispatch(getProfile({ headers: { Authorization: `Bearer ${token}` } }));
  expect(state().kstamp).toMatchObject({ mission: [], profile: { validUntil: '', dailyMaxKstamp: 0 } });
});

describe('a member', () => {
  beforeEach(async () => {
    await backend.signIn(demoNumbers.friend);
    switchOn('KSTAMP_MISSION', 'MINI_GAMES');
    await dispatch(stamps.getKstampConfiguration());
  });

  test('has a balance as soon as the server has told it, be it 0 without a date', async () => {
    expect(isStampBalanceKnown(state())).toBe(false);
    backend.failOnce('getKstampProfile', { body: ok({ total_kstamp: 0, today_kstamp: 0, valid_until: null }) });
    await dispatch(stamps.getKstampProfile());
    expect(isStampBalanceKnown(state())).toBe(true);
  });

  test('is told of earned stamps although the new missions are lost', async () => {
    backend.failOnce('getKstampConfiguration', { cutOff: 'before' });
    expect(await readThread(1)).toBe(true);
    const { popup, profile } = state().kstamp;
    expect([state().modal.isShow, popup.amountStamp, profile.totalKstamp]).toEqual([true, 10, 10]);
    expect(missionCardOf(popup)).toBeUndefined();
    // By it the sound keeps still over music.
    expect(popup.selectedMission?.category).toBe('space');
  });

  test('earns once for each item, until the category is done for the day', async () => {
    expect([await readThread(1), await readThread(1), await readThread(2)]).toEqual([true, false, true]);
    expect(missionCardOf(state().kstamp.popup)).toBeUndefined();

    await readThread(3);
    expect(state().modal).toMatchObject({ isShow: true, content: 'PopupMission' });
    expect(state().kstamp.profile).toMatchObject({ totalKstamp: 30, todayKstamp: 30 });
    expect(missionCardOf(state().kstamp.popup)).toBe('space');

    expect(await readThread(4)).toBe(false);
    stampsOf(backend.accounts.get(demoNumbers.friend)).forEach(entry => (entry.at -= DAY));
    expect(await readThread(4)).toBe(true);
    expect(backend.requests('submitMission').map(({ body }) => body.content_id)).toEqual(['1', '1', '2', '3', '4']);
  });

  test('earns also before the missions have been loaded', async () => {
    dispatch(setKstampMission([]));
    expect(await readThread(1)).toBe(true);
  });

  test('who has left meanwhile earns without a card over the next page', async () => {
    const left = { isHere: () => false };
    expect(await dispatch(withVisit(left, earnStamps({ appCode: 'S01', contentId: 1, isDue: true })))).toBe(true);
    expect(state()).toMatchObject({ modal: { isShow: false }, kstamp: { profile: { totalKstamp: 10 } } });
  });

  test("who reaches the day's maximum gets the card for all missions", async () => {
    stampRulesOf(backend.world).dailyMax = 10;
    await readThread(1);
    expect(missionCardOf(state().kstamp.popup)).toBe('complete');
  });

  test.each<[string, number, () => unknown, boolean?]>([
    ['the switch is off', 0, () => switchOn()],
    ['the item is not due', 0, () => {}, false],
    ['the server refuses', 1, () => backend.failOnce('submitMission', { body: { status: 0 } })],
    ['the server is out of order', 1, () => backend.failOnce('submitMission', { httpStatus: 502 })],
  ])('sees nothing when %s', async (_, requests, prepare, isDue = true) => {
    prepare();
    expect(await readThread(1, isDue)).toBe(false);
    expect(backend.requests('submitMission')).toHaveLength(requests);
    expect([state().modal.isShow, state().popup.isShow]).toEqual([false, false]);
  });

  test.each([
    ['succeeds', { body: ok({ new_total_stamp: '90' }) }, 1, 'SUCCESS_REDEEM', 90],
    ['comes too late', { body: refuse('out of stock') }, 0, 'FAILED_REDEEM', 0],
    ['is answered by a gateway', { httpStatus: 504, body: { status: 504 } }, 0, 'rejected', 0],
    ['is refused for another reason', { body: refuse('not enough stamps') }, 1, 'rejected', 0],
  ])('whose trade %s', async (_, answer, left, result, total) => {
    const item = merchandiseOf(backend.world).find(({ id }) => id === 'cap')!;
    item.left = 1;
    await dispatch(stamps.getKstampMerchandise());
    const [cap] = state().kstamp.merchandise.special.filter(({ merchandiseId }) => merchandiseId === item.id);
    item.left = left;
    backend.failOnce('redeemMerchandise', answer);
    expect(await dispatch(trade(cap)).catch(() => 'rejected')).toBe(result);
    expect(state()).toMatchObject({ kstamp: { profile: { totalKstamp: total } }, modal: { isShow: false } });
  });

  test('must ask again for a refused page of the history', async () => {
    backend.failOnce('getKstampHistory', { body: { status: 0 } });
    await expect(dispatch(loadHistoryPage(2))).rejects.toThrow();
  });

  test('earns for the next game after a visit whose answer was lost', async () => {
    const earned = () => state().game.list.filter(game => game.isHasSubmitMission[APP_CODE_GAME_PLAY]).length;
    backend.failOnce('submitMission', { cutOff: 'after' });
    for (const games of [1, 2]) {
      await dispatch(leaveGames(anyGame));
      await waitFor(() => expect(earned()).toBe(games));
    }
  });

  test('is told when the games have no address', async () => {
    backend.failOnce('miniGame', { body: { status: '1', data: [] } });
    await dispatch(startMission('games'));
    expect(state().toast.title).toMatch(/tidak tersedia/);
  });
});

test.each([
  [undefined, {}],
  [{ app_code: 'C02', mission_status: '1' }, { C02: true }],
  [[{ app_code: 'C02', mission_status: 1 }, { app_code: 'C02' }], { C02: false }],
])('the flags %j mean %j', (flags, earned) => expect(transformMissionFlag(flags)).toEqual(earned));

test.each([
  [2, 4, Color.red],
  [3, 20, Color.freshOrange100],
  [5, 20, Color.skyBlue125],
])('the colour of %i left of %i', (left, total, color) => expect(stockColor(left, total)).toBe(color));

test.each([
  [40, { isShort: true, needed: 60, purchase: 60_000 }],
  [100, { isShort: false, needed: 100, purchase: 100_000 }],
])('the shortfall at %i coins', (coins, shortfall) => expect(shortfallOf(coins)).toEqual(shortfall));
