import type { Language } from '@/languages/types';
import type { LastUsageRecord } from '@/store/slices/lastusage';
import { getMinSec, getPluralString } from '@/utils/durations';

const PAID_FROM_CREDIT = 10009;

export interface ServerUsage extends Pick<LastUsageRecord, 'type' | 'usage' | 'charge' | 'package' | 'duration'> {
  start_time: number;
  offer_id: number | string;
  destination_number?: string | number | null;
}

export const transformDataLastUsage = (row: ServerUsage): LastUsageRecord => ({
  type: row.type,
  date: row.start_time,
  usage: row.usage,
  charge: row.charge,
  package: row.package,
  offerId: row.offer_id,
  duration: row.duration,
  destinationNumber: String(row.destination_number || 0).replaceAll('+62', '0'),
});

export function durationText(duration: number, language: Language) {
  const { hour, min, sec } = getMinSec(duration * 1000, true);
  const { hours, minutes, seconds } = getPluralString(true);
  const parts = [`${hour} ${hours[language]}`, `${min} ${minutes[language]}`, `${sec} ${seconds[language]}`];
  return parts.slice(hour ? 0 : min ? 1 : 2).join(' ');
}

export function sentenceOf({ type, offerId }: LastUsageRecord) {
  const [withCredit, withTopping] =
    type === 'call' ? (['callWithCredit', 'callWithTopping'] as const) : (['SMSWithPulsa', 'SMSWithTopping'] as const);
  return `lastUsageActivity.content.${offerId === PAID_FROM_CREDIT ? withCredit : withTopping}` as const;
}
