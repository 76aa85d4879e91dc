import { useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import { currentOrderId } from './paidCheck';
import { goHome } from './useHeldPage';

/** Out of a change of method: the page before speaks of the order that was there when this one opened. */
export function useWayFromMethods(isChangePaymentMethod: boolean, hasNoWayBack = false) {
  const orderId = useAppSelector(currentOrderId);
  const [former] = useState(orderId);
  const isReplaced = Boolean(former) && orderId !== former;
  return isChangePaymentMethod && (isReplaced || hasNoWayBack) ? goHome : undefined;
}
