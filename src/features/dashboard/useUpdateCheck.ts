import { useEffect } from 'react';
import { getStatus } from '@/features/settings/actions';
import { store } from '@/store/store';
import { handleAsync } from '@/utils/values';

/** Looks for a newer version once, on mounting. The root shows what is found. */
export function useUpdateCheck() {
  useEffect(() => {
    void handleAsync(store.dispatch(getStatus({ skipVersion: store.getState().setting.skipVersion })));
  }, []);
}
