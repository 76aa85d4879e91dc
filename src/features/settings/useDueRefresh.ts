import { useTimeout } from '@/components';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setRefreshError } from '@/store/slices/setting';

const REFRESH_DELAY = 2000;

/** For the button of the popup for too many requests. Answers whether the page is about to load anew. */
export function useDueRefresh(reload: () => unknown) {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(state => state.setting.isRefreshErrorCode);

  function refresh() {
    reload();
    dispatch(setRefreshError(false));
  }
  useTimeout(refresh, REFRESH_DELAY, { enabled: isDue });

  return isDue;
}
