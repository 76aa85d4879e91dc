import { useLayoutEffect, useRef } from 'react';
import { beginErrand, errandInView, inErrand, takeUpErrand } from '@/store/errands';
import { store } from '@/store/store';
import type { ValueAction } from '@/store/createSlice';
import type { Thunk } from '@/store/types';
import { useFocusSource } from './presence';
import { useLatest } from './useLatest';

interface Options {
  /** Who opens this page chooses anew: it drafts an errand of its own. */
  isNew?: boolean;
  /** Which errand the page goes on with when the user comes back to it, if not its own. */
  successorOf?: (own: number) => number;
}

/**
 * Ties the page to the errand that is in view when the page opens. Whenever the user goes back to the page, that errand comes
 * back into view. Somebody may also navigate to the page while it is still open below others. Its route then has new
 * `params`, by which the page knows that it now belongs to the errand in view.
 */
export function useErrand(params?: object, { isNew, successorOf }: Options = {}) {
  const { isFocused, subscribe } = useFocusSource();
  const latest = useLatest({ params, successorOf });
  const own = useRef<{ errand: number; params?: object }>(undefined);

  // Before any load of the page and its parts, which belong to the same errand.
  useLayoutEffect(() => {
    if (!own.current) {
      if (isNew && isFocused()) store.dispatch(beginErrand());
      own.current = { errand: errandInView(store.getState()), params: latest().params };
    }
    return subscribe(() => {
      if (!isFocused() || !own.current) return;
      const { params: given, successorOf: follow } = latest();
      const { errand, params: former } = own.current;
      if (given === former) store.dispatch(takeUpErrand(follow?.(errand) ?? errand));
      own.current = { errand: errandInView(store.getState()), params: given };
    });
  }, [isFocused, subscribe, latest, isNew]);
}

/** Brings an errand into view for the step. When that fails, the page has its own as before. */
const bringing =
  <Result>(bring: ValueAction<number>, step: Thunk<Result>): Thunk<Result> =>
  async (dispatch, _, visit) => {
    const former = errandInView(store.getState());
    dispatch(bring);
    try {
      return await dispatch(inErrand(bring.value, step));
    } catch (failure) {
      if (visit.isHere() && errandInView(store.getState()) === bring.value) dispatch(takeUpErrand(former));
      throw failure;
    }
  };

/** For a press that chooses anew. */
export const asNewErrand =
  <Result>(step: Thunk<Result>): Thunk<Result> =>
  dispatch =>
    dispatch(bringing(beginErrand(), step));

/** For a press that goes on with what an earlier one has begun. */
export const asErrand = <Result>(errand: number, step: Thunk<Result>) => bringing(takeUpErrand(errand), step);
