import { useUpToDate } from '@/components';
import { useAppSelector } from '@/store/hooks';
import { getPlanRemaining } from './actions';

type Options = Pick<Parameters<typeof useUpToDate>[2], 'key' | 'enabled' | 'asksAtOpening' | 'isShown'>;

/** The line's credit and quota. Until they may be asked for they are as unknown as while that runs. */
export function useQuota(options: Options = {}) {
  const hasContent = useAppSelector(state => state.planRemaining.totalQuota !== null);
  return useUpToDate('quota', getPlanRemaining(), { ...options, hasContent });
}
