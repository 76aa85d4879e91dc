import { useState } from 'react';
import { useFocus } from '@/components';
import { useShelf } from '@/features/startSettings/useShelf';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearProduct } from '@/store/slices/products';
import { store } from '@/store/store';
import type { RootState, Thunk } from '@/store/types';

/** False while the user is away on pages that fill the catalogue with their own, as those for gifts do. */
export function useOwnCatalogue() {
  const dispatch = useAppDispatch();
  const clearings = useAppSelector(state => state.products.clearings);
  const [own, setOwn] = useState(clearings);

  useFocus(() => {
    if (own === clearings) return;
    dispatch(clearProduct());
    setOwn(clearings + 1);
  });
  return own === clearings;
}

export type TabUse = { isActive: boolean; isEdit: boolean };

/** A list of the catalogue. An edit goes on with what is loaded, unless another page has replaced it meanwhile. */
export function useTabShelf<Result>(
  step: Thunk<Result>,
  isLoaded: (state: RootState) => boolean,
  { isOn, isActive, isEdit }: TabUse & { isOn: boolean },
) {
  const [isKept, setKept] = useState(() => isEdit && isLoaded(store.getState()));
  if (isKept && !isActive) setKept(false);
  return useShelf(step, { isOn, enabled: isActive && !isKept, hasContent: useAppSelector(isLoaded) });
}
