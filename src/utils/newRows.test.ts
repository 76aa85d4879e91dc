import { newRows } from './newRows';

test.each([
  ['nothing has come', 'cba', 'cba', ''],
  ['the first row ever', '', 'a', 'a'],
  ['a row like the one before it', 'aab', 'aaab', 'a'],
  ['a full page, from which the last row has gone', 'cba', 'dcb', 'd'],
  ['a page of new rows alone', 'cba', 'fed', 'fed'],
])('%s: %j, then %j', (_, before, now, expected) => {
  expect(newRows([...before], [...now]).join('')).toBe(expected);
});
