import { useEffect } from 'react';
import {
  getTopping,
  getToppingCategory,
  getToppingCountryList,
  getToppingRecommendation,
  setUserToppingPreferences,
} from '@/features/catalogue/toppingActions';
import { retriedTogether } from '@/features/startSettings/useShelf';
import { useSwitch } from '@/features/settings/switches';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setReplaceTopping } from '@/store/slices/products';
import type { Thunk } from '@/store/types';
import { settleGroup } from '../basket/selection';
import { useTabShelf, type TabUse } from '../page/ownCatalogue';
import { offeredCategories } from './grouping';

/** The categories tell which toppings are bought once, so none is sold without them. */
export const loadToppings = (): Thunk<true> => async dispatch => {
  const categories = dispatch(getToppingCategory());
  const toppings = await dispatch(getTopping({ path: 'vodazo', after: categories }));
  // It has only added them to the list, which may still hold some that were withdrawn.
  dispatch(setReplaceTopping(toppings));
  await dispatch(settleGroup('addon'));
  return true;
};

const splitFavourites = (): Thunk => async (dispatch, getState) => {
  const categories = offeredCategories(getState());
  const { toppingRecommendation } = getState().products;
  if (categories.length > 0) await dispatch(setUserToppingPreferences(categories, toppingRecommendation));
};

export function useToppingCatalogue(use: TabUse) {
  const dispatch = useAppDispatch();
  const tab = { ...use, isOn: useSwitch('CATALOGUE_TOPPING', 'vodazo') };
  const toppings = useTabShelf(loadToppings(), state => offeredCategories(state).length > 0, tab);
  const recommendations = useTabShelf(
    getToppingRecommendation(),
    ({ products }) => products.toppingRecommendation.length > 0,
    tab,
  );
  const destinations = useTabShelf(getToppingCountryList(), ({ products }) => products.toppingCountry.length > 0, tab);

  const toppingData = useAppSelector(state => state.products.addonData);
  const categories = useAppSelector(state => state.products.toppingCategory);
  useEffect(() => {
    if (tab.isActive) void dispatch(splitFavourites());
  }, [dispatch, tab.isActive, toppingData, categories, recommendations.data]);

  return retriedTogether({ toppings, recommendations, destinations });
}

export type ToppingCatalogue = ReturnType<typeof useToppingCatalogue>;
