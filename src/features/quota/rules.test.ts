import { isAlmostDepleted, remainingPercent, roundedRemaining, type Quota } from './rules';

test.each<[string, Partial<Quota>, boolean, number]>([
  ['a tenth of the data', { type: 'data', total: 20.6, remainingByte: 2_060_000_000 }, true, 10],
  ['one byte more', { type: 'data', total: 20.6, remainingByte: 2_060_000_001 }, false, 10],
  ['a full plan in MB', { type: 'addon', total: 500, unit: 'MB', remainingByte: '500000000' }, false, 100],
  ['half a plan in KB', { type: 'data', total: 800, unit: 'kb', remainingByte: 400_000 }, false, 50],
  ['a total that is told in MB', { type: 'data', total: 5, remainingUnit: 'MB', remainingByte: 4e8 }, true, 8],
  ['more than was bought', { type: 'data', total: 1, remainingByte: 3e9 }, false, 100],
  ['no byte count', { type: 'data', total: 1 }, false, 0],
  ['a tenth of the minutes', { type: 'voice', total: 100, remaining: 10 }, true, 10],
  ['one minute more', { type: 'voice', total: 100, remaining: 11 }, false, 11],
  ['overdrawn minutes', { type: 'voice', total: 100, remaining: -3 }, true, 0],
  ['no plan', { type: 'voice', total: 0, remaining: 0 }, true, 0],
  ['no limit', { type: 'data', total: 0, remainingByte: 0, isUnlimited: true }, false, 100],
])('red and the bar for %s', (_, quota, isRed, percent) => {
  expect([isAlmostDepleted(quota as Quota), remainingPercent(quota as Quota)]).toEqual([isRed, percent]);
});

test('what remains of a plan has two decimals and no minus', () => {
  expect(['495.876', '1.005', '-0.4', '5.00', ''].map(roundedRemaining)).toEqual([495.88, 1.01, 0, 5, 0]);
});
