import { Color } from '@/components';
import { formatDay, parseTime, type Time } from '@/utils/time';

const DAY = 86_400_000;
const FEW_DAYS = 3;

const daysUntil = (expiry: Time, now: number) => (parseTime(expiry).valueOf() - now) / DAY;

export function handleDateVoucher(expiry: Time, language: string, now = Date.now()) {
  const daysLeft = daysUntil(expiry, now);
  if (Number.isNaN(daysLeft)) return { color: Color.grey75, translate: false, text: '-', params: null } as const;

  const wholeDays = Math.trunc(daysLeft) || 0;
  const urgent = { color: Color.red, translate: true } as const;
  if (daysLeft <= 0) return { ...urgent, text: 'text.expiredVoucher', params: { date: wholeDays } } as const;
  if (wholeDays <= FEW_DAYS) return { ...urgent, text: 'text.fewDays', params: { date: wholeDays || 1 } } as const;

  const date = formatDay(expiry, 'DD MMMM YYYY', language);
  return { color: Color.grey75, translate: true, text: 'text.validFor', params: { date } } as const;
}

/** Always in whole days, however near or far off the end is. */
export function timeLeftOfVoucher(expiry: Time, now: number) {
  const label = handleDateVoucher(expiry, 'id', now);
  if (label.text !== 'text.validFor') return label;
  return { ...label, text: 'text.fewDays', params: { date: Math.trunc(daysUntil(expiry, now)) } } as const;
}
