import { AppRouteNavigate } from '@/navigation/reference';

export type OrderPage = 'VODAZOCHECKOUT' | 'PAYMENTVODAZO';

/** For an order that was just made. The payment page may be open for a change of method, which ends with that. */
export function openOrder(page: OrderPage, params: { isEdit?: boolean; transactionFrom?: string } = {}) {
  const { isEdit, ...shared } = params;
  if (page === 'VODAZOCHECKOUT') AppRouteNavigate(page, params);
  else AppRouteNavigate(page, { ...shared, isChangePaymentMethod: false });
}
