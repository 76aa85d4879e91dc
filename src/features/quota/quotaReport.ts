import type { RootState } from '@/store/types';

/** Without data left, the credit is reported as none too. */
export function quotaReport({ credits, totalQuota }: Pick<RootState['planRemaining'], 'credits' | 'totalQuota'>) {
  const data = totalQuota?.data;
  if (!data?.remaining) return { credit: '0', quota: '0 GB' };
  return { credit: String(credits), quota: `${data.remaining} ${data.remainingUnit}` };
}
