import type { OrderPageProps } from '@/features/receipts/pageProps';
import type { OrderDetail } from '@/store/slices/order';
import { formatTime } from '@/utils/time';
import { isEmpty } from '@/utils/values';

/** Also after an earlier change, which may have come to nothing. The server refuses what it doesn't allow. */
export const mayChangeMethod = ({ profile }: OrderPageProps) => !profile?.isActivated;

/** An order without lines has no number to show. */
export function provisionedNumberOf({ items, bss_order_id, order_id }: OrderDetail) {
  if (!items?.length) return '';
  return isEmpty(bss_order_id) ? order_id : bss_order_id;
}

export const placeNameOf = (order: OrderDetail) => order.shipping_from_name || order.shipping_from_address;

/** Empty while the shop has not set one. */
export const pickupDateOf = ({ order_shipping }: OrderDetail, language: string) =>
  formatTime(order_shipping?.pickup_date, 'dddd, D MMMM YYYY', language);
