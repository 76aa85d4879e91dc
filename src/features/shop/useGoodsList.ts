import { useState } from 'react';
import { useLoad } from '@/components';
import { getNonTelcoListItem } from '@/features/catalogue/goods/actions';
import type { ProductId } from '@/store/catalogueRecords';
import { useAppSelector } from '@/store/hooks';
import type { NonTelcoMap } from '@/store/nonTelcoRecords';
import type { Thunk } from '@/store/types';

const NOTHING: NonTelcoMap = {};

export function useGoodsList(enabled: boolean) {
  const all = useAppSelector(state => state.nontelco.listNonTelcoItem);
  const [categoryId, setCategoryId] = useState<ProductId>('');
  const [byCategory, setByCategory] = useState<Record<string, NonTelcoMap>>({});
  const isFiltered = categoryId !== '';

  const loadCategory: Thunk = async dispatch => {
    const { data } = await dispatch(getNonTelcoListItem({ params: { category_id: categoryId } }));
    setByCategory(known => ({ ...known, [categoryId]: data }));
  };
  const full = useLoad(getNonTelcoListItem(), { enabled, reloadOnFocus: true });
  const filtered = useLoad(loadCategory, { key: categoryId, enabled: enabled && isFiltered });
  const load = isFiltered ? filtered : full;

  function showAll() {
    setCategoryId('');
    full.reload();
  }

  return {
    all,
    shown: isFiltered ? (byCategory[categoryId] ?? NOTHING) : all,
    categoryId,
    // Goods of an earlier visit are drawn all the same, so every failure counts.
    load: { ...load, isLost: load.hasFailed },
    /** The first load of the full list has ended, well or not. */
    hasSettled: enabled && !full.isLoading,
    hasFailed: full.hasFailed,
    showAll,
    toggleCategory: (id: ProductId) => (id === categoryId ? showAll() : setCategoryId(id)),
  };
}
