import { useEffect, useEffectEvent } from 'react';
import type { ProductId } from '@/store/catalogueRecords';
import type { ShownProduct } from '@/store/slices/products';
import { store } from '@/store/store';

/** A product's sheet may stay open for days. It goes on with what the list beneath has learnt of the product since. */
export function useRenewedDetail<Item extends { id: ProductId }>(
  type: ShownProduct['type'],
  items: Item[] | undefined,
  show: (item: Item) => unknown,
) {
  const renew = useEffectEvent(() => {
    const { detail } = store.getState().products;
    if (!detail.show || detail.forceClose || detail.type !== type) return;
    const item = items?.find(({ id }) => id === detail.data?.id);
    if (item && item !== detail.data) show(item);
  });
  useEffect(() => renew(), [items]);
}
