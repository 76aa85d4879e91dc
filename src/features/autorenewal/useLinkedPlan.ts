import { useEffect, useEffectEvent } from 'react';
import { showNotice, useHasFocus } from '@/components';
import type { ProductId } from '@/store/catalogueRecords';
import { useAppDispatch } from '@/store/hooks';
import { planOf } from './records';

interface Link<Item> {
  planId?: ProductId | null;
  items: Record<string, Item>;
  hasLoaded: boolean;
  open: (item: Item) => void;
  /** Takes the link away from the route. */
  forget: () => void;
}

/** Opens what a link names as soon as the list has it, or says that it is no longer offered. */
export function useLinkedPlan<Item>({ planId, items, hasLoaded, open, forget }: Link<Item>) {
  const dispatch = useAppDispatch();
  const isDue = useHasFocus() && !!planId;
  const wanted = isDue ? planOf(items, planId) : undefined;
  const isGone = isDue && hasLoaded && !wanted;

  const follow = useEffectEvent(() => {
    if (!wanted && !isGone) return;
    forget();
    if (wanted) open(wanted);
    else dispatch(showNotice('planGone'));
  });
  useEffect(() => follow(), [wanted, isGone]);
}
