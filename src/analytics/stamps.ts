import { dayjs } from '@/utils/time';

// The dashboards behind each group of events expect their own pattern.
export const SLASHED_STAMP = 'DD/MM/YYYY HH:mm:ss';

export const slashedStamp = () => dayjs().format(SLASHED_STAMP);
export const shortSlashedStamp = () => dayjs().format('DD/MM/YY HH:mm:ss');
export const dateFirstStamp = () => dayjs().format('DD:MM:YY HH:mm:ss');
export const timeFirstStamp = () => dayjs().format('HH:mm:ss DD:MM:YY');

export function timeAndDate() {
  const now = dayjs();
  return { time: now.format('HH:mm:ss'), date: now.format('DD/MM/YY') };
}
