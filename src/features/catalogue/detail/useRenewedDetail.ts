import { useEffect, useEffectEvent } from 'react';
import { useHasFocus } from '@/components';
import type { ProductId } from '@/store/catalogueRecords';
import type { ShownProduct } from '@/store/slices/products';
import { store } from '@/store/store';

/**
 * A product's sheet may stay open for days. It goes on with what the list beneath has learnt of the product since. The same
 * list may stand on a page further down, whose buttons are about another order.
 */
export function useRenewedDetail<Item extends { id: ProductId }>(
  type: ShownProduct['type'],
  items: Item[] | undefined,
  show: (item: Item) => unknown,
) {
  const isInFront = useHasFocus();
  const renew = useEffectEvent(() => {
    const { detail } = store.getState().products;
    if (!detail.show || detail.forceClose || detail.type !== type) return;
    const item = items?.find(({ id }) => id === detail.data?.id);
    if (item && item !== detail.data) show(item);
  });
  useEffect(() => {
    if (isInFront) renew();
  }, [items, isInFront]);
}
