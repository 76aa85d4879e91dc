import type { QuotaItem, QuotaTotal } from '@/store/slices/planRemaining';

export type Quota = QuotaTotal | QuotaItem;

const GIGABYTE = 1e9;
const BYTES = new Map([
  ['KB', 1e3],
  ['MB', 1e6],
]);

const wholePart = (value: unknown) => parseInt(String(value), 10);
const isData = ({ type }: Quota) => type === 'data' || type === 'addon';

/** In bytes or in the voice unit. A total is always in gigabytes; a single plan names its unit. */
function amountsOf(quota: Quota) {
  if (!isData(quota)) return { full: Number(quota.total), left: wholePart(quota.remaining) };
  const unit = 'unit' in quota ? BYTES.get(String(quota.unit).trim().toUpperCase()) : undefined;
  return { full: quota.total * (unit ?? GIGABYTE), left: wholePart(quota.remainingByte) };
}

export function isAlmostDepleted(quota: Quota) {
  if (quota.isUnlimited || !(isData(quota) || quota.type === 'voice')) return false;
  const { full, left } = amountsOf(quota);
  return left <= Math.round(full / 10);
}

/** From 0 to 100. */
export function remainingPercent(quota: Quota) {
  if (quota.isUnlimited) return 100;
  const { full, left } = amountsOf(quota);
  return full > 0 && left > 0 ? Math.round((Math.min(left, full) * 100) / full) : 0;
}

/** Shifted as text, since 1.005 * 100 is a little under 100.5. */
export const roundedRemaining = (remaining: string | number) =>
  Math.max(Math.round(Number(`${parseFloat(String(remaining))}e2`)) / 100 || 0, 0);
