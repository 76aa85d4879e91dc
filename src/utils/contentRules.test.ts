import { getNewsWithOrder, mapNews, sortingNews } from '@/spare/utils/news';
import { filterInsightLatest } from './insights';
import { formatDataIntoChunks } from './lists';
import { getPartialMaintenanceContentName, getPartialMaintenanceStatus } from './maintenance';
import { isEmpty } from './values';

jest.mock('@/config/CONST', () => ({ CONST: { featureVisible: { tunevo: false } } }));

test.each([
  [{ type: 'guest_mode', destination: 'podcast' }, {}, true],
  [{ type: 'referral_banner', destination: 'x' }, {}, false],
  [{ type: 'new_update', destination: 'x' }, { isNewUpdateAvailable: true }, false],
  [{ type: 'lbp_banner' }, {}, false],
  [{ type: 'lbp_banner' }, { isLBPHide: false }, true],
  [{ type: 'incomplete_niknokk' }, {}, true],
  [{ type: 'incomplete_niknokk' }, { profile: { isCompleteNikNokk: true } }, false],
  [{ type: 'regular', title: 'New MixTape', destination: 'x' }, {}, false],
  [{ type: 'regular', destination: 'x' }, {}, true],
  [{ type: 'regular', destination: '' }, {}, false],
  [{ type: 'package_promo', planId: '7' }, {}, true],
  [{ type: 'package_promo', planId: '7' }, { packagePromo: null }, false],
  [{ type: 'package_promo', planId: '7' }, { packagePromo: { 8: {} } }, false],
  [{ type: 'package_promo', planId: '7' }, { packagePromo: { 7: {} } }, true],
  [{ type: 'package_promo', planId: '7' }, { packagePromo: { 7: { isBTL: true } } }, false],
  [{ type: 'topping_promo', planId: '7', destination: 'x' }, {}, false],
  [{ type: 'topping_promo', planId: '7' }, { toppingPromo: { 7: {} } }, true],
  [{ type: 'topping_promo', planId: '', destination: 'x' }, {}, true],
  [{ type: 'topping_promo', planId: '', destination: '' }, {}, false],
])('the insight card %j with %j shows: %p', (card, circumstances, shows) => {
  expect(filterInsightLatest({ ...circumstances, data: [card] })).toEqual(shows ? [card] : []);
});

test("maintenance of both journeys shows the content of the user's own", () => {
  expect(getPartialMaintenanceContentName('10102', true)).toBe('MAINTENANCE_VODAZO');
  expect(getPartialMaintenanceContentName('10102')).toBe('MAINTENANCE_RODUZ_ONLY');
  expect(['10099', '10100', 10102, undefined].map(getPartialMaintenanceStatus)).toEqual([false, true, true, false]);
});

test('only an incomplete row gets fillers, and the list is left alone', () => {
  const list = Object.freeze([1, 2, 3, 4]);
  const fillers = ['blank-1', 'blank-2'].map(key => ({ key, empty: true }));
  expect(formatDataIntoChunks(list, 3)).toEqual([
    [1, 2, 3],
    [4, ...fillers],
  ]);
  expect(formatDataIntoChunks(list, 2)).toEqual([
    [1, 2],
    [3, 4],
  ]);
});

test('news are picked and ordered', () => {
  expect(sortingNews({ a: ['a1'], b: ['b1', 'b2'], c: ['c1'] }, ['none', 'a', 'b', 'c', 'b'])).toEqual([
    'a1',
    'b1',
    'b2',
  ]);
  const articles = mapNews([{ order: '10' }, { order: '' }, { order: '9' }]);
  expect(getNewsWithOrder(articles)).toEqual([{ order: 9 }, { order: 10 }]);
});

test('what counts as empty', () => {
  expect([0, '0', NaN, null, false, [], {}, new Date()].filter(value => !isEmpty(value))).toEqual([]);
  expect(['00', ' ', () => {}, 5, true, [0]].filter(isEmpty)).toEqual([]);
});
