import { useState } from 'react';
import { useScreenCalls } from '@/components';
import type { VoucherReturn } from '@/features/payment/routeParams';
import { AppGoBack, AppRouteNavigate } from '@/navigation/reference';
import { runtimeRoute, type RouteName } from '@/navigation/routes';
import type { Thunk } from '@/store/types';

/** Runs an application and returns to `from`. The page must not be left meanwhile, and the cover has gaps. */
export function useApplying(from?: RouteName, fromParams?: VoucherReturn) {
  const { commit } = useScreenCalls();
  const [isApplying, setApplying] = useState(false);

  function apply(application: Thunk<boolean>) {
    const held: Thunk<boolean> = dispatch => {
      setApplying(true);
      return dispatch(application).finally(() => setApplying(false));
    };
    commit(held, {
      onDone(isApplied) {
        if (!isApplied) return;
        if (from) AppRouteNavigate(runtimeRoute(from), fromParams);
        else AppGoBack();
      },
    });
  }

  return { apply, isApplying };
}
