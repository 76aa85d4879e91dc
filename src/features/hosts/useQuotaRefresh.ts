import { tellNotRefreshed, useWhileInFront } from '@/components';
import { useDashboard } from '@/features/hosts/dashboard';
import { useAppDispatch } from '@/store/hooks';

/** For a pull: says so when credit and quota stay the old ones. */
export function useQuotaRefresh() {
  const dispatch = useAppDispatch();
  const { initUsagePlan } = useDashboard();
  const whileInFront = useWhileInFront();
  return async () => {
    if (!(await initUsagePlan())) whileInFront(() => dispatch(tellNotRefreshed()))();
  };
}
