/** Texts, as they are typed. */
export type BirthDate = { day: string; month: string; year: string };

const FIRST_YEAR = 1900;
const WHOLE_DATE = /^(\d{4})-(\d\d)-(\d\d)$/;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Until the year is whole, February keeps its 29th. */
const monthLength = (year: string, month: string) =>
  new Date(Date.UTC(year.length === 4 ? Number(year) : 2000, Number(month), 0)).getUTCDate();

export function isWholeDate(text: string) {
  const [, year, month, day] = WHOLE_DATE.exec(text) ?? [];
  const hasMonth = Number(month) >= 1 && Number(month) <= 12;
  return hasMonth && Number(day) >= 1 && Number(day) <= monthLength(year, month);
}

export function splitDate(text: string): BirthDate {
  const [year = '', month = '', day = ''] = text.split('-');
  return { day, month, year };
}

export const joinDate = ({ day, month, year }: BirthDate) => `${year}-${month}-${day}`;

/** What impossible values become while they are typed. */
export function corrected({ day, month, year }: BirthDate, today = new Date()): BirthDate {
  const thisYear = today.getFullYear();
  if (year.length === 4) {
    if (Number(year) < FIRST_YEAR) year = String(FIRST_YEAR);
    if (Number(year) > thisYear) year = String(thisYear - 3);
  }
  if (year === String(thisYear)) {
    if (Number(month) > today.getMonth()) month = twoDigits(today.getMonth() + 1);
    if (Number(day) >= today.getDate()) day = twoDigits(today.getDate());
  }
  if (Number(month) > 12) month = '12';
  if (day === '00') day = '01';
  if (month === '00') month = '01';
  if (Number(month) >= 1 && Number(day) > monthLength(year, month)) day = String(monthLength(year, month));
  return { day, month, year };
}

/** What a field becomes when it is left. A year is asked for once and for all, so none is guessed from a part of it. */
export function completed(field: keyof BirthDate, text: string) {
  if (field === 'year') return text.length === 4 ? text : '';
  return text.length === 1 ? `0${text}` : text;
}

/** What the three fields become when all are left. */
export const completedDate = ({ day, month, year }: BirthDate) =>
  corrected({ day: completed('day', day), month: completed('month', month), year: completed('year', year) });
