import { useEffect } from 'react';
import { useAppDispatch } from '@/store/hooks';
import type { ChannelParams } from '../routeParams';
import { initOpenUrl } from './handOver';
import { useOrderChecks } from './useOrderChecks';

/** Opens the address that the draft holds, and waits for its payment. */
export function useWalletCheckout(params?: ChannelParams) {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(initOpenUrl()), [dispatch]);
  return useOrderChecks(params);
}
