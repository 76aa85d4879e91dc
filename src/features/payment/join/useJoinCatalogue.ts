import { useState } from 'react';
import { useLoad, useTimeout } from '@/components';
import { getCredits } from '@/features/catalogue/creditActions';
import { getPackages } from '@/features/catalogue/packageActions';
import { getTopping } from '@/features/catalogue/toppingActions';
import type { Thunk } from '@/store/types';
import { FORCE_UPDATE, MAINTENANCE } from '@/utils/constants';

const ATTEMPTS = 4;
const RETRY_AFTER = 3000;

const loadProducts = (): Thunk => async dispatch => {
  await dispatch(getTopping());
  await dispatch(getCredits());
  await dispatch(getPackages());
};

/** An order is made anew from the catalogue's records, which nobody has loaded on the way to a change of method. */
export function useJoinCatalogue(enabled: boolean) {
  const [attempt, setAttempt] = useState(1);
  const { hasFailed, failure } = useLoad(loadProducts(), { key: attempt, enabled });
  const mayRetry = hasFailed && attempt < ATTEMPTS && failure !== MAINTENANCE && failure !== FORCE_UPDATE;
  useTimeout(() => setAttempt(attempt + 1), RETRY_AFTER, { enabled: mayRetry });
}
