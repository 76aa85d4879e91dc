import { dayjs, formatTime, parseTime, type Time } from './time';

const isSecondHalfYear = () => dayjs().month() >= 6;

/** Negative once the time has passed; NaN for an unreadable one. */
export const getDiffTimeFromNow = (time: Time) => parseTime(time).valueOf() - Date.now();

export function getLoyaltyPeriod(language = 'id', previous = false) {
  const day = dayjs().subtract(previous ? 6 : 0, 'month');
  const secondHalf = language === 'en' ? 'Jul-Dec' : 'Jul-Des';
  return { period: day.month() >= 6 ? secondHalf : 'Jan-Jun', year: day.year() };
}

export const getEndDateLoyaltyPeriod = (language = 'id', format = 'll') =>
  formatTime(`${dayjs().year()}-${isSecondHalfYear() ? '12-31' : '06-30'}`, format, language);
