import dayjs, { type Dayjs } from 'dayjs';
import indonesian from 'dayjs/locale/id';
import localizedFormat from 'dayjs/plugin/localizedFormat';

dayjs.extend(localizedFormat);
dayjs.locale(indonesian, undefined, true);

export { dayjs, type Dayjs };
export type Time = string | number | Date | Dayjs | null | undefined;

// Jakarta has no summer time.
const JAKARTA_OFFSET_MINUTES = 7 * 60;
const TIME_TEXT =
  /^(\d{4})[-/](\d\d?)[-/](\d\d?)(?:[T ](\d\d?):(\d\d)(?::(\d\d)(?:\.(\d+))?)?\s*(Z|[+-]\d\d(?::?\d\d)?)?)?$/i;
const DATE_ONLY = /^\d{4}-\d\d-\d\d$/;

function offsetMinutes(zone: string | undefined) {
  if (!zone) return JAKARTA_OFFSET_MINUTES;
  const digits = zone.replace(/\D/g, '');
  const minutes = Number(digits.slice(0, 2)) * 60 + Number(digits.slice(2));
  return zone.startsWith('-') ? -minutes : minutes;
}

// Read by its parts, because the phones' Date refuses "2024-03-07 14:05:09".
function readText(text: string) {
  const parts = TIME_TEXT.exec(text);
  if (!parts) return /\b(GMT|UTC)/.test(text) ? Date.parse(text) : NaN;
  const [year, month, day, hour, minute, second] = parts.slice(1, 7).map(part => Number(part ?? 0));
  const calendarDay = new Date(Date.UTC(year, month - 1, day));
  if (calendarDay.getUTCMonth() !== month - 1 || hour > 24 || minute > 59 || second > 59) return NaN;
  const milliseconds = Number((parts[7] ?? '').padEnd(3, '0').slice(0, 3));
  return Date.UTC(year, month - 1, day, hour, minute - offsetMinutes(parts[8]), second, milliseconds);
}

/** A time without an offset is Jakarta time. What is absent or unreadable gives an invalid time, never now. */
export const parseTime = (time: Time): Dayjs => dayjs(typeof time === 'string' ? readText(time.trim()) : (time ?? NaN));

/** The language of every date that is written without one. */
export function setDateLanguage(language: string) {
  dayjs.locale(language);
}

/** In the device's zone; the empty text for an unreadable time. A bare date keeps its day in every zone. */
export function formatTime(time: Time, format: string, language: string = dayjs.locale()) {
  const parsed = parseTime(time);
  if (!parsed.isValid()) return '';
  const shown = typeof time === 'string' && DATE_ONLY.test(time) ? dayjs(time) : parsed;
  return shown.locale(language).format(format);
}
