import { underCover } from '@/api/underCover';
import { asNewErrand } from '@/components';
import { fetchOrderDetail } from '@/features/orders/actions';
import { getTransactionByNotif } from '@/features/orders/messageOrders';
import { AppRoutePushStack } from '@/navigation/reference';
import { homeRouteOf, runtimeRoute, type RouteEntry } from '@/navigation/routes';
import { handleAsync } from '@/utils/values';
import { isFromInbox } from './conditions';
import type { LinkRun } from './types';

export const openPendingOrders = ({ params }: LinkRun) =>
  AppRoutePushStack([{ name: runtimeRoute('NOTIFICATION'), params: { screen: 'NOTIFICATIONTRANSACTION', params } }]);

/** The message outlives its order, and the result page would wait for one that is gone. */
export async function openPickupOrder({ option, profile, dispatch }: LinkRun) {
  await dispatch(underCover(fetchOrderDetail()));
  AppRoutePushStack([
    ...(option.page === 'NOTIFICATION' ? [] : [{ name: homeRouteOf(profile) }]),
    { name: 'PAYMENTCONFIRMATION' },
  ]);
}

export async function openGift(run: LinkRun) {
  const inbox = [{ name: homeRouteOf(run.profile) }, { name: 'NOTIFICATION' } as const];
  if (!isFromInbox(run)) return AppRoutePushStack(inbox);
  const transaction = asNewErrand(getTransactionByNotif({ params: { bss_order_id: run.params.orderId } }));
  const [gift] = await handleAsync(run.dispatch(transaction));
  const result: RouteEntry = { name: runtimeRoute('PAYMENTCONFIRMATION'), params: { from: 'NOTIFICATION' } };
  AppRoutePushStack(gift ? [result] : inbox);
}
