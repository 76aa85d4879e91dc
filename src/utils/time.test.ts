import { isSameDateAs, sortByNearestDateFromNow } from '@/spare/utils/dates';
import { resetStore } from '@test/resetStore';
import { getEndDateLoyaltyPeriod, getLoyaltyPeriod } from './dates';
import { convertSecondToDurationTime, formatTimes, getMinSec } from './durations';
import { formatDay, formatTime, parseTime, type TimePattern } from './time';

afterEach(() => jest.useRealTimers());

test.each([
  ['2024-03-07 14:05:09', '2024-03-07T07:05:09.000Z'],
  ['2024-03-07T03:05', '2024-03-06T20:05:00.000Z'],
  ['2024-03-07', '2024-03-06T17:00:00.000Z'],
  ['2024-03-07T14:05:09.5Z', '2024-03-07T14:05:09.500Z'],
  ['2024-03-07T14:05:09.123456+09:00', '2024-03-07T05:05:09.123Z'],
  ['2024-03-07 14:05:09 -0330', '2024-03-07T17:35:09.000Z'],
  ['Thu, 07 Mar 2024 14:05:09 GMT', '2024-03-07T14:05:09.000Z'],
  ['Thu, 07 Mar 2024 14:05:09 +0700', '2024-03-07T07:05:09.000Z'],
])('%s is the instant %s', (text, instant) => {
  expect(parseTime(text).toISOString()).toBe(instant);
});

test.each([undefined, null, '', '-', '0000-00-00 00:00:00', '2023-02-29', '2024-03-07 14:61'])(
  '%p is no time',
  time => {
    expect(parseTime(time).isValid()).toBe(false);
    expect(formatTime(time, 'll', 'id')).toBe('');
  },
);

test.each<[string, TimePattern, string | null]>([
  ['31/12/2024', 'DD/MM/YYYY', '2024-12-30T17:00:00.000Z'],
  ['03-2024', 'MM-YYYY', '2024-02-29T17:00:00.000Z'],
  ['07-03-2024 14:05:09', 'DD-MM-YYYY hh:mm:ss', '2024-03-07T07:05:09.000Z'],
  ['7-3-2024', 'DD-MM-YYYY hh:mm:ss', '2024-03-06T17:00:00.000Z'],
  ['14:05:09', 'hh:mm:ss', '2025-01-02T07:05:09.000Z'],
  ['2024-03-07T14:05:09Z', 'DD/MM/YYYY', '2024-03-07T14:05:09.000Z'],
  ['31/02/2024', 'DD/MM/YYYY', null],
  ['31/12/24', 'DD/MM/YYYY', null],
  ['03-2024', 'DD/MM/YYYY', null],
  ['', 'hh:mm:ss', null],
])('%p read as %s is %s', (text, pattern, instant) => {
  jest.useFakeTimers({ now: new Date('2025-01-01T20:00:00Z') });
  expect(parseTime(text, pattern).toJSON()).toBe(instant);
});

test("a bare date keeps its day, and is written in the given language whatever the store's is", () => {
  resetStore({ profile: { languagePreference: 'en' } });
  expect(formatTime('2024-08-17', 'DD MMMM YYYY', 'id')).toBe('17 Agustus 2024');
  expect(formatTime('03-2024', 'D MMMM YYYY', 'en', 'MM-YYYY')).toBe('1 March 2024');
});

test.each(['2027-01-07 00:00:00', '2027-01-07 23:59:59', '2027-01-07T16:59:00Z'])(
  'the day of %s is the 7th in every zone',
  time => {
    expect(formatDay(time, 'DD MMMM YYYY', 'id')).toBe('07 Januari 2027');
  },
);

test.each([
  [new Date(2025, 5, 30), { period: 'Jan-Jun', year: 2025 }, { period: 'Jul-Des', year: 2024 }, '30 Jun 2025'],
  [new Date(2025, 6, 1), { period: 'Jul-Des', year: 2025 }, { period: 'Jan-Jun', year: 2025 }, '31 Des 2025'],
  [new Date(2025, 11, 31), { period: 'Jul-Des', year: 2025 }, { period: 'Jan-Jun', year: 2025 }, '31 Des 2025'],
])('the loyalty periods on %s', (now, current, previous, end) => {
  jest.useFakeTimers({ now });
  expect([getLoyaltyPeriod(), getLoyaltyPeriod('id', true), getEndDateLoyaltyPeriod()]).toEqual([
    current,
    previous,
    end,
  ]);
});

test('today is a calendar day, not 24 hours', () => {
  jest.useFakeTimers({ now: new Date(2025, 2, 7, 0, 30) });
  expect([new Date(2025, 2, 7, 23, 59), new Date(2025, 2, 6, 23, 59), null].map(isSameDateAs)).toEqual([
    true,
    false,
    false,
  ]);
});

test('sorting by date compares instants, on a copy, with the undated last', () => {
  const [none, later, earlier] = [{ date: '' }, { date: '2024-03-07T08:00:00Z' }, { date: '2024-03-07 14:00:00' }];
  expect(sortByNearestDateFromNow(Object.freeze([none, later, earlier]))).toEqual([earlier, later, none]);
});

test.each([
  [3_725_000, ['01', '02', '05'], ['01', '02', '05'], '01:02:05'],
  [90_659_999, ['01', 10, 59], ['25', '10', '59'], '25:10:59'],
  [65_000, ['00', '01', '05'], ['00', '01', '05'], '01:05'],
  [-1500, ['00', '00', '00'], ['00', '00', '00'], '00:00'],
  [NaN, ['00', '00', '00'], ['00', '00', '00'], '00:00'],
])('the clock of %d ms', (milliseconds, ofDay, total, text) => {
  expect(Object.values(getMinSec(milliseconds))).toEqual(ofDay);
  expect(Object.values(formatTimes(milliseconds))).toEqual(total);
  expect(convertSecondToDurationTime(milliseconds / 1000)).toBe(text);
});
