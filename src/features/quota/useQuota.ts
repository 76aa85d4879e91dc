import { useLoad } from '@/components';
import { useAppSelector } from '@/store/hooks';
import { getPlanRemaining } from './actions';

/** Loads the line's credit and quota. Until it may begin they are as unknown as while it runs. */
export function useQuota(options: { enabled: boolean; key?: unknown }) {
  const hasContent = useAppSelector(state => state.planRemaining.totalQuota !== null);
  const load = useLoad(getPlanRemaining(), { ...options, hasContent });
  return { ...load, isLoading: !hasContent && !load.isLost };
}
