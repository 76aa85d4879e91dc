import type { AppDispatch, Thunk } from '@/store/types';

const always = () => true;
let audience: () => boolean = always;

/** The requests that `work` starts before its first wait raise the pipeline's popup only while `isThere`. */
export function withAudience<Result>(isThere: () => boolean, work: () => Result) {
  const outer = audience;
  audience = isThere;
  try {
    return work();
  } finally {
    audience = outer;
  }
}

export const currentAudience = () => audience;

/** Hands the audience on to every step that this one dispatches, also after a wait. */
export const forAudience =
  <Result>(isThere: () => boolean, step: Thunk<Result>): Thunk<Result> =>
  (plainDispatch, getState) => {
    const dispatch = ((action: Parameters<AppDispatch>[0]) =>
      typeof action === 'function'
        ? withAudience(isThere, () => action(dispatch, getState, undefined))
        : plainDispatch(action)) as AppDispatch;
    return dispatch(step);
  };
