/*
 * Pins how `readAmount` writes numbers and texts with a prefix and the default separators.
 */
import { readAmount } from './amountNotation';

// A point is the decimal sign in a number but only grouping in a text, so '10.00' becomes 1.000.
// The sum in the sixth row leaves a tiny residue, not an exact 0.
test.each([
  [0, 'Rp 0'],
  [999, 'Rp 999'],
  [1000000, 'Rp 1.000.000'],
  [2500.125, 'Rp 2.500,125'],
  [-10000, '-Rp 10.000'],
  [0.1 + 0.2 - 0.3, 'Rp 0'],
  ['10000', 'Rp 10.000'],
  ['10.00', 'Rp 1.000'],
  ['Rp015.000,5', 'Rp 15.000,5'],
  ['', ''],
  [null, ''],
  [NaN, ''],
])('%p is written %p', (amount, written) => {
  expect(readAmount(amount, { prefix: 'Rp ' }).formattedValue).toBe(written);
});
