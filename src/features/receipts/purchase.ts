import type { OrderDetail } from '@/store/slices/order';
import { CREDIT } from '@/utils/constants/orders';
import { getIsTrue } from '@/utils/values';

/** What the buyer now waits for. Goods say "package" as their type, too. */
export function purchaseOf({ items }: Pick<OrderDetail, 'items'>) {
  if (!items?.length) return undefined;
  if (items.every(item => getIsTrue(item.is_nontelco))) return 'goods';
  return items[0].plan_type === CREDIT ? 'credit' : 'package';
}
