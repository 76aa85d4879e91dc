import { memberOf, tierOf } from '@/features/account/levels';
import { transformListReward } from '@/features/catalogue/rewards';
import { listBenefit_en, profileLoyalty } from './guestAnswers';
import { historyOf } from './history/pages';
import { highlightsOf, standingOf } from './status/rules';
import { tierStatus, trackOf } from './tiers/rules';

const tiers = listBenefit_en.data.map(tierOf);
const member = (level: number, exp_lv: number) => memberOf({ level, exp_lv, max_level: 5 });

test.each([
  ['within the band', 2, 250, { goal: 'rise', missing: 51, from: 201, to: 301, progress: 49, total: 100 }],
  ['at its very start', 2, 201, { goal: 'rise', missing: 100, from: 201, to: 301, progress: 0, total: 100 }],
  ['a newcomer', 1, 0, { goal: 'rise', missing: 201, progress: 0, total: 201 }],
  ['in a new half year', 3, 100, { goal: 'stay', missing: 201, from: 0, to: 301, progress: 100, total: 301 }],
  ['past the band', 2, 400, { goal: 'rise', missing: 0, isReached: true }],
  ['at the top', 5, 1411, { goal: 'none', from: 1411, to: undefined, progress: 1411, total: 1411 }],
  ['at the top in a new half year', 5, 800, { goal: 'stay', missing: 611, from: 0, to: 1411 }],
])('the level header, %s', (_, level, exp, standing) => {
  expect(standingOf(member(level, exp))).toMatchObject(standing);
});

test.each([
  ['within a band', member(2, 250), 37.25, 50, 301],
  ['on a boundary', member(2, 201), 25, 50, 301],
  ['in a new half year', member(3, 100), 12.44, 50, 301],
  ['beyond the last band', member(4, 2000), 100, 100, 1411],
  ['at the top', member(5, 1500), 100, 100, 1411],
  ['at the top in a new half year', member(5, 800), 79.63, 100, 1411],
  ['for a guest', profileLoyalty, 0, 0, 301],
  ['without a level', memberOf({}), 0, 0, 0],
])('the tier track, %s', (_, profile, progress, goal, endExp) => {
  expect(trackOf(profile, tiers)).toMatchObject({ progress: expect.closeTo(progress), goal, endExp });
});

test.each([
  [2, 250, 1, 'prevLevel', undefined],
  [2, 250, 2, 'currentLevel', undefined],
  [2, 250, 3, 'nextLevel', 51],
  [2, 400, 3, 'nextLevel', 0],
  [3, 100, 3, 'toStay', 201],
  [3, 100, 2, 'toStay', 101],
])('level %i with %i looks at tier %i', (level, exp, tier, text, missing) => {
  expect(tierStatus(member(level, exp), tiers[tier - 1])).toEqual({ text: `perkora.text.${text}`, missing });
});

test('highlights of all categories form one strip, by the number in their order', () => {
  const group = (...orders: string[]) =>
    transformListReward({
      category_id: 1,
      category_name: {},
      category_order: 1,
      category_type: '',
      list_rewards: [{ order: 0 }, ...orders.map(order => ({ order, is_highlighted: true }))],
    });
  expect(highlightsOf([group('', '10'), group('9', '1')]).map(reward => reward.order)).toEqual(['1', '9', '10', '']);
});

test.each([null, [], {}, { key: null, data: null }])('an empty coin history may be written %j', data => {
  expect(historyOf({ status: 1, data } as never)).toEqual({ key: [], data: {}, total: 0, lastPage: undefined });
});
