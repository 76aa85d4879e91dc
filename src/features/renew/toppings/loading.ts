import { useEffect, useState } from 'react';
import { useLoad } from '@/components';
import { withRetries } from '@/features/catalogue/retries';
import {
  getTopping,
  getToppingCategory,
  getToppingCountryList,
  getToppingRecommendation,
  setUserToppingPreferences,
} from '@/features/catalogue/toppingActions';
import { useSwitch } from '@/features/settings/switches';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import type { RootState, Thunk } from '@/store/types';
import { settleGroup } from '../basket/selection';
import { offeredCategories } from './grouping';

const loadToppings = (): Thunk<true> => async dispatch => {
  const countries = dispatch(getToppingCountryList());
  const categories = dispatch(getToppingCategory({ after: countries }));
  await dispatch(getTopping({ path: 'vodazo', after: categories }));
  await dispatch(settleGroup('addon'));
  return true;
};

const splitFavourites = (): Thunk => async (dispatch, getState) => {
  const categories = offeredCategories(getState());
  const { toppingRecommendation } = getState().products;
  if (categories.length > 0) await dispatch(setUserToppingPreferences(categories, toppingRecommendation));
};

const holdsCatalogue = (state: RootState) =>
  offeredCategories(state).length > 0 && state.products.toppingRecommendation.length > 0;

/** `hasTried` comes with the first attempt's end, so that nothing waits for the later ones. */
function useRetriedLoad<Result>(step: Thunk<Result>, enabled: boolean) {
  const [hasTried, setTried] = useState(false);
  if (hasTried && !enabled) setTried(false);
  const attempt: Thunk<Result> = dispatch => dispatch(step).finally(() => dispatch(async () => setTried(true)));
  const { data } = useLoad(withRetries(attempt), { enabled });
  return { hasTried, isLoaded: data !== undefined };
}

export function useToppingCatalogue({ isActive, isEdit }: { isActive: boolean; isEdit: boolean }) {
  const dispatch = useAppDispatch();
  const isOn = useSwitch('CATALOGUE_TOPPING', 'vodazo');
  const [keepsCatalogue, setKeeps] = useState(() => isEdit && holdsCatalogue(store.getState()));
  // Gifting replaces the catalogue.
  if (keepsCatalogue && !isActive) setKeeps(false);

  const isDue = isOn && isActive && !keepsCatalogue;
  const toppings = useRetriedLoad(loadToppings(), isDue);
  const recommendations = useRetriedLoad(getToppingRecommendation(), isDue);

  const toppingData = useAppSelector(state => state.products.addonData);
  const categories = useAppSelector(state => state.products.toppingCategory);
  useEffect(() => {
    if (isActive) void dispatch(splitFavourites());
  }, [dispatch, isActive, toppingData, categories, recommendations.isLoaded]);

  const hasTried = toppings.hasTried && recommendations.hasTried;
  return { isLoading: !keepsCatalogue && !hasTried, isLoaded: toppings.isLoaded };
}
