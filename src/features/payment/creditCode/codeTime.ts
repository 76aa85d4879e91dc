import type { RootState } from '@/store/types';
import { currentOrderId } from '../paidCheck';

export const CODE_LIFETIME = 300_000;
export const RESEND_WAIT = 60_000;

/** How long the code that was sent for the order in view is still good, in milliseconds. */
export function codeTimeLeft(state: RootState) {
  const { code } = state.payment;
  if (!code || code.orderId !== currentOrderId(state)) return 0;
  return Math.max(0, code.sentAt + CODE_LIFETIME - Date.now());
}
