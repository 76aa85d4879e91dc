import { dayjs, formatTime, parseTime, type Time } from './time';

/** Negative once the time has passed; NaN for an unreadable one. */
export const getDiffTimeFromNow = (time: Time) => parseTime(time).valueOf() - Date.now();

export function getLoyaltyPeriod(language = 'id', previous = false, now = Date.now()) {
  const day = dayjs(now).subtract(previous ? 6 : 0, 'month');
  const secondHalf = language === 'en' ? 'Jul-Dec' : 'Jul-Des';
  return { period: day.month() >= 6 ? secondHalf : 'Jan-Jun', year: day.year() };
}

export function getEndDateLoyaltyPeriod(language = 'id', format = 'll', now = Date.now()) {
  const day = dayjs(now);
  return formatTime(`${day.year()}-${day.month() >= 6 ? '12-31' : '06-30'}`, format, language);
}

/** Such as "5 menit yang lalu". By a slow clock what is new would be yet to come. */
export function timeAgo(time: Time, language: string, now: number) {
  const then = parseTime(time).valueOf();
  return Number.isNaN(then) ? '' : dayjs(Math.min(then, now)).locale(language).from(now);
}
