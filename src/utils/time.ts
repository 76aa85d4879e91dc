import dayjs, { type Dayjs } from 'dayjs';
import indonesian from 'dayjs/locale/id';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(localizedFormat);
dayjs.extend(relativeTime);
dayjs.locale(indonesian, undefined, true);

export { dayjs, type Dayjs };
export type Time = string | number | Date | Dayjs | null | undefined;

type DatePattern = 'DD/MM/YYYY' | 'DD-MM-YYYY' | 'MM-YYYY' | 'YYYY-MM-DD';
/** All three hours are read as 24-hour ones. A clock alone is today's. */
type ClockPattern = `${'HH' | 'hh' | 'kk'}:mm${'' | ':ss'}`;
export type TimePattern = DatePattern | ClockPattern | `${DatePattern} ${ClockPattern}`;

// Jakarta has no summer time.
const JAKARTA_OFFSET_MINUTES = 7 * 60;
const TIME_TEXT =
  /^(\d{4})[-/](\d\d?)[-/](\d\d?)(?:[T ](\d\d?):(\d\d)(?::(\d\d)(?:\.(\d+))?)?\s*(Z|[+-]\d\d(?::?\d\d)?)?)?$/i;
const MAIL_DATE = /^(?:[a-z]{3}, )?(\d\d?) ([a-z]{3}) (\d{4})/i;
const MONTHS = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'];

function offsetMinutes(zone: string | undefined) {
  if (!zone) return JAKARTA_OFFSET_MINUTES;
  const digits = zone.replace(/\D/g, '');
  const minutes = Number(digits.slice(0, 2)) * 60 + Number(digits.slice(2));
  return zone.startsWith('-') ? -minutes : minutes;
}

function instantOf([year, month, day, hour, minute, second]: number[], zone?: string) {
  const calendarDay = new Date(Date.UTC(year, month - 1, day));
  if (calendarDay.getUTCMonth() !== month - 1 || hour > 24 || minute > 59 || second > 59) return NaN;
  return Date.UTC(year, month - 1, day, hour, minute - offsetMinutes(zone), second);
}

const withNumberedMonth = (text: string) =>
  text.replace(MAIL_DATE, (_, day, month: string, year) => `${year}-${MONTHS.indexOf(month.toLowerCase()) + 1}-${day}`);

// Read by its parts, because the phones' Date refuses "2024-03-07 14:05:09".
function readText(text: string) {
  const parts = TIME_TEXT.exec(withNumberedMonth(text));
  if (!parts) return /\b(GMT|UTC)/.test(text) ? Date.parse(text) : NaN;
  const numbers = parts.slice(1, 7).map(part => Number(part ?? 0));
  return instantOf(numbers, parts[8]) + Number((parts[7] ?? '').padEnd(3, '0').slice(0, 3));
}

const jakartaClock = (instant: number) => new Date(instant + JAKARTA_OFFSET_MINUTES * 60_000);

function readByPattern(text: string, pattern: TimePattern) {
  const numbers = /^\d/.test(text) ? text.split(/\D+/) : [];
  const letters = pattern.split(/\W/).map(token => token[0].replace(/[hk]/, 'H'));
  const part = (letter: string, otherwise: number) =>
    letters.includes(letter) ? Number(numbers[letters.indexOf(letter)] || NaN) : otherwise;

  const today = jakartaClock(Date.now());
  const hasDate = letters.includes('Y');
  const date = hasDate
    ? [part('Y', NaN), part('M', NaN), part('D', 1)]
    : [today.getUTCFullYear(), today.getUTCMonth() + 1, today.getUTCDate()];
  const clock = hasDate ? [part('H', 0) || 0, part('m', 0) || 0] : [part('H', NaN), part('m', NaN)];
  return date[0] >= 1000 && date[0] <= 9999 ? instantOf([...date, ...clock, part('s', 0) || 0]) : NaN;
}

/**
 * A time without an offset is Jakarta time. What is absent or unreadable gives an invalid time, never now.
 * A text that starts with its year needs no pattern, and is read whole whatever the pattern says.
 */
export function parseTime(time: Time, pattern?: TimePattern): Dayjs {
  if (typeof time !== 'string') return dayjs(time ?? NaN);
  const text = time.trim();
  return dayjs(pattern && !TIME_TEXT.test(text) ? readByPattern(text, pattern) : readText(text));
}

/** The language of what `dayjs` writes by itself. */
export function setDateLanguage(language: string) {
  dayjs.locale(language);
}

/** Jakarta's day in every zone, for a first or last day that is written without a clock. */
export function formatDay(time: Time, format: string, language: string, pattern?: TimePattern) {
  const parsed = parseTime(time, pattern);
  if (!parsed.isValid()) return '';
  return dayjs(jakartaClock(parsed.valueOf()).toISOString().slice(0, 10)).locale(language).format(format);
}

const isBareDay = (time: Time) => typeof time === 'string' && !time.includes(':');

/** When something ends. A last day that is written without a clock counts as a whole. */
export function parseEnd(time: Time) {
  const parsed = parseTime(time);
  return isBareDay(time) ? parsed.add(24, 'hour') : parsed;
}

/**
 * In the device's zone; the empty text for an unreadable time. A bare date keeps its day in every zone, so hand over
 * the text and its pattern rather than what `parseTime` made of them.
 */
export function formatTime(time: Time, format: string, language: string, pattern?: TimePattern) {
  if (isBareDay(time)) return formatDay(time, format, language, pattern);
  const parsed = parseTime(time, pattern);
  return parsed.isValid() ? parsed.locale(language).format(format) : '';
}
