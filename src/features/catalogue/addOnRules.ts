import type { ToppingCategory, ToppingItem } from '@/store/catalogueRecords';
import type { SelectionMap } from '@/store/slices/order';

/** Once one add-on of a single-purchase category is chosen, the others of that category are disabled. */
export function getDisabled(
  { id, category }: ToppingItem,
  list: readonly ToppingItem[],
  selection?: SelectionMap | null,
  categories?: Record<string, ToppingCategory> | null,
) {
  const name = category?.name;
  const isSinglePurchase = !!name && !!categories?.[name]?.isSinglePurchase;
  const isTaken = isSinglePurchase && list.some(other => other.category?.name === name && selection?.[other.id]);
  return { isSinglePurchase, isDisabled: isTaken && !selection?.[id] };
}
