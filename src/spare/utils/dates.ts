import { dayjs, formatTime, parseTime, type Time } from '@/utils/time';

export const getTimeStamp = () => Date.now();

export const isSameDateAs = (time: Time) => formatTime(time, 'YYYYMMDD', 'en') === dayjs().format('YYYYMMDD');

/** A copy, earliest first; entries without a readable time come last. */
export function sortByNearestDateFromNow<Item extends object>(list: readonly Item[] = [], field = 'date') {
  const rank = (item: Item) => parseTime((item as Record<string, Time>)[field]).valueOf() || Number.MAX_VALUE;
  return [...list].sort((a, b) => rank(a) - rank(b));
}

export const getLoyaltyDateReview = (language = 'id') =>
  `31 ${language === 'id' ? 'Desember' : 'December'} ${dayjs().year()}`;
