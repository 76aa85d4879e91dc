import type { Thunk } from '@/store/types';
import { useLoad } from './useLoad';

/** For what a page does once, when it opens, as beginning an order. */
export function useAtOpening(step: Thunk<unknown>, { enabled = true } = {}) {
  useLoad(step, { enabled, renews: false });
}
