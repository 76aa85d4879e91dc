import { transformThread } from './records';
import { monthLabel, postedLine, shortName } from './wording';

afterEach(() => jest.useRealTimers());

const thisMorning = new Date(2024, 2, 7, 9).toISOString();
const insertUser = { name: 'Rio' };

test.each([
  [{ insertUser, dateLastComment: thisMorning }, 'en', 'Rio posted 15 hours ago'],
  [{ insertUser, dateLastComment: thisMorning }, 'id', 'Rio diposting 15 jam yang lalu'],
  [{ insertUser: null, dateLastComment: thisMorning }, '', 'posted 15 hours ago'],
  [{ insertUser, dateLastComment: null }, 'id', 'Rio'],
])('at three in the afternoon, %j in "%s" reads "%s"', (thread, language, line) => {
  jest.useFakeTimers({ now: new Date(2024, 2, 7, 15) });
  expect(postedLine(transformThread(thread), language)).toBe(line);
});

test.each([
  [8, 'id', 'Agustus 2023'],
  ['12', 'en', 'December 2023'],
  ['', 'en', '2023'],
  [13, 'en', '2023'],
])('month %p in "%s" reads "%s"', (month, language, label) => {
  expect(monthLabel({ month, year: 2023 }, language)).toBe(label);
});

test('a name gets its dots from fifteen letters on', () => {
  expect(['Sari Wulandari', 'Galih Wicaksono', 'Galih Wicaksonoo'].map(shortName)).toEqual([
    'Sari Wulandari',
    'Galih Wicaksono...',
    'Galih Wicaksono...',
  ]);
});
