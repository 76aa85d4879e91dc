import { getPageInFront } from '@/navigation/reference';
import type { PlainAction } from './createSlice';
import { doNothing } from './shapes';
import type { AppDispatch, Thunk, Visit } from './types';

export const alwaysHere: Visit = { isHere: () => true };

let current: Visit | undefined;

/** What `work` sends before its first wait belongs to this visit. */
export function during<Result>(visit: Visit, work: () => Result) {
  const outer = current;
  current = visit;
  try {
    return work();
  } finally {
    current = outer;
  }
}

/** Decides whether a request that starts now may complain. One that no step sends belongs to the page in front. */
export function visitOfRequest(): Visit {
  if (current) return current;
  const page = getPageInFront();
  return page ? { isHere: () => getPageInFront() === page } : alwaysHere;
}

export function complainTo(visit: Visit, show: () => void) {
  const showIfHere = () => void (visit.isHere() && show());
  if (visit.complain) visit.complain(showIfHere);
  else showIfHere();
}

/** For what runs outside the kit. All that the step dispatches gets the visit too, at any depth and after any wait. */
export const withVisit =
  <Result>(visit: Visit, step: Thunk<Result>): Thunk<Result> =>
  (dispatch, getState) => {
    const own = ((action: PlainAction | Thunk<unknown>) =>
      dispatch(typeof action === 'function' ? withVisit(visit, action) : action)) as AppDispatch;
    return during(visit, () => step(own, getState, visit));
  };

/** For what starts by itself: it may show what it finds, but not that it has failed. */
export const unasked =
  <Result>(step: Thunk<Result>): Thunk<Result> =>
  (dispatch, getState, visit) =>
    withVisit({ ...visit, complain: doNothing }, step)(dispatch, getState, visit);

/** For what the user has not asked for, and can do without or reads of on the page. */
export const inSilence = <Result>(step: Thunk<Result>) => withVisit({ isHere: () => false, complain: doNothing }, step);
