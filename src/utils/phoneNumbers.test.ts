import { changedNumber, isMisspelt, localNumber, nationalNumber, phoneText } from './phoneNumbers';

test.each([
  ['+62 851-0000-0002', '085100000002', '0851 0000 0002'],
  ['62851 0000 0002', '085100000002', '0851 0000 0002'],
  ['(+62) 0851 0000 0002', '085100000002', '0851 0000 0002'],
  ['851 0000 0002', '085100000002', '0851 0000 0002'],
  [6285100000002, '085100000002', '0851 0000 0002'],
  ['0851 0000 0002 345', '085100000002345', '0851 0000 0002345'],
  ['0622 12345', '062212345', '062212345'],
  ['08510', '08510', '0851 0'],
  ['', '', ''],
])('the number %p is cleaned whole', (text, number, shown) => {
  expect([localNumber(text), phoneText(localNumber(text))]).toEqual([number, shown]);
});

test.each([
  ['0851000000023', '0851 0000 000234', '0851000000023'],
  ['085100000002', '0851 0000 00023', '0851000000023'],
  ['0212345678901', '2123456789012', '2123456789012'],
  ['02123456789012', '21234567890123', '02123456789012'],
  ['', '+62 851 0000 0002 345', '085100000002345'],
  ['085100000002345', '0851 0000 000234', '08510000000234'],
])('only typing ends at 13 digits: %p to %p', (before, text, number) => {
  expect(changedNumber(before, text)).toBe(number);
});

test('after "+62" a number goes without its "0"', () => {
  expect(['0', '+62 0812 3456 7890', '8'].map(text => nationalNumber(localNumber(text)))).toEqual([
    '',
    '81234567890',
    '8',
  ]);
});

test('a number is told from a slip', () => {
  expect(['', '0851000000', '08510000000', '99999999999'].map(isMisspelt)).toEqual([false, true, false, true]);
});
