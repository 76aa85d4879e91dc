import { patternNumberChecker } from './numberPatterns';
import { abbreviateNumber, formatBytes, formatToRupiah } from './numbers';
import { checkNewUpdate, checkNewVersion } from './versions';

jest.mock('@/config/CONST', () => ({ CONST: { appVersion: '1.10.0', appVersionCode: '992' } }));

test.each([
  [undefined, 'Rp 0'],
  [999, 'Rp 999'],
  ['10000', 'Rp 10.000'],
  [1_234_567.5, 'Rp 1.234.567,5'],
  [1000.05, 'Rp 1.000,05'],
  [999.999, 'Rp 1.000'],
  [-25_000, '-Rp 25.000'],
])('%p is %s', (amount, text) => {
  expect(formatToRupiah(amount)).toBe(text.replace(' ', '\u00a0'));
});

test.each([
  [null, ''],
  [0, '0'],
  [9999, 9999],
  [10_000, '10K'],
  [12_540, '12.5K'],
  [1_500_000, '1.5M'],
  [2e9, '2B'],
  [3e15, '3000T'],
])('%p is abbreviated to %p', (value, short) => {
  expect(abbreviateNumber(value)).toBe(short);
});

test.each([
  [0, '0'],
  [0.5, 0.5],
  [1023, 1023],
  [1024, 1],
  [10 * 1024 ** 3, 10],
])('%p of data is shown as %p', (amount, shown) => {
  expect(formatBytes(amount, 0, false)).toBe(shown);
});

test('number patterns are ranked and name their digits', () => {
  const found = ['7777', '6543', '1888', '1212', '9345', '1739'].map(patternNumberChecker);
  expect(found.map(({ status, highlightNumber }) => status && highlightNumber)).toEqual([
    '7777',
    '6543',
    '888',
    '1212',
    '345',
    false,
  ]);
  expect(found.map(({ priority }) => priority)).toEqual([1, 2, 3, 4, 5, 6]);
});

test.each([
  ['1.11', '1', true],
  ['1.9.9', '2000', false],
  ['1.10', '1000', true],
  ['1.10.0', '992', false],
  ['1.10.0b', '1000', false],
  ['1.10.1b', '1', true],
])('server version %s (%s) is an update to 1.10.0 (992): %p', (version, build, isUpdate) => {
  expect(checkNewUpdate(version, build)).toBe(isUpdate);
});

test.each([
  [false, '1.10.0', true],
  ['1.9.0', '1.10.0', true],
  ['1.10.0', '1.10.0', false],
  ['1.9.0', '1.11.0', false],
] as const)('after %p, the notice of %s shows: %p', (stored, announced, shows) => {
  expect(checkNewVersion(stored, announced)).toBe(shows);
});
