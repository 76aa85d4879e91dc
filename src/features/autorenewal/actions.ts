/*
 * Loads auto-renewal packages, toppings, categories and subscriptions, turns the server's records
 * into the app's own form and stores them. The loaders share one pattern: fetch, transform,
 * dispatch, and return the raw answer for the caller to inspect. Which categories are offered is
 * derived from categories and toppings together, so that step reads both back from the store.
 * Unsubscribing differs: it rejects on failure and otherwise edits the stored list without
 * fetching it again.
 */
import { dataOf, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, Operation, RequestPayload } from '@/api/types';
import type { ServerToppingCategory } from '@/features/catalogue/answers';
import {
  setAutorenewalActiveSubscriptions,
  setAutorenewalActiveToppings,
  setAutorenewalAvailabelToppingCategories,
  setAutorenewalPackages,
  setAutorenewalToppingCategories,
  setAutorenewalToppings,
} from '@/store/slices/autorenewal';
import { setOrder, type OrderDraft } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { keepingUp } from '@/store/upToDate';
import {
  availableCategories,
  toppingsOf,
  transformActiveSubscriptions,
  transformPackages,
  transformToppingCategories,
  transformToppings,
  type ChosenCategory,
  type ServerAutorenewalPackage,
  type ServerAutorenewalTopping,
  type ServerSubscription,
} from './records';

/**
 * Returns the answer beside its data, since the loaders store the one and return the other. The
 * list may be undefined, so each transform has to accept that.
 */
async function fetchList<Item>(operation: Operation, payload?: RequestPayload) {
  const answer = await operation<ApiResponseBody<Item[] | undefined>>(payload);
  return { answer, list: dataOf(answer) };
}

export const getAutorenewalPackages = (): Thunk<ApiResponseBody> => async dispatch => {
  const { answer, list } = await fetchList<ServerAutorenewalPackage>(API.getAutorenewalPackages);
  dispatch(setAutorenewalPackages(transformPackages(list)));
  return answer;
};

export const getAutorenewalToppingCategories = (): Thunk<ApiResponseBody> => async dispatch => {
  const { answer, list } = await fetchList<ServerToppingCategory>(API.getToppingCategory);
  dispatch(setAutorenewalToppingCategories(transformToppingCategories(list)));
  return answer;
};

export const getAutorenewalToppingList =
  (payload?: RequestPayload): Thunk<ApiResponseBody> =>
  async (dispatch, getState) => {
    const { answer, list } = await fetchList<ServerAutorenewalTopping>(API.getAutorenewalToppings, payload);
    dispatch(setAutorenewalToppings(transformToppings(list)));
    // Read after the dispatch above, so the toppings are the ones just stored. The categories are
    // whatever the store holds by now; when this thunk is used alone they must have been loaded
    // before.
    const { toppingCategories, toppings } = getState().autorenewal;
    dispatch(setAutorenewalAvailabelToppingCategories(availableCategories(toppingCategories, toppings)));
    return answer;
  };

/** The categories come first: the toppings decide which of them are offered. */
export const getAutorenewalToppings = (): Thunk<ApiResponseBody> => dispatch => {
  // Not awaited here. The running request is handed to the toppings request as `after`, and the
  // caller gets the answer of the toppings, not that of the categories.
  const categories = dispatch(getAutorenewalToppingCategories());
  return dispatch(getAutorenewalToppingList({ after: categories }));
};

/** Opens the category's sheet, or closes it without one. */
export const selectAutorenewalToppingCategory =
  (category: ChosenCategory | null): Thunk =>
  async (dispatch, getState) => {
    // The toppings are picked from the store at the moment of the choice. Loading toppings again
    // dispatches nothing for the active ones, so a fresh selection is needed to pick up the new
    // list.
    dispatch(setAutorenewalActiveToppings(category ? toppingsOf(category, getState().autorenewal.toppings) : []));
  };

export const setAutorenewalToDraft =
  (autorenewal: NonNullable<OrderDraft['autorenewal']>): Thunk =>
  async dispatch => {
    dispatch(setOrder({ autorenewal }));
  };

export const getAutorenewalSubscriptions = (): Thunk<ApiResponseBody> =>
  keepingUp('subscriptions', async dispatch => {
    const { answer, list } = await fetchList<ServerSubscription>(API.getAutorenewalSubscriptions);
    dispatch(setAutorenewalActiveSubscriptions(transformActiveSubscriptions(list)));
    return answer;
  });

export const unsubscribeAutorenewal =
  (bssOrderId: string | number): Thunk<ApiResponseBody> =>
  async (dispatch, getState) => {
    // The default error popup is turned off, which leaves it to the caller to handle the rejected
    // answer below.
    const answer = await API.postAutorenewalUnsubscribe({
      body: { bss_order_id: bssOrderId },
      isShowDefaultErrorPopup: false,
    });
    if (!isSuccess(answer)) return Promise.reject(answer);
    // The state is read after the request, so changes made while it ran are kept. The rest pattern
    // builds a new object without the cancelled order: from the keys 41 and 42, cancelling 42
    // leaves 41. A number and its string form name the same key, and an id that isn't there leaves
    // the entries as they were.
    const { [bssOrderId]: _, ...others } = getState().autorenewal.subscriptions;
    dispatch(setAutorenewalActiveSubscriptions(others));
    return answer;
  };
