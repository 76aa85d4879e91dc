import { formatTime, parseTime, type Time } from '@/utils/time';

const DAY = 86_400_000;

export const sinceThen = (date: Time, language: string) => {
  const time = parseTime(date);
  return time.isValid() ? time.locale(language).fromNow() : '';
};

/** How long ago, or the day of what is further than a day from now. `measured` is what has to be near. */
export const whenItCame = (date: Time, language: string, measured: Time = date) =>
  Math.abs(parseTime(measured).valueOf() - Date.now()) >= DAY
    ? formatTime(date, 'DD MMM', language)
    : sinceThen(date, language);
