import { dayjs, formatTime, parseTime, type Time } from './time';

const isSecondHalfYear = () => dayjs().month() >= 6;

export const getTimeStamp = () => Date.now();

export const isSameDateAs = (time: Time) => formatTime(time, 'YYYYMMDD', 'en') === dayjs().format('YYYYMMDD');

/** Negative once the time has passed; NaN for an unreadable one. */
export const getDiffTimeFromNow = (time: Time) => parseTime(time).valueOf() - Date.now();

/** A copy, earliest first; entries without a readable time come last. */
export function sortByNearestDateFromNow<Item extends object>(list: readonly Item[] = [], field = 'date') {
  const rank = (item: Item) => parseTime((item as Record<string, Time>)[field]).valueOf() || Number.MAX_VALUE;
  return [...list].sort((a, b) => rank(a) - rank(b));
}

export function getLoyaltyPeriod(language = 'id', previous = false) {
  const day = dayjs().subtract(previous ? 6 : 0, 'month');
  const secondHalf = language === 'en' ? 'Jul-Dec' : 'Jul-Des';
  return { period: day.month() >= 6 ? secondHalf : 'Jan-Jun', year: day.year() };
}

export const getLoyaltyDateReview = (language = 'id') =>
  `31 ${language === 'id' ? 'Desember' : 'December'} ${dayjs().year()}`;

export const getEndDateLoyaltyPeriod = (language = 'id', format = 'll') =>
  formatTime(`${dayjs().year()}-${isSecondHalfYear() ? '12-31' : '06-30'}`, format, language);
