import { timeAgo } from '@/utils/dates';
import { formatTime, parseTime, type Time } from '@/utils/time';

const DAY = 86_400_000;

/** How long ago, or the day of what is further than a day from now. `measured` is what has to be near. */
export const whenItCame = (date: Time, language: string, now: number, measured: Time = date) =>
  Math.abs(parseTime(measured).valueOf() - now) >= DAY
    ? formatTime(date, 'DD MMM', language)
    : timeAgo(date, language, now);
