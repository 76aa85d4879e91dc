/*
 * Fetches toppings, their categories, countries and recommendations, reshapes the records and
 * stores them. The exported getters bind one API operation to a shared loader, and the loaders get
 * their records through `fetchList`, which turns a refused answer into a rejection. Nothing is
 * dispatched until the whole list has been fetched and reshaped. The two preference functions
 * stand apart: one only updates the store from data at hand, the other only calls the API.
 */
import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, Operation, RequestPayload } from '@/api/types';
import type { ToppingCategory, ToppingMap, ToppingRecommendation } from '@/store/catalogueRecords';
import {
  setToppingCategory,
  setToppingCountry,
  setToppingNonPreferences,
  setToppingPreferences,
  setToppingRecommendation,
} from '@/store/slices/products';
import type { Thunk } from '@/store/types';
import type { ServerToppingCategory, ServerToppingCountry, ServerToppingRecommendation } from './answers';
import { transformToppingPreferences } from './lists';
import { transformRecommendationTopping, transformToppingCategory, transformToppingCountry } from './records';
import { storeToppings } from './storing';

/**
 * A refused answer throws `refusal` as it is, a plain string and not an Error. A rejection by the
 * operation itself passes through unchanged.
 */
async function fetchList<Item>(operation: Operation, payload: RequestPayload | undefined, refusal: string | undefined) {
  const answer = await operation<ApiResponseBody<Item[]>>(payload);
  if (!isSuccess(answer)) throw refusal;
  return answer.data;
}

/**
 * With undefined as the refusal, a refused answer rejects with undefined, so a catch here must not
 * expect a message.
 */
const loadToppings =
  (operation: Operation, payload?: RequestPayload): Thunk<ToppingMap> =>
  async dispatch =>
    storeToppings(dispatch, await fetchList(operation, payload, undefined));

export const getTopping = (payload?: RequestPayload) => loadToppings(API.getAddonData, payload);
export const getGiftAddOns = (payload?: RequestPayload) => loadToppings(API.getGiftAddOns, payload);

const loadCategories =
  (operation: Operation, payload?: RequestPayload): Thunk<Record<string, ToppingCategory>> =>
  async dispatch => {
    // Keeps the first category of each name: of records that come out named A, B, A, the third is
    // dropped.
    const byName = new Map<string, ToppingCategory>();
    for (const record of await fetchList<ServerToppingCategory>(operation, payload, 'getToppingCategory err')) {
      // One record without a name rejects the whole load before anything is stored. An empty
      // string still passes.
      if (typeof record.category_name !== 'string') throw new Error('a topping category has no name');
      const category = transformToppingCategory(record);
      if (!byName.has(category.name)) byName.set(category.name, category);
    }
    const categories = Object.fromEntries(byName);
    dispatch(setToppingCategory(categories));
    return categories;
  };

export const getToppingCategory = (payload?: RequestPayload) => loadCategories(API.getToppingCategory, payload);
export const getToppingCategoryV1 = () => loadCategories(API.getToppingCategoryV1);
export const getGiftAddOnCategories = (payload?: RequestPayload) => loadCategories(API.getGiftAddOnCategories, payload);

const loadCountries =
  (operation: Operation, payload?: RequestPayload): Thunk<ServerToppingCountry[]> =>
  async dispatch => {
    const records = await fetchList<ServerToppingCountry>(operation, payload, 'getToppingCountryList err');
    // The store gets the reshaped countries, while the caller gets the server's own records, so
    // the two are not interchangeable.
    dispatch(setToppingCountry(records.map(transformToppingCountry)));
    return records;
  };

export const getToppingCountryList = () => loadCountries(API.getToppingCountry);
export const getGiftAddOnRoaming = (payload?: RequestPayload) => loadCountries(API.getGiftAddOnRoaming, payload);

export const getToppingRecommendation = (): Thunk<ToppingRecommendation[]> => async dispatch => {
  const records = await fetchList<ServerToppingRecommendation>(
    API.getToppingRecommendation,
    undefined,
    'getToppingRecommendation err',
  );
  const recommendations = records.map(transformRecommendationTopping);
  // `setUserToppingPreferences` dispatches the same action, so both write to this part of the
  // store.
  dispatch(setToppingRecommendation(recommendations));
  return recommendations;
};

export const setUserToppingPreferences =
  (categories: ToppingCategory[], recommendations?: ToppingRecommendation[] | null): Thunk =>
  async dispatch => {
    try {
      // The split is finished before the first dispatch, so a throw in it leaves all three parts
      // of the store as they were.
      const split = transformToppingPreferences(categories, recommendations);
      dispatch(setToppingPreferences(split.toppingPreferences));
      dispatch(setToppingRecommendation(split.toppingRecommendation));
      dispatch(setToppingNonPreferences(split.toppingNonPreferences));
    } catch {
      // The shop goes on with the favourites that it had.
    }
  };

/** Resolves with a refusal too. */
export const setEditTopping =
  (payload: RequestPayload & { body: { preferences: string } }): Thunk<ApiResponseBody> =>
  () =>
    API.editListTopping(payload);
