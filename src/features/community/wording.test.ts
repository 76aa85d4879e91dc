import { transformThread } from './records';
import { monthLabel, postedLine, shortName } from './wording';

const at = (day: number, hour: number, minute = 0) => new Date(2024, 2, day, hour, minute).toISOString();
const insertUser = { name: 'Rio' };

test.each([
  [{ insertUser, dateLastComment: at(7, 9) }, 'en', 'Rio posted 6 hours ago'],
  [{ insertUser, dateLastComment: at(7, 9) }, 'id', 'Rio diposting 6 jam yang lalu'],
  [{ insertUser: null, dateLastComment: at(5, 15) }, '', 'posted 2 days ago'],
  // The phone's clock is slow.
  [{ insertUser, dateLastComment: at(7, 15, 5) }, 'en', 'Rio posted a few seconds ago'],
  [{ insertUser, dateLastComment: null }, 'id', 'Rio'],
])('at three in the afternoon, %j in "%s" reads "%s"', (thread, language, line) => {
  expect(postedLine(transformThread(thread), language, Date.parse(at(7, 15)))).toBe(line);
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
