import { useRef, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { dataOf } from '@/api/answers';
import { underCover } from '@/api/underCover';
import { useFocus, useScreenCalls } from '@/components';
import { MAX_FAVOURITES } from '@/features/catalogue/lists';
import { getToppingCategory, setEditTopping } from '@/features/catalogue/toppingActions';
import type { ToppingCategory } from '@/store/catalogueRecords';
import { useAppSelector } from '@/store/hooks';
import { setToppingCategory } from '@/store/slices/products';
import type { RootState, Thunk } from '@/store/types';
import { offeredCategories } from './grouping';

type Favourites = { mine: ToppingCategory[]; others: ToppingCategory[]; saved: string; isEdit: boolean };

const namesOf = (categories: ToppingCategory[]) => categories.map(({ name }) => name).join(',');
const without = (categories: ToppingCategory[], name: string) => categories.filter(item => item.name !== name);

function storedFavourites(products: RootState['products']): Favourites | undefined {
  if (offeredCategories({ products }).length === 0) return undefined;
  const { toppingPreferences, toppingNonPreferences } = products;
  const mine = toppingPreferences ?? [];
  // Categories that only stand in for favourites come in both lists, and could then be saved twice.
  const others = (toppingNonPreferences ?? []).filter(item => !mine.some(({ name }) => name === item.name));
  return { mine, others, saved: namesOf(mine), isEdit: false };
}

const withFavourites = (categories: Record<string, ToppingCategory>, names: string[]) =>
  Object.fromEntries(
    Object.entries(categories).map(([key, item]) => [key, { ...item, userPreferences: names.includes(item.name) }]),
  );

const saveFavourites =
  (preferences: string): Thunk =>
  async (dispatch, getState) => {
    const headers = { user_id: String(getState().profile.id) };
    dataOf(await dispatch(setEditTopping({ headers, body: { preferences } })));
    dispatch(setToppingCategory(withFavourites(getState().products.toppingCategory, preferences.split(','))));
    dispatch(getToppingCategory()).catch(() => console.log('The saved favourites were not read back'));
  };

const hasAny = ({ mine, others }: Favourites) => mine.length + others.length > 0;

const NONE: Favourites = { mine: [], others: [], saved: '', isEdit: false };

export function useFavourites(autoEdit: boolean) {
  const { send } = useScreenCalls();
  const products = useAppSelector(state => state.products);
  const stored = storedFavourites(products);
  const [state, setState] = useState(stored ?? NONE);
  const opensForEdit = useRef(autoEdit);
  // The page can be opened while the tab beneath it is still loading.
  if (stored && hasAny(stored) && products.toppingNonPreferences && !hasAny(state))
    setState({ ...stored, isEdit: state.isEdit });

  useFocus(() => {
    Analytic.onDidMountPersonalizeTopping();
    const isEdit = opensForEdit.current;
    opensForEdit.current = false;
    setState(before => ({ ...(stored ?? before), isEdit }));
  });

  function add({ name }: { name: string }) {
    const category = offeredCategories({ products }).find(item => item.name === name);
    if (!category) return;
    Analytic.onSelectPersonalTopping({ topping_type: name });
    setState(now =>
      now.mine.length >= MAX_FAVOURITES
        ? now
        : { ...now, mine: [...without(now.mine, name), category], others: without(now.others, name) },
    );
  }

  function remove({ name }: { name: string }) {
    const category = offeredCategories({ products }).find(item => item.name === name);
    if (!category) return;
    Analytic.onRemovePersonalTopping({ topping_type: name });
    setState(now => ({ ...now, mine: without(now.mine, name), others: [...without(now.others, name), category] }));
  }

  function editOrSave() {
    if (!state.isEdit) {
      Analytic.onPressEditPersonalTopping();
      return setState({ ...state, isEdit: true });
    }
    Analytic.onSubmitPersonalTopping();
    const chosen = namesOf(state.mine);
    const finish = () => setState(now => ({ ...now, saved: chosen, isEdit: false }));
    if (chosen === state.saved) return finish();
    send(underCover(saveFavourites(chosen)), { onDone: finish });
  }

  return { mine: state.mine, others: state.others, isEdit: state.isEdit, add, remove, editOrSave };
}
